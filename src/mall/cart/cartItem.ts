import { asNumber, asRecords, asText } from '../../core/util/read';

type Id = string | number;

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

const asId = (value: unknown): Id => (typeof value === 'number' ? value : asText(value));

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
