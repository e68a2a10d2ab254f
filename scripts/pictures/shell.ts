import { circle, rect, shape } from '../../operator/pictures/shapes';
import { group, ink, paint, type Picture, type Pictures } from './art';
import { mark } from './brand';
import { scene } from './scenes';

const rocket: Picture = {
  width: 47,
  height: 25,
  body:
    shape('M14 12.5L0 8.5L5 12.5L0 16.5Z', ink.gold) +
    shape('M16 12.5L6 9.8L9 12.5L6 15.2Z', ink.accent) +
    shape('M16 7L11 1H20L26 6ZM16 18L11 24H20L26 19Z', paint('red')) +
    shape(
      'M14 7Q14 6 16 5.8C28 3.6 38 5.6 46 12.5C38 19.4 28 21.4 16 19.2Q14 19 14 18Z',
      ink.white,
      'stroke="#C9DDF2" stroke-width=".8"',
    ) +
    shape('M37 7.4Q42 9.3 46 12.5Q42 15.7 37 17.6Q39.5 12.5 37 7.4Z', paint('red')) +
    circle(28, 12.5, 3.4, '#33A7FE') +
    circle(28, 12.5, 3.4, 'none', 'stroke="#BBD9F5" stroke-width="1"'),
};

const clouds = (y: number, w: number, color: string) =>
  shape(
    `M0 ${y}Q${w * 0.12} ${y - 26} ${w * 0.27} ${y - 6}Q${w * 0.42} ${y - 34} ${w * 0.58} ${y - 8}Q${w * 0.74} ${y - 30} ${w * 0.86} ${y - 6}Q${w * 0.95} ${y - 16} ${w} ${y - 4}V${y + 60}H0Z`,
    color,
  );

/** The card of the running download: sky above for the white title, white below for the bar. */
const hotUpdate: Picture = {
  width: 266.5,
  height: 217,
  body:
    `<clipPath id="c"><rect width="266.5" height="217" rx="14"/></clipPath><g clip-path="url(#c)">` +
    rect(0, 0, 266.5, 217, ink.white) +
    `<linearGradient id="sky" x2="1" y2="1"><stop stop-color="#4CB8FF"/><stop offset="1" stop-color="#2A8DF5"/></linearGradient>` +
    rect(0, 0, 266.5, 130, 'url(#sky)') +
    circle(232, 26, 34, ink.white, 'opacity=".14"') +
    circle(28, 40, 20, ink.white, 'opacity=".12"') +
    [
      [60, 22],
      [196, 34],
      [148, 16],
      [92, 38],
    ]
      .map(([x, y]) => circle(x!, y!, 1.6, ink.white, 'opacity=".8"'))
      .join('') +
    clouds(112, 266.5, '#A9DBFF') +
    clouds(122, 266.5, ink.white) +
    '</g>',
};

/** The card of a new version: the rocket above, room for the list of news below. */
const update: Picture = {
  width: 262.5,
  height: 337.5,
  body:
    `<clipPath id="u"><rect y="26" width="262.5" height="311.5" rx="16"/></clipPath><g clip-path="url(#u)">` +
    rect(0, 26, 262.5, 311.5, ink.white) +
    `<linearGradient id="sun" x2="0" y2="1"><stop stop-color="#FFB98F"/><stop offset="1" stop-color="#fff"/></linearGradient>` +
    rect(0, 26, 262.5, 110, 'url(#sun)') +
    '</g>' +
    group(206, 44, 1.7, `<g transform="translate(-23 -12) rotate(-38 23 12)">${rocket.body}</g>`),
};

export const shell: Pictures = {
  'imgs/image_default.png': {
    width: 120,
    height: 120,
    body: rect(0, 0, 120, 120, '#F7F8FA') + group(60, 60, 0.42, mark('#DADDE3', '#F7F8FA')),
  },
  'imgs/netError.png': scene('cloud', 240, 150, 0.78),
  'imgs/orderEmpty.png': scene('sheet', 187, 144, 0.72),
  'imgs/flashSale/empty.png': scene('parcel', 120, 120),
  'imgs/hotelEmpty.png': scene('hotel', 120, 120),
  'imgs/disconnect.png': scene('cloud', 120, 120),
  'imgs/refused.png': scene('notice', 120, 120),
  'imgs/update.png': update,
  'imgs/hotUpdateBg.png': hotUpdate,
  'imgs/huojian.png': rocket,
};
