import { stampsFor, tourPrice } from './tourPrice';

const date = { adultPrice: 2680, childPrice: 1680, roomChargePrice: 560 };

test.each([
  ['nobody', date, 0, 0, 0],
  ['one adult, who has a room alone', date, 1, 0, 3240],
  ['two adults', date, 2, 0, 5360],
  ['two adults and a child', date, 2, 1, 7040],
  ['three adults, with one supplement', date, 3, 0, 8600],
  ['three adults and two children', date, 3, 2, 11_960],
  ['a date without a price for children', { ...date, childPrice: 0 }, 2, 1, 5360],
  ['a date without a supplement', { ...date, roomChargePrice: 0 }, 1, 0, 2680],
  ['prices with cents', { adultPrice: 0.1, childPrice: 0.2, roomChargePrice: 0.7 }, 3, 1, 1.2],
])('%s', (_party, prices, adultCount, childrenCount, total) => {
  expect(tourPrice(prices, { adultCount, childrenCount }) / 100).toBe(total);
});

test.each([
  [1000, 3, 3, 360],
  [1000, 8, 8, 960],
  [1000, 9, 9, 1000],
  [1000, 30, 9, 1000],
  [1200, 10, 10, 1200],
  [1200, 11, 11, 1200],
  [1000, 0, 0, 0],
])('for %i yuan, who holds %i stamps gives %i, worth %i', (total, held, count, worth) => {
  expect(stampsFor(total * 100, held)).toEqual({ count, worth: worth * 100 });
});
