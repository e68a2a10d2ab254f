import { asNumber, asRecord, asRecords, asText, type Json } from '../../core/util/read';

/** A goods in a list. Prices are texts: they are shown exactly as the mall sent them. */
export type GoodsListItem = {
  id: number;
  /** Absent when the mall named none: the detail page then chooses. */
  skuId?: number;
  picture: string;
  name: string;
  /** One line below the name. */
  note: string;
  price: string;
  /** What it costs elsewhere, and how the mall calls that. */
  was: string;
  wasName: string;
  /** What members pay less, in yuan. */
  deduc: number;
  /** What sharing earns, in yuan. */
  shareMoney: number;
  labels: string[];
  isCoupon: number;
};

const readLabels = (tag: unknown) =>
  (Array.isArray(tag) ? tag : []).map((one: unknown) => asText(one) || asText(asRecord(one).label_name)).filter(Boolean);

/** The mall's lists name the same things in two ways; an id that is missing, zero or empty counts for nothing. */
export function readGoods(row: Json): GoodsListItem {
  return {
    id: asNumber(row.goodId) || asNumber(row.goodsId),
    skuId: asNumber(row.productSkuId) || asNumber(row.skuId) || undefined,
    picture: asText(row.goodCover) || asText(row.goodsCover),
    name: asText(row.goodName) || asText(row.goodsName),
    note: asText(row.goodsInfo),
    price: asText(row.goodVipPrice ?? row.goodsVipPrice),
    was: asText(row.goodPrice ?? row.goodsPrice),
    wasName: asText(row.priceName, '官网价'),
    deduc: asNumber(row.deduc),
    shareMoney: asNumber(row.shareMoney),
    labels: readLabels(row.tag),
    // 0 promises a coupon; a list that says nothing promises none.
    isCoupon: asNumber(row.isCoupon, 1),
  };
}

export const readGoodsList = (rows: unknown) => asRecords(rows).map(readGoods);

/** One goods may stand in a list once for each sku. */
export const goodsKey = ({ id, skuId }: GoodsListItem) => `${id}-${skuId ?? ''}`;

/** The parameters that `NewGoodsDetail` opens this goods with. */
export const goodsTarget = ({ id, skuId }: Pick<GoodsListItem, 'id' | 'skuId'>) => (skuId ? { id, skuId } : { id });
