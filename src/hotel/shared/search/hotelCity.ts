import { asId, asNumber, asRecord, asText, type Id } from '../../../core/util/read';

/** 0 in mainland China, 1 in Hong Kong, Macao or Taiwan, 2 abroad. */
export type Region = 0 | 1 | 2;

/** Cities abroad are numbered apart, so an id alone names none. */
export type HotelCity = { id: Id; title: string; isGat: Region };

export function readCity(value: unknown): HotelCity {
  const { id, title, isGat } = asRecord(value);
  const region = asNumber(isGat);
  return { id: asId(id), title: asText(title), isGat: region === 1 || region === 2 ? region : 0 };
}

export const sameCity = (a: HotelCity, b: HotelCity): boolean => String(a.id) === String(b.id) && a.isGat === b.isGat;

export const beijing: HotelCity = { id: 1, title: '北京', isGat: 0 };
export const bangkok: HotelCity = { id: 1, title: '曼谷', isGat: 2 };

/** The city that an opener hands over; a link brings none. */
export function cityParam(value: unknown, otherwise = beijing): HotelCity {
  const city = readCity(value);
  return city.id === '' ? otherwise : city;
}
