/*
 * Builds the fixed list of stations from the hotel cities, two for each zone, and finds them by id
 * or by distance. Ids, brands and grades follow from the position in that list, so a city or zone
 * added in the middle renumbers the stations after it.
 */
import { distance } from '../hotel/catalogue';
import { cities } from '../hotel/cities/cities';
import type { CitySeed } from '../hotel/cities/seed';
import { Refusal } from '../kernel/replies';
import { hash } from '../pictures/palette';
import { grades, type Grade } from './fuels';

export interface Station {
  id: number;
  /** The partner's own id of it. */
  gasId: string;
  name: string;
  address: string;
  city: CitySeed;
  at: [lat: number, lon: number];
  logo: string;
  /** Off each litre for members, in yuan. */
  saving: number;
  grades: Grade[];
}

/**
 * Brands and savings share one index, so both lists must keep the same order and length. The
 * fourth brand gives no reduction.
 */
const brands = ['安途加油站', '绿野能源', '江南能源', '驰远加油站', '群山能源'];
const savings = [0.64, 0.57, 0.5, 0, 0.44];

const places = cities
  .filter(({ isGat }) => isGat === 0)
  .flatMap((city) => city.zones.flatMap((zone) => [0, 1].map((turn) => ({ city, zone, turn }))));

/**
 * Station 1 gets id 701 + 1 = 702, gasId GS10465 and brand 1 × 3 % 5 = 3. Petrol is sold
 * everywhere and stands first, which the seeded orders rely on when they take the first or second
 * grade.
 */
export const stations: readonly Station[] = places.map(({ city, zone, turn }, index) => {
  const road = `${zone.title.split('、')[0]}${turn ? '东' : ''}路`;
  const luck = hash(road);
  const brand = (index * 3) % brands.length;
  const away = (shift: number) => (((luck >> shift) % 19) - 9) / 500;
  return {
    id: 701 + index,
    gasId: `GS${10_458 + index * 7}`,
    name: `${brands[brand]}（${road}店）`,
    address: `${zone.district}${road} ${(luck % 880) + 6} 号`,
    city,
    at: [zone.at[0] + away(3), zone.at[1] + away(8)],
    logo: `/pictures/fuel/station-${brand + 1}.svg`,
    saving: savings[brand]!,
    grades: grades.filter(({ kind }) => kind === 1 || (kind === 2 ? index % 3 > 0 : index % 4 === 1)),
  };
});

export function findStation(gasId: string): Station {
  const station = stations.find((one) => one.gasId === gasId);
  if (!station) throw new Refusal('该油站已下线');
  return station;
}

/** In kilometres; whoever gives no position stands nowhere. */
export function stationsNear(lat: number, lon: number): { station: Station; away?: number }[] {
  if (lat === 0 && lon === 0) return stations.filter(({ city }) => city === cities[0]).map((station) => ({ station }));
  return stations.map((station) => ({ station, away: distance([lat, lon], station.at) })).filter(({ away }) => away < 60);
}
