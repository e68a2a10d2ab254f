import type { ParamsOf } from '../../../core/navigation/routeParams';
import { dayParts, type Day } from '../../../core/util/days';
import { asId, asRecords, asText, type Id, type Json } from '../../../core/util/read';

/** A room for some hours of a day. */
export type HourPlan = {
  roomTypeId: Id;
  ratePlanId: Id;
  roomId: Id;
  name: string;
  /** How many hours. */
  stayTime: string;
  /** Between which hours of the day. */
  duringTime: string;
  bedType: string;
  orgTotalRate: string;
  vipPrice: string;
  image: string;
};

export const readHourPlan = (row: Json): HourPlan => ({
  roomTypeId: asId(row.roomTypeId),
  ratePlanId: asId(row.ratePlanId),
  roomId: asId(row.roomId),
  name: asText(row.name),
  stayTime: asText(row.stayTime),
  duringTime: asText(row.duringTime),
  bedType: asText(row.bedType),
  orgTotalRate: asText(row.orgTotalRate),
  vipPrice: asText(row.vipPrice),
  image: asText(row.image),
});

export const readHourPlans = (rows: unknown): HourPlan[] => asRecords(rows).map(readHourPlan);

/** "2027-1-5", as rooms for one day are asked for. */
export function plainDay(day: Day): string {
  const { year, month, date } = dayParts(day);
  return [year, month, date].join('-');
}

/** What the order form of a room by the hour is opened with. */
export function hourBooking(hotelId: Id, { roomTypeId, ratePlanId, roomId }: HourPlan, day: Day): ParamsOf<'hourHotelOrder'> {
  const { month, date } = dayParts(day);
  return { hotelId, roomTypeId, ratePlanId, roomId, arrivalDate: plainDay(day), month, day: date };
}
