import type { Stay } from '../../components/stay/stayDays';
import type { Id } from '../../core/util/read';

type Room = { roomId?: Id; roomTypeId?: Id; ratePlanId?: Id; isFree?: Id; sourceType?: Id; rpType?: Id; theme?: Id };

export type BookedRoom = { hotelId: Id; stay: Stay; isSam: boolean; room: Room };

/** For the room that the hotel recommends: the server picks it. */
const unnamed = { roomId: null, roomTypeId: '', ratePlanId: '', isFree: 0, sourceType: '', rpType: '', theme: 0 };

export const isCardPlan = ({ room }: BookedRoom): boolean => Number(room.rpType) > 0;

/** The fields that quote and creation share, and those that only the quote wants. */
export function roomFields({ hotelId, stay, isSam, room }: BookedRoom) {
  const { roomId, roomTypeId, ratePlanId, isFree, sourceType, rpType, theme } = isSam ? unnamed : room;
  const place = { hotelId, arrivalDate: stay.from, departureDate: stay.to, roomTypeId, ratePlanId };
  return { place, plan: { sourceType, rpType, theme }, isFree, roomId };
}
