/*
 * Prices a purchase and turns it into an order. `quote` builds lines from the catalogue and works
 * out total, freight, usable coupons and address without taking anything. `placeOrder` quotes
 * afresh instead of relying on an earlier preview, checks address, delivery and coupon, and only
 * then takes coupon and stock. Because the checks come first, a purchase they refuse leaves both
 * as they were.
 */
import { Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import { freightOf, hindrance } from '../mall/availability';
import { catalogue } from '../mall/catalogue';
import { priceNow } from '../mall/flash';
import { cents } from '../mall/goods';
import { showcase } from '../mall/showcase';
import type { Order } from '../pay/orders';
import { addressBook, defaultAddress, type Address } from './addresses';
import { setUsed, usableCoupons, type Coupon } from './coupons';
import { mallOrder, type MallOrder, type OrderLine } from './mallOrder';

export interface Item {
  skuId: number;
  number: number;
  /** Of one piece, where a sale has its own. */
  price?: number;
}

/** What a purchase costs right now, and where it would go. */
export interface Quote {
  lines: OrderLine[];
  total: number;
  freight: number;
  coupons: Coupon[];
  address?: Address;
}

/**
 * The price is fixed in the line at this moment. `??` lets a given price of 0 stand, which a free
 * piece needs.
 */
export function orderLine(state: State, { skuId, number, price }: Item): OrderLine {
  const { goods, sku } = state.get(catalogue).sku(skuId);
  return {
    goodsId: goods.id,
    skuId,
    name: goods.name,
    spec: sku.texts.join('，'),
    picture: sku.picture,
    supplier: goods.supplier,
    channelId: goods.channelId,
    price: price ?? priceNow(goods, sku, state.clock),
    number,
  };
}

/**
 * Each line passes through `cents` before it is added, and the sum does once more: 2 at 19.90 and
 * 1 at 5 make 39.80 + 5 = 44.80.
 */
export const totalOf = (lines: OrderLine[]) => cents(lines.reduce((sum, { price, number }) => sum + cents(price * number), 0));

/** `addressId` is the caller's choice; without a known one the default address counts. */
export function quote(state: State, memberId: number, items: Item[], addressId: string): Quote {
  for (const { skuId, number } of items) {
    // Refuses 0, negative numbers, fractions such as 1.5 and NaN before any of them can reach a
    // total or the stock.
    if (!Number.isInteger(number) || number < 1) throw new Refusal('请选择商品数量');
    if (state.get(catalogue).sku(skuId).sku.stock < number) throw new Refusal('商品库存不足');
  }
  const lines = items.map((item) => orderLine(state, item));
  const total = totalOf(lines);
  const goodsIds = lines.map(({ goodsId }) => goodsId);
  const chosen = addressBook(state, memberId).find((address) => String(address.addressId) === addressId);
  return {
    lines,
    total,
    freight: freightOf(total),
    coupons: usableCoupons(state, memberId, total, goodsIds),
    address: chosen ?? defaultAddress(state, memberId),
  };
}

type Choices = { addressId: string; couponId?: string } & Partial<Pick<MallOrder, 'type' | 'sale'>>;

/** Takes the stock and the coupon. The order waits for its payment. */
export function placeOrder(
  state: State,
  memberId: number,
  items: Item[],
  { addressId, couponId = '', type, sale }: Choices,
): Order<MallOrder> {
  const { lines, total, freight, coupons, address } = quote(state, memberId, items, addressId);
  // `quote` falls back to the default address, which is fine for a preview but not for an order.
  // With an empty `addressId` and default 501, "501" differs from "" and the order is refused.
  if (!address || String(address.addressId) !== addressId) throw new Refusal('请选择收货地址');
  const all = state.get(catalogue);
  for (const { skuId, name } of lines) {
    const { goods, sku } = all.sku(skuId);
    const obstacle = hindrance(goods, sku, address.proviceId);
    if (obstacle) throw new Refusal(`${name}：${obstacle}`);
  }
  const coupon = coupons.find(({ id }) => String(id) === couponId);
  // `coupons` holds only what this total and these goods allow, so a coupon with threshold 99 is
  // refused at a total of 90 rather than silently left out.
  if (couponId && !coupon) throw new Refusal('优惠券不可用，请重新选择');

  if (coupon) setUsed(state, coupon.id, true);
  for (const { skuId, number } of lines) all.sku(skuId).sku.stock -= number;
  // Goods of 120 with freight 0 and a coupon of 10 make an amount of 110. The address is copied,
  // so a later edit in the book does not redirect this order.
  return state.orders.create(mallOrder, {
    title: lines.length > 1 ? `${lines[0]!.name} 等${lines.length}件商品` : lines[0]!.name,
    amount: cents(total + freight - (coupon?.amount ?? 0)),
    memberId,
    detail: {
      type: type ?? (lines.every(({ goodsId }) => goodsId === showcase.onlyAtOnce) ? 6 : 1),
      sale,
      lines,
      address: { ...address },
      total,
      freight,
      coupon: coupon && { id: coupon.id, amount: coupon.amount },
    },
  });
}
