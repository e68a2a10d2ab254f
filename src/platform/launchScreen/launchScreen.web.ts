/** A browser shows no picture of its own. */
export const launchScreen = { keep: () => undefined, hide: () => undefined };
