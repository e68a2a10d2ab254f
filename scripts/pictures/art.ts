import { iconLines } from '../../operator/pictures/glyph';
import { circle, rect } from '../../operator/pictures/shapes';

/** One picture: its size on the screen in points, and its SVG content. */
export interface Picture {
  width: number;
  height: number;
  body: string;
  /** Pixels per point; 3 unless the picture is large and soft. */
  scale?: number;
}

/** Pictures by their file below `src/resource/`. */
export type Pictures = Record<string, Picture>;

export const ink = {
  orange: '#EE7849',
  deep: '#E0562A',
  peach: '#FFC3A3',
  cream: '#FFF1E8',
  gold: '#FFB93E',
  brown: '#7A4630',
  red: '#D81B06',
  accent: '#FF6032',
  text: '#333333',
  grey: '#999999',
  pale: '#CCCCCC',
  white: '#FFFFFF',
  blue: '#559CF1',
  green: '#3DBE6C',
  pink: '#FB7299',
};

/* Every gradient of the family: name, first colour, last colour, and the way it runs. */
const gradients: [string, string, string, 'down' | 'across' | 'slant'][] = [
  ['orange', '#FF9B62', '#EE6A38', 'slant'],
  ['orangeAcross', '#FFA05C', '#F2603A', 'across'],
  ['orangeDown', '#F58A55', '#EE7849', 'down'],
  ['red', '#FF7A5C', '#E8321B', 'slant'],
  ['gold', '#FFE3A1', '#F2B352', 'slant'],
  ['goldDeep', '#F8D58E', '#D9973F', 'slant'],
  ['night', '#4B4038', '#231C18', 'slant'],
  ['cream', '#FFF8F2', '#FFE7D8', 'down'],
  ['peach', '#FFD9C2', '#FFB98F', 'slant'],
  ['grey', '#D9DCE1', '#B5BAC3', 'slant'],
  ['mist', '#F7F8FA', '#E9EBEF', 'slant'],
  ['blue', '#7DB9FF', '#4A8DEB', 'slant'],
  ['green', '#6CDB8E', '#2FB25E', 'slant'],
  ['pink', '#FF9DB8', '#F2698F', 'slant'],
  ['violet', '#B9A2FF', '#8B6CEB', 'slant'],
  ['teal', '#6FDCD0', '#2FB3A8', 'slant'],
];

const ends = { down: 'x2="0" y2="1"', across: 'x2="1" y2="0"', slant: 'x2="1" y2="1"' };

const definitions = gradients
  .map(
    ([id, from, to, way]) =>
      `<linearGradient id="${id}" x1="0" y1="0" ${ends[way]}><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`,
  )
  .join('');

/** A whole SVG document in pixels, `scale` pixels a point. */
export function document({ width, height, body, scale = 3 }: Picture): string {
  const size = `width="${Math.round(width * scale)}" height="${Math.round(height * scale)}"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size} viewBox="0 0 ${width} ${height}" preserveAspectRatio="none"><defs>${definitions}</defs>${body}</svg>`;
}

/** The name of a family gradient as a paint. */
export const paint = (gradient: string) => `url(#${gradient})`;

interface GlyphLook {
  x?: number;
  y?: number;
  stroke?: number;
  fill?: string;
}

/** A line shape of the icon set, `size` points square, with the family's stroke. */
export function glyph(name: string, size: number, color: string, look: GlyphLook = {}): string {
  const { x = 0, y = 0, stroke = 1.8, fill = 'none' } = look;
  const shapes = iconLines(name);
  const under = fill === 'none' ? '' : `<g fill="${fill}" stroke="none">${shapes}</g>`;
  return `<g transform="translate(${x} ${y}) scale(${size / 24})">${under}<g fill="none" stroke="${color}" stroke-width="${stroke}" stroke-linecap="round" stroke-linejoin="round">${shapes}</g></g>`;
}

export function icon(name: string, size: number, color: string, look: Omit<GlyphLook, 'x' | 'y'> = {}): Picture {
  return { width: size, height: size, body: glyph(name, size, color, look) };
}

export const group = (x: number, y: number, scale: number, body: string, turn = 0) =>
  `<g transform="translate(${x} ${y}) scale(${scale}) rotate(${turn})">${body}</g>`;

/** Text centred on a point. */
export function text(x: number, y: number, words: string, size: number, color: string, more = ''): string {
  return `<text x="${x}" y="${y + size * 0.365}" font-family="Noto Sans CJK SC" font-weight="700" font-size="${size}" text-anchor="middle" fill="${color}" ${more}>${words}</text>`;
}

/** A white glyph on a coloured round or rounded tile. */
export function badge(name: string, size: number, gradient: string, round = true, color = ink.white): Picture {
  const inner = size * 0.56;
  const at = (size - inner) / 2;
  return {
    width: size,
    height: size,
    body:
      rect(0, 0, size, size, paint(gradient), round ? size / 2 : size * 0.3) +
      glyph(name, inner, color, { x: at, y: at, stroke: 2 }),
  };
}

/** Words on a fully rounded label or button. */
export function pill(words: string, width: number, height: number, fill: string, color = ink.white): Picture {
  const size = Math.min(height * 0.5, ((width - height * 0.5) / words.length) * 1.05);
  return {
    width,
    height,
    body: rect(0, 0, width, height, fill, height / 2) + text(width / 2, height / 2, words, size, color),
  };
}

/** A slanted round stamp, such as "已使用". */
export function stamp(words: string, color: string, size = 74): Picture {
  const c = size / 2;
  const ring = (r: number, w: number, more = '') => circle(c, c, r, 'none', `stroke="${color}" stroke-width="${w}" ${more}`);
  return {
    width: size,
    height: size,
    body: `<g transform="rotate(-20 ${c} ${c})" opacity=".85">${ring(c - 2, 2)}${ring(c - 6, 1, 'stroke-dasharray="2 3"')}${text(c, c, words, size / (words.length + 1.6), color)}${glyph('star', size * 0.12, color, { x: c - size * 0.06, y: size * 0.17, fill: color })}${glyph('star', size * 0.12, color, { x: c - size * 0.06, y: size * 0.71, fill: color })}</g>`,
  };
}
