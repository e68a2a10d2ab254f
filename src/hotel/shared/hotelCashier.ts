import type { Cashier, KnownOrder } from '../../components/pay/OrderKeeper';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { HotelOrderDetailUrl, HotelOrderListUrl } from '../../core/api/shopPaths';
import type { Api } from '../../core/request/api';
import { isOk, pathSegment } from '../../core/request/reply';
import { asNumber, asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';

type Room = { hotelName: string; roomName: string };

/** What was booked, as a purchase is known by. Orders do not tell how many rooms they are for. */
export const bookingLine = ({ hotelName, roomName }: Room, arrival: string, departure: string): string =>
  [hotelName, roomName, arrival, departure].join(' / ');

export const askHotelOrder = (api: Api, orderSn: Id) =>
  api.get(LunvikShopBaseUrl + HotelOrderDetailUrl + pathSegment(orderSn), {}, { as: 'member' });

/** Paid, and neither closed nor on its way back. */
const paidStates = [2, 3];

export const isHotelOrderPaid = (reply: Json): boolean => paidStates.includes(asNumber(asRecord(reply.data).orderStatus));

/** The orders of every hotel product. `room` is what is being booked. */
export function hotelCashier(api: Api, room: () => Room): Cashier {
  async function read(orderSn: string): Promise<KnownOrder | undefined> {
    const outcome = await askHotelOrder(api, orderSn);
    if (!isOk(outcome)) return undefined;
    const order = asRecord(outcome.reply.data);
    const names = { hotelName: asText(order.hotelName), roomName: asText(order.roomName) };
    return {
      orderSn,
      state: asNumber(order.orderStatus) === 0 ? 'unpaid' : isHotelOrderPaid(outcome.reply) ? 'paid' : 'closed',
      amount: asText(order.discountPrice),
      goods: [bookingLine(names, asText(order.nArrivalDate), asText(order.departureDate))],
    };
  }

  /** The list does not tell the days, so each order of the same room is read. */
  async function recent(): Promise<KnownOrder[] | undefined> {
    const outcome = await api.get(`${LunvikShopBaseUrl}${HotelOrderListUrl}1`, {}, { as: 'member' });
    if (!isOk(outcome)) return undefined;
    const { hotelName, roomName } = room();
    const same = asRecords(outcome.reply.list).filter((row) => row.name === hotelName && row.roomName === roomName);
    const orders = await Promise.all(same.map(({ ordersn }) => read(asText(ordersn))));
    const known = orders.filter((order) => order !== undefined);
    return known.length === orders.length ? known : undefined;
  }

  return { kind: 'hotel', recent, read, readOrderSn: ({ ordersn }) => asText(ordersn) };
}
