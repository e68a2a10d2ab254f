/** Phones send no tap after a drag. */
export function swallowClick(): void {}
