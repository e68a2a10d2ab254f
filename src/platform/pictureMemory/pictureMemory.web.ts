/** Browsers see to it themselves. */
export function limitPictureMemory(): void {}
