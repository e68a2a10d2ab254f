/*
 * Tests the plain functions behind the front page: merging an answer into what is shown, reading a
 * sale's clock, filling in banner colours and measuring grid cells. None of them needs a rendered
 * component.
 */
import { emptyHome, mergeHome, readSeckill } from './homeContent';
import { tintColors, tintPosition } from './bannerTint';
import { cellWidth } from './WeightedGridView';

const banner = { url: 'a.png', redirectType: 3 };
/**
 * Types 5 and 30 are the ones left out without the mini-program, and 5 comes once as text to show
 * that it is read as a number. The plain banner has type 3 and stays.
 */
const answer = {
  newIndexQl: {
    newLunbo: [banner, { url: 'card.png', redirectType: '5' }],
    newVipAdImage: 'advert.png',
    newIndexTypesQl: [{ url: 'icon.png', name: '拼团', redirectType: 30 }, banner],
    newActivityQl: [{ url: 'tile.png', redirectType: 5 }, [banner, banner]],
  },
  newFlashGoods: { data: [{ goodId: 1 }], startTime: 100, endTime: 200, nowTime: 150 },
};
const pictures = (entries: { picture: string }[]) => entries.map(({ picture }) => picture);

test('what a later answer leaves out stays, except for the activity tiles', () => {
  const full = mergeHome(emptyHome, answer, true);
  expect(pictures(full.banners)).toEqual(['a.png', 'card.png']);
  expect(full.activity.map((tile) => tile.length)).toEqual([1, 2]);

  // An empty list counts as left out, and a sale without goods does not replace the old one,
  // whatever times it brings.
  const later = mergeHome(full, { newIndexQl: { newLunbo: [] }, newFlashGoods: { data: [], endTime: 5 } }, true);
  expect(later).toEqual({ ...full, activity: [] });
  expect(mergeHome(full, {}, true)).toEqual({ ...full, activity: [] });
});

test('an edition without the mini-program hides its banners and icons, but no tiles', () => {
  const { banners, icons, activity } = mergeHome(emptyHome, answer, false);
  expect([pictures(banners), pictures(icons), activity.length]).toEqual([['a.png'], ['a.png'], 2]);
});

// The start belongs to the sale and the end does not: at 100 it runs, at 200 it is over. Without
// nowTime there is no deadline.
test.each([
  ['runs: until its end', { startTime: 100, endTime: 200, nowTime: 150 }, { left: 50, isOver: false }],
  ['starts this moment: until its end', { startTime: 100, endTime: 200, nowTime: 100 }, { left: 100, isOver: false }],
  ['is to come: until its start', { startTime: 100, endTime: 200, nowTime: 70 }, { left: 30, isOver: false }],
  ['is over', { startTime: 100, endTime: 200, nowTime: 200 }, { left: 0, isOver: true }],
  ['has no clock', { endTime: 200 }, { left: undefined, isOver: false }],
])('the clock of a sale that %s', (_case, times, expected) => {
  const { deadline, isOver } = readSeckill(times);
  expect({ left: deadline?.left, isOver }).toEqual(expected);
});

test('a banner without a usable colour takes that of its neighbour', () => {
  expect(tintColors([undefined, '#112233', 'javascript:', 'rgb(1)', '#fff'])).toEqual([
    '#112233',
    '#112233',
    '#112233',
    '#112233',
    '#fff',
  ]);
  expect(tintColors(['', null])).toEqual([]);
  // JavaScript's remainder keeps the sign, so -0.5 becomes 2.5 only by adding the count: -0.5 + 3.
  expect([-0.5, 0, 4.5].map((offset) => tintPosition(offset, 3))).toEqual([2.5, 0, 1.5]);
});

test('as many cells as their weight says fill a row, less the spare unit', () => {
  // Each cell is (710 - 7 - 1 - 14) / 3, about 229.33; with its space of 7, three of them make
  // 709.
  expect(3 * (cellWidth(3, 710, 7) + 7)).toBeCloseTo(709);
});
