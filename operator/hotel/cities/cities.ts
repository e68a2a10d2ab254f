import { bangkok, hongKong, macao, tokyo } from './abroad';
import { beijing } from './beijing';
import { hangzhou } from './hangzhou';
import { chengdu, guangzhou, otherCities, sanya, shanghai } from './mainland';
import type { CitySeed, ZoneSeed } from './seed';

export const cities: readonly CitySeed[] = [
  beijing,
  shanghai,
  guangzhou,
  hangzhou,
  sanya,
  chengdu,
  ...otherCities.map(([id, title, pinyin, hot]): CitySeed => ({ id, title, pinyin, hot, isGat: 0, centre: [0, 0], zones: [] })),
  hongKong,
  macao,
  bangkok,
  tokyo,
];

/** Ids abroad are counted apart, so an id alone names a city of China. */
export const findCity = (id: number, abroad = false): CitySeed | undefined =>
  cities.find((city) => city.id === id && (city.isGat === 2) === abroad);

export const cityRow = ({ id, title, isGat }: CitySeed) => ({ id, title, isGat });

export const stationsOf = ({ subway = {} }: ZoneSeed): string[] => Object.values(subway).flat();

/** What people look for around a business district, apart from its stations. */
export const placesNear = ({ near = {} }: ZoneSeed): string[] => Object.values(near).flat();

/** The subway of a city: each line with its stations, whichever district they lie in. */
export function linesOf(city: CitySeed): [line: string, stations: string[]][] {
  const lines = new Map<string, string[]>();
  for (const { subway = {} } of city.zones) {
    for (const [line, stations] of Object.entries(subway)) lines.set(line, [...(lines.get(line) ?? []), ...stations]);
  }
  return [...lines];
}
