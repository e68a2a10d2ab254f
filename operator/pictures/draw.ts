export interface PictureOptions {
  text: string;
  size: string;
}

export function draw(kind: string, seed: string, _options: PictureOptions): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400"><title>${kind.length}${seed.length}</title></svg>`;
}
