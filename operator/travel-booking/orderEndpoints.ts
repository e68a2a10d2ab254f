/*
 * Takes a tour booking from the order form to payment, and shows the member's orders. createOrder
 * works out the price itself and refuses when the client's numbers differ, then takes the places
 * and stores the order. Coins, stamps and the voucher are only noted in the order; they are used
 * up when it is paid. The routes that read orders call seedOrders first, so that the samples are
 * there.
 */
import {
  leaderCreateOrder,
  LineDetailsCreateOrder,
  LineDetailsTravelCollect,
  OrderListDetails,
  OrderListLine,
  paySendUrl,
} from '../../src/core/api/tourPaths';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { ok, Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Member } from '../people/member';
import type { Operator } from '../operator';
import { stamps, stampWorth } from '../travel/members';
import { coinsFor } from '../travel/records';
import { tours, type FoundDeparture } from '../travel/Tours';
import { orderDetail, orderRow } from './orderRecords';
import { seedOrders } from './seedOrders';
import { checkPurse, tourOrder, tourPayBody, tourTotal, vouchersFor } from './tourOrder';
import { travellers } from './travellers';

/** What the member takes off the total: coins or stamps, never both. */
function deduction(call: Call<Member>, state: State, total: number, mayUse: number) {
  // Coins go first: with both flags set, the stamps are ignored. One coin takes off one yuan.
  if (call.number('isDeduction') === 1) {
    const coins = call.number('deductionPrice');
    if (coins < 0 || coins > mayUse) throw new Refusal('该线路可抵扣的Mirel币已变更');
    return { coins, stamps: 0, off: coins };
  }
  if (call.number('isChapter') === 1) {
    const held = state.get(stamps).get(call.member.id) ?? 0;
    // One stamp more than fits whole, so that the rest is covered too. Were a stamp worth 100, a
    // total of 1050 would take 11 stamps; a member holding 4 would use all 4 and still owe 650.
    const used = Math.min(held, Math.floor(total / stampWorth) + 1);
    // The client must name the same count, so nobody spends more stamps than the page showed.
    if (call.number('chapterNum') !== used) throw new Refusal('您的zav已变更');
    return { coins: 0, stamps: used, off: used * stampWorth };
  }
  return { coins: 0, stamps: 0, off: 0 };
}

/** Numbers come as such, and name the tour and the journey of the date. */
function checkNumbers({ body }: Call, { tour, journey }: FoundDeparture, isLed: boolean): void {
  // The comparison is strict, so an id sent as text is refused. Bookings through a leader skip the
  // journey check.
  const isRight = body.productId === tour.id && (isLed || body.journeyId === journey.id) && Number.isInteger(body.contactsTel);
  if (!isRight) throw new Refusal('参数错误');
}

/**
 * A name, even an empty one, marks a booking through a leader. An empty one falls back to the
 * tour's own name below.
 */
function createOrder(call: Call<Member>, state: State, name?: string) {
  const { member, body } = call;
  const found = state.get(tours).departure(call.text('stockId'));
  checkNumbers(call, found, name !== undefined);
  const adults = call.number('adultNum');
  const children = call.number('childrenNum');
  const own = state.get(travellers).get(member.id) ?? [];
  const ids = Array.isArray(body.touristIds) ? body.touristIds.map(String) : [];
  // Only people from the member's own book pass, and an id sent twice counts once. Foreign or
  // deleted ids thus show up as a wrong head count below.
  const going = own.filter(({ touristId }) => ids.includes(String(touristId)));
  if (adults < 1) throw new Refusal('请至少选择一位成人');
  if (going.length !== adults + children) throw new Refusal('出行人信息有误，请重新选择');
  // A child price of 0 means that the departure takes no children.
  if (children > 0 && found.departure.child === 0) throw new Refusal('该团期不接受儿童，请选择其他日期');

  // The voucher does not lower the amount; it is checked here and marked as used with the payment.
  const voucherId = call.number('isCoupon') === 1 ? call.number('couponMcid') : undefined;
  if (voucherId && !vouchersFor(found.tour.id, member.id, state).some(({ id }) => id === voucherId))
    throw new Refusal('旅游券已使用，请返回重新填写');

  const total = tourTotal(found, adults, children);
  const { off, ...taken } = deduction(call, state, total, coinsFor(found.tour));
  checkPurse(taken, member.id, state);
  // Stamps can be worth more than the total, and the amount must not fall below zero.
  const amount = Math.max(0, total - off);
  // totalPrice must be sent, while a missing actualPrice counts as right.
  if (call.number('totalPrice') !== total || call.number('actualPrice', amount) !== amount)
    throw new Refusal('价格已更新，请返回重新选择日期');
  // Places are taken after the checks above, or a refused booking would hold on to them.
  state.get(tours).take(found.departure.id, adults + children);

  const order = state.orders.create(tourOrder, {
    title: name || found.tour.trip.name,
    amount,
    memberId: member.id,
    detail: {
      ...taken,
      found,
      name: name || found.tour.trip.name,
      adults,
      children,
      total,
      voucherId,
      contact: { name: call.text('contactsName'), tel: call.text('contactsTel'), email: call.text('contactsEmail') },
      travellers: going,
    },
  });
  return ok({ data: { orderSn: order.number } });
}

export function orderEndpoints(op: Operator): void {
  // The samples must exist before the lookup, as the number may belong to one of them.
  const own = (call: Call<Member>, state: State) => {
    seedOrders(state);
    return state.orders.get(tourOrder, call.segments[0] ?? '', call.member.id);
  };

  op.onMember('POST', at.tour + LineDetailsTravelCollect, (call, state) => {
    const { id } = state.get(tours).get(call.text('product_id'));
    return ok({
      data: vouchersFor(id, call.member.id, state).map((voucher) => ({
        id: voucher.id,
        mcid: voucher.id,
        typeid: 4,
        couponDes: `归来后返 ${voucher.amount} 元`,
        amount: voucher.amount,
      })),
    });
  });

  op.onMember('POST', at.tour + LineDetailsCreateOrder, (call, state) => createOrder(call, state));
  op.onMember('POST', at.tour + leaderCreateOrder, (call, state) => createOrder(call, state, call.text('productName')));

  op.onMember('GET', at.tour + paySendUrl, (call, state) => {
    const order = own(call, state);
    // This comes before checkPurse: a paid order has already used its coins and stamps, and the
    // purse may no longer cover them.
    if (order.paid) return ok({ success: 1 });
    state.orders.payable(order.number);
    // The purse may have shrunk since the order was made, for instance by paying another one.
    checkPurse(order.detail, call.member.id, state);
    if (order.amount > 0) return ok({ success: 0, data: { getwayBody: tourPayBody(order.number, call.segments[1] ?? '') } });
    // Nothing is left to pay, so the order is settled here without a payment app.
    state.orders.pay(order.number);
    return ok({ success: 1 });
  });

  // Here totalNum counts orders, whereas the traveller list answers with a number of pages.
  op.onMember('GET', at.tour + OrderListLine, (call, state) => {
    seedOrders(state);
    const orders = state.orders.of(tourOrder, call.member.id);
    const [page, size] = call.segments.map(Number);
    return ok({
      data: {
        totalNum: orders.length,
        orderList: call.page(orders, size, page).map((order) => orderRow(order, state)),
      },
    });
  });

  op.onMember('GET', at.tour + OrderListDetails, (call, state) => ok({ data: orderDetail(own(call, state), state) }));
}
