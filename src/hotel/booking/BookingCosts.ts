import { makeModel } from '../../core/util/makeModel';
import { bookingPrice, type BookingPrice } from '../shared/booking/bookingPrice';
import type { GuestForm } from '../shared/booking/GuestForm';
import type { Reduction } from '../shared/booking/PriceDetailSheet';
import { noCoupon, type BookingQuote, type HotelCoupon } from './bookingQuote';

type Booking = {
  quote: () => BookingQuote | undefined;
  guests: Pick<GuestForm, 'roomCount'>;
  nights: number;
  isSam: boolean;
  /** One of the prices for card holders, which know the daily discount. */
  isCardPlan: boolean;
};

/** The instant discount of who has brought others to the club, in yuan. */
const invitersDiscount = 50;

/** What a booking costs, with the coupon that the member wants. */
export class BookingCosts {
  private chosen: HotelCoupon | undefined = undefined;

  constructor(private readonly booking: Booking) {
    makeModel(this);
  }

  private get offered(): HotelCoupon[] {
    return this.booking.quote()?.coupons ?? [];
  }

  get couponCount(): number {
    return this.offered.reduce((sum, { count }) => sum + count, 0);
  }

  /** The first one, until the member chooses, and again when the chosen one is gone. */
  get coupon(): HotelCoupon | undefined {
    const chosen = this.chosen?.cid;
    return this.coupons.find(({ cid }) => cid === chosen) ?? this.offered[0];
  }

  get coupons(): HotelCoupon[] {
    return this.offered.length ? [...this.offered, noCoupon] : [];
  }

  /** Undefined while the server has named no price. */
  get price(): BookingPrice | undefined {
    const { nightly, discount, holdsCard, hasAllowance, instantDiscount } = this.booking.quote() ?? {};
    if (nightly === undefined) return undefined;
    return bookingPrice({
      nightly,
      rooms: this.booking.guests.roomCount,
      nights: this.booking.nights,
      discount,
      instant: holdsCard && hasAllowance ? instantDiscount : 0,
      coupon: this.coupon?.amount,
    });
  }

  get reductions(): Reduction[] {
    const { price } = this;
    const { quote, isSam, isCardPlan } = this.booking;
    const { hasCardType, hasAllowance, instantDiscount } = quote() ?? {};
    if (!price) return [];
    const isForInviting = instantDiscount === invitersDiscount;
    const isMissed = isForInviting && !hasAllowance;
    const label = isMissed ? '直推立减50！推起' : isForInviting ? '直推立减' : '下单立减';
    return [
      ...(hasCardType && isSam ? [{ label: '会员折扣', amount: price.discount }] : []),
      { label: '优惠券抵扣', amount: price.coupon },
      ...(isCardPlan || isSam ? [{ label, amount: isMissed ? undefined : price.instant }] : []),
    ];
  }

  choose(coupon: HotelCoupon | undefined): void {
    this.chosen = coupon;
  }
}
