/*
 * Turns the server's reply about a hotel into the shape that the detail page draws. Missing parts
 * end as empty values, so the view tests simple fields.
 */
import { asRecord, asRecords, asText, asTexts, type Json } from '../../core/util/read';
import { readBase, readRoom, type HotelBase, type RoomType } from '../shared/detail/hotelDetail';

export type Recommended = { image: string; name: string; changeRule: string; desc: string; tags: string[]; price: string };
export type HotelDetail = {
  base: HotelBase;
  rooms: RoomType[];
  recommended: Recommended | undefined;
  /** The name of the room that a voucher buys; empty when none does. */
  freeRoom: string;
};

export function readHotelDetail(reply: Json): HotelDetail {
  const data = asRecord(reply.data);
  const plan = asRecord(data.samRatePlan);
  const free = asRecord(data.free);
  // An image decides whether there is a recommended room, and a roomTypeId whether a voucher buys
  // one. A name alone is not enough for either.
  return {
    base: readBase(data.base),
    rooms: asRecords(data.ratePlan).map(readRoom),
    recommended: plan.image
      ? {
          image: asText(plan.image),
          name: asText(plan.name),
          changeRule: asText(plan.changeRule),
          desc: asText(plan.desc),
          tags: asTexts(plan.tags),
          price: asText(plan.price),
        }
      : undefined,
    freeRoom: free.roomTypeId ? asText(free.name) : '',
  };
}
