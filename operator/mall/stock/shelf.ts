import type { Product } from '../../pictures/goods/goods';

/** A first-level category. */
export interface Department {
  name: string;
  supplier: string;
  /** 0 global buy, 1 and 2 the partner shops, 3 the one that delivers by town. */
  channelId: 0 | 1 | 2 | 3;
  shelves: Shelf[];
}

/** Goods of one sort, which share their drawing and the ways they can be chosen. */
export interface Shelf {
  /** The second- and third-level category. */
  below: [string, string];
  product: Product;
  /** In how many colours each comes; 0 for things that aren't chosen by colour. */
  colors: number;
  /** Further choices, each with what it adds to the price. */
  choices?: Record<string, Record<string, number>>;
  /** Name (the brand first), line below it, member price. */
  goods: [string, string, number][];
}
