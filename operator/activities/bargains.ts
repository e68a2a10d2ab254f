/*
 * Keeps the bargains and the rules by which friends lower a price. startBargain opens one for a
 * day, friendCuts adds cuts to it, and placeBargainOrder sells one piece at the price reached.
 * Prices are never stored but worked out from the cuts at each reading. An order number on a
 * bargain stops further cuts until that order is cancelled.
 */
import { Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';
import { activityPrice, type Activity } from '../mall/activities';
import { catalogue } from '../mall/catalogue';
import { cents } from '../mall/goods';
import type { Item } from '../orders/checkout';
import type { MallOrder } from '../orders/mallOrder';
import type { Order } from '../pay/orders';
import { needActivity, placeSaleOrder } from './saleOrder';
import { nextFriend } from './teams';

interface Cut {
  name: string;
  avatar: string;
  amount: number;
}

/** One member's way to a lower price. */
export interface Bargain {
  id: number;
  activityId: number;
  memberId: number;
  skuId: number;
  cuts: Cut[];
  /**
   * A time in milliseconds; at that very moment the bargain is already over.
   */
  until: number;
  /** Once its goods are ordered nobody cuts any more. */
  orderNumber?: string;
}

const day = 86_400_000;
const friendsToFloor = 6;

const bargains = slice(() => [] as Bargain[]);
export const allBargains = (state: State) => state.get(bargains);

const cutOf = ({ cuts }: Bargain) => cents(cuts.reduce((sum, { amount }) => sum + amount, 0));

export function pricesOf(state: State, bargain: Bargain) {
  const { sku } = state.get(catalogue).sku(bargain.skuId);
  const floor = activityPrice(needActivity(state, bargain.activityId), sku);
  const cut = cutOf(bargain);
  return { full: sku.price, floor, cut, now: cents(sku.price - cut) };
}

export const isRunning = (state: State, { until, orderNumber }: Bargain) => !orderNumber && until > state.clock.now();

/**
 * Without a memberId the owner is not compared. Somebody else's bargain gets the same refusal as
 * one that does not exist.
 */
export function needBargain(state: State, id: number, memberId?: number): Bargain {
  const bargain = allBargains(state).find((one) => one.id === id);
  if (!bargain || (memberId && bargain.memberId !== memberId)) throw new Refusal('砍价活动不存在');
  return bargain;
}

/** A member bargains once at a time for a goods, and comes back to what has begun. */
export function startBargain(state: State, activity: Activity, memberId: number, skuId: number): Bargain {
  const all = allBargains(state);
  const known = all.find((one) => one.activityId === activity.id && one.memberId === memberId && isRunning(state, one));
  if (known) return known;
  const { goods } = state.get(catalogue).sku(skuId);
  // Compares by identity, so the catalogue and the activity must hold the same goods object.
  if (goods !== activity.goods) throw new Refusal('商品不在活动中');
  if (activity.left < 1) throw new Refusal('活动商品已抢完');
  // Ids follow the length of the list, 70001 for the first and 70003 for the third, so they stay
  // unique only while no bargain is removed.
  const bargain = { id: 70_001 + all.length, activityId: activity.id, memberId, skuId, cuts: [], until: state.clock.now() + day };
  all.unshift(bargain);
  return bargain;
}

/** The first friends cut most; the last one reaches the lowest price. */
export function friendCuts(state: State, bargain: Bargain): void {
  if (!isRunning(state, bargain)) throw new Refusal('砍价已结束');
  const { now, floor } = pricesOf(state, bargain);
  if (now <= floor) throw new Refusal('已砍至最低价');
  // Counted before the new cut is added: five cuts present means this is the sixth.
  const isLast = bargain.cuts.length >= friendsToFloor - 1;
  // Takes 35 percent of what is left, so a gap of 80 shrinks by 28, then 18.2, then 11.83. The
  // last friend takes the whole rest, which a percentage alone would never reach.
  bargain.cuts.unshift({ ...nextFriend(state), amount: isLast ? cents(now - floor) : cents((now - floor) * 0.35) });
}

export const bargainItem = (state: State, bargain: Bargain): Item => ({
  skuId: bargain.skuId,
  number: 1,
  price: pricesOf(state, bargain).now,
});

/** The goods at the price that was reached, once. */
export function placeBargainOrder(state: State, bargain: Bargain, addressId: string): Order<MallOrder> {
  if (bargain.orderNumber) throw new Refusal('您已下单，请到订单中支付');
  const activity = needActivity(state, bargain.activityId);
  const order = placeSaleOrder(state, bargain.memberId, activity, bargainItem(state, bargain), addressId, 5);
  const sale = order.detail.sale!;
  // Keeps the handler that is already there, so that it still runs when the one below replaces it.
  const { cancelled } = sale;
  sale.foundId = bargain.id;
  sale.cancelled = () => {
    cancelled?.();
    bargain.orderNumber = undefined;
  };
  // Set only after the order was placed, so a refused address leaves the bargain open.
  bargain.orderNumber = order.number;
  return order;
}
