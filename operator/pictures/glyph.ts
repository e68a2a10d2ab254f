import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const folder = () => join(dirname(require.resolve('lucide-static/package.json')), 'icons');

/** The lines of an icon by its name in the icon set, 24 units square; unknown names give a present. */
export function iconLines(name: string): string {
  const wanted = join(folder(), `${name}.svg`);
  const file = /^[a-z0-9-]+$/.test(name) && existsSync(wanted) ? wanted : join(folder(), 'gift.svg');
  return readFileSync(file, 'utf8')
    .replace(/^[\s\S]*?<svg[^>]*>/, '')
    .replace('</svg>', '');
}

/** An icon as a square around a point. */
export function glyph(name: string, x: number, y: number, size: number, color: string, width = 1.8): string {
  return `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 24})" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round">${iconLines(name)}</g>`;
}
