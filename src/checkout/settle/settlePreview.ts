import { amountOf } from '../../core/util/money';
import { asId, asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';
import { fromWire, hasRegion, type DeliveryAddress } from '../../orders/shared/deliveryAddress';

export type SettleGoods = {
  supplier?: string;
  picture: string;
  name: string;
  spec: string;
  price: string;
  /** The old price, struck through. */
  was?: string;
  number: string;
};
export type CheckoutCoupon = {
  /** Goes back to the mall as it came, number or text. */
  id: Id;
  amount: string;
  name: string;
  /** From which total on it counts. */
  threshold: string;
  until: string;
};

/** What the mall asks for a purchase. Its amounts stay texts, shown as they came. */
export type SettlePreview = {
  goodsList: SettleGoods[];
  goodsTotal: string;
  actualPrice: string;
  /** What there is to pay, where the mall itself sums it up. */
  payPrice?: string;
  freight: string;
  couponList: CheckoutCoupon[];
  /** Where the mall would send it, if it knows. */
  address?: DeliveryAddress;
  /** Pictures of those who buy it together. */
  team?: string[];
};

export const knownAddress = (value: unknown): DeliveryAddress | undefined => {
  const address = fromWire(value);
  return address.mobile || hasRegion(address) ? address : undefined;
};

export function readPreview(reply: Json): SettlePreview {
  const data = asRecord(reply.data);
  return {
    goodsList: asRecords(data.goodsList).map((goods) => ({
      supplier: asText(goods.supplierName),
      picture: asText(goods.goodCover),
      name: asText(goods.goodName),
      spec: asText(goods.goodSpec),
      price: asText(goods.vipPrice),
      number: asText(goods.goodNum),
    })),
    goodsTotal: asText(data.totelPrice),
    actualPrice: asText(data.actualPrice),
    freight: asText(data.totalFreight, '0'),
    couponList: asRecords(data.coupon).map((coupon) => ({
      id: asId(coupon.couponId),
      amount: asText(coupon.amount),
      name: asText(coupon.couponName),
      threshold: asText(coupon.samount),
      until: asText(coupon.endtime),
    })),
    address: knownAddress(data.address),
  };
}

/** A coupon worth more than the rest gives a negative amount; the mall knows what it means by that. */
export function amountToPay({ actualPrice, freight, payPrice }: SettlePreview, coupon?: CheckoutCoupon): string {
  if (payPrice !== undefined) return payPrice;
  const amount = amountOf(actualPrice) - amountOf(coupon?.amount) + amountOf(freight);
  return amount.toFixed(2).replace(/^-(0\.00)$/, '$1');
}
