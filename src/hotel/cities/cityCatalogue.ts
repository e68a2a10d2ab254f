/*
 * Turns the server's replies about cities into the shapes that the picker shows. readCatalogue
 * takes hot cities and lettered sections from the fields that belong to one kind, and
 * readDestinations reads search rows. Both build their cities with readCity, so a listed city and
 * a found one have the same shape.
 */
import { asNumber, asId, asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';
import { readCity, type HotelCity } from '../shared/search/hotelCity';

/** Which cities the picker offers. */
export const CityKind = { mainland: 0, nearby: 1, abroad: 2, threeStar: 3 } as const;

export type CityCatalogue = { hot: HotelCity[]; sections: { letter: string; cities: HotelCity[] }[] };

const cities = (rows: unknown): HotelCity[] => asRecords(rows).map(readCity);

/**
 * A letter without cities is dropped, so the index gets no empty section.
 */
const sections = (rows: unknown) =>
  asRecords(rows)
    .map(({ header, children }) => ({ letter: asText(header), cities: cities(children) }))
    .filter((section) => section.cities.length > 0);

export function readCatalogue(kind: number, reply: Json): CityCatalogue {
  // Only the abroad case uses this: there data is a record with two lists, while for the mainland
  // it is the list of sections itself.
  const abroad = asRecord(reply.data);
  switch (kind) {
    case CityKind.mainland:
      return { hot: cities(asRecord(reply.hotCity).data), sections: sections(reply.data) };
    case CityKind.nearby:
      return { hot: cities(reply.otherArea), sections: [] };
    case CityKind.abroad:
      return { hot: cities(abroad.iHotelHotCity), sections: sections(abroad.iHotelCity) };
    case CityKind.threeStar:
      return { hot: cities(reply.samHotelCity), sections: [] };
    // The kind is a plain number, so an unknown one gives an empty catalogue and not an error.
    default:
      return { hot: [], sections: [] };
  }
}

/** Something found by its name: a city, a place in one, or a hotel. */
export type Destination = {
  kind: 'city' | 'area' | 'hotel';
  name: string;
  label: string;
  note: string;
  icon: string;
  /** Empty while nobody has rated it. */
  score: string;
  hotelId: Id;
  city: HotelCity;
};

/**
 * Other region types are not listed because readDestinations falls back to 'area': 0 is a city, 4
 * a hotel, and 2 an area.
 */
const kinds: Record<number, Destination['kind']> = { 0: 'city', 4: 'hotel' };

export const readDestinations = ({ data }: Json): Destination[] =>
  asRecords(data).map((row) => {
    const { cityId, cityName, isGat } = asRecord(row.city);
    return {
      kind: kinds[asNumber(row.regionType)] ?? 'area',
      name: asText(row.tagName),
      label: asText(row.tagTypeName),
      note: asText(row.subTagName),
      icon: asText(row.iconUrl),
      score: asNumber(row.score) ? asText(row.score) : '',
      hotelId: asId(row.hotelId),
      city: readCity({ id: cityId, title: cityName, isGat }),
    };
  });
