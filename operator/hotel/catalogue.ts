/*
 * Builds the list of hotels once, when the module loads, from the seeds of the cities. What a seed
 * doesn't give is derived from the hotel's id or from a hash of its name, so it comes out the same
 * on each start. The lookups and the keyword list below read that one list.
 */
import { hash } from '../pictures/palette';
import { cities, placesNear, stationsOf } from './cities/cities';
import type { CitySeed, HotelSeed, Stars, ZoneSeed } from './cities/seed';

export interface Hotel {
  id: number;
  name: string;
  city: CitySeed;
  zone: ZoneSeed;
  brand: string;
  stars: Stars;
  /** The plainest room on a weekday, in yuan. */
  price: number;
  themes: number[];
  facilities: number[];
  promotions: string[];
  /**
   * Latitude comes first, here as in the seeds and in distance.
   */
  at: [lat: number, lon: number];
  address: string;
  /** 0 for a hotel that nobody has rated yet. */
  score: number;
  satisfaction: number;
  /** Every room is taken, whatever the day. */
  full: boolean;
  /** Takes free-room vouchers. */
  takesVouchers: boolean;
  pictures: string[];
}

export const starNames: Record<Stars, string> = { 1: '经济', 3: '三星舒适', 4: '四星高档', 5: '五星豪华' };

/** By how many stars a hotel has at least. */
const facilities: [stars: Stars, id: number][] = [
  [1, 1],
  [1, 16],
  [3, 15],
  [3, 14],
  [4, 5],
  [4, 13],
  [4, 11],
  [5, 9],
  [5, 10],
  [5, 7],
];

const promotions = ['LastMinuteSale', 'LimitedTimeSale', 'AdvanceBooking', 'LongStayBooking'];
const views = ['room', 'facade', 'pool', 'lobby'];

function makeHotel(id: number, seed: HotelSeed, zone: ZoneSeed, city: CitySeed): Hotel {
  // Whatever follows the price in a seed is a theme; a seed without any gives an empty list.
  const [name, brand, stars, price, ...themes] = seed;
  // Renaming a hotel changes this hash, and with it the position, street number, pictures,
  // promotions and satisfaction.
  const luck = hash(name);
  // Shifts the hotel off its zone's centre by at most 8/1400, about 0.0057 degrees; different
  // turns keep the two axes from moving in step.
  const away = (turn: number) => (((luck >> turn) % 17) - 8) / 1400;
  // Hotels of three stars or fewer choose among the first two views only, so the pool and lobby
  // never lead their pictures.
  const view = views[(luck >> 3) % (stars > 3 ? 4 : 2)] ?? 'room';
  const pictures = [view, 'room', 'lobby', 'facade'].map((kind, index) => `/pictures/hotel/${kind}-${id + index}.svg`);
  // Id 2002 is divisible by 13 and so has no score; id 2010 leaves 6 when divided by 12 and so is
  // full.
  return {
    id,
    name,
    city,
    zone,
    brand,
    stars,
    price,
    themes,
    facilities: facilities.filter(([least]) => stars >= least).map(([, facility]) => facility),
    promotions: promotions.filter((_promotion, index) => (luck >> (index * 2)) % 3 === 0),
    at: [zone.at[0] + away(4), zone.at[1] + away(9)],
    address: `${city.title}${zone.district}${zone.title.split('、')[0]}路 ${(luck % 180) + 2} 号`,
    score: id % 13 === 0 ? 0 : (38 + stars + (luck % 6)) / 10,
    satisfaction: 88 + (luck % 11),
    full: id % 12 === 6,
    takesVouchers: stars === 4 && city.isGat === 0 && id % 2 === 0,
    pictures,
  };
}

/**
 * Ids run from 2001 in seed order. Inserting a hotel shifts the id of each one after it.
 */
export const hotels: readonly Hotel[] = cities
  .flatMap((city) => city.zones.flatMap((zone) => zone.hotels.map((seed) => ({ city, zone, seed }))))
  .map(({ city, zone, seed }, index) => makeHotel(2001 + index, seed, zone, city));

export const brands = [...new Set(hotels.map(({ brand }) => brand))].map((title, index) => ({ id: index + 1, title }));

/**
 * Works only while ids stay consecutive from 2001; an id outside the list gives undefined.
 */
export const findHotel = (id: number): Hotel | undefined => hotels[id - 2001];
/**
 * Compares the city object itself, because Beijing and Bangkok both have id 1.
 */
export const hotelsOf = (city: CitySeed): Hotel[] => hotels.filter((hotel) => hotel.city === city);

/** Everything that a keyword may name: the hotel, its brand, where it lies and what is near. */
export function wordsOf({ name, brand, zone, address, city }: Hotel): string[] {
  return [name, brand, zone.title, zone.district, address, city.title, ...placesNear(zone), ...stationsOf(zone)];
}

/** A drawing for what a search finds. */
export const icon = (name: string) => `/pictures/icon/${name}.svg`;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Kilometres between two places. */
export function distance([latA, lonA]: Hotel['at'], [latB, lonB]: Hotel['at']): number {
  const a =
    Math.sin(radians(latB - latA) / 2) ** 2 +
    Math.cos(radians(latA)) * Math.cos(radians(latB)) * Math.sin(radians(lonB - lonA) / 2) ** 2;
  // The haversine formula with the Earth's diameter in kilometres: one degree of latitude gives
  // about 111.2.
  return 12_742 * Math.asin(Math.sqrt(a));
}
