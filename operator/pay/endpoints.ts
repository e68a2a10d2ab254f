import { GetGoodsOrderDetail } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { Document, ok, Refusal } from '../kernel/replies';
import type { Operator } from '../operator';
import { messagePage, payPage, resultPage } from './payPage';

/** The address that a pay reply names; the same page takes the payments of every kind of order. */
export const payAddress = (number: string, back = '') => `/web/pay?${new URLSearchParams(back ? { number, back } : { number })}`;

/** Bank quick pay names the order and the way back in its own words. */
const orderNumber = (call: Call) => call.text('number') || call.text('orderId');
const returnAddress = (call: Call) => call.text('back') || call.text('bgUrl');

export function payEndpoints(op: Operator): void {
  op.onPage('GET', '/web/pay', (call, state) => {
    const back = returnAddress(call);
    try {
      return new Document(payPage(state.orders.payable(orderNumber(call)), back));
    } catch (error) {
      if (error instanceof Refusal) return new Document(messagePage(error.message, back));
      throw error;
    }
  });

  op.onPage('POST', '/web/pay', (call, state) => {
    const number = orderNumber(call);
    const order = state.orders.find(number);
    if (call.text('choice') === 'pay' && order && !order.paid && !order.closed) state.orders.pay(number);
    const location = `/web/payResult?${new URLSearchParams({ number, back: returnAddress(call) })}`;
    return new Document('', 'text/plain', 303, { Location: location });
  });

  op.onPage('GET', '/web/payResult', (call, state) => {
    const order = state.orders.find(orderNumber(call));
    const back = returnAddress(call);
    return new Document(order ? resultPage(order, back) : messagePage('订单不存在', back));
  });

  op.onMember('POST', at.shop + GetGoodsOrderDetail, (call, state) => {
    const order = state.orders.find(call.text('ordersn'));
    if (!order || order.memberId !== call.member.id) throw new Refusal('订单不存在');
    return {
      status: 200,
      ordersn: order.number,
      orderPrice: order.amount.toFixed(2),
      orderTime: state.clock.format(order.createdAt),
      payStatus: order.paid ? 1 : 0,
    };
  });

  /** What a payment provider would report; the browser's stand-ins for the pay apps call it. */
  op.onPage('POST', '/control/pay', (call, state) => {
    const order = state.orders.pay(orderNumber(call));
    return ok({ number: order.number });
  });
}
