/*
 * Draws a picture of 750 by 1000 with a headline, the goods in the middle and a card with three
 * promises at the foot. The seed chooses goods and colours, and also the headline if no text is
 * given.
 */
import { glyph } from './glyph';
import { product } from './goods/goods';
import { palettes, pick } from './palette';
import { circle, group, paint, picture, rect, words } from './shapes';

/**
 * The first word is an icon's name for `glyph`, the second the label below it.
 */
const promises: [string, string][] = [
  ['badge-check', '品质严选'],
  ['truck', '极速发货'],
  ['rotate-ccw', '七天退换'],
];

const slogans: [string, ...string[]] = ['用心做好每一件', '把好生活带回家', '细节之处见品质', '每一天都值得'];

/** One of the long pictures below a product's description. */
export function detailPicture(seed: string, text: string): string {
  const colors = pick(palettes, `${seed} colour`);
  // The standard second line appears only if the text has no bar; "headline|" leaves that line
  // empty.
  const [headline = '', below = '甄选材质 · 匠心工艺 · 安心售后'] = (text || pick(slogans, seed)).split('|');
  return picture(
    750,
    1000,
    colors,
    rect(0, 0, 750, 1000, paint.ground) +
      words(375, 128, headline, 54, '#33363D', 'text-anchor="middle"') +
      words(375, 184, below, 26, '#7B808A', 'text-anchor="middle"') +
      circle(375, 500, 270, '#fff', 'opacity=".55"') +
      group(product(seed), 'translate(75 190) scale(1.5)') +
      rect(40, 810, 670, 150, '#fff', 28, 'opacity=".85"') +
      promises
        .map(([name, label], index) => {
          // The centres are 152, 375 and 598, even around the middle of the card.
          const x = 152 + index * 223;
          return glyph(name, x, 862, 48, colors.dark) + words(x, 926, label, 26, '#4A4E57', 'text-anchor="middle"');
        })
        .join(''),
  );
}
