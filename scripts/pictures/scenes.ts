import { circle, line, rect, shape } from '../../operator/pictures/shapes';
import { glyph, group, ink, paint, text, type Picture } from './art';

/* Things are drawn around 0,0 in a box of 100 by 100; `scene` sets them on their ground. */

const eyes = (y: number, color: string) => circle(-9, y, 2.6, color) + circle(9, y, 2.6, color);
const happy = (y = 8, color = ink.white) => eyes(y, color) + line(`M-7 ${y + 7}Q0 ${y + 14} 7 ${y + 7}`, color, 2.6);
const sad = (y = 8, color = ink.white) => eyes(y, color) + line(`M-6 ${y + 12}Q0 ${y + 6} 6 ${y + 12}`, color, 2.6);

export const things = {
  parcel:
    shape('M-34 -6L-22 -20H22L34 -6Z', ink.deep) +
    shape('M-34 -6L-50 -17L-36 -32L-22 -20Z', paint('peach')) +
    shape('M34 -6L50 -17L36 -32L22 -20Z', paint('peach')) +
    rect(-34, -7, 68, 49, paint('orange'), 6) +
    happy(13),
  truck:
    rect(-48, -30, 60, 54, paint('orange'), 7) +
    `<g transform="translate(-18 -14)">${happy(4)}</g>` +
    shape('M14 -14H32Q36 -14 38 -10L48 6V24H14Z', paint('gold')) +
    shape('M22 -7H31L37 6H22Z', ink.white) +
    rect(-50, 22, 100, 7, ink.deep, 3) +
    circle(-26, 30, 11, ink.brown) +
    circle(30, 30, 11, ink.brown) +
    circle(-26, 30, 4, ink.cream) +
    circle(30, 30, 4, ink.cream),
  sheet:
    rect(-30, -36, 66, 80, paint('peach'), 8, 'transform="rotate(6)"') +
    rect(-33, -38, 66, 80, ink.white, 8) +
    rect(-15, -45, 30, 13, paint('orange'), 5) +
    line('M-20 -20H4M-20 -10H20', ink.peach, 5) +
    happy(9, ink.orange),
  cart:
    line('M-48 -30H-38L-28 18H30', ink.deep, 6) +
    shape('M-36 -20H42Q47 -20 46 -15L38 12Q37 16 32 16H-28Z', paint('orange')) +
    happy(-8) +
    circle(-18, 34, 7, ink.brown) +
    circle(24, 34, 7, ink.brown) +
    circle(-18, 34, 2.5, ink.cream) +
    circle(24, 34, 2.5, ink.cream),
  hotel:
    rect(6, -12, 36, 54, paint('peach'), 5) +
    rect(-36, -40, 54, 82, paint('orange'), 7) +
    [-28, -12].map((y) => [-26, -15, -4, 7].map((x) => rect(x, y, 7, 9, ink.cream, 2)).join('')).join('') +
    happy(6) +
    rect(25, -2, 10, 8, ink.white, 2) +
    rect(25, 14, 10, 8, ink.white, 2) +
    line('M-44 42H48', ink.brown, 4),
  notice:
    shape('M-40 -34H40Q48 -34 48 -26V14Q48 22 40 22H-6L-22 38V22H-40Q-48 22 -48 14V-26Q-48 -34 -40 -34Z', paint('orange')) +
    sad(-12),
  cloud:
    shape('M-26 24A20 20 0 0 1 -29 -15A27 27 0 0 1 22 -22A23 23 0 0 1 27 24Z', paint('orange')) +
    sad(-6) +
    line('M-48 42H-20M20 42H48', ink.brown, 4) +
    rect(-20, 34, 14, 16, ink.brown, 4) +
    rect(6, 34, 14, 16, ink.brown, 4) +
    line('M-6 38H-1M-6 46H-1', ink.brown, 3),
  gift:
    rect(-34, -6, 68, 48, paint('orange'), 6) +
    rect(-40, -18, 80, 18, paint('red'), 6) +
    rect(-7, -18, 14, 60, ink.gold) +
    shape('M0 -18C-10 -44 -36 -38 -28 -22Q-24 -17 0 -18ZM0 -18C10 -44 36 -38 28 -22Q24 -17 0 -18Z', ink.gold) +
    circle(0, -20, 6, ink.white),
  bubble:
    shape('M-8 -2H40Q48 -2 48 6V26Q48 34 40 34H36L32 44L22 34H-8Z', paint('peach')) +
    shape('M-34 -36H18Q28 -36 28 -26V6Q28 16 18 16H-12L-24 29V16H-34Q-44 16 -44 6V-26Q-44 -36 -34 -36Z', paint('orange')) +
    `<g transform="translate(-8 -22)">${happy(7)}</g>`,
  ticket: `<g transform="rotate(-10)">${shape('M-46 -24H46V-8A9 9 0 0 0 46 10V28H-46V10A9 9 0 0 0 -46 -8Z', paint('orange'))}${line('M16 -18V24', ink.white, 3, 'stroke-dasharray="3 8"')}${text(-14, 2, '¥', 34, ink.white)}${glyph('star', 16, ink.white, { x: 23, y: -7, fill: ink.white })}</g>`,
  map:
    shape(
      'M-44 -14L-15 -24L15 -14L44 -24V32L15 42L-15 32L-44 42Z',
      paint('cream'),
      `stroke="${ink.peach}" stroke-width="3" stroke-linejoin="round"`,
    ) +
    line('M-15 -24V32M15 -14V42', ink.peach, 3) +
    line('M-34 22Q-18 6 0 20T34 4', ink.gold, 4, 'stroke-dasharray="1 9"') +
    shape('M0 18C-20 -4 -22 -14 -22 -22A22 22 0 0 1 22 -22C22 -14 20 -4 0 18Z', paint('orange')) +
    circle(0, -22, 9, ink.white),
  wallet:
    circle(-12, -26, 15, paint('gold')) +
    text(-12, -26, '¥', 18, ink.white) +
    circle(16, -30, 12, paint('goldDeep')) +
    rect(-42, -18, 84, 60, paint('orange'), 12) +
    rect(14, 2, 34, 20, ink.deep, 10) +
    circle(25, 12, 4.5, ink.gold) +
    `<g transform="translate(-15 -2)">${happy(7)}</g>`,
  done:
    shape('M-16 20L-28 46L-14 42L-7 50L4 26ZM16 20L28 46L14 42L7 50L-4 26Z', paint('red')) +
    circle(0, -4, 38, paint('gold')) +
    circle(0, -4, 30, paint('orange')) +
    line('M-14 -4L-4 7L15 -13', ink.white, 8),
  failed: circle(0, 0, 38, paint('peach')) + circle(0, 0, 31, paint('red')) + line('M-11 -11L11 11M11 -11L-11 11', ink.white, 8),
  card:
    rect(-38, -34, 84, 54, paint('peach'), 9, 'transform="rotate(-8)"') +
    rect(-44, -22, 88, 58, paint('night'), 9) +
    glyph('crown', 26, '#F8D58E', { x: -34, y: -14, fill: '#F8D58E' }) +
    line('M-32 24H4', '#D9973F', 5) +
    circle(28, 20, 8, paint('gold')),
  lens:
    line('M20 20L38 38', ink.brown, 12) +
    circle(-6, -6, 36, paint('orange')) +
    circle(-6, -6, 27, ink.white) +
    `<g transform="translate(-6 -12)">${happy(2, ink.orange)}</g>`,
  person:
    shape('M-34 42C-34 16 -20 8 0 8S34 16 34 42Z', paint('orange')) +
    circle(0, -14, 22, paint('peach')) +
    `<g transform="translate(0 -24) scale(.8)">${happy(9, ink.brown)}</g>`,
  star: glyph('star', 90, ink.deep, { x: -45, y: -45, fill: paint('gold'), stroke: 0 }) + happy(-3, ink.brown),
  money:
    rect(-44, 8, 52, 12, paint('goldDeep'), 6) +
    rect(-40, 20, 52, 12, paint('gold'), 6) +
    rect(-44, 32, 52, 12, paint('goldDeep'), 6) +
    circle(14, -6, 32, paint('goldDeep')) +
    circle(14, -6, 25, paint('gold')) +
    text(14, -6, '¥', 34, ink.white),
};

