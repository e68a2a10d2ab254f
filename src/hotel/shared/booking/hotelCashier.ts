import type { Cashier, KnownOrder } from '../../../components/pay/OrderKeeper';
import { readEach } from '../../../components/pay/readEach';
import { LunvikShopBaseUrl } from '../../../core/api/hosts';
import { HotelOrderDetailUrl, HotelOrderListUrl } from '../../../core/api/shopPaths';
import type { Api } from '../../../core/request/api';
import { isOk, pathSegment } from '../../../core/request/reply';
import type { ScreenContext } from '../../../core/screen/screenContext';
import type { Day } from '../../../core/util/days';
import { asId, asNumber, asRecord, asRecords, asText, type Id, type Json } from '../../../core/util/read';

type Room = { hotelName: string; roomName: string };

/** How names are parted differs between the servers. */
export const plainNames = (guests: string): string => guests.replace(/[\s,，/]/g, '');

/** What was booked, and for whom. Orders do not tell how many rooms they are for, but each room has its guest. */
export const bookingLine = ({ hotelName, roomName }: Room, arrival: string, departure: string, guests: string): string =>
  [hotelName, roomName, arrival, departure, plainNames(guests)].join(' / ');

export const askHotelOrder = (api: Api, orderSn: Id) =>
  api.get(LunvikShopBaseUrl + HotelOrderDetailUrl + pathSegment(orderSn), {}, { as: 'member' });

/** Paid, and then confirmed by the hotel. Every other order is closed or on its way back. */
const states: Record<number, KnownOrder['state']> = { 0: 'unpaid', 2: 'paid', 3: 'paid' };

/** Without a status nothing is known. */
export function hotelOrderState({ orderStatus }: Json): KnownOrder['state'] | undefined {
  const status = asNumber(orderStatus, NaN);
  return Number.isNaN(status) ? undefined : (states[status] ?? 'closed');
}

export type HotelOrder = KnownOrder & { hotelId: Id; arrival: string; guests: string };

async function readOrder(api: Api, orderSn: string): Promise<HotelOrder | undefined> {
  const outcome = await askHotelOrder(api, orderSn);
  if (!isOk(outcome)) return undefined;
  const order = asRecord(outcome.reply.data);
  const state = hotelOrderState(order);
  if (!state) return undefined;
  const names = { hotelName: asText(order.hotelName), roomName: asText(order.roomName) };
  // Rooms by the hour tell their hours after the day.
  const [arrival, departure] = [order.nArrivalDate, order.departureDate].map((text) => asText(text).slice(0, 10)) as [Day, Day];
  const guests = plainNames(asText(order.linkman));
  return {
    orderSn,
    state,
    amount: asText(order.discountPrice),
    goods: [bookingLine(names, arrival, departure, guests)],
    hotelId: asId(order.hotel_id),
    arrival,
    guests,
  };
}

/** The list tells neither hotel nor days, so each order that may be meant is read. */
export async function recentHotelOrders(api: Api, mayBeMeant: (row: Json) => boolean): Promise<HotelOrder[] | undefined> {
  const outcome = await api.get(`${LunvikShopBaseUrl}${HotelOrderListUrl}1`, {}, { as: 'member' });
  if (!isOk(outcome)) return undefined;
  const rows = asRecords(outcome.reply.list).filter(mayBeMeant);
  return readEach(rows, ({ ordersn }) => readOrder(api, asText(ordersn)));
}

/** The orders of every hotel product. `room` is what is being booked. */
export const hotelCashier = ({ api, navigator }: Pick<ScreenContext, 'api' | 'navigator'>, room: () => Room): Cashier => ({
  kind: 'hotel',
  recent: () => {
    const { hotelName, roomName } = room();
    return recentHotelOrders(api, (row) => row.name === hotelName && row.roomName === roomName);
  },
  read: (orderSn) => readOrder(api, orderSn),
  readOrderSn: ({ ordersn }) => asText(ordersn),
  show: ({ orderSn }) => navigator.push('hotelOrderDetail', { orderSn }),
});
