/*
 * Lets members pay for, list, open, refund and invoice their hotel orders. A request first finds
 * its order by number and member id, then checks whether the step is allowed, and only then writes
 * to order.detail. Those written fields (payWay, refundAsked, invoice) are what orderRow and
 * orderDetail read when the order is shown again.
 */
import { overseaHotelPayUrl } from '../../src/core/api/mixedPaths';
import {
  HoteOrderPayUrl,
  HotelOrderDetailUrl,
  HotelOrderListUrl,
  RefundUrl,
  StoreInvoiceURL,
} from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { ok, Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Member } from '../people/member';
import type { Operator } from '../operator';
import { nativePayBody } from '../pay/nativePayBody';
import { giveBackCoupon } from './coupons';
import { mayRefund } from './hotelOrder';
import { orderDetail, orderRow } from './orderRecords';
import { findHotelOrder, hotelOrdersOf } from './seedOrders';

/**
 * The number is the first path segment unless the handler passes one, as the invoice request does
 * with its ordersn field.
 */
const ownOrder = (call: Call<Member>, state: State, number = call.segments[0] ?? '') =>
  findHotelOrder(state, number, call.member.id);

/** Every hotel pay address ends in the order and the way; the channel between them makes no difference. */
export function payHotelOrder(call: Call<Member>, state: State) {
  const order = ownOrder(call, state);
  // Comes before the way is written, so an order refused here keeps its old payWay.
  state.orders.payable(order.number);
  // The last segment decides: "2" is 支付宝, and whatever else stands there counts as 微信支付.
  order.detail.payWay = call.segments.at(-1) === '2' ? '支付宝' : '微信支付';
  return ok({ pay: { getwayBody: nativePayBody(order.number) } });
}

export function orderEndpoints(op: Operator): void {
  op.onMember('GET', at.shop + HoteOrderPayUrl, payHotelOrder);
  op.onMember('GET', at.shop + overseaHotelPayUrl, payHotelOrder);

  op.onMember('GET', at.shop + HotelOrderListUrl, (call, state) => {
    const orders = hotelOrdersOf(state, call.member.id);
    return ok({ list: call.page(orders, 10, Number(call.segments[0])).map((order) => orderRow(order, state)) });
  });

  op.onMember('GET', at.shop + HotelOrderDetailUrl, (call, state) => ok({ data: orderDetail(ownOrder(call, state), state) }));

  op.onMember('GET', at.shop + RefundUrl, (call, state) => {
    const order = ownOrder(call, state);
    // Asked before mayRefund, so that a second request gets its own message and never reaches
    // giveBackCoupon again.
    if (order.detail.refundAsked) throw new Refusal('退款申请已提交，请勿重复申请');
    if (!mayRefund(order, state)) throw new Refusal('该订单当前不可退款');
    order.detail.refundAsked = true;
    giveBackCoupon(state, order.detail.couponId);
    return ok({ msg: '退款申请已提交' });
  });

  op.onMember('POST', at.shop + StoreInvoiceURL, (call, state) => {
    const order = ownOrder(call, state, call.text('ordersn'));
    if (!order.paid) throw new Refusal('订单尚未支付');
    if (order.detail.invoice) throw new Refusal('该订单已开具发票');
    if (!call.text('title')) throw new Refusal('请选择发票抬头');
    // The title doubles as the mark that an invoice exists, which is why an empty one is refused
    // above: it would read as no invoice.
    order.detail.invoice = call.text('title');
    return ok({ msg: '发票申请已提交' });
  });
}
