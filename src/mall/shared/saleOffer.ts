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

const named = (row: Json) => ({
  picture: asText(row.goodsImg),
  name: asText(row.goodsName),
  was: asText(row.originPrice),
  wasName: asText(row.remind),
});
const targetOf = ({ goodsId, skuId }: Json, activity: unknown) => ({
  id: asText(goodsId),
  skuId: asText(skuId),
  activityId: asText(activity),
});

export const readGroupBuy = (row: Json): SaleOffer => ({
  ...named(row),
  terms: `${asText(row.needer)}人拼团只需:`,
  price: asText(row.teamPrice),
  target: targetOf(row, row.id),
});

export const readBargain = (row: Json): SaleOffer => ({
  ...named(row),
  terms: '最低可砍至',
  price: asText(row.bargainPrice),
  target: targetOf(row, row.activityId),
});
