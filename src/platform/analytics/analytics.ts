/** Page statistics. No provider is bound to them, so they go nowhere. */
export function beginPage(_name: string): void {}
export function endPage(_name: string): void {}
export function tellEvent(_name: string, _attributes: Record<string, string>): void {}
