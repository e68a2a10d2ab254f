/*
 * Searches the hotels of a city and describes them as list rows. stayOf reads nights, position and
 * card from the request; the resulting Stay then goes through filtering, sorting and hotelRow, so
 * that a hotel is filtered by the same price and distance that its row shows. Prices come from
 * priceOf, and vacancy from roomsLeft.
 */
import type { Call } from '../kernel/call';
import type { State } from '../kernel/state';
import { hash } from '../pictures/palette';
import { brands, distance, hotelsOf, starNames, wordsOf, type Hotel } from './catalogue';
import type { CitySeed } from './cities/seed';
import { isFreeToCancel, roomsLeft } from './hotelOrder';
import { nightsOf, priceOf } from './prices';
import { roomsOf } from './rooms';

/**
 * Nights must hold at least one date, as hotelRow reads the first to decide on free cancellation.
 */
export interface Stay {
  nights: string[];
  /** Where the guest searches from, when the app says so. */
  from?: Hotel['at'];
  /** Who holds a card pays the member price. */
  holdsCard?: boolean;
}

export function stayOf(call: Call, state: State): Stay {
  // NaN stands for a missing coordinate, because 0 is a real latitude and longitude. Both must be
  // there, or the distance counts from the city centre.
  const lat = call.number('lat', NaN);
  const lng = call.number('lng', NaN);
  // Missing or reversed dates, or more than 60 nights, yield an empty list; the stay is then
  // tonight alone.
  const nights = nightsOf(call.text('arrivalDate'), call.text('departureDate'));
  return {
    nights: nights.length ? nights : [state.clock.day()],
    holdsCard: Boolean(state.members.byId(call.number('memberId'))?.isCard),
    from: Number.isFinite(lat) && Number.isFinite(lng) ? [lat, lng] : undefined,
  };
}

/** The cheapest room of a hotel for a stay: for everybody, and for card holders. */
export function lowestPrices(hotel: Hotel, nights: string[]) {
  // The first room has the lowest factor, 1. At a hotel price of 400 an ordinary night gives
  // lowRate 400 and vipPrice 368; with a Friday added the nights cost 400 and 460, and lowRate
  // becomes the average, 430.
  const [room] = roomsOf(hotel);
  if (!room) return { lowRate: hotel.price, vipPrice: hotel.price };
  const [member] = room.plans;
  return {
    lowRate: priceOf(room, { factor: 1 }, nights).average,
    vipPrice: priceOf(room, member ?? { factor: 1 }, nights).average,
  };
}

/** From what on the guest gets a room. */
function ownPrice(hotel: Hotel, { nights, holdsCard }: Stay): number {
  const { lowRate, vipPrice } = lowestPrices(hotel, nights);
  return holdsCard ? vipPrice : lowRate;
}

/**
 * Each room is asked for the whole stay, so a hotel counts as sold out when no single room type
 * has space for all of it.
 */
export const isSoldOut = (hotel: Hotel, nights: string[], state: State) =>
  roomsOf(hotel).every((room) => roomsLeft(room, nights, state) === 0);

export const kilometres = (hotel: Hotel, from = hotel.city.centre) => distance(from, hotel.at);

const promotionTags: Record<string, string> = {
  LastMinuteSale: '今日特价',
  LimitedTimeSale: '限时抢购',
  LongStayBooking: '连住优惠',
};

/** What all lists of hotels show of one. */
export function hotelRow(hotel: Hotel, stay: Stay, state: State) {
  const { nights, from } = stay;
  const away = kilometres(hotel, from);
  // Promotions without a text in the table become undefined and are filtered out.
  const tags = hotel.promotions.map((id) => promotionTags[id]).filter(Boolean);
  return {
    hotelId: hotel.id,
    name: hotel.name,
    image: hotel.pictures[0],
    score: hotel.score,
    satisfaction: `${hotel.satisfaction}%`,
    starRate: starNames[hotel.stars],
    distance: `${from ? '距您' : '距市中心'}${away.toFixed(1)}公里`,
    businessZone: hotel.zone.title,
    address: hotel.address,
    tags: [...(isFreeToCancel(nights[0]!, state) ? ['免费取消'] : []), ...(hotel.stars > 3 ? ['含双早'] : []), ...tags],
    vipPrice: lowestPrices(hotel, nights).vipPrice,
    lowRate: ownPrice(hotel, stay),
    isSellOut: isSoldOut(hotel, nights, state) ? 1 : 0,
    lat: hotel.at[0],
    lon: hotel.at[1],
    theme: hotel.themes[0] ?? 0,
  };
}

/**
 * Id 0 is the "不限" entry of the filter lists and means no wish: "3,0,5" leaves 3 and 5, and "0"
 * alone leaves nothing, which lets every hotel pass.
 */
const chosen = (text: string) => text.split(',').filter((id) => id && id !== '0');
/**
 * One match is enough here, while allOf needs all of them. Ids are compared as text because the
 * query brings text and the catalogue may hold numbers.
 */
const anyOf = (wanted: string[], own: readonly (number | string)[]) =>
  !wanted.length || wanted.some((id) => own.some((one) => String(one) === id));
const allOf = (wanted: string[], own: readonly (number | string)[]) =>
  wanted.every((id) => own.some((one) => String(one) === id));

/** The hotels of a city that pass every filter of the query, in its order. */
export function searchHotels(call: Call, city: CitySeed, stay: Stay): Hotel[] {
  const keyword = call.text('keyword');
  // A missing distance reads as 0 and sets no limit, just as a missing highRate becomes Infinity.
  const within = call.number('distance');
  const price = (hotel: Hotel) => ownPrice(hotel, stay);
  const found = hotelsOf(city)
    .filter((hotel) => !keyword || wordsOf(hotel).some((word) => word.includes(keyword)))
    .filter((hotel) => anyOf(chosen(call.text('starRate')), [hotel.stars]))
    .filter((hotel) => anyOf(chosen(call.text('brandId')), [brandId(hotel)]))
    .filter((hotel) => anyOf(chosen(call.text('theme')), hotel.themes))
    .filter((hotel) => allOf(chosen(call.text('facilities')), hotel.facilities))
    .filter((hotel) => anyOf(chosen(call.text('promotion')), hotel.promotions))
    .filter((hotel) => price(hotel) >= call.number('lowRate') && price(hotel) <= call.number('highRate', Infinity))
    .filter((hotel) => !within || kilometres(hotel, stay.from) <= within);
  // Keys are the values of the sort field; a missing or unknown one falls back to recommended.
  const orders: Record<string, (a: Hotel, b: Hotel) => number> = {
    RateAsc: (a, b) => price(a) - price(b),
    RateDesc: (a, b) => price(b) - price(a),
    StarRankDesc: (a, b) => b.stars - a.stars,
    DistanceAsc: (a, b) => kilometres(a, stay.from) - kilometres(b, stay.from),
  };
  // The hash mixes the hotels but depends on the name alone, so the order repeats from request to
  // request and pages do not overlap.
  const recommended = (a: Hotel, b: Hotel) => hash(a.name) - hash(b.name);
  // Sorting in place is fine, since the filters have already made a new array.
  return found.sort(orders[call.text('sort')] ?? recommended);
}

export const brandId = (hotel: Hotel) => brands.find(({ title }) => title === hotel.brand)?.id ?? 0;
