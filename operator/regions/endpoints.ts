/*
 * Answers the four steps of choosing an address, from province to town, with one handler per level
 * that looks up the children of the region sent along.
 */
import { getAreaUrl, getCityUrl, getProvinceUrl, getTownUrl } from '../../src/core/api/mainPaths';
import { at } from '../kernel/addresses';
import { ok } from '../kernel/replies';
import type { Operator } from '../operator';
import { regionsBelow } from './regions';

const levels = [
  { path: getProvinceUrl, parent: undefined },
  { path: getCityUrl, parent: 'province_id' },
  { path: getAreaUrl, parent: 'city_id' },
  { path: getTownUrl, parent: 'area_id' },
] as const;

/** Always the whole level, whatever page size is asked for. */
export function regionEndpoints(op: Operator): void {
  // Provinces have no parent and ask for 0. Elsewhere -1 is handed along because it is no region's
  // parent: regionsBelow(-1) is an empty list, whereas 0 would list the provinces.
  for (const { path, parent } of levels) {
    op.on('POST', at.main + path, (call) => ok({ data: regionsBelow(parent ? call.number(parent, -1) : 0) }));
  }
}
