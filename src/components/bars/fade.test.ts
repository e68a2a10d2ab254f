/*
 * Checks where the fade begins and the opacity before, within and past it; for Android the start
 * is 29 + 24 = 53.
 */
import { fadeAt, fadeStart } from './fade';

test.each([
  ['Android', { ios: false, notch: false, statusBar: 24 }, 53],
  ['a notched iPhone', { ios: true, notch: true, statusBar: 0 }, 29],
  ['another iPhone', { ios: true, notch: false, statusBar: 0 }, 53],
])('the bar of %s turns white over 20 points', (_, phone, start) => {
  expect(fadeStart(phone)).toBe(start);
  const opacities = [-10, 0, 1, 10, 20, 500].map((past) => fadeAt(start + past, start));
  expect(opacities).toEqual([0, 0, 0.05, 0.5, 1, 1]);
});
