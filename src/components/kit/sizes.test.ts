import { getRandomColor } from './getRandomColor';
import { sizesFor } from './sizes';

const android = { ios: false, notch: false };
const window = { width: 360, height: 640, pixelRatio: 3, fontScale: 1, statusBarHeight: 24 };

test.each([
  [
    '375 × 667 at 2',
    { ...window, width: 375, height: 667, pixelRatio: 2 },
    {
      density: 2,
      fixPx: [30, 15],
      fitPx: [100, 50],
      fixPt: [100, 100],
      scaleSizeW: [100, 51],
      scaleSizeH: [100, 51],
      setSpText: [28, 15],
    },
  ],
  [
    '360 × 640 at 3',
    window,
    {
      density: 2,
      fixPx: [25, 38 / 3],
      fitPx: [100, 48],
      fixPt: [100, 96],
      scaleSizeW: [100, 49],
      scaleSizeH: [100, 48],
      setSpText: [28, 14],
    },
  ],
  ['360 × 640 at 1.5', { ...window, pixelRatio: 1.5 }, { density: 1.5, fixPx: [30, 20], fitPx: [100, 48] }],
])('design units on %s', (_, metrics, expected) => {
  const sizes = sizesFor(metrics, android);
  const { density, ...units } = expected;
  expect(sizes.density).toBe(density);
  for (const [unit, [from, to]] of Object.entries(units) as [keyof typeof units, [number, number]][]) {
    expect([unit, sizes[unit](from)]).toEqual([unit, expect.closeTo(to, 6)]);
  }
});

test.each([
  [{ ios: true, notch: true }, 88],
  [{ ios: true, notch: false }, 64],
  [android, 68],
])('the top bar of %j is %i high', (phone, height) => {
  expect(sizesFor(window, phone).BarHeight).toBe(height);
});

test('a random colour has hardly any blue', () => {
  jest.spyOn(Math, 'random').mockReturnValue(0.9999);
  expect(getRandomColor()).toBe('rgb(255,255,10)');
});
