import type { Cashier } from '../../components/pay/OrderKeeper';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asRecords, asText } from '../../core/util/read';
import { askCardOrders, readCardOrder } from '../orders/cardOrder';

/** Card orders name their card in their title only. */
export function cardCashier(
  { api, navigator }: Pick<ScreenContext, 'api' | 'navigator'>,
  card: () => { goods: string; cardName: string },
): Cashier {
  async function recent() {
    const { reply } = await askCardOrders(api, 0);
    if (!Array.isArray(reply?.list)) return undefined;
    const { goods, cardName } = card();
    return asRecords(reply.list)
      .map(readCardOrder)
      .map(({ orderNo, title, price, isPaid }) => ({
        orderSn: orderNo,
        state: isPaid ? ('paid' as const) : ('unpaid' as const),
        amount: price,
        goods: [title.includes(cardName) ? goods : title],
      }));
  }
  return {
    kind: 'card',
    recent,
    read: async (orderSn) => (await recent())?.find((order) => order.orderSn === orderSn),
    readOrderSn: ({ orderNo }) => asText(orderNo),
    show: ({ orderSn }) => navigator.push('orderDetail', { orderId: orderSn }),
    isSingle: true,
  };
}
