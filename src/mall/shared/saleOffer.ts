import { asText, type Json } from '../../core/util/read';

/** A goods that is cheaper together: bought in a group, or bargained down by friends. */
export type SaleOffer = {
  picture: string;
  name: string;
  /** What has to be done for the price. */
  terms: string;
  price: string;
  was: string;
  wasName: string;
  target: { id: string; skuId: string; activityId: string };
};

/** Group buys and bargains come in rows of one kind, which name the price and the sale in two ways. */
export const readSaleOffer = (row: Json): SaleOffer => ({
  picture: asText(row.goodsImg),
  name: asText(row.goodsName),
  terms: row.needer === undefined ? '最低可砍至' : `${asText(row.needer)}人拼团只需`,
  price: asText(row.teamPrice ?? row.bargainPrice),
  was: asText(row.originPrice),
  wasName: asText(row.remind),
  target: { id: asText(row.goodsId), skuId: asText(row.skuId), activityId: asText(row.activityId ?? row.id) },
});
