import type { State } from '../kernel/state';
import type { Order, OrderKind } from '../pay/orders';
import { payCommission } from '../wallet/commission';
import { nightsOf } from './prices';
import { allotment, type RoomType } from './rooms';

/** A booking of any hotel product; `overseas` ones are paid and shown in their own way. */
export interface HotelOrder {
  product: 'room' | 'free' | 'hour' | 'discount' | 'overseas';
  hotelId: number;
  hotelName: string;
  picture: string;
  roomId?: number;
  roomName: string;
  arrival: string;
  departure: string;
  /** When a room by the hour is taken, and when it is left. */
  hours?: [from: string, to: string];
  rooms: number;
  linkman: string;
  mobile: string;
  email?: string;
  /** Before coupon and discounts, in yuan. */
  total: number;
  couponId?: number;
  /** The day's instant discount went into this order. */
  tookInstantDiscount?: boolean;
  /** The title of the invoice, once one is wanted. */
  invoice?: string;
  refundAsked?: boolean;
  /** Sold on the word that it is never given back. */
  isFinal?: boolean;
  payWay?: string;
}

/** What every order tells of its room. */
export const bookedRoom = ({ hotel, id, name }: RoomType) => ({
  hotelId: hotel.id,
  hotelName: hotel.name,
  picture: hotel.pictures[0] ?? '',
  roomId: id,
  roomName: name,
});

/** Those who are named for a booking, as the app joins them. */
export const guestsOf = (linkman: string): string[] => linkman.split(',').filter((name) => name.trim());

export const hotelOrder: OrderKind<HotelOrder> = {
  name: 'hotel',
  paid: (order, state) => payCommission(state, order, 'hotel', () => Boolean(order.detail.refundAsked)),
};

export type Phase = 'unpaid' | 'closed' | 'refunding' | 'waiting' | 'stayed';

export function phaseOf({ paid, closed, detail }: Order<HotelOrder>, state: State): Phase {
  if (closed) return 'closed';
  if (!paid) return 'unpaid';
  if (detail.refundAsked) return 'refunding';
  return detail.departure <= state.clock.day() ? 'stayed' : 'waiting';
}

/** Until 18:00 of the day of arrival. */
export const isFreeToCancel = (arrival: string, { clock }: State) => clock.format() < `${arrival} 18:00:00`;

/** A voucher's room is never given back. */
export function mayRefund(order: Order<HotelOrder>, state: State): boolean {
  const { product, arrival, isFinal } = order.detail;
  return product === 'room' && !isFinal && phaseOf(order, state) === 'waiting' && isFreeToCancel(arrival, state);
}

/** How many rooms of a type can still be had in every night of a stay. */
export function roomsLeft(room: RoomType, nights: string[], state: State): number {
  const booked = state.orders
    .all(hotelOrder)
    .filter((order) => order.detail.roomId === room.id && !['closed', 'refunding'].includes(phaseOf(order, state)));
  const takenOn = (night: string) =>
    booked
      .filter(({ detail }) => nightsOf(detail.arrival, detail.departure).includes(night))
      .reduce((sum, { detail }) => sum + detail.rooms, 0);
  const left = nights.map((night) => allotment(room, night) - takenOn(night));
  return left.length ? Math.max(0, Math.min(...left)) : 0;
}
