import { Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';
import { showcase } from '../mall/showcase';

export interface Coupon {
  id: number;
  memberId: number;
  name: string;
  /** In yuan. */
  amount: number;
  /** From which goods total on it counts. */
  threshold: number;
  /** Only for this goods. */
  goodsId?: number;
  /** Only for this tour: a travel voucher, which no goods take. */
  tourId?: number;
  used: boolean;
  from: string;
  until: string;
}

const coupons = slice(({ clock }): Coupon[] => {
  const common = { used: false, from: clock.day(-10), until: clock.day(50) };
  return [
    { ...common, id: 701, memberId: 10_001, name: '满减券', amount: 10, threshold: 99 },
    { ...common, id: 702, memberId: 10_001, name: '会员大额券', amount: 50, threshold: 399 },
    { ...common, id: 703, memberId: 10_001, name: '马克杯专享券', amount: 5, threshold: 39, goodsId: showcase.mug },
    { ...common, id: 704, memberId: 10_001, name: '新人券', amount: 20, threshold: 100, used: true },
    { ...common, id: 705, memberId: 10_002, name: '新人券', amount: 20, threshold: 100 },
  ];
});

export const couponsOf = (state: State, memberId: number) => state.get(coupons).filter((coupon) => coupon.memberId === memberId);

/** The coupons that a purchase may use, the most valuable first. */
export function usableCoupons(state: State, memberId: number, total: number, goodsIds: number[]): Coupon[] {
  return couponsOf(state, memberId)
    .filter(({ used, threshold, tourId }) => !used && total >= threshold && tourId === undefined)
    .filter(({ goodsId }) => goodsId === undefined || goodsIds.includes(goodsId))
    .sort((a, b) => b.amount - a.amount);
}

/** Marks a coupon as used or gives it back; the member's own count follows. */
export function setUsed(state: State, couponId: number, used: boolean): void {
  const coupon = state.get(coupons).find(({ id }) => id === couponId);
  if (!coupon || coupon.used === used) throw new Refusal('优惠券不可用，请重新选择');
  coupon.used = used;
  const member = state.members.byId(coupon.memberId);
  if (member) member.coupons += used ? -1 : 1;
}

export function giveCoupon(state: State, coupon: Omit<Coupon, 'id' | 'used' | 'from' | 'until'>): void {
  const all = state.get(coupons);
  const id = Math.max(...all.map((one) => one.id)) + 1;
  all.unshift({ ...coupon, id, used: false, from: state.clock.day(), until: state.clock.day(365) });
  const member = state.members.byId(coupon.memberId);
  if (member) member.coupons += 1;
}
