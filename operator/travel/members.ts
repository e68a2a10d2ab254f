import { slice } from '../kernel/state';

/** Tours that members have collected, the latest first. */
export const collected = slice(() => new Map<number, number[]>([[10_001, [1000, 1150, 1230]]]));

/** In yuan. */
export const stampWorth = 120;

/** Stamps that members may exchange for tours, by member. */
export const stamps = slice(
  () =>
    new Map<number, number>([
      [10_001, 3],
      [10_009, 30],
    ]),
);
