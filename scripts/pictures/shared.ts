import { circle, rect } from '../../operator/pictures/shapes';
import { badge, glyph, icon, ink, paint, pill, stamp, type Pictures } from './art';
import { header, medal, result, round, sex, ticket } from './parts';
import { object, scene } from './scenes';

export const shared: Pictures = {
  'imgs/share/chat.png': badge('message-circle-more', 48, 'green'),
  'imgs/share/moments.png': badge('aperture', 48, 'blue'),
  'imgs/share/poster.png': badge('image', 48, 'orange'),
  'imgs/share/save.png': badge('download', 48, 'orange'),
  'imgs/emptyIcon.png': scene('wallet', 162, 126),
  'imgs/giftEmpty.png': scene('gift', 162, 126),
  'imgs/messEmpty.png': scene('bubble', 162, 126),
  'imgs/notGiftIcon.png': scene('gift', 200, 160),
  'imgs/successIcon.png': scene('done', 162, 126),
  'imgs/linePaySuccsessIcon.png': result(true),
  'imgs/orderFailure.png': result(false),
  'imgs/blankImageIcon.png': scene('lens', 120, 120),
  'imgs/defaultHeadIcon.png': round(
    64,
    `<clipPath id="h"><circle cx="32" cy="32" r="32"/></clipPath><g clip-path="url(#h)"><g transform="translate(8 12)">${object('person', 48).body}</g></g>`,
    paint('cream'),
  ),
  'imgs/notPrize.png': stamp('未中奖', ink.grey),
  'imgs/alreadyPrize.png': stamp('已中奖', ink.red),
  'imgs/notUse.png': stamp('未使用', ink.orange),
  'imgs/alreadyExpired.png': stamp('已过期', ink.grey),
  'imgs/GroupSuccess.png': stamp('拼团成功', ink.red),
  'imgs/flagIcon.png': icon('flag', 16, ink.orange),
  'imgs/versionBg.png': { ...header(375, 812, 'orange'), scale: 2 },
  'imgs/womanIcon.png': sex('venus', 'pink'),
  'imgs/manIcon.png': sex('mars', 'blue'),
  'imgs/levelIcon.png': medal('V', 19),
  'imgs/leftPoint.png': {
    width: 26,
    height: 6,
    body:
      circle(3, 3, 1, ink.orange, 'opacity=".4"') +
      circle(11, 3, 1.8, ink.orange, 'opacity=".7"') +
      circle(21, 3, 2.8, ink.orange),
  },
  'imgs/rightPoint.png': {
    width: 26,
    height: 6,
    body:
      circle(23, 3, 1, ink.orange, 'opacity=".4"') +
      circle(15, 3, 1.8, ink.orange, 'opacity=".7"') +
      circle(5, 3, 2.8, ink.orange),
  },
  'imgs/memberLineIcon.png': round(18, glyph('stamp', 11, ink.white, { x: 3.5, y: 3.2, stroke: 2.2 }), paint('orange')),
  'imgs/couponIcon.png': {
    width: 100,
    height: 64,
    body:
      `<g transform="scale(1)">${ticket(100, 64, 24, paint('peach')).body}</g>` +
      rect(30, 8, 62, 48, ink.white, 5, 'opacity=".75"'),
  },
  'imgs/RegimentalCommander.png': pill('团长', 44, 16, paint('red')),
};
