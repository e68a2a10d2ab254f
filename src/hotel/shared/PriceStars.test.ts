/*
 * Checks how taps on stars and price bands show up in the query of `PriceStars`.
 */
import { PriceStars } from './PriceStars';

// In the third row the empty code wipes 1 and 3 before 4 is added; in the fourth the second tap
// takes the star back.
test.each([
  [['1', '5'], '1,5'],
  [['5', '1'], '5,1'],
  [['1', '3', '', '4'], '4'],
  [['1', '1'], ''],
])('tapping the stars %j asks for "%s"', (taps, starRate) => {
  // The given 3 is only in the query, not among the tapped stars, so the first tap replaces it: 1
  // then 5 gives "1,5", not "3,1,5".
  const filter = new PriceStars({ starRate: '3' });
  expect(filter.query.starRate).toBe('3');
  taps.forEach(filter.toggleStar);
  expect(filter.query.starRate).toBe(starRate);
  expect(filter.isStar('')).toBe(starRate === '');
});

test('one price band at a time, its bounds at once in the query', () => {
  const filter = new PriceStars();
  filter.chooseBand('￥150-￥300');
  filter.chooseBand('￥601-￥1000');
  expect(filter.query).toMatchObject({ lowRate: 601, highRate: 1000 });
  expect(filter.isBand('￥150-￥300')).toBe(false);
  filter.clear();
  expect(filter.query).toEqual({ lowRate: 0, highRate: 10_000_000, starRate: '' });
  expect(filter.isBand('不限')).toBe(true);
});
