/*
 * Checks `bookingPrice` with worked bookings, each a variation of one common wish.
 */
import { bookingPrice } from './bookingPrice';

const wish = { nightly: '150', rooms: 2, nights: 2, discount: '10', coupon: '20' };

// For the card holder, 150 x 2 x 2 is 600 and 10 x 2 x 2 is 40; with 30 and 20 off once, 90 is
// saved and 510 remains.
test.each([
  ['a card holder', { ...wish, instant: 30 }, { charge: 600, discount: 40, saved: 90, total: 510 }],
  ['everybody else', { ...wish, nightly: 180 }, { charge: 720, discount: 40, saved: 60, total: 660 }],
  [
    'prices with cents',
    { ...wish, nightly: '0.1', discount: 0, coupon: '0.2', rooms: 3, nights: 1 },
    { charge: 0.3, discount: 0, saved: 0.2, total: 0.1 },
  ],
  ['a coupon above the price', { ...wish, nightly: 1, discount: 0 }, { charge: 4, discount: 0, saved: 20, total: 0 }],
])('%s', (_who, given, expected) => {
  // Cents become yuan here, the unit of the expected values.
  const price = Object.entries(bookingPrice(given)).map(([name, value]) => [name, value / 100]);
  expect(Object.fromEntries(price)).toMatchObject(expected);
});
