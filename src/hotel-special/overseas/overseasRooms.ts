/*
 * Turns the operator's answer about one overseas hotel into the shape the detail page works with.
 * `readOverseasHotel` reads the base facts through the shared reader and walks the list of rooms,
 * handing each room's own offers to `readPlan`. Prices stay text as they came, while counts and
 * fees become numbers.
 */
import { asId, asNumber, asRecord, asRecords, asText, asTexts, type Id, type Json } from '../../core/util/read';
import { readBase } from '../../hotel/shared/detail/hotelDetail';

/** One offer of a room. Only `rpType` 1 is for card holders alone. */
export type OverseasPlan = {
  productId: Id;
  productName: string;
  ratePlanName: string;
  rpType: number;
  sourceName: string;
  averagePrice: string;
  tag: string;
  /** Paid apart, mostly at the hotel. */
  taxesAndFees: number;
  left: number;
};

/**
 * The id comes under `ProductId`, with a capital, unlike its neighbours.
 */
const readPlan = (row: Json): OverseasPlan => ({
  productId: asId(row.ProductId),
  productName: asText(row.productName),
  ratePlanName: asText(row.ratePlanName),
  rpType: asNumber(row.rpType),
  sourceName: asText(row.sourceName),
  averagePrice: asText(row.averagePrice),
  tag: asText(row.tag),
  taxesAndFees: asNumber(row.taxesAndFees),
  left: asNumber(row.currentAlloment),
});

/**
 * `ratePlan` occurs on two levels: the outer list holds rooms, the inner one the offers of a room.
 */
export function readOverseasHotel({ detail, ratePlan }: Json) {
  const hotel = asRecord(detail);
  const { introEditor, facility, hotelPlicy, arrivalTime, departureTime, renovationDate } = hotel;
  return {
    base: readBase({ ...hotel, name: hotel.hotelName }),
    /** For the introduction page, as it came. */
    about: { introEditor, facility, hotelPlicy, arrivalTime, departureTime, renovationDate },
    rooms: asRecords(ratePlan).map((room) => ({
      name: asText(room.roomName),
      picture: asTexts(room.roomImage)[0] ?? '',
      lowRate: asText(room.lowRate),
      plans: asRecords(room.ratePlan).map(readPlan),
    })),
  };
}

export type OverseasHotel = ReturnType<typeof readOverseasHotel>;
