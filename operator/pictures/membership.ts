/*
 * Draws the pictures of the membership pages: header, banner, gift cover, card, icons, the long
 * page of a right and level badges. Texts come in as one string whose parts are divided by bars,
 * and a missing part becomes empty. The drawings start from one dark palette and override single
 * colours where a gold card, a gift or a badge needs them. A shared helper lays faint curves
 * behind several of them.
 */
import { glyph } from './glyph';
import { product } from './goods/goods';
import { palettes, type Palette } from './palette';
import { circle, group, line, paint, picture, rect, shape, words } from './shapes';

const gold = '#F3D39B';
const paleGold = '#FFE9C2';
/**
 * The other palettes here are spread copies of this one, so a change shows in each colour that
 * they do not override.
 */
const night: Palette = { ...palettes[0], light: '#57483E', main: '#2E2521', dark: '#191311', ground: ['#2E2521', '#181210'] };

/**
 * Returns count curves, each 15 units below the last. They start at x = -20 and end 20 past the
 * width, so that their ends fall outside the picture. The colour is always gold; memberCard swaps
 * it in the finished text.
 */
const threads = (y: number, width: number, count = 5) =>
  Array.from({ length: count }, (_, step) => {
    // With y = 190, the first curve runs from height 260 at the left to 150 at the right.
    const top = y + step * 15;
    return line(
      `M-20 ${top + 70}C${width * 0.3} ${top - 60} ${width * 0.6} ${top + 130} ${width + 20} ${top - 40}`,
      gold,
      1.4,
      'opacity=".2"',
    );
  }).join('');

/** The head of the membership page, "headline|line below". A card covers its lower quarter. */
export function memberHeader(text: string): string {
  const [headline = '', below = ''] = text.split('|');
  return picture(
    750,
    400,
    night,
    rect(0, 0, 750, 400, paint.ground) +
      circle(628, 146, 132, gold, 'opacity=".05"') +
      circle(628, 146, 100, gold, 'opacity=".06"') +
      threads(190, 750) +
      glyph('crown', 628, 146, 120, gold, 1.1) +
      words(44, 132, headline, 54, paleGold, 'letter-spacing="1"') +
      words(46, 192, below, 27, gold, 'opacity=".8"'),
  );
}

/** A way to the card from elsewhere, "headline|line below". */
export function memberBanner(text: string): string {
  const [headline = '', below = ''] = text.split('|');
  return picture(
    750,
    200,
    night,
    rect(0, 0, 750, 200, paint.body) +
      threads(60, 750, 4) +
      glyph('crown', 90, 100, 72, gold, 1.4) +
      words(156, 96, headline, 40, paleGold) +
      words(156, 142, below, 24, gold, 'opacity=".8"') +
      circle(670, 100, 30, gold) +
      line('M662 86l14 14l-14 14', '#62401A', 5),
  );
}

/** The cover of a gift package, "headline|line below", on champagne. */
export function memberGift(seed: string, text: string): string {
  const [headline = '', below = ''] = text.split('|');
  // Main and dark stay those of the night palette; the light ground is why this cover uses brown
  // words instead of gold ones.
  const colors: Palette = { ...night, light: '#6A5546', accent: '#D9A458', ground: ['#FBF1DF', '#EBCFA0'] };
  // The product's 400 field shrinks to 328 and is moved to 400,46, so its middle falls at 564,210,
  // close to the centre of the two pale discs.
  return picture(
    750,
    418,
    colors,
    rect(0, 0, 750, 418, paint.ground) +
      circle(560, 209, 176, '#fff', 'opacity=".35"') +
      circle(560, 209, 132, '#fff', 'opacity=".4"') +
      group(product(seed), 'translate(400 46) scale(.82)') +
      words(48, 194, headline, 56, '#4A3320') +
      words(50, 250, below, 27, '#8C6B42'),
  );
}

