/*
 * Keeps the members' hotel coupons in the state and checks them against the room charge.
 * usableCoupons sets the conditions, takeCoupon uses one up under them, and giveBackCoupon
 * restores one by its cid alone.
 */
import { Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';

export interface HotelCoupon {
  cid: number;
  memberId: number;
  name: string;
  /** In yuan. */
  amount: number;
  /** From which room charge on it counts. */
  threshold: number;
  /** How many of it the member holds. */
  count: number;
}

const coupons = slice((): HotelCoupon[] => [
  { cid: 801, memberId: 10_001, name: '住宿满减 20 元', amount: 20, threshold: 200, count: 2 },
  { cid: 802, memberId: 10_001, name: '长住立减 80 元', amount: 80, threshold: 1500, count: 1 },
  { cid: 803, memberId: 10_002, name: '住宿满减 20 元', amount: 20, threshold: 200, count: 1 },
]);

export const usableCoupons = (state: State, memberId: number, charge: number): HotelCoupon[] =>
  state.get(coupons).filter((coupon) => coupon.memberId === memberId && coupon.count > 0 && charge >= coupon.threshold);

export function takeCoupon(state: State, memberId: number, cid: number, charge: number): HotelCoupon | undefined {
  // A cid of 0 or none means no coupon was chosen, which is no error.
  if (!cid) return undefined;
  // Coupon 801 passes at a charge of 200 and is refused at 199.
  const coupon = usableCoupons(state, memberId, charge).find((one) => one.cid === cid);
  if (!coupon) throw new Refusal('优惠券不可用，请重新选择');
  coupon.count -= 1;
  return coupon;
}

/**
 * An order without a coupon passes undefined, which matches nothing.
 */
export function giveBackCoupon(state: State, cid: number | undefined): void {
  const coupon = state.get(coupons).find((one) => one.cid === cid);
  if (coupon) coupon.count += 1;
}

/** Free nights, by member. */
export const vouchers = slice(() => new Map([[10_001, 2]]));
