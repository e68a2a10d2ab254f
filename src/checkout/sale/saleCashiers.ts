import type { Cashier, KnownOrder } from '../../components/pay/OrderKeeper';
import { ShopBaseUrl } from '../../core/api/hosts';
import { ActivityAllOrderListURL, PartnerOrderDetailURL } from '../../core/api/shopPaths';
import { isOk, type Outcome } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asNumber, asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';
import { ActivityOrderState } from '../../orders/shared/activityOrderState';
import { askOrder, readLookup } from '../shared/orderLookup';

type Needs = Pick<ScreenContext, 'api' | 'navigator'>;

/** Goods and pieces. The orders of sales and of the points mall do not name the size or colour. */
export const saleLine = ({ name, number }: { name: string; number: string | number }): string => `${name} / ${number}`;

const { cancelled, completed, unpaid } = ActivityOrderState;

const stateOf = (state: unknown): KnownOrder['state'] => {
  const known = asNumber(state, unpaid);
  return known === unpaid ? 'unpaid' : known === cancelled ? 'closed' : 'paid';
};

/** Orders of a flash sale (3) or a half-price sale (4). */
export function flashCashier({ api, navigator }: Needs, memberId: () => Id, orderType: 3 | 4): Cashier {
  const recent = async () => {
    const body = { orderType, orderState: 0, uid: memberId(), version: 4, page: 1, pageSize: 10 };
    const outcome = await api.post(ShopBaseUrl + ActivityAllOrderListURL, body, { as: 'member' });
    if (!isOk(outcome)) return undefined;
    return asRecords(outcome.reply.list)
      .filter(({ orderState }) => asNumber(orderState) !== completed)
      .map((row) => ({
        orderSn: asText(row.orderNo),
        state: stateOf(row.orderState),
        amount: asText(row.payPrice),
        goods: [saleLine({ name: asText(row.goodName), number: asText(row.goodNum) })],
      }));
  };
  return {
    kind: `sale${orderType}`,
    recent,
    read: async (orderSn) =>
      (await recent())?.find((order) => order.orderSn === orderSn) ?? readLookup(await askOrder(api, orderSn)),
    readOrderSn: ({ ordersn }) => asText(ordersn),
    show: ({ orderSn, state }) =>
      state === 'paid'
        ? navigator.push('ActivityOrderDetail', { orderSn, isNew: true })
        : navigator.push('ShopOrderConfirm', { orderNo: orderSn }),
  };
}

function readOrder(outcome: Outcome): KnownOrder | undefined {
  if (!isOk(outcome)) return undefined;
  const order = asRecord(outcome.reply.data);
  return {
    orderSn: asText(order.orderNo),
    state: stateOf(order.orderStatus),
    amount: asText(order.actualPrice),
    goods: asRecords(order.goodsInfo).map((line) => saleLine({ name: asText(line.goodsName), number: asText(line.goodsNum) })),
  };
}

type Found = {
  kind: string;
  readOrderSn: (reply: Json) => string;
  /** The list that the member's orders of this kind stand in, and their numbers in its answer. */
  list: () => Promise<Outcome>;
  numbers: (reply: Json) => string[];
};

/** Groups and bargains list their orders without what was ordered, so the newest are read one by one. */
export function jointCashier({ api, navigator }: Needs, { kind, readOrderSn, list, numbers }: Found): Cashier {
  const read = async (orderSn: string) =>
    readOrder(await api.post(ShopBaseUrl + PartnerOrderDetailURL, { ordersn: orderSn, fromType: 2 }, { as: 'member' }));
  const recent = async () => {
    const outcome = await list();
    if (!isOk(outcome)) return undefined;
    const orders = await Promise.all(numbers(outcome.reply).slice(0, 5).map(read));
    return orders.every((order) => order !== undefined) ? orders : undefined;
  };
  const show: Cashier['show'] = ({ orderSn, state }) =>
    state === 'paid'
      ? navigator.push('PartnerOrderDetail', { ordersn: orderSn })
      : navigator.push('ShopOrderConfirm', { orderNo: orderSn });
  return { kind, recent, read, readOrderSn, show };
}
