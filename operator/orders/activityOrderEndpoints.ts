/*
 * Registers member endpoints that list the caller's orders of one type and show a single order in
 * detail. A list request reads the orders from the state, narrows them by type and tab, cuts out a
 * page and only then builds the rows; nothing is changed. Two tables translate between phases and
 * the numbers of the app: one for the state in a row, the other for the tab that is asked for.
 */
import { ActivityAllOrderListURL, ActivityOrderDetailURL, ActivityTypeOrderListURL } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import { ok } from '../kernel/replies';
import type { Operator } from '../operator';
import { mayComment } from './comments';
import { phaseOf, piecesOf, type Phase } from './mallOrder';
import { orderRecord } from './orderRecord';
import { findOrder, ordersOf } from './seeds';

/** Not the numbers of the mall's other orders: 2 and 3 are the other way round. */
export const activityNumbers: Record<Phase, number> = { unpaid: 0, paid: 1, shipped: 2, cancelled: 3, completed: 4 };
/**
 * The index is the `orderState` of the request, not the number in a row: tab 2 finds paid and
 * shipped orders, whose rows say 1 and 2. Tab 0 and an index outside the table give undefined,
 * which means no filter.
 */
export const activityTabs: (Phase[] | undefined)[] = [undefined, ['unpaid'], ['paid', 'shipped'], ['cancelled'], ['completed']];

/** Orders of flash sales and half-price sales. */
export function activityOrderEndpoints(op: Operator): void {
  for (const path of [ActivityAllOrderListURL, ActivityTypeOrderListURL]) {
    op.onMember('POST', at.shop + path, (call, state) => {
      const phases = path === ActivityTypeOrderListURL ? activityTabs[call.number('orderState')] : undefined;
      const found = ordersOf(state, call.member.id)
        .filter((order) => order.detail.type === call.number('orderType', 3))
        .filter((order) => !phases || phases.includes(phaseOf(order, state)));
      return ok({
        list: call.page(found).map((order) => {
          const { lines } = order.detail;
          // Without any line `first` is undefined, and the name and the ids drop out of the JSON.
          const [first] = lines;
          const phase = phaseOf(order, state);
          return {
            orderNo: order.number,
            orderState: activityNumbers[phase],
            payStatus: order.paid ? 1 : 0,
            payPrice: order.amount.toFixed(2),
            goodNum: piecesOf(order),
            goodCover: lines.map((line) => line.picture),
            goodName: first?.name,
            isCanComment: mayComment(order, state) ? 1 : 0,
            recordId: order.number,
            goodId: first?.goodsId,
            productSkuId: first?.skuId,
          };
        }),
      });
    });
  }

  op.onMember('POST', at.shop + ActivityOrderDetailURL, (call, state) => {
    const order = findOrder(state, call.text('orderNo'), call.member.id);
    // `totalMoney` stands after the spread so that it wins over a field of that name. It is the
    // goods total, without freight or coupon.
    return ok({ data: { ...orderRecord(order, state), totalMoney: order.detail.total.toFixed(2) } });
  });
}
