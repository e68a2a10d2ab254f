/** Which way a column sorts, as its arrows show it. */
export const direction = { none: -1, ascending: 1, descending: 2 } as const;
export type Direction = (typeof direction)[keyof typeof direction];

export type SortField = 'price' | 'share';

/** At most one field sorts. */
export type GoodsSort = { field: SortField; direction: Direction } | undefined;

const words = { [direction.none]: '', [direction.ascending]: 'asc', [direction.descending]: 'desc' };

/** The first tap on a field sorts upwards, each further one turns round. */
export function nextSort(sort: GoodsSort, field: SortField): GoodsSort {
  const again = sort?.field === field && sort.direction === direction.ascending;
  return { field, direction: again ? direction.descending : direction.ascending };
}

export function directionOf(sort: GoodsSort, field: SortField): Direction {
  return sort?.field === field ? sort.direction : direction.none;
}

export function sortQuery(sort: GoodsSort): { priceSort: string; shareSort: string } {
  return { priceSort: words[directionOf(sort, 'price')], shareSort: words[directionOf(sort, 'share')] };
}
