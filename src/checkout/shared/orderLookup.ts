import type { KnownOrder } from '../../components/pay/OrderKeeper';
import { LunvikShopBaseUrl, ShopBaseUrl } from '../../core/api/hosts';
import { GetGoodsOrderDetail, newMallOrderDetailUrl } from '../../core/api/shopPaths';
import type { Api } from '../../core/request/api';
import { isOk, type Outcome } from '../../core/request/reply';
import { asNumber, asText } from '../../core/util/read';

/** What the mall says of one order's payment. Only this tells whether it is paid. */
export type OrderPayment = { orderSn: string; money: string; orderTime: string; isPaid: boolean };

export function askOrder(api: Api, orderSn: string): Promise<Outcome> {
  return api.post(LunvikShopBaseUrl + GetGoodsOrderDetail, { ordersn: orderSn }, { as: 'member' });
}

/** Undefined when the mall has not answered, or does not know the order: that is not "unpaid". */
export function readOrder(outcome: Outcome): OrderPayment | undefined {
  if (!isOk(outcome, 'status')) return undefined;
  const { ordersn, orderPrice, orderTime, payStatus } = outcome.reply;
  return {
    orderSn: asText(ordersn),
    money: asText(orderPrice),
    orderTime: asText(orderTime),
    isPaid: asNumber(payStatus) === 1,
  };
}

export function askOrderToPay(api: Api, orderNo: string): Promise<Outcome> {
  return api.post(ShopBaseUrl + newMallOrderDetailUrl, { orderNo }, { as: 'member' });
}

/** The mall takes no payment for it any more. */
export const isOver = ({ reply }: Outcome): boolean => [reply?.code, reply?.status].some((code) => asNumber(code) === 400);

/** Of an order that is not paid. */
export const isClosed = async (api: Api, orderSn: string): Promise<boolean> => isOver(await askOrderToPay(api, orderSn));

/** Knows every order, but neither its goods nor whether it was closed. */
export function readLookup(outcome: Outcome): KnownOrder | undefined {
  const order = readOrder(outcome);
  return order && { orderSn: order.orderSn, state: order.isPaid ? 'paid' : 'unpaid', amount: order.money, goods: [] };
}
