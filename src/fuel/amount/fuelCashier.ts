import type { Cashier, KnownOrder } from '../../components/pay/OrderKeeper';
import { fuelPayWay } from '../../checkout/shared/payMallOrder';
import { MallPayWay } from '../../components/pay/launchGateway';
import { isOk } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { addDays, today } from '../../core/util/days';
import { asText } from '../../core/util/read';
import { askFuelOrders, readFuelOrders, type FuelOrder } from '../orders/fuelOrder';

const states = ['unpaid', 'paid', 'closed'] as const;

/** Fuel is told by its place, grade and litres. */
export const fuelLine = ({ gasName, name, litre }: Pick<FuelOrder, 'gasName' | 'name' | 'litre'>) =>
  [gasName, name, litre].join(' / ');

export function fuelCashier({ api, navigator }: Pick<ScreenContext, 'api' | 'navigator'>): Cashier {
  async function recent(): Promise<KnownOrder[] | undefined> {
    const outcome = await askFuelOrders(api, 0, 1);
    if (!isOk(outcome)) return undefined;
    // Many fill up the same every week, so an older order is not the one that is meant.
    const yesterday = addDays(today(), -1);
    return readFuelOrders(outcome.reply).map((order) => ({
      orderSn: order.orderNo,
      state: (order.created_at.slice(0, 10) >= yesterday && states[order.status]) || 'closed',
      amount: order.amountGun,
      goods: [fuelLine(order)],
    }));
  }
  return {
    kind: 'fuel',
    recent,
    read: async (orderSn) => (await recent())?.find((order) => order.orderSn === orderSn),
    readOrderSn: ({ ordersn }) => asText(ordersn),
    show: ({ orderSn: orderNo, state, amount }) =>
      state === 'paid'
        ? navigator.push('oilOrderListPage', {})
        : navigator.push('oilPayResultPage', { orderNo, paySource: fuelPayWay(MallPayWay.alipay), due: { amount } }),
  };
}
