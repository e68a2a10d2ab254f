import { asNumber, type Id } from '../../core/util/read';
import { bookableDays } from '../../hotel/shared/stay/bookableDays';

/** The two ways in which rooms are sold cheaper. */
const couponRooms = {
  typeId: 33,
  title: '500元折扣房',
  priceName: '抵扣价',
  shareLabel: '500元折扣房',
  days: bookableDays.withCoupon,
  notice: '预定须知：只能预定3天后的房间',
  /** Everybody pays the regular price; a card holder's coupon is taken off it. */
  hasCoupon: true,
};
const memberRooms: typeof couponRooms = {
  typeId: 34,
  title: '会员三折房',
  priceName: '会员价',
  shareLabel: '会员三折优惠',
  days: bookableDays.forMembers,
  notice: '预定须知：只能预定5天后的房间',
  hasCoupon: false,
};

export type DiscountKind = typeof couponRooms;

export const discountKind = (typeId: unknown): DiscountKind =>
  asNumber(typeId) === couponRooms.typeId ? couponRooms : memberRooms;

export type DiscountPlan = { hotelName: string; name: string; orgTotalRate: string; vipPrice: string };
export type DiscountCoupon = { cid?: Id; name: string; amount: string; count: number };

/** What one room costs for its night, before the coupon. */
export const roomPrice = ({ hasCoupon }: DiscountKind, plan: DiscountPlan, holdsCard: boolean): string =>
  !hasCoupon && holdsCard ? plan.vipPrice : plan.orgTotalRate;
