/*
 * Builds SVG markup as plain strings. The small helpers return elements, callers join them with +,
 * and picture wraps the result in an svg root together with the shared gradients. The fills in
 * paint refer to those gradients by id, so a fragment that uses them needs a document in which
 * picture has put the definitions.
 */
import type { Palette } from './palette';

/** Numbers in a row stand for x, y, width, height. */
export const rect = (x: number, y: number, w: number, h: number, fill: string, radius = 0, more = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${radius}" fill="${fill}" ${more}/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;

export const circle = (x: number, y: number, r: number, fill: string, more = '') => oval(x, y, r, r, fill, more);

export const shape = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;

/**
 * The fill is switched off because SVG would otherwise fill the area that an open path encloses.
 */
export const line = (d: string, color: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

/**
 * Transforms apply from right to left: with "translate(126 300) scale(.52)" the body is first
 * scaled about its own origin, then moved, so its point 100,0 lands at 178,300.
 */
export const group = (body: string, transform: string) => `<g transform="${transform}">${body}</g>`;

/** The same shape again, mirrored at a vertical line. */
export const mirrored = (body: string, x: number) => body + group(body, `translate(${2 * x} 0) scale(-1 1)`);

/** Paints that every drawing may use; the first three follow the palette. */
export const paint = {
  body: 'url(#body)',
  deep: 'url(#deep)',
  accent: 'url(#accent)',
  white: 'url(#white)',
  metal: 'url(#metal)',
  black: 'url(#black)',
  wood: 'url(#wood)',
  leaf: 'url(#leaf)',
  glass: 'url(#glass)',
  ground: 'url(#ground)',
  shadow: 'url(#shadow)',
};

/**
 * Spreads the stops evenly: three colours get the offsets 0, 0.5 and 1. A single colour would
 * divide 0 by 0 and write NaN, so a flat paint such as accent lists its colour twice.
 */
const gradient = (id: string, way: string, stops: string[]) =>
  `<linearGradient id="${id}" x1="0" y1="0" ${way}>${stops
    .map((color, index) => `<stop offset="${index / (stops.length - 1)}" stop-color="${color}"/>`)
    .join('')}</linearGradient>`;

/**
 * End points of a gradient that starts at 0,0. By SVG's default they are fractions of the painted
 * shape's box, so one definition fits shapes of different sizes.
 */
const slant = 'x2="1" y2="1"';
const across = 'x2="1" y2="0"';
const down = 'x2="0" y2="1"';

/**
 * Glass and shadow are written out by hand because they fade by stop-opacity, which gradient does
 * not write.
 */
function definitions({ light, main, dark, accent, ground }: Palette): string {
  return `<defs>${[
    gradient('body', slant, [light, main, main]),
    gradient('deep', slant, [main, dark]),
    gradient('accent', slant, [accent, accent]),
    gradient('white', slant, ['#FFFFFF', '#F3F4F7', '#D9DDE5']),
    gradient('metal', across, ['#BBC2CE', '#F5F7FA', '#C4CAD4', '#949DAB']),
    gradient('black', slant, ['#586274', '#2B3240', '#1D232E']),
    gradient('wood', slant, ['#E8BE8F', '#BC8754']),
    gradient('leaf', slant, ['#8CD07A', '#3F9A55']),
    gradient('ground', down, ground),
  ].join(
    '',
  )}<linearGradient id="glass" x2="1" y2="1"><stop stop-color="#fff" stop-opacity=".85"/><stop offset="1" stop-color="#fff" stop-opacity=".25"/></linearGradient><radialGradient id="shadow"><stop stop-color="#3A3040" stop-opacity=".32"/><stop offset="1" stop-color="#3A3040" stop-opacity="0"/></radialGradient></defs>`;
}

const font = 'PingFang SC, Noto Sans CJK SC, Microsoft YaHei, sans-serif';

/**
 * The y is the baseline of the text. A style passed in `more` can make it lighter, since CSS wins
 * over the font-weight attribute.
 */
export const words = (x: number, y: number, text: string, size: number, color: string, more = '') =>
  `<text x="${x}" y="${y}" font-family="${font}" font-weight="700" font-size="${size}" fill="${color}" ${more}>${text}</text>`;

/** A whole drawing; asked for in another shape, it is cut at the edges and never stretched. */
export const picture = (width: number, height: number, palette: Palette, body: string, size: Size = { width, height }) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${size.width}" height="${size.height}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid slice">${definitions(palette)}${body}</svg>`;

/**
 * The outer size, apart from the units the body is drawn in: an 800 by 600 drawing asked for at
 * 400 by 400 is scaled to 533 by 400 and loses about 67 at the left and right.
 */
export interface Size {
  width: number;
  height: number;
}
