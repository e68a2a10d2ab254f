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

export const leadsTo = (tour: Tour, id: number) => {
  const place = destinations.find((one) => one.id === id);
  return !id || (!!place && tour.trip.route.includes(place.name));
};
