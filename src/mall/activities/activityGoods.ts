import { asNumber, asRecords, asText, type Json } from '../../core/util/read';
import { readGoods, type GoodsListItem } from '../shared/goodsListItem';

/** A goods in a flash sale or half-price sale. */
export type ActivityGoods = GoodsListItem & {
  activityId: string;
  /** Missing: the mall did not say. */
  goodsStock: number | undefined;
};

const readOne = (row: Json): ActivityGoods => ({
  ...readGoods(row),
  activityId: asText(row.activityId),
  goodsStock: row.goodsStock === undefined ? undefined : asNumber(row.goodsStock),
});

export const activityRows = {
  /** Pieces are bought from the page of a goods. */
  renews: true,
  rows: ({ data }: Json) => asRecords(data).map(readOne),
  keyOf: ({ activityId, id, skuId }: ActivityGoods) => `${activityId}-${id}-${skuId}`,
};

/** The parameters of the goods page that knows the sale. */
export const activityTarget = ({ id, skuId, activityId }: ActivityGoods) => ({
  id,
  skuId: skuId ?? '',
  activityId,
});
