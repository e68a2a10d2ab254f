import { circle, rect, shape } from '../../operator/pictures/shapes';
import { group, ink, type Pictures } from './art';

const gradient = (id: string, ...stops: [offset: number, color: string, opacity?: number][]) =>
  `<linearGradient id="${id}" x2="0" y2="1">${stops
    .map(([offset, color, opacity = 1]) => `<stop offset="${offset}" stop-color="${color}" stop-opacity="${opacity}"/>`)
    .join('')}</linearGradient>`;

const page = '#F2F3F5';
const paints =
  gradient('dusk', [0, '#17395C'], [0.55, '#3F6F93'], [1, '#F2B48C']) +
  gradient('far', [0, '#2B5675'], [1, '#4C7C90']) +
  gradient('fade', [0, page, 0], [0.92, page]);

const balloon = (silk: string, stripe: string) =>
  shape('M0-92c-46 0-76 32-76 72 0 36 36 66 56 86h40c20-20 56-50 56-86 0-40-30-72-76-72z', silk) +
  shape('M0-92c-20 0-32 34-32 72s14 66 22 86h20c8-20 22-48 22-86S20-92 0-92z', stripe) +
  shape('M-18 66l6 26M18 66l-6 26', 'none', `stroke="${stripe}" stroke-width="3"`) +
  rect(-15, 92, 30, 22, '#8A4B2E', 5);

const firs = [36, 78, 126, 600, 650, 704]
  .map((x, index) => shape(`M${x} ${322 + 10 * (index % 3)}l20 50h-40z`, '#24504F'))
  .join('');

const stars = [
  [330, 40],
  [420, 90],
  [560, 40],
  [330, 130],
].map(([x = 0, y = 0]) => circle(x, y, 2, ink.white, 'opacity=".7"'));

/** Hills at dusk, which fade into the page. */
const hills =
  rect(0, 0, 750, 722, 'url(#dusk)') +
  stars.join('') +
  shape('M0 420l110-120 70 60 130-112 120 120 100-76 110 84 110-90v260H0z', 'url(#far)') +
  shape('M0 400q180-70 380-14t370-26v330H0z', '#2F6468') +
  shape('M0 500q200-60 420 0t330-20v200H0z', '#3E7C72') +
  firs +
  group(560, 80, 0.56, balloon('#FF9B66', '#FFE3C2')) +
  group(430, 104, 0.26, balloon('#FFD58A', '#F0A22E')) +
  rect(0, 470, 750, 252, 'url(#fade)');

export const travelBooking: Pictures = {
  'imgs/travelBooking/customGround.png': {
    width: 375,
    height: 361,
    scale: 2,
    body: `<defs>${paints}</defs>${group(0, 0, 0.5, hills)}`,
  },
};
