import { circle, group, ink, line, paint, path, rect, text } from './art';
import type { Picture, Pictures } from './art';

/** The mark: a shopping bag with a smile, around 0,0 in a box of 100. */
export const mark = (body: string, face: string) =>
  line('M-17 -16V-25A17 17 0 0 1 17 -25V-16', body, 6.5) +
  path('M-30 -20H30Q35 -20 35.6 -15L40 32Q41 42 31 42H-31Q-41 42 -40 32L-35.6 -15Q-35 -20 -30 -20Z', body) +
  line('M-16 6Q0 28 16 6', face, 6.5);

const initial = (letter: string) => (letter ? text(0, 0, letter, 30, ink.white) : '');

/** The logo of the login screen: the mark on a tile, with the edition's name if it has one of its own. */
function logo(name: string): Picture {
  const tile = rect(0, 0, 80, 80, paint('orange'), 22) + group(40, 39, 0.58, mark(ink.white, ink.orange)) + initial('');
  return name
    ? { width: 100, height: 112, body: `<g transform="translate(10 0)">${tile}</g>${text(50, 98, name, 22, ink.orange)}` }
    : { width: 80, height: 80, body: tile };
}

/** The full-screen launch picture: quiet, so that it may be cropped at any side. */
function launch(name: string, width: number, height: number): Picture {
  const y = height * 0.4;
  return {
    width,
    height,
    body:
      rect(0, 0, width, height, 'rgb(238,120,73)') +
      circle(width * 0.95, height * 0.06, 150, '#F28A5E') +
      circle(width * 0.02, height * 0.9, 190, '#F08154') +
      circle(width * 0.92, height * 0.82, 46, '#F28A5E') +
      group(width / 2, y, 1.15, mark(ink.white, ink.orange)) +
      (name ? text(width / 2, y + 88, name, 38, ink.white) : '') +
      text(width / 2, y + (name ? 126 : 90), '会员省钱购', 17, '#FFE9DE', 'letter-spacing="5"'),
  };
}

/** A square of the app itself, in pixels. */
const square = (size: number, body: string): Picture => ({ width: size, height: size, scale: 1, body });

export const brand: Pictures = {
  'imgs/LaunchImage.png': launch('', 375, 667),
  'imgs/LaunchImageX.png': launch('', 375, 812),
  'imgs/LaunchImage3.png': launch('Brantis', 375, 667),
  'imgs/LaunchImageX3.png': launch('Brantis', 375, 812),
  'imgs/LaunchImage5.png': launch('Quilo', 375, 812),
  'imgs/logo_big2.png': logo(''),
  'imgs/logo_big3.png': logo('Brantis'),
  'imgs/logo_big5.png': logo('Quilo'),
  'app/icon.png': square(1024, rect(0, 0, 1024, 1024, paint('orange')) + group(512, 500, 6.4, mark(ink.white, ink.orange))),
  'app/adaptive-foreground.png': square(1024, group(512, 500, 4.4, mark(ink.white, ink.orange))),
  'app/splash.png': square(600, group(300, 290, 3.6, mark(ink.white, ink.orange))),
  'app/favicon.png': square(64, rect(0, 0, 64, 64, paint('orange'), 16) + group(32, 31, 0.5, mark(ink.white, ink.orange))),
};
