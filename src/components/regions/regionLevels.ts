import { getAreaUrl, getCityUrl, getProvinceUrl, getTownUrl } from '../../core/api/mainPaths';
import { asNumber, asRecord, asText } from '../../core/util/read';

/** A province, city, area or town. A level without a choice is an empty record. */
export type Region = { id?: number; name?: string };

export type Regions = { province: Region; city: Region; area: Region; town: Region };

export const regionLevels = [
  { name: 'province', path: getProvinceUrl, parent: undefined },
  { name: 'city', path: getCityUrl, parent: 'province_id' },
  { name: 'area', path: getAreaUrl, parent: 'city_id' },
  { name: 'town', path: getTownUrl, parent: 'area_id' },
] as const;

export type LevelNumber = 0 | 1 | 2 | 3;

/** A choice counts only with both its id and its name. */
export function asRegion(value: unknown): Region {
  const { id, name } = asRecord(value);
  const region = { id: asNumber(id), name: asText(name) };
  return region.id && region.name ? region : {};
}
