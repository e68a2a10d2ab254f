/*
 * Maps output paths to the shop, goods and sharing pictures. Most come straight from a shared
 * scene; the two larger ones take only a scene's body, move it into place and add a card and words
 * around it. Within a body later pieces cover earlier ones.
 */
import { circle, rect, shape } from '../../operator/pictures/shapes';
import { group, ink, paint, text, type Pictures } from './art';
import { mark } from './brand';
import { scene } from './scenes';

/**
 * In the credit picture the white card spans 150 to 450, and its three lines of words stand at
 * 356, 386 and 416. The scene, 200 wide, starts at 87 to sit in the middle of 375.
 */
export const mall: Pictures = {
  'imgs/mall/onTheWay.png': scene('parcel', 141, 142),
  'imgs/mall/logo.png': { width: 35, height: 25, body: group(17.5, 13, 0.27, mark(ink.white, ink.orange)) },
  'imgs/mall/cartEmpty.png': scene('cart', 162, 126),
  'imgs/mall/flash.png': {
    width: 18,
    height: 18,
    body: shape(
      'M10.5 .8L2.5 10.4H8L7 17.2L15.5 7.2H10Z',
      paint('red'),
      `stroke="${ink.accent}" stroke-width="1" stroke-linejoin="round"`,
    ),
  },
  'imgs/mall/credit.png': {
    width: 375,
    height: 666.5,
    body:
      rect(0, 0, 375, 666.5, '#DE3610') +
      circle(40, 40, 120, ink.white, 'opacity=".06"') +
      circle(350, 520, 170, ink.white, 'opacity=".06"') +
      text(187.5, 76, '随借随还 轻松周转', 32, ink.white) +
      text(187.5, 114, '会员专享申请通道', 15, '#FFE3D4') +
      rect(24, 150, 327, 300, ink.white, 20) +
      `<g transform="translate(87 168)">${scene('money', 200, 160, 0.8).body}</g>` +
      ['1  点击申请，按指引开通', '2  截图保存开通成功的页面', '3  上传截图，等待审核']
        .map((step, index) => text(187.5, 356 + index * 30, step, 14, ink.text))
        .join(''),
  },
  'imgs/goods/offShelf.png': scene('parcel', 162, 126),
  'imgs/share/reward.png': {
    width: 285,
    height: 300,
    body:
      rect(0, 30, 285, 270, ink.white, 18) +
      `<g transform="translate(42 10)">${scene('money', 200, 160, 0.75).body}</g>` +
      text(142.5, 205, '分享成功', 26, ink.orange) +
      text(142.5, 240, '感谢您的分享', 13, ink.grey),
  },
};
