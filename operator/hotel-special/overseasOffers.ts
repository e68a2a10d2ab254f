/*
 * Shapes a hotel's rooms and plans into offer records, and leads from a product id back to its
 * room and plan. openRooms narrows the rooms by guests and stock, and roomRecord prices each plan
 * of one such room. offerOf later resolves the id that roomRecord gave out as ProductId, and
 * refuses an id the hotel doesn't have.
 */
import { Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Hotel } from '../hotel/catalogue';
import { roomsLeft } from '../hotel/hotelOrder';
import { priceOf } from '../hotel/prices';
import { roomsOf, type Plan, type RoomType } from '../hotel/rooms';

/**
 * Keys must match the hotel names in the Bangkok and Tokyo seeds exactly, so renaming a hotel
 * there means renaming its key here.
 */
export const englishNames: Record<string, string> = {
  暹罗云顶酒店: 'Siam Cloudtop Hotel Bangkok',
  暹罗广场知宿酒店: 'Siam Square Inn',
  奇隆站云舍酒店: 'Chit Lom Cloud House',
  湄南河畔云舍度假酒店: 'Riverside Cloud House Resort Bangkok',
  石龙军路檐下客栈: 'Charoen Krung Guest House',
  素坤逸栖山精品酒店: 'Sukhumvit Hillside Boutique Hotel',
  阿索克驿光酒店: 'Asok Lights Hotel',
  新宿云舍酒店: 'Shinjuku Cloud House',
  新宿御苑知宿酒店: 'Shinjuku Gyoen Inn',
  浅草檐下旅馆: 'Asakusa Eaves Ryokan',
};

/** Adults that a room takes; children sleep beside them. */
export const capacity = ({ factor }: RoomType) => (factor > 1.5 ? 4 : 2);

const breakfast = ({ breakfast: has }: Plan) => (has ? '含早餐' : '不含早餐');
export const productName = (room: RoomType, plan: Plan) => `${room.name}，大/双床，${breakfast(plan)}`;

/** The rooms that are open for a stay and large enough for the guests, with their plans. */
export function openRooms(hotel: Hotel, nights: string[], adults: number, state: State) {
  // Capacity is tested before stock is counted: for 3 adults a room of factor 1.5 drops out,
  // because it takes 2.
  return roomsOf(hotel)
    .filter((room) => capacity(room) >= adults)
    .map((room) => ({ room, left: roomsLeft(room, nights, state) }))
    .filter(({ left }) => left > 0);
}

export function roomRecord({ room, left }: { room: RoomType; left: number }, nights: string[]) {
  // Stock belongs to the room, so its plans all carry the same count.
  const ratePlan = room.plans.map((plan) => ({
    ProductId: plan.id,
    productName: productName(room, plan),
    ratePlanName: plan.name,
    rpType: plan.rpType === 1 ? 1 : 0,
    sourceName: plan.sourceName || '会员中心',
    averagePrice: priceOf(room, plan, nights).average,
    tag: plan.breakfast ? '含双早' : '',
    taxesAndFees: plan.rpType === 1 ? 0 : 35,
    currentAlloment: left,
  }));
  return {
    roomName: room.name,
    roomImage: [room.picture],
    lowRate: Math.min(...ratePlan.map(({ averagePrice }) => averagePrice)),
    ratePlan,
  };
}

export function offerOf(hotel: Hotel, productId: string) {
  // The first room with a matching plan wins, so plan ids must be unique within a hotel.
  const room = roomsOf(hotel).find(({ plans }) => plans.some(({ id }) => id === productId));
  const plan = room?.plans.find(({ id }) => id === productId);
  if (!room || !plan) throw new Refusal('该房型暂不可预定');
  return { room, plan };
}
