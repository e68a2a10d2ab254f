import { cents } from '../../../core/util/money';

type Amount = string | number;

type Wish = {
  /** Of one room for one night. */
  nightly: Amount;
  rooms: number;
  nights: number;
  /** Off each room and night. */
  discount?: Amount;
  /** Off the order, once. */
  instant?: Amount;
  coupon?: Amount;
};

/** What a booking costs and why, in cents. */
export type BookingPrice = Record<'charge' | 'discount' | 'instant' | 'coupon' | 'saved' | 'total', number>;

export function bookingPrice({ nightly, rooms, nights, ...off }: Wish): BookingPrice {
  const charge = cents(nightly) * rooms * nights;
  const discount = cents(off.discount) * rooms * nights;
  const instant = cents(off.instant);
  const coupon = cents(off.coupon);
  const saved = discount + instant + coupon;
  return { charge, discount, instant, coupon, saved, total: Math.max(0, charge - saved) };
}
