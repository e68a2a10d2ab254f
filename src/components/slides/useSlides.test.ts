import { itemAt, slideAfterDrag } from './useSlides';

test.each([
  ['a short pull stays', -60, 0, 1],
  ['a third of the width turns', -130, 0, 2],
  ['a flick turns', -30, -0.8, 2],
  ['and back', 130, 0, 0],
])('%s', (_, dx, vx, page) => {
  expect(slideAfterDrag(1, dx, vx, 375)).toBe(page);
});

test('an endless row repeats in both directions', () => {
  expect([-4, -1, 0, 2, 3].map((position) => itemAt(position, 3))).toEqual([2, 2, 0, 2, 0]);
});
