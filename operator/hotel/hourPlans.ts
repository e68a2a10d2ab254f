/*
 * Offers a hotel's first rooms by the hour, pairing room and offer by index: the first gets four
 * hours, the second six.
 */
import type { Hotel } from './catalogue';
import { roomsOf } from './rooms';

const offers = [
  { hours: 4, duringTime: '10:00-18:00', factor: 0.42 },
  { hours: 6, duringTime: '09:00-20:00', factor: 0.55 },
];

/** Rooms for some hours of a day, as lists and pages of them read it. */
export function hourPlans(hotel: Hotel) {
  return roomsOf(hotel)
    .slice(0, offers.length)
    .map((room, index) => {
      const { hours, duringTime, factor } = offers[index]!;
      // A price of 468 at room factor 1 gives 196.56, so 197, and 158 for members.
      const price = Math.round(hotel.price * room.factor * factor);
      return {
        roomTypeId: room.id,
        ratePlanId: `${room.id}-h${hours}`,
        roomId: room.id,
        name: room.name,
        stayTime: hours,
        duringTime,
        bedType: room.bed,
        orgTotalRate: price,
        vipPrice: Math.round(price * 0.8),
        image: room.picture,
      };
    });
}
