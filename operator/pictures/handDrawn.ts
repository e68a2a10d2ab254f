import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** Drawings that are files of their own, a folder a kind. An unknown name gives the one named last. */
export function handDrawn(folder: string, name: string, otherwise = name): string {
  const file = (one: string) => join(__dirname, folder, `${one}.svg`);
  return readFileSync(file(/^[\w-]+$/.test(name) && existsSync(file(name)) ? name : otherwise), 'utf8');
}
