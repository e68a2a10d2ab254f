/*
 * Offers settle previews and creates orders, for a single item or for chosen cart lines, and lists
 * a member's coupons. Preview and creation read their items through the same helpers and both
 * reach `quote`, so they agree as long as the state does not change in between. After creation the
 * handlers do what `placeOrder` leaves to them: record the claim of a free piece, or take the
 * bought lines out of the cart.
 */
import {
  CartBalance,
  CreateCartShopOrderUrl,
  CreateShopOrderUrl,
  QuiloCouponList,
  ShopBalance,
} from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { ok, Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import { lineOf, removeLines, type CartLine } from '../mall/cart';
import { claims, mayClaim } from '../mall/claim';
import { firstSku } from '../mall/rows';
import { catalogue } from '../mall/catalogue';
import type { Member } from '../people/member';
import type { Operator } from '../operator';
import type { Address } from './addresses';
import { placeOrder, quote, type Item, type Quote } from './checkout';
import { couponsOf } from './coupons';
import type { Sale } from './mallOrder';

type MemberCall = Call<Member>;

/** One piece may be free. */
function oneItem(call: MemberCall, state: State): Item {
  const item = { skuId: call.number('product_sku_id'), number: call.number('product_num', 1) };
  const goods = state.get(catalogue).findSku(item.skuId)?.goods;
  // Two pieces of claimable goods both cost the normal price; the claim covers a purchase of
  // exactly one. Without a `price` the line takes the current one from the catalogue.
  return goods && item.number === 1 && mayClaim(state, call.member.id, goods) ? { ...item, price: 0 } : item;
}

/** A free piece is had once, unless its order is cancelled. */
function claim(memberId: number, state: State): Sale {
  // The claim is noted by member id alone. The returned hook travels with the order and takes the
  // note back.
  state.get(claims).add(memberId);
  return { cancelled: () => void state.get(claims).delete(memberId) };
}

function chosenLines(call: MemberCall, state: State): CartLine[] {
  const ids = [...new Set(call.text('cartId').split(',').filter(Boolean))];
  if (ids.length === 0) throw new Refusal('请选择要支付的商品');
  return ids.map((id) => lineOf(state, call.member.id, id));
}

/** The settle previews write an address in words of their own. */
const addressOfPreview = (address: Address) => ({
  province_name: address.proviceName,
  province_id: address.proviceId,
  city_name: address.cityName,
  city_id: address.cityId,
  zone_name: address.zoneName,
  zone_id: address.zoneId,
  town_name: address.townName,
  town_id: address.townId,
  address: address.address,
  receiver_name: address.receiverName,
  mobile: address.mobile,
  address_id: address.addressId,
  is_default: address.isDefault,
});

/**
 * Both prices are the goods total; freight and coupons are listed beside them and not counted in.
 * For goods of 120 each says "120.00". Without an address the key drops out of the JSON.
 */
const preview = ({ lines, total, freight, coupons, address }: Quote) =>
  ok({
    data: {
      totelPrice: total.toFixed(2),
      actualPrice: total.toFixed(2),
      totalFreight: freight.toFixed(2),
      goodsList: lines.map((line) => ({
        supplierName: line.supplier,
        goodCover: line.picture,
        goodName: line.name,
        goodSpec: line.spec,
        vipPrice: line.price.toFixed(2),
        goodNum: line.number,
      })),
      coupon: coupons.map((coupon) => ({
        couponId: coupon.id,
        amount: coupon.amount,
        couponName: coupon.name,
        samount: coupon.threshold,
        endtime: coupon.until,
      })),
      address: address && addressOfPreview(address),
    },
  });

/**
 * An empty `cid` means no coupon, because `placeOrder` looks only at a non-empty id.
 */
const choices = (call: MemberCall) => ({ addressId: call.text('areaId'), couponId: call.text('cid') });

export function checkoutEndpoints(op: Operator): void {
  op.onMember('POST', at.shop + ShopBalance, (call, state) =>
    preview(quote(state, call.member.id, [oneItem(call, state)], call.text('areaId'))),
  );

  op.onMember('POST', at.shop + CartBalance, (call, state) =>
    preview(quote(state, call.member.id, chosenLines(call, state), call.text('areaId'))),
  );

  op.onMember('POST', at.shop + CreateShopOrderUrl, (call, state) => {
    const item = oneItem(call, state);
    const order = placeOrder(state, call.member.id, [item], choices(call));
    // Only `oneItem` sets a price here, and only 0. The claim follows `placeOrder`, which throws
    // when it refuses, so a refused order does not use up the free piece.
    if (item.price === 0) order.detail.sale = claim(call.member.id, state);
    return ok({ ordersn: order.number });
  });

  op.onMember('POST', at.shop + CreateCartShopOrderUrl, (call, state) => {
    const lines = chosenLines(call, state);
    const order = placeOrder(state, call.member.id, lines, choices(call));
    // Runs after the order exists, so a refusal leaves the lines in the cart.
    removeLines(
      state,
      call.member.id,
      lines.map(({ id }) => id),
    );
    return ok({ ordersn: order.number });
  });

  // Used coupons are listed too, with status 2, unlike in a preview. A coupon bound to goods that
  // are found gets typeid 1 and the ids of the goods and their first SKU; the others get typeid 2
  // and no ids.
  op.onMember('GET', at.shop + QuiloCouponList, (call, state) =>
    ok({
      data: couponsOf(state, call.member.id).map((coupon) => {
        const goods = coupon.goodsId === undefined ? undefined : state.get(catalogue).find(coupon.goodsId);
        return {
          amount: coupon.amount,
          samount: coupon.threshold,
          name: coupon.name,
          startTime: coupon.from,
          endTime: coupon.until,
          status: coupon.used ? 2 : 1,
          typeid: goods ? 1 : 2,
          ...(goods && { goodId: goods.id, productSkuId: firstSku(goods).id }),
        };
      }),
    }),
  );
}
