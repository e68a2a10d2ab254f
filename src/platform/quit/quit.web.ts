/** A page cannot close itself; leaving it is up to the browser's own back button. */
export function quitApp(): void {}
