import { bangkok, hongKong, macao, tokyo } from './abroad';
import { beijing } from './beijing';
import { hangzhou } from './hangzhou';
import { chengdu, guangzhou, otherCities, sanya, shanghai } from './mainland';
import type { CitySeed } from './seed';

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
