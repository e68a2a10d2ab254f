/*
 * Checks the pure selection functions against a small grid of two colours and two sizes, whose sku
 * lists overlap just enough to give one, two or no common skus.
 */
import type { SpecButton, SpecRow } from '../shared/goodsRecord';
import { isAvailable, press, selectionOf, selectionText, skuOf, type Selection } from './specSelection';

const button = (no: string, text: string, ...skuList: string[]): SpecButton => ({ no, text, skuList });

/**
 * Red and small share 11, red and large 12, blue and small 21. Sku 22 is known to blue alone, and
 * blue with large has no sku.
 */
const red = button('1', '红', '11', '12');
const blue = button('2', '蓝', '21', '22');
const small = button('1', 'S', '11', '21');
const large = button('2', 'L', '12');
const rows: SpecRow[] = [
  { title: '颜色', buttons: [red, blue] },
  { title: '尺码', buttons: [small, large] },
];

// The fallback host is expected unless exactly one sku is left. Red alone leaves 11 and 12, so it
// falls back, yet its text is given, since that asks only for completeness.
test.each<[string, Selection, string, string]>([
  ['every row chosen', [red, large], '12', '红，L'],
  ['a row empty', [red, undefined], 'host', ''],
  ['nothing in common', [blue, large], 'host', '蓝，L'],
  ['two skus in common', [red], 'host', '红'],
  ['no rows at all', [], 'host', ''],
])('the sku of a selection with %s', (_name, selection, sku, text) => {
  expect(skuOf(selection, 'host')).toBe(sku);
  expect(selectionText(selection)).toBe(text);
});

test('a selection starts from the sku, and rows that do not know it start empty', () => {
  expect(selectionOf(rows, '21')).toEqual([blue, small]);
  expect(selectionOf(rows, '22')).toEqual([blue, undefined]);
});

test('values that no sku has together with the other rows are not available', () => {
  // Blue has 21 and 22, large has 12, so nothing is shared.
  expect(isAvailable([blue, small], 1, large)).toBe(false);
  // The tested row's own choice is left out: red is held against small alone, and 11 fits both.
  expect(isAvailable([blue, small], 0, red)).toBe(true);
  expect(isAvailable([undefined, small], 1, large)).toBe(true);
});

test('a tap chooses, another one clears', () => {
  expect(press([red, small], 0, blue)).toEqual([blue, small]);
  expect(press([red, small], 0, red)).toEqual([undefined, small]);
});
