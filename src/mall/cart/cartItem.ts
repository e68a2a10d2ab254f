import { asId, asNumber, asRecords, asText, type Id } from '../../core/util/read';

/** A line of the member's cart. The price stays as it was sent, so that sums are exact. */
export type CartItem = {
  cartId: Id;
  goodId: Id;
  goodsSkuId: Id;
  goodCover: string;
  goodName: string;
  goodSpec: string;
  goodNum: number;
  vipPric: string;
  supplier_name: string;
  isChecked: boolean;
};

export function readCart(rows: unknown): CartItem[] {
  return asRecords(rows).map((row) => ({
    cartId: asId(row.cartId),
    goodId: asId(row.goodId),
    goodsSkuId: asId(row.goodsSkuId),
    goodCover: asText(row.goodCover),
    goodName: asText(row.goodName),
    goodSpec: asText(row.goodSpec),
    goodNum: Math.max(1, asNumber(row.goodNum, 1)),
    vipPric: asText(row.vipPric, '0'),
    supplier_name: asText(row.supplier_name),
    isChecked: false,
  }));
}
