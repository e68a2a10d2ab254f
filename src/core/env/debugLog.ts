/**
 * The place for debug output; silent in every build. Hand it names and codes only: addresses,
 * headers and bodies carry tokens, passwords and identity numbers.
 */
export function VQLog(..._values: unknown[]): void {}
