/*
 * Sells vouchers that belong to one tour. The first route shows the offer, the second makes or
 * finds the unpaid order and answers with the payment data. Once paid, voucherOrder gives the
 * member a coupon that vouchersFor finds when that tour is booked.
 */
import { LineDetailsExchange, LineDetailsExchangePay } from '../../src/core/api/tourPaths';
import { at } from '../kernel/addresses';
import { ok } from '../kernel/replies';
import type { Operator } from '../operator';
import { giveCoupon } from '../orders/coupons';
import type { OrderKind } from '../pay/orders';
import { tours, type Tour } from '../travel/Tours';
import { tourPayBody } from './tourOrder';

/** A voucher is worth a third more than it costs. */
const voucherOf = (tour: Tour) => {
  // A tour at 1880 gives a voucher of 500 that costs 375; below 400 it is 100 for 75.
  const money = Math.floor(tour.price / 400) * 100 + 100;
  return { title: `${tour.trip.name} 旅游券`, money, price: money * 0.75 };
};

export const voucherOrder: OrderKind<Tour> = {
  name: 'tourVoucher',
  // The worth is worked out again from the tour, and tourId ties the coupon to it.
  paid: ({ memberId, detail }, state) =>
    giveCoupon(state, {
      memberId,
      name: '旅游券',
      amount: voucherOf(detail).money,
      threshold: detail.price,
      tourId: detail.id,
    }),
};

export function voucherEndpoints(op: Operator): void {
  op.onMember('GET', at.tour + LineDetailsExchange, (call, state) => {
    const tour = state.get(tours).get(call.text('id'));
    return ok({
      data: {
        item: {
          ...voucherOf(tour),
          product_id: tour.id,
          coin_msg: '兑换后可与Mirel币同时使用',
          msg: [
            '预订本线路时自动使用，出行归来后返还券面金额。',
            '自兑换之日起一年内有效，不兑现、不找零。',
            '兑换成功后不支持退款。',
          ],
        },
      },
    });
  });

  op.onMember('GET', at.tour + LineDetailsExchangePay, (call, state) => {
    const tour = state.get(tours).get(call.text('id'));
    const { title, price } = voucherOf(tour);
    const memberId = call.member.id;
    // Who comes back pays the one that was not paid yet.
    const open = state.orders.of(voucherOrder, memberId).find(({ paid, detail }) => !paid && detail === tour);
    // An open order is matched by the tour object itself, so tours must hand out the same object
    // for an id each time.
    const order = open ?? state.orders.create(voucherOrder, { title, amount: price, memberId, detail: tour });
    // The client sends the channel without its ending: WX becomes WX_BJ, which tourPayBody knows.
    return ok({ data: { getwayBody: tourPayBody(order.number, `${call.text('pay_type')}_BJ`) } });
  });
}