/** A membership card's face, "name|line below". */
export function memberCard(seed: string, text: string): string {
  const [name = '', below = ''] = text.split('|');
  const isGold = seed.startsWith('gold');
  const colors = isGold ? { ...night, light: '#FFEFCB', main: '#E9BF7F', dark: '#C3924E' } : night;
  // The curves are recoloured by replacing gold with this value in their markup, so threads has to
  // keep writing that exact text. On a dark card both are the same and nothing changes.
  const ink = isGold ? '#62401A' : gold;
  return picture(
    690,
    393,
    colors,
    rect(0, 0, 690, 393, paint.body) +
      circle(600, 60, 200, '#fff', 'opacity=".07"') +
      threads(210, 690, 7).replaceAll(gold, ink) +
      glyph('crown', 76, 84, 56, ink, 1.8) +
      words(120, 102, name, 44, ink, 'letter-spacing="2"') +
      words(50, 158, below, 24, ink, 'opacity=".75"') +
      rect(50, 268, 76, 56, paint.metal, 10, 'opacity=".9"') +
      line('M50 296h76M88 268v56', '#8A93A1', 2) +
      words(640, 336, 'VIP', 62, ink, 'text-anchor="end" font-style="italic" opacity=".9"'),
  );
}

/** A right's icon: a gold line drawing for dark ground. */
export function memberIcon(seed: string): string {
  return picture(100, 100, night, glyph(seed, 50, 50, 96, gold, 1.5));
}

/** A right explained at length, "name|line below|point|point|...". */
export function memberRight(seed: string, text: string): string {
  // Parts after the second become the numbered points; with none, the page has only its heading.
  const [headline = '', below = '', ...points] = text.split('|');
  const rows = points.map((point, index) => {
    // Rows are 122 high with 28 between them. A fifth ends at 690 + 600 + 122 = 1412; a sixth
    // would end at 1562, past the page's fixed height of 1500.
    const y = 690 + index * 150;
    return (
      rect(50, y, 650, 122, '#fff', 24, 'opacity=".07"') +
      circle(116, y + 61, 30, paint.accent) +
      words(116, y + 73, String(index + 1), 32, '#62401A', 'text-anchor="middle"') +
      words(172, y + 72, point, 30, paleGold)
    );
  });
  // The accent becomes gold for the discs behind the numbers, which are painted with paint.accent.
  return picture(
    750,
    1500,
    { ...night, accent: gold },
    rect(0, 0, 750, 1500, '#2E2521') +
      circle(375, 270, 210, gold, 'opacity=".06"') +
      circle(375, 270, 150, gold, 'opacity=".09"') +
      threads(230, 750) +
      glyph(seed, 375, 270, 150, gold, 1.1) +
      words(375, 540, headline, 60, paleGold, 'text-anchor="middle" letter-spacing="4"') +
      words(375, 604, below, 28, gold, 'text-anchor="middle" opacity=".8"') +
      rows.join(''),
  );
}

/**
 * Pairs of light and dark, in the order of the levels.
 */
const shields = [
  ['#A7DDF7', '#4BA9DA'],
  ['#FFE08F', '#E5A021'],
  ['#C9B6F5', '#8460D2'],
  ['#5B4D44', '#2B2420'],
] as const;

/** The badge of a member level, from 1. */
export function memberLevel(seed: string): string {
  // Level "1" reads index 0. A level outside 1 to 4, or a text that is no number, gets the first
  // pair.
  const [light, dark] = shields[Number(seed) - 1] ?? shields[0];
  // A pair has just two colours, so the dark one also serves as main.
  return picture(
    100,
    100,
    { ...night, light, main: dark, dark },
    shape('M50 3l38 15v32c0 24-16 38-38 47C28 88 12 74 12 50V18z', paint.body) +
      shape('M50 11l31 12v27c0 20-13 31-31 39-18-8-31-19-31-39V23z', 'none', 'stroke="#fff" stroke-width="2.5" opacity=".65"') +
      glyph('crown', 50, 48, 48, '#fff', 2),
  );
}
