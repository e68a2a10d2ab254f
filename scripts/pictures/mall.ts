import { circle, line, rect, shape } from '../../operator/pictures/shapes';
import { badge, group, icon, ink, paint, pill, text, type Picture, type Pictures } from './art';
import { mark } from './brand';
import { scene } from './scenes';
import { header } from './parts';

const backdrop: Picture = {
  width: 375,
  height: 161.5,
  body: shape('M0 0H375V132Q187.5 190 0 132Z', ink.white),
};

export const mall: Pictures = {
  'imgs/mall/backdrop.png': backdrop,
  'imgs/mall/onTheWay.png': scene('parcel', 141, 142),
  'imgs/mall/logo.png': { width: 35, height: 25, body: group(17.5, 13, 0.27, mark(ink.white, ink.orange)) },
  'imgs/mall/search.png': icon('search', 16, ink.grey),
  'imgs/mall/searchDark.png': icon('search', 20, ink.text),
  'imgs/mall/camera.png': icon('camera', 20, ink.grey),
  'imgs/mall/scan.png': icon('scan-line', 20, ink.text),
  'imgs/mall/cart.png': icon('shopping-cart', 20, ink.text),
  'imgs/mall/cartWhite.png': icon('shopping-cart', 20, ink.white),
  'imgs/mall/cartAdd.png': badge('shopping-cart', 26, 'orange'),
  'imgs/mall/cartEmpty.png': scene('cart', 162, 126),
  'imgs/mall/searchEmpty.png': scene('lens', 162, 126),
  'imgs/mall/collectEmpty.png': scene('star', 162, 126),
  'imgs/mall/flash.png': {
    width: 18,
    height: 18,
    body: shape(
      'M10.5 .8L2.5 10.4H8L7 17.2L15.5 7.2H10Z',
      paint('red'),
      `stroke="${ink.accent}" stroke-width="1" stroke-linejoin="round"`,
    ),
  },
  'imgs/mall/clock.png': icon('clock', 16, ink.orange),
  'imgs/mall/fire.png': icon('flame', 16, ink.accent, { fill: '#FFC5B0' }),
  'imgs/mall/more.png': badge('chevron-down', 20, 'orange'),
  'imgs/mall/listView.png': icon('list', 20, ink.text),
  'imgs/mall/gridView.png': icon('layout-grid', 20, ink.text),
  'imgs/mall/filter.png': icon('funnel', 16, ink.text),
  'imgs/mall/frame.png': { width: 101, height: 98, body: rect(0, 0, 101, 98, paint('mist'), 8) },
  'imgs/mall/firstLoginGift.png': {
    width: 285,
    height: 335,
    body:
      rect(0, 60, 285, 275, paint('red'), 20) +
      `<g transform="translate(42 0)">${scene('gift', 200, 170, 0.75).body}</g>` +
      text(142.5, 208, '新人见面礼', 30, ink.white) +
      text(142.5, 242, '开通会员 立享专属好价', 14, '#FFE3D4') +
      rect(52, 272, 181, 42, paint('gold'), 21) +
      text(142.5, 293, '立即查看', 17, ink.brown),
  },
  'imgs/mall/rank1.png': badge('crown', 24, 'gold', true, ink.brown),
  'imgs/mall/rank2.png': badge('crown', 24, 'grey'),
  'imgs/mall/rank3.png': badge('crown', 24, 'peach', true, ink.brown),
  'imgs/mall/headerRed.png': header(375, 160, 'red'),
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
      ['1  点击申请，按指引开通', '2  截图保存开通成功的页面', '3  上传截图，等待审核'].map((step, index) => text(187.5, 356 + index * 30, step, 14, ink.text)).join(''),
  },
  'imgs/goods/service.png': icon('headset', 22, '#555555'),
  'imgs/goods/collect.png': icon('star', 22, '#555555'),
  'imgs/goods/collected.png': icon('star', 22, ink.gold, { fill: ink.gold }),
  'imgs/goods/promise.png': icon('shield-check', 14, ink.orange),
  'imgs/goods/minus.png': icon('minus', 16, ink.text),
  'imgs/goods/plus.png': icon('plus', 16, ink.text),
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
  'imgs/goods/group.png': icon('users-round', 18, ink.orange),
  'imgs/goods/bargain.png': badge('scissors', 28, 'red'),
  'imgs/goods/dashLine.png': {
    width: 345,
    height: 1,
    body: line('M0 .5H345', '#E3E4E6', 1, 'stroke-dasharray="3 4"'),
  },
  'imgs/goods/shareEarn.png': pill('分享赚', 44, 16, paint('red')),
};
