import { circle, line, rect, shape } from '../../operator/pictures/shapes';
import { group, ink, paint, text, type Picture, type Pictures } from './art';

/** The mark: a cheerful crown, around 0,0 in a box of 100. */
export const mark = (body: string, face: string) =>
  shape(
    'M-38 -14L-20 0L0 -28L20 0L38 -14L31 30Q30 36 24 36H-24Q-30 36 -31 30Z',
    body,
    `stroke="${body}" stroke-width="8" stroke-linejoin="round"`,
  ) +
  circle(-39, -19, 7.5, body) +
  circle(0, -34, 8.5, body) +
  circle(39, -19, 7.5, body) +
  circle(-13, 12, 4, face) +
  circle(13, 12, 4, face) +
  line('M-8 22Q0 29 8 22', face, 4.5);

/** The logo of the login screen: the mark on a tile, with the edition's name if it has one of its own. */
function logo(name: string): Picture {
  const tile = rect(0, 0, 80, 80, paint('orange'), 22) + group(40, 39, 0.58, mark(ink.white, ink.orange));
  return name
    ? {
        width: 100,
        height: 112,
        body: `<g transform="translate(10 0)">${tile}</g>${text(50, 98, name, 22, ink.orange)}`,
      }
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
