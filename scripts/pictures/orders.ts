import { circle, line, rect, shape } from '../../operator/pictures/shapes';
import { badge, glyph, icon, ink, paint, stamp, text, type Picture, type Pictures } from './art';
import { object, scene } from './scenes';
import { header, ticket } from './parts';

const dot = (size: number, gradient: string, name: string): Picture => badge(name, size, gradient);

/** The stripe of an address letter. */
const stripe: Picture = {
  width: 375,
  height: 5,
  body: Array.from({ length: 16 }, (_, i) =>
    shape(`M${i * 24 + 4} 0H${i * 24 + 18}L${i * 24 + 14} 5H${i * 24}Z`, i % 2 ? ink.blue : ink.orange),
  ).join(''),
};

const coupon = (used: boolean): Picture => {
  const drawn = ticket(345, 96, 244, ink.white);
  const [edge, tear] = used ? ['#D9DCE1', '#D9DCE1'] : [ink.orange, ink.peach];
  return {
    ...drawn,
    body:
      drawn.body.replace('/>', ` stroke="${used ? '#E6E8EC' : '#FFD9C7'}" stroke-width="1"/>`) +
      rect(0, 20, 4, 56, edge, 2) +
      line('M244 14V82', tear, 1.2, 'stroke-dasharray="3 5"'),
  };
};

/** One node of a parcel's way. */
const trace = (color: string, name?: string): Picture => ({
  width: 18,
  height: 18,
  body: name
    ? circle(9, 9, 9, color) + glyph(name, 11, ink.white, { x: 3.5, y: 3.5, stroke: 2.6 })
    : circle(9, 9, 4.5, color),
});

export const orders: Pictures = {
  'imgs/pay_succesed.png': dot(60, 'green', 'check'),
  'imgs/pay_failed.png': dot(60, 'red', 'x'),
  'imgs/pay_unknown.png': dot(60, 'gold', 'clock'),
  'imgs/paySelected.png': {
    width: 20,
    height: 20,
    body: circle(10, 10, 10, paint('orange')) + glyph('check', 13, ink.white, { x: 3.5, y: 3.5, stroke: 3 }),
  },
  'imgs/payUnselect.png': {
    width: 20,
    height: 20,
    body: circle(10, 10, 9.2, ink.white, 'stroke="#CCCCCC" stroke-width="1.4"'),
  },
  'imgs/close1.png': icon('x', 20, ink.grey),
  'imgs/ActivitySuccess.png': stamp('拼团成功', ink.red, 64),
  'imgs/ActivityFailed.png': stamp('拼团失败', ink.grey, 64),
  'imgs/ActivityOver.png': stamp('已结束', ink.grey, 64),
  'imgs/divider_order_detail.png': stripe,
  'imgs/checkout/weChatPay.png': badge('message-circle-more', 28, 'green', false),
  'imgs/checkout/aliPay.png': badge('wallet', 28, 'blue', false),
  'imgs/checkout/bankPay.png': badge('credit-card', 28, 'orange', false),
  'imgs/checkout/overseasPay.png': badge('globe', 28, 'violet', false),
  'imgs/checkout/balancePay.png': badge('coins', 28, 'gold', false, ink.brown),
  'imgs/checkout/coupon.png': icon('ticket-percent', 18, ink.orange),
  'imgs/checkout/addressNeeded.png': scene('map', 162, 126),
  'imgs/checkout/stampCoin.png': badge('stamp', 20, 'orange'),
  'imgs/checkout/invoice.png': icon('receipt-text', 18, ink.orange),
  'imgs/orders/address.png': badge('map-pin', 24, 'orange'),
  'imgs/orders/addressEdit.png': icon('square-pen', 18, ink.grey),
  'imgs/orders/addressDelete.png': icon('trash-2', 22, ink.white),
  'imgs/orders/addressEmpty.png': scene('map', 162, 126),
  'imgs/orders/couponBackground.png': coupon(false),
  'imgs/orders/couponUsedBackground.png': coupon(true),
  'imgs/orders/couponUsed.png': stamp('已使用', ink.grey, 60),
  'imgs/orders/couponEmpty.png': scene('ticket', 162, 126),
  'imgs/orders/header.png': header(375, 90, 'orange'),
  'imgs/orders/state0.png': object('wallet', 64),
  'imgs/orders/state1.png': object('parcel', 64),
  'imgs/orders/state3.png': object('truck', 64),
  'imgs/orders/state4.png': object('done', 64),
  'imgs/orders/redeemCode.png': {
    ...ticket(345, 98, 300, paint('orange')),
    body:
      ticket(345, 98, 300, paint('orange')).body + glyph('ticket-check', 24, ink.white, { x: 311, y: 37 }),
  },
  'imgs/orders/tips.png': icon('info', 20, ink.red),
  'imgs/orders/newestMessage.png': icon('truck', 20, ink.orange),
  'imgs/orders/place.png': icon('map-pin', 20, ink.orange),
  'imgs/orders/group.png': icon('users-round', 20, ink.orange),
  'imgs/orders/stepDone.png': trace(ink.red, 'check'),
  'imgs/orders/stepOpen.png': trace('#D5D8DE'),
  'imgs/orders/traceNew.png': trace(ink.orange, 'truck'),
  'imgs/orders/traceOn.png': trace('#D5D8DE'),
  'imgs/orders/traceStart.png': trace('#B9BEC8', 'package'),
  'imgs/orders/copy.png': icon('copy', 14, ink.grey),
  'imgs/orders/addPhoto.png': {
    width: 80,
    height: 80,
    body:
      rect(0.7, 0.7, 78.6, 78.6, '#FAFAFB', 8, 'stroke="#D5D8DE" stroke-width="1.2" stroke-dasharray="5 4"') +
      glyph('camera', 26, ink.grey, { x: 27, y: 18, stroke: 1.6 }) +
      text(40, 58, '添加图片', 11, ink.grey),
  },
  'imgs/orders/commentDone.png': scene('star', 162, 126),
};
