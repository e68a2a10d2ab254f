/*
 * Answers a member's wish to pay with what the chosen way needs: a link, a set of form fields or
 * an empty response. Nothing is paid here; `payable` refuses missing, paid and closed orders, and
 * the payment itself follows through the pay page.
 */
import { createHash } from 'node:crypto';

import { goToPayUrl, OldGoToPayUrl } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Operator } from '../operator';
import { payAddress } from '../pay/endpoints';
import type { Order } from '../pay/orders';
import { mallOrder, type MallOrder } from './mallOrder';

const payWays: Record<number, string> = { 1: '银联快捷支付', 2: '支付宝', 8: '微信支付' };

/** What the bank's quick pay wants to find in its link. */
const quickPay = (order: Order, state: State) => ({
  domain: '/web/pay',
  bgUrl: '',
  inputCharset: '1',
  language: '1',
  merchantAcctId: '1001213884201',
  mobileGateway: 'phone',
  orderAmount: Math.round(order.amount * 100),
  orderId: order.number,
  orderTime: state.clock.format(order.createdAt).replace(/\D/g, ''),
  payType: '21',
  productName: order.title,
  productNum: '1',
  signMsg: createHash('md5').update(order.number).digest('base64'),
  signType: '4',
  version: 'mobile1.0',
});

/** Prepares a payment. Both forms take orders of every kind, but a paid one never again. */
export function mallPayEndpoints(op: Operator): void {
  // The two paths differ only in the field that carries the order number.
  for (const [path, numberField] of [
    [goToPayUrl, 'ordersn'],
    [OldGoToPayUrl, 'orderNo'],
  ] as const) {
    op.onMember('POST', at.shop + path, (call, state) => {
      const order = state.orders.payable(call.text(numberField));
      // Somebody else's order gets the same answer as a number that doesn't exist.
      if (order.memberId !== call.member.id) throw new Refusal('订单不存在');
      const way = call.number('type');
      // Only mall orders keep the way of payment. It is noted at each request, so the last way
      // chosen before paying stands.
      if (order.kind === mallOrder) (order as Order<MallOrder>).detail.payWay = payWays[way];
      if (way === 8) return ok({ pay: { response: {} } });
      if (way === 2) return ok({ pay: { response: { getwayUrl: payAddress(order.number) } } });
      // Every type other than 8 and 2 ends here.
      return ok({ pay: { response: { getwayBody: quickPay(order, state) } } });
    });
  }
}
