/*
 * Draws the two community pictures: a small tile with the mark, and a tall dark page that shows
 * one card per row of a people table. A row's seed picks the drawn avatar and also keeps that
 * avatar's ids apart, since all portraits end up in one SVG.
 */
import { avatarPicture } from '../../operator/pictures/avatar';
import { rect } from '../../operator/pictures/shapes';
import { glyph, group, ink, paint, text, type Picture, type Pictures } from './art';
import { mark } from './brand';

/** A drawn person in a round frame. Each brings gradients of its own, so their names must differ. */
const portrait = (seed: string, x: number, y: number, size: number) => {
  // The seed goes onto both the ids and the references to them; if only one side were renamed, the
  // fills would point at nothing.
  const svg = avatarPicture(seed)
    .replace(/id="(\w+)"/g, `id="$1-${seed}"`)
    .replace(/url\(#(\w+)\)/g, `url(#$1-${seed})`);
  return (
    `<clipPath id="round-${seed}"><circle cx="${x + size / 2}" cy="${y + size / 2}" r="${size / 2}"/></clipPath>` +
    `<g clip-path="url(#round-${seed})">${svg.replace(/ width="\d+" height="\d+"/, ` x="${x}" y="${y}" width="${size}" height="${size}"`)}</g>`
  );
};

/**
 * Swapping the middle anchor for start makes x the left edge of the words.
 */
const line = (x: number, y: number, words: string, size: number, color: string) =>
  text(x, y, words, size, color).replace('"middle"', '"start"');

const people: [seed: string, name: string, what: string, words: string][] = [
  ['10012', '林晓', '入会 3 年 · 团队 320 人', '先把自己用得好的，讲给一个人听。'],
  ['10045', '陈屿安', '入会 2 年 · 带队旅行 18 次', '走在前面的人，要记得回头看看。'],
  ['10078', '沈知夏', '入会 4 年 · 讲师', '没有秘诀，只有每天一次的认真。'],
  ['10033', '许一诺', '入会 1 年 · 新人王', '不会就问，问完就做。'],
  ['10091', '何川', '入会 5 年 · 团队 860 人', '团队不是人多，是有人接住你的话。'],
];

const bigShot: Picture = {
  width: 375,
  height: 960,
  scale: 2,
  body:
    rect(0, 0, 375, 960, paint('night')) +
    glyph('trophy', 44, '#F3D39B', { x: 165.5, y: 36, stroke: 1.6 }) +
    text(187.5, 112, '大咖风采', 32, '#F3D39B') +
    text(187.5, 148, '他们从第一次分享开始', 14, '#C9A97A') +
    people
      .map(([seed, name, what, words], index) => {
        // Cards are 132 high on a step of 148, so 16 stays free between them. The fifth runs from
        // 776 to 908, inside the fixed height of 960; a sixth would end at 1056 and be cut off.
        const y = 184 + index * 148;
        return (
          rect(16, y, 343, 132, '#463A33', 12) +
          portrait(seed, 32, y + 24, 84) +
          line(132, y + 38, name, 19, '#FDF3E1') +
          line(132, y + 66, what, 12, '#C9A97A') +
          line(132, y + 98, words, 13, '#F3D39B')
        );
      })
      .join(''),
};

export const community: Pictures = {
  'imgs/community/helper.png': {
    width: 40,
    height: 40,
    body: rect(0, 0, 40, 40, paint('orange')) + group(20, 21, 0.25, mark(ink.white, ink.orange)),
  },
  'imgs/community/bigShot.png': bigShot,
};
