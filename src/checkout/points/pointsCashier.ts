import type { Cashier } from '../../components/pay/OrderKeeper';
import { ShopBaseUrl } from '../../core/api/hosts';
import { IntegralShopOrderListUrl } from '../../core/api/shopPaths';
import type { Api } from '../../core/request/api';
import { isOk, type Outcome } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asRecord, asRecords, asText, type Json } from '../../core/util/read';
import { saleLine } from '../sale/saleCashiers';
import { coinName } from './pointsGoods';

type PointsOrder = { orderId: string; picture: string; name: string; number: string; coins: string; state: string };

export const readPointsOrders = ({ data }: Json): PointsOrder[] =>
  asRecords(asRecord(data).item).map((row) => ({
    orderId: asText(row.orderid),
    picture: asText(row.goodsImg),
    name: asText(row.goodsName),
    number: asText(row.goodsNum),
    coins: asText(row.goodsCoin),
    state: asText(row.stateName),
  }));

export const askPointsOrders = (api: Api, page: number): Promise<Outcome> =>
  api.post(ShopBaseUrl + IntegralShopOrderListUrl, { page }, { as: 'member' });

/** An order of the points mall is paid when it is made. */
export const pointsCashier = ({ api, navigator }: Pick<ScreenContext, 'api' | 'navigator'>): Cashier => ({
  kind: 'points',
  recent: async () => {
    const outcome = await askPointsOrders(api, 1);
    if (!isOk(outcome)) return undefined;
    return readPointsOrders(outcome.reply).map((order) => ({
      orderSn: order.orderId,
      state: 'paid',
      amount: order.coins,
      goods: [saleLine(order)],
    }));
  },
  read: async (orderSn) => ({ orderSn, state: 'paid', amount: '', goods: [] }),
  readOrderSn: ({ data }) => asText(asRecord(data).orderId),
  show: ({ orderSn }) => navigator.push('integralMallOrderDetail', { orderId: orderSn, isFromOrderConfirm: true }),
  inWords: (coins) => `${coins}${coinName}`,
});
