/*
 * Builds the one page that presents the fuel offer, layered from the back: ground, curved header
 * with pump and title, selling points, then a numbered row of steps. The points and steps come
 * from small tables whose index sets the position, while the page height of 603 is fixed, so
 * longer tables need new numbers.
 */
import { circle, line, oval, rect, shape } from '../../operator/pictures/shapes';
import { glyph, group, ink, paint, text, type Picture, type Pictures } from './art';

const start = (x: number, y: number, words: string, size: number, color: string) =>
  text(x, y, words, size, color).replace('"middle"', '"start"');

/**
 * Drawn around its own origin so that the page can place and scale it as one piece. The flat oval
 * comes first, as later shapes cover earlier ones.
 */
const pump =
  oval(0, 92, 96, 10, '#C8431F', 'opacity=".35"') +
  rect(-46, -70, 78, 160, ink.white, 12) +
  rect(-34, -56, 54, 40, paint('night'), 6) +
  text(-7, -36, '7.0', 18, '#F3D39B') +
  rect(-34, -4, 54, 10, '#FFE3D6', 5) +
  rect(-34, 14, 34, 10, '#FFE3D6', 5) +
  rect(-56, 78, 98, 16, paint('peach'), 6) +
  line('M32 -30H44Q56 -30 56 -18V40Q56 54 68 54T80 40V-20L64 -42', ink.white, 8) +
  shape('M58 -50L70 -38L64 -30L52 -42Z', ink.gold) +
  shape('M-8 34C4 48 10 56 10 64A18 18 0 0 1 -26 64C-26 56 -20 48 -8 34Z', paint('orange'));

const points: [icon: string, title: string, words: string][] = [
  ['badge-percent', '每升都省', '会员加油享优惠价，金额自动直降'],
  ['map-pin', '就近可加', '按距离、价格挑选身边的合作油站'],
  ['shield-check', '油品放心', '合作油站均为正规品牌，加多少付多少'],
];

const point = ([name, title, words]: (typeof points)[number], index: number) => {
  // Cards are 76 high on a step of 88. The third runs from 438 to 514, clear of the step circles,
  // whose upper edge is at 535.
  const y = 262 + index * 88;
  return (
    rect(16, y, 343, 76, ink.white, 12) +
    circle(54, y + 38, 22, ink.cream) +
    glyph(name, 24, ink.deep, { x: 42, y: y + 26 }) +
    start(90, y + 27, title, 16, ink.text) +
    start(90, y + 51, words, 12.5, '#666666').replace('font-weight="700"', 'font-weight="400"')
  );
};

const steps = ['选油站', '选油号枪号', '输入金额', '支付加油'];

/** A page of its own about the offer of the fuel partner. */
const partner: Picture = {
  width: 375,
  height: 603,
  body:
    rect(0, 0, 375, 603, '#F2F3F5') +
    shape('M0 0H375V214Q187 262 0 214Z', paint('orange')) +
    circle(330, 30, 90, ink.white, 'opacity=".1"') +
    circle(20, 200, 60, ink.white, 'opacity=".08"') +
    group(278, 122, 0.9, pump) +
    start(24, 78, '省钱加油', 34, ink.white) +
    start(24, 118, '全国合作油站', 17, ink.white) +
    start(24, 146, '打开就能省', 17, ink.white) +
    points.map(point).join('') +
    steps
      .map((name, index) => {
        // Centres fall at 60, 145, 230 and 315. The dotted link before the second circle runs from
        // 83 to 122, between the circle edges at 75 and 130; the first step has none.
        const x = 60 + index * 85;
        return (
          (index > 0 ? line(`M${x - 62} 550H${x - 23}`, ink.peach, 2, 'stroke-dasharray="1 6"') : '') +
          circle(x, 550, 15, paint('orange')) +
          text(x, 550, String(index + 1), 15, ink.white) +
          text(x, 580, name, 12.5, ink.text)
        );
      })
      .join(''),
};

export const fuel: Pictures = { 'imgs/fuel/partner.png': partner };
