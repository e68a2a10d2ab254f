/*
 * Turns the amounts of a booked order into the figures of the pay page and starts the payment. The
 * constructor works out the price and its reductions once and builds the payment with
 * `toPayStatus` as its end; `pay` later hands the order number to that payment.
 */
import { type NativePayment } from '../../components/pay/NativePayment';
import { makeModel } from '../../core/util/makeModel';
import { cents } from '../../core/util/money';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { BookingPrice } from '../shared/booking/bookingPrice';
import { hotelPayment, toPayStatus } from '../shared/booking/hotelPayment';
import type { Reduction } from '../shared/booking/PriceDetailSheet';

type Amounts = { price: string; coupon: string; totalDiscountPrice: string; discount: string };

export class HotelPayModel {
  readonly payment: NativePayment;
  readonly price: Pick<BookingPrice, 'charge' | 'saved' | 'total'>;
  readonly reductions: Reduction[];

  constructor(
    needs: ScreenContext,
    private readonly orderSn: string,
    { price, coupon, totalDiscountPrice, discount }: Amounts,
  ) {
    makeModel(this);
    const saved = cents(coupon) + cents(totalDiscountPrice) + cents(discount);
    const total = cents(price);
    // The given price is already net, so what was taken off is added back to get the charge: a
    // total of 28000 with reductions of 1000, 500 and 500 gives saved 2000 and charge 30000.
    this.price = { charge: total + saved, saved, total };
    // The member discount has a row only when it is not zero; the other two rows stay even at
    // zero.
    this.reductions = [
      { label: '优惠券抵扣', amount: cents(coupon) },
      ...(cents(discount) ? [{ label: '会员折扣', amount: cents(discount) }] : []),
      { label: '下单立减', amount: cents(totalDiscountPrice) },
    ];
    this.payment = hotelPayment(needs, { onEnd: toPayStatus(needs.navigator) });
  }

  pay(): Promise<void> {
    return this.payment.pay(this.orderSn);
  }
}
