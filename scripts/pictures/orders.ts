/*
 * Maps output paths to the payment, group-buying, checkout and order pictures. Most are one call
 * to a shared badge, stamp, object or scene. Coupons and the redeem code start from the common
 * ticket shape and add to its body, keeping its size.
 */
import { circle, line, rect } from '../../operator/pictures/shapes';
import { badge, glyph, ink, paint, stamp, type Picture, type Pictures } from './art';
import { object, scene } from './scenes';
import { ticket } from './parts';

const dot = (size: number, gradient: string, name: string): Picture => badge(name, size, gradient);

const coupon = (used: boolean): Picture => {
  const drawn = ticket(345, 96, 244, ink.white);
  const [edge, tear] = used ? ['#D9DCE1', '#D9DCE1'] : [ink.orange, ink.peach];
  // Only the first closing mark is replaced, and the ticket's outline comes first in its body, so
  // the border lands there and not on the tear line. The ticket's own tear line is white on white
  // here, which is why a coloured one is drawn over it at the same 244.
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
  body: name ? circle(9, 9, 9, color) + glyph(name, 11, ink.white, { x: 3.5, y: 3.5, stroke: 2.6 }) : circle(9, 9, 4.5, color),
});

/**
 * The redeem code spreads a ticket for its size and then replaces the body with the same ticket
 * plus an icon. The icon's centre, 323 by 49, is the middle of the stub between 300 and 345 on a
 * height of 98.
 */
export const orders: Pictures = {
  'imgs/pay_succesed.png': dot(60, 'green', 'check'),
  'imgs/pay_failed.png': dot(60, 'red', 'x'),
  'imgs/pay_unknown.png': dot(60, 'gold', 'clock'),
  'imgs/ActivitySuccess.png': stamp('拼团成功', ink.red, 64),
  'imgs/ActivityFailed.png': stamp('拼团失败', ink.grey, 64),
  'imgs/ActivityOver.png': stamp('已结束', ink.grey, 64),
  'imgs/checkout/weChatPay.png': badge('message-circle-more', 28, 'green', false),
  'imgs/checkout/aliPay.png': badge('wallet', 28, 'blue', false),
  'imgs/checkout/bankPay.png': badge('credit-card', 28, 'orange', false),
  'imgs/checkout/overseasPay.png': badge('globe', 28, 'violet', false),
  'imgs/checkout/addressNeeded.png': scene('map', 162, 126),
  'imgs/orders/addressEmpty.png': scene('map', 162, 126),
  'imgs/orders/couponBackground.png': coupon(false),
  'imgs/orders/couponUsedBackground.png': coupon(true),
  'imgs/orders/couponUsed.png': stamp('已使用', ink.grey, 60),
  'imgs/orders/state0.png': object('wallet', 64),
  'imgs/orders/state1.png': object('parcel', 64),
  'imgs/orders/state3.png': object('truck', 64),
  'imgs/orders/state4.png': object('done', 64),
  'imgs/orders/redeemCode.png': {
    ...ticket(345, 98, 300, paint('orange')),
    body: ticket(345, 98, 300, paint('orange')).body + glyph('ticket-check', 24, ink.white, { x: 311, y: 37 }),
  },
  'imgs/orders/traceNew.png': trace(ink.orange, 'truck'),
  'imgs/orders/traceOn.png': trace('#D5D8DE'),
  'imgs/orders/traceStart.png': trace('#B9BEC8', 'package'),
  'imgs/orders/commentDone.png': scene('star', 162, 126),
};
