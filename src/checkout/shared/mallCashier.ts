/*
 * Tells which mall orders are recent, how a single one stands, and which page shows it. The order
 * list is the first source, since its rows carry the goods and the closed state; the lookup of one
 * order steps in when the list has no match.
 */
import type { Cashier, KnownOrder } from '../../components/pay/OrderKeeper';
import { isOk } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asNumber, asRecords, asText, type Json } from '../../core/util/read';
import { askMallOrders } from '../../orders/shared/askMallOrders';
import { MallOrderState } from '../../orders/shared/mallOrderState';
import { askOrder, readLookup } from './orderLookup';

type Line = { name: string; spec: string; number: string | number };

/** Goods and pieces, as both the previews and the order lists tell them. */
export const goodsLine = ({ name, spec, number }: Line): string => [name, spec, number].join(' / ');

const { cancelled, completed, paid, unpaid } = MallOrderState;

const readRow = (row: Json): KnownOrder => {
  // States other than unpaid and cancelled, completed among them, come out as 'paid'.
  const state = asNumber(row.orderState, unpaid);
  return {
    orderSn: asText(row.orderNo),
    state: state === unpaid ? 'unpaid' : state === cancelled ? 'closed' : 'paid',
    amount: asText(row.payPrice),
    goods: asRecords(row.goodsInfo).map((line) =>
      goodsLine({ name: asText(line.goodName), spec: asText(line.skuName), number: asText(line.goodNum) }),
    ),
  };
};

/** Orders of normal goods, from one sku or from the cart. */
export function mallCashier({ api, navigator }: Pick<ScreenContext, 'api' | 'navigator'>): Cashier {
  // Undefined means that the list could not be had, which is not the same as an empty list.
  async function rows(): Promise<Json[] | undefined> {
    const outcome = await askMallOrders(api, 0, 1);
    return isOk(outcome) ? asRecords(outcome.reply.list) : undefined;
  }
  return {
    kind: 'mall',
    // Completed orders are dropped while the rows are still raw: after `readRow` they could not be
    // told from other paid ones.
    recent: async () => (await rows())?.filter((row) => asNumber(row.orderState) !== completed).map(readRow),
    read: async (orderSn) => {
      const listed = (await rows())?.map(readRow).find((order) => order.orderSn === orderSn);
      // Second choice, because it brings no goods and would call a closed order 'unpaid'.
      return listed ?? readLookup(await askOrder(api, orderSn));
    },
    readOrderSn: ({ ordersn }) => asText(ordersn),
    show: ({ orderSn, state }) =>
      state === 'paid'
        ? navigator.push('shopOrderDetail', { orderSn, orderState: paid, isNew: true })
        : navigator.push('ShopOrderConfirm', { orderNo: orderSn }),
  };
}
