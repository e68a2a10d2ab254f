import { isLight } from './isLight';

test.each([
  ['white', true],
  ['#F8D58E', true],
  ['#333', false],
  ['rgb(238,120,73)', false],
  ['black', false],
  ['no colour', false],
])('%s', (color, light) => {
  expect(isLight(color)).toBe(light);
});