export type Thing = keyof typeof things;

const sparkle = (x: number, y: number, s: number, color: string) =>
  group(x, y, s, shape('M0 -6Q1 -1 6 0Q1 1 0 6Q-1 1 -6 0Q-1 -1 0 -6Z', color));

/** A thing on its ground, with a soft cloud behind and a few sparkles: the family's illustration. */
export function scene(thing: Thing, width: number, height: number, size = 0.62): Picture {
  const s = (Math.min(width, height) * size) / 100;
  const cx = width / 2;
  const cy = height * 0.5;
  const at = (x: number, y: number) => [cx + x * s, cy + y * s] as const;
  const soft = shape(
    'M-66 30C-92 8 -74 -30 -46 -28C-38 -66 18 -74 34 -44C62 -56 92 -22 72 6C88 32 56 46 40 42H-40Q-56 44 -66 30Z',
    paint('cream'),
  );
  return {
    width,
    height,
    body:
      group(cx, cy, s, soft) +
      `<ellipse cx="${cx}" cy="${cy + 47 * s}" rx="${56 * s}" ry="${6 * s}" fill="${ink.peach}" opacity=".55"/>` +
      group(cx, cy - 2 * s, s, things[thing]) +
      sparkle(...at(-62, -30), s * 1.1, ink.gold) +
      sparkle(...at(58, -40), s * 1.4, ink.orange) +
      circle(...at(68, 2), 3 * s, ink.peach) +
      circle(...at(-50, -48), 2.5 * s, ink.peach),
  };
}

/** A thing alone, as a small picture. */
export function object(thing: Thing, size: number): Picture {
  return { width: size, height: size, body: group(size / 2, size / 2, size / 104, things[thing]) };
}
