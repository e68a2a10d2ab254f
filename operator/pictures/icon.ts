import { glyph } from './glyph';
import { isProduct, product } from './goods/goods';
import { palettes, pick, strongPalettes } from './palette';
import { circle, group, line, paint, picture, rect } from './shapes';

/** A channel or category: a thing on a pale disc, or a white line icon on a coloured one. */
export function iconPicture(seed: string): string {
  if (isProduct(seed.split('-')[0] ?? '')) {
    const colors = pick(palettes, `${seed} colour`);
    const thing = group(product(seed), 'translate(30 20) scale(.85)');
    return picture(200, 200, colors, group(circle(200, 200, 200, paint.ground) + group(thing, 'translate(0 8)'), 'scale(.5)'));
  }
  const colors = pick(strongPalettes, `${seed} colour`);
  return picture(200, 200, colors, circle(100, 100, 100, paint.body) + glyph(seed, 100, 100, 104, '#fff', 1.9));
}

/** A bare line icon, to stand before a word. */
export const signPicture = (seed: string): string => picture(48, 48, palettes[0], glyph(seed, 24, 24, 44, '#FF6032'));

const gold = '#F3D39B';

/** A right of the membership card: gold on a dark disc. */
export function rightPicture(seed: string): string {
  const colors = { ...palettes[0], light: '#544942', main: '#2C2521', dark: '#1E1916' };
  const ring = `<circle cx="100" cy="100" r="92" fill="none" stroke="${gold}" stroke-width="2" opacity=".5"/>`;
  return picture(200, 200, colors, circle(100, 100, 100, paint.body) + ring + glyph(seed, 100, 100, 92, gold, 1.6));
}

/** The face of a membership card. */
export function cardPicture(seed: string): string {
  const isBlack = seed.startsWith('black');
  const colors = isBlack
    ? { ...palettes[0], light: '#5A4E45', main: '#2B2420', dark: '#191512' }
    : { ...palettes[0], light: '#FBE6BE', main: '#E6BC7C', dark: '#C08F4B' };
  const ink = isBlack ? gold : '#6B431C';
  const waves = [0, 1, 2, 3, 4].map((step) =>
    line(`M-20 ${300 + step * 34}C200 ${180 + step * 40} 420 ${470 - step * 12} 780 ${210 + step * 34}`, ink, 2, 'opacity=".22"'),
  );
  return picture(
    750,
    460,
    colors,
    rect(0, 0, 750, 460, paint.body, 36) +
      circle(660, 60, 190, '#fff', 'opacity=".08"') +
      waves.join('') +
      glyph('crown', 662, 84, 76, ink, 1.5) +
      rect(56, 196, 84, 62, paint.metal, 12) +
      line('M56 227h84M98 196v62', '#8A93A1', 2),
  );
}
