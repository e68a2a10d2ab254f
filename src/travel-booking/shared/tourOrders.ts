import type { Cashier, KnownOrder } from '../../components/pay/OrderKeeper';
import { readEach } from '../../components/pay/readEach';
import { NewBaseUrl } from '../../core/api/hosts';
import { OrderListDetails, OrderListLine } from '../../core/api/tourPaths';
import type { Api } from '../../core/request/api';
import { isOk, pathSegment } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asNumber, asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';

/** `LineOrderStatus`; there are others on the way of a paid order. */
export const OrderStatus = { unpaid: 0, paid: 200, closed: 500 } as const;

export const askTourOrder = (api: Api, orderSn: Id) =>
  api.get(NewBaseUrl + OrderListDetails + pathSegment(orderSn), {}, { as: 'member' });

export const statusOf = ({ orderStatus }: Json): number => asNumber(orderStatus, NaN);

/** What is neither unpaid nor closed has been paid, and is never paid again. Without a status nothing is known. */
export function stateOf(order: Json): KnownOrder['state'] | undefined {
  const status = statusOf(order);
  if (Number.isNaN(status)) return undefined;
  return status === OrderStatus.unpaid ? 'unpaid' : status === OrderStatus.closed ? 'closed' : 'paid';
}

/** Who travels, and when: the same tour for somebody else is another purchase. */
export const tourLine = (title: string, departDate: string, travellers: readonly string[]): string =>
  [title, departDate, ...[...travellers].sort()].join(' / ');

/** Orders of the tour that is being booked; `title` is its name on the way there, which may say more than the order's. */
export function tourCashier({ api, navigator }: Pick<ScreenContext, 'api' | 'navigator'>, title: string): Cashier {
  const isSameTour = ({ proudctName }: Json) => asText(proudctName) !== '' && title.includes(asText(proudctName));

  async function read(orderSn: string): Promise<KnownOrder | undefined> {
    const outcome = await askTourOrder(api, orderSn);
    if (!isOk(outcome)) return undefined;
    const order = asRecord(outcome.reply.data);
    const state = stateOf(order);
    if (!state) return undefined;
    const name = isSameTour(order) ? title : asText(order.proudctName);
    return {
      orderSn,
      state,
      amount: asText(order.actualPrice),
      goods: [
        tourLine(
          name,
          asText(order.departDate),
          asRecords(order.tourist).map(({ name: traveller }) => asText(traveller)),
        ),
      ],
    };
  }

  /** The list does not tell the dates, so each order of the same tour is read. */
  async function recent(): Promise<KnownOrder[] | undefined> {
    const outcome = await api.get(`${NewBaseUrl + OrderListLine}1/10`, {}, { as: 'member' });
    if (!isOk(outcome)) return undefined;
    const same = asRecords(asRecord(outcome.reply.data).orderList).filter(isSameTour);
    return readEach(same, ({ orderSn }) => read(asText(orderSn)));
  }

  return {
    kind: 'tour',
    recent,
    read,
    readOrderSn: ({ data }) => asText(asRecord(data).orderSn),
    show: ({ orderSn }) => navigator.push('travelOrderDetail', { orderSn }),
  };
}
