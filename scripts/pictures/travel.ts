import { circle, oval, rect, shape } from '../../operator/pictures/shapes';
import { group, ink, paint, type Pictures } from './art';

const coin =
  circle(0, 5, 50, '#D98C1F') +
  circle(0, 0, 50, paint('gold')) +
  circle(0, 0, 38, 'none', 'stroke="#FFF0C4" stroke-width="4"') +
  shape('M-20 13l-4-26 13 9L0-20l11 16 13-9-4 26z', ink.white);

const signpost =
  shape(
    'M52 176c-24 0-38-16-36-36 2-16 14-26 28-28 0-34 24-60 58-60 22 0 40 10 50 28 34-8 66 12 68 48 2 30-16 48-42 48z',
    paint('cream'),
  ) +
  oval(120, 194, 62, 7, '#FFD9C6') +
  rect(115, 62, 10, 132, '#8A4B2E', 5) +
  shape(
    'M70 76h78a6 6 0 0 1 4.6 2.1l13 15.9a6 6 0 0 1 0 7.6l-13 16.3a6 6 0 0 1-4.6 2.1H70a8 8 0 0 1-8-8V84a8 8 0 0 1 8-8z',
    paint('orange'),
  ) +
  shape(
    'M170 130H98a6 6 0 0 0-4.6 2.1l-9 11a6 6 0 0 0 0 7.6l9 11.2a6 6 0 0 0 4.6 2.1h72a7 7 0 0 0 7-7v-20a7 7 0 0 0-7-7z',
    '#FFC58A',
  ) +
  circle(98, 94, 3.6, ink.white) +
  circle(126, 94, 3.6, ink.white) +
  shape('M104 103q8 7 16 0', 'none', 'stroke="#fff" stroke-width="3.4" stroke-linecap="round"') +
  shape('M104 147h48', 'none', 'stroke="#fff" stroke-width="5" stroke-linecap="round"') +
  shape('M188 52l3.5 9.5 9.5 3.5-9.5 3.5-3.5 9.5-3.5-9.5-9.5-3.5 9.5-3.5z', ink.orange) +
  shape('M42 66l2.5 7 7 2.5-7 2.5-2.5 7-2.5-7-7-2.5 7-2.5z', ink.gold) +
  shape('M150 194c2-14 8-22 16-24-1 10-4 18-8 24zM92 194c-3-10-8-15-14-16 0 7 3 12 7 16z', '#FFA777');

export const travel: Pictures = {
  'imgs/travel/noTours.png': { width: 150, height: 150, body: group(0, 0, 0.625, signpost) },
  'imgs/travel/coins.png': {
    width: 150,
    height: 92,
    body: group(32, 60, 0.5, coin) + group(118, 57, 0.56, coin) + group(75, 42, 0.78, coin),
  },
};
