import type { Region } from './stock/region';
import { regions } from './stock/regions';
import type { Tour } from './Tours';

/** A place that tours lead to, with the number by which searches name it. */
export interface Destination {
  id: number;
  name: string;
  province: string;
  region: Region;
}

export const destinations: Destination[] = regions.flatMap((region, group) =>
  Object.entries(region.places).map(([name, { province }], index) => ({
    id: (group + 1) * 100 + index + 1,
    name,
    province,
    region,
  })),
);

/** Whole provinces and countries, which travellers name more often than a town. */
export const provinces: Destination[] = regions.flatMap((region, group) =>
  [...new Set(Object.values(region.places).map(({ province }) => province))].map((name, index) => ({
    id: (group + 1) * 100 + 51 + index,
    name,
    province: region.name,
    region,
  })),
);

export function leadsTo({ trip, region }: Tour, id: number): boolean {
  const wanted = [...destinations, ...provinces].find((place) => place.id === id)?.name;
  return !id || trip.route.some((town) => town === wanted || region.places[town]?.province === wanted);
}
