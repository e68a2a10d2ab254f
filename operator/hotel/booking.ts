import { Refusal } from '../kernel/replies';
import type { Call } from '../kernel/call';
import type { State } from '../kernel/state';
import type { Member } from '../people/member';
import { findHotel, type Hotel } from './catalogue';
import { hotelOrder, isFreeToCancel, roomsLeft } from './hotelOrder';
import { nightsOf, priceOf, type StayPrice } from './prices';
import { finalSale, roomsOf, type Plan, type RoomType } from './rooms';

export interface Offer {
  hotel: Hotel;
  room: RoomType;
  plan: Plan;
  nights: string[];
  /** For everybody, and for card holders. */
  price: StayPrice;
  cardPrice: StayPrice;
  /** Taken off each room and night. */
  discount: number;
  /** Taken off once an order, for card holders. */
  instantDiscount: number;
  left: number;
}

export function hotelOfCall(call: Call): Hotel {
  const hotel = findHotel(call.number('hotelId'));
  if (!hotel) throw new Refusal('酒店不存在');
  return hotel;
}

/** The room that a hotel recommends to card holders. */
export function recommendedRoom(hotel: Hotel): RoomType | undefined {
  return hotel.stars > 3 && hotel.city.isGat === 0 ? roomsOf(hotel)[2] : undefined;
}

/** The room that a free-room voucher is good for. */
export const exchangeableRoom = (hotel: Hotel): RoomType | undefined => (hotel.takesVouchers ? roomsOf(hotel)[1] : undefined);

/** Tonight's room is final once the evening has come. */
export const changeRuleOf = ({ changeRule }: Plan, [arrival = '']: string[], state: State) =>
  isFreeToCancel(arrival, state) ? changeRule : finalSale;

const recommendedDiscount = 20;

/** What the fields of a booking ask for; the recommended room is booked without naming it. */
export function offerOf(call: Call, state: State, recommended = false): Offer {
  const hotel = hotelOfCall(call);
  const nights = nightsOf(call.text('arrivalDate'), call.text('departureDate'));
  if (!nights.length || (nights[0] ?? '') < state.clock.day(-1)) throw new Refusal('入住日期不正确，请重新选择');
  const room = recommended ? recommendedRoom(hotel) : roomsOf(hotel).find(({ id }) => id === call.number('roomTypeId'));
  const plan = recommended ? room?.plans[0] : room?.plans.find(({ id }) => id === call.text('ratePlanId'));
  if (!room || !plan) throw new Refusal('该房型暂不可预定');
  const discount = recommended ? recommendedDiscount : 0;
  return {
    hotel,
    room,
    plan,
    nights,
    price: priceOf(room, plan.rpType === 1 ? { factor: 1 } : plan, nights),
    cardPrice: priceOf(room, plan, nights),
    discount,
    instantDiscount: plan.rpType ? 30 : 0,
    left: roomsLeft(room, nights, state),
  };
}

/** Once a day for card holders. */
export function instantDiscountsLeft(member: Member, state: State): number {
  const today = state.clock.day();
  const taken = state.orders
    .of(hotelOrder, member.id)
    .some((order) => !order.closed && order.detail.tookInstantDiscount && state.clock.format(order.createdAt).startsWith(today));
  return taken ? 0 : 1;
}
