import { asNumber, asRecord, asText, asTexts, type Id, type Json } from '../../core/util/read';

/** The coins that the points mall takes. */
export const coinName = 'Dovi币';

export type PointsOffer = { goodId: string; picture: string; name: string; note: string; price: string };

export const readPointsOffer = (row: Json): PointsOffer => ({
  goodId: asText(row.goodId),
  picture: asText(row.goodCover),
  name: asText(row.goodName),
  note: asText(row.goodSubName),
  price: asText(row.goodVipPriceText),
});

export type PointsGoods = {
  goodId: Id;
  name: string;
  pictures: string[];
  /** HTML. */
  detail: string;
  /** As the mall words it. */
  priceText: string;
  /** For one piece. */
  price: number;
  inventory: number;
  /** How many more the member may have. */
  limit: number;
  /** What the member has. */
  available: number;
  shareTitle: string;
};

export function readPointsGoods({ data }: Json): PointsGoods {
  const goods = asRecord(data);
  return {
    goodId: asText(goods.goodId),
    name: asText(goods.goodName),
    pictures: asTexts(goods.picList),
    detail: asText(goods.detail),
    priceText: asText(goods.goodVipPriceText),
    price: asNumber(goods.goodVipPrice),
    inventory: asNumber(goods.inventory),
    limit: asNumber(goods.limit),
    available: asNumber(goods.available),
    shareTitle: asText(goods.shareTitle),
  };
}
