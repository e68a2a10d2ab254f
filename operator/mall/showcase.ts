/** Goods with a story, by goods id. Their skus are `id * 100 + 1`, 2, ... */
export const showcase = {
  /** Four colours, plenty of stock, 39.9 yuan. */
  mug: 1096,
  /** No choice at all. */
  withoutSpecs: 1029,
  /** Three rows with 30 skus. */
  manySpecs: 1116,
  /** Sizes of the first colour are sold out in part. */
  partlySoldOut: 1121,
  soldOut: 1105,
  /** Two pieces of each sku. */
  lastPieces: 1100,
  offShelf: 1200,
  /** Not delivered to Xinjiang (650000) and Tibet (540000). */
  notEverywhere: 1086,
  /** Not for the cart: to be bought at once. */
  onlyAtOnce: 1167,
  /** Card holders may claim one piece. */
  free: 1026,
} as const;
