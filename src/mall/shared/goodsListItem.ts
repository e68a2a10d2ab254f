import { asNumber, asRecord, asRecords, asText, type Json } from '../../core/util/read';

/** A goods in a list. Prices are texts: they are shown exactly as the mall sent them. */
export type GoodsListItem = {
  goodId: number;
  /** Absent when the mall named none: the detail page then chooses. */
  productSkuId?: number;
  goodCover: string;
  goodName: string;
  /** One line below the name. */
  goodsInfo: string;
  goodVipPrice: string;
  goodPrice: string;
  /** What the list price is called. */
  priceName: string;
  /** What members pay less, in yuan. */
  deduc: number;
  /** What sharing earns, in yuan. */
  shareMoney: number;
  tag: string[];
  isCoupon: number;
};

const labels = (tag: unknown) =>
  (Array.isArray(tag) ? tag : []).map((one: unknown) => asText(one) || asText(asRecord(one).label_name)).filter(Boolean);

/** The mall's lists name the same things in two ways; an id that is missing, zero or empty counts for nothing. */
export function readGoods(row: Json): GoodsListItem {
  return {
    goodId: asNumber(row.goodId) || asNumber(row.goodsId),
    productSkuId: asNumber(row.productSkuId) || asNumber(row.skuId) || undefined,
    goodCover: asText(row.goodCover) || asText(row.goodsCover),
    goodName: asText(row.goodName) || asText(row.goodsName),
    goodsInfo: asText(row.goodsInfo),
    goodVipPrice: asText(row.goodVipPrice ?? row.goodsVipPrice),
    goodPrice: asText(row.goodPrice ?? row.goodsPrice),
    priceName: asText(row.priceName, '官网价'),
    deduc: asNumber(row.deduc),
    shareMoney: asNumber(row.shareMoney),
    tag: labels(row.tag),
    // 0 promises a coupon; a list that says nothing promises none.
    isCoupon: asNumber(row.isCoupon, 1),
  };
}

export const readGoodsList = (rows: unknown) => asRecords(rows).map(readGoods);

/** One goods may stand in a list once for each sku. */
export const goodsKey = ({ goodId, productSkuId }: GoodsListItem) => `${goodId}-${productSkuId ?? ''}`;

/** The parameters that `NewGoodsDetail` opens this goods with. */
export function goodsTarget({ goodId, productSkuId }: Pick<GoodsListItem, 'goodId' | 'productSkuId'>) {
  return productSkuId ? { id: goodId, skuId: productSkuId } : { id: goodId };
}
