import type { Region } from '../people/member';
import names from './regions.json';

/**
 * China's divisions by their official codes, in which two digits each name the province, the city
 * and the area, and three more the town. Only the largest cities have towns here.
 */
const regions = (): Region[] => Object.entries(names).map(([id, name]) => ({ id: Number(id), name }));

let children: Map<number, Region[]> | undefined;

/** The regions directly below one, or the provinces below 0. */
export function regionsBelow(parentId: number): Region[] {
  if (!children) {
    children = new Map();
    for (const region of regions()) {
      const parent = parentOf(region.id);
      children.set(parent, [...(children.get(parent) ?? []), region]);
    }
  }
  return children.get(parentId) ?? [];
}

function parentOf(id: number): number {
  if (id >= 1_000_000) return Math.floor(id / 1000);
  if (id % 10_000 === 0) return 0;
  return id % 100 === 0 ? Math.floor(id / 10_000) * 10_000 : Math.floor(id / 100) * 100;
}
