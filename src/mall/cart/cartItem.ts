import { asId, asNumber, asRecords, asText, type Id } from '../../core/util/read';

/** A line of the member's cart. The price stays as it was sent, so that sums are exact. */
export type CartItem = {
  cartId: Id;
  goodsId: Id;
  skuId: Id;
  picture: string;
  name: string;
  spec: string;
  number: number;
  price: string;
  supplier: string;
  isChecked: boolean;
};

export function readCart(rows: unknown): CartItem[] {
  return asRecords(rows).map((row) => ({
    cartId: asId(row.cartId),
    goodsId: asId(row.goodId),
    skuId: asId(row.goodsSkuId),
    picture: asText(row.goodCover),
    name: asText(row.goodName),
    spec: asText(row.goodSpec),
    number: Math.max(1, asNumber(row.goodNum, 1)),
    price: asText(row.vipPric, '0'),
    supplier: asText(row.supplier_name),
    isChecked: false,
  }));
}
