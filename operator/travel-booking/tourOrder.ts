import { Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import { couponsOf, setUsed } from '../orders/coupons';
import { nativePayBody } from '../pay/nativePayBody';
import type { Order, OrderKind } from '../pay/orders';
import { stamps } from '../travel/members';
import type { FoundDeparture } from '../travel/Tours';
import { moveCoins } from '../wallet/coins';
import { payCommission } from '../wallet/commission';
import type { Traveller } from './travellers';

/** A booked tour; amounts in yuan. */
export interface TourOrder {
  found: FoundDeparture;
  name: string;
  adults: number;
  children: number;
  /** Before coins or stamps are taken off. */
  total: number;
  coins: number;
  stamps: number;
  /** A coupon of the member's that goes with the booking. */
  voucherId?: number;
  contact: { name: string; tel: string; email: string };
  travellers: Traveller[];
}

/** Bought for this tour, and not used yet. */
export const vouchersFor = (tourId: number, memberId: number, state: State) =>
  couponsOf(state, memberId).filter((coupon) => coupon.tourId === tourId && !coupon.used);

export const tourOrder: OrderKind<TourOrder> = {
  name: 'tour',
  paid(order, state) {
    const { memberId, title, detail } = order;
    const member = state.members.byId(memberId);
    if (member && detail.coins > 0) moveCoins(state, member, -Math.min(detail.coins, member.coins), `${title} 抵扣`);
    const held = state.get(stamps);
    held.set(memberId, (held.get(memberId) ?? 0) - detail.stamps);
    const voucher = vouchersFor(detail.found.tour.id, memberId, state).find(({ id }) => id === detail.voucherId);
    if (voucher) setUsed(state, voucher.id, true);
    payCommission(state, order, 'tour');
  },
};

/** Tours have pay channels of their own, and each is handed only what its app needs. */
export function tourPayBody(orderNumber: string, channel: string) {
  const { sdkParams, ...weChat } = nativePayBody(orderNumber);
  if (channel === 'WX_BJ') return weChat;
  if (channel === 'ALIPAY_BJ') return { sdkParams };
  throw new Refusal('暂不支持该支付方式');
}

/** One supplement for whoever is left without a room mate. */
export const tourTotal = ({ departure }: FoundDeparture, adults: number, children: number) =>
  departure.adult * adults + departure.child * children + (adults % 2 ? departure.room : 0);

/** Coins and stamps leave the purse with the payment, so they must still be there. */
export function checkPurse({ coins, stamps: count }: Pick<TourOrder, 'coins' | 'stamps'>, memberId: number, state: State) {
  if (coins > (state.members.byId(memberId)?.coins ?? 0)) throw new Refusal('您的Mirel币不足');
  if (count > (state.get(stamps).get(memberId) ?? 0)) throw new Refusal('您的zav不足');
}

/** 0 to be paid, 200 paid, 500 closed. */
export const statusOf = ({ paid, closed }: Order<TourOrder>) =>
  closed
    ? { orderStatus: 500, orderStatusName: '已取消' }
    : paid
      ? { orderStatus: 200, orderStatusName: '已支付' }
      : { orderStatus: 0, orderStatusName: '待付款' };
