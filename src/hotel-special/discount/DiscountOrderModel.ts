/*
 * Holds the order form for a discount room: guest details, an optional coupon and the price that
 * follows from them. The screen changes the coupon through chooseCoupon and pickCoupon, and the
 * price getter works out the total anew from it. Submitting passes all of this to RoomBooking,
 * whose pay callback opens the payment page with the order number it is given.
 */
import { stayFrom } from '../../components/stay/stayDays';
import { BaseUrl } from '../../core/api/hosts';
import { HotelSpecialCreateUrl } from '../../core/api/mainPaths';
import type { ScreenContext } from '../../core/screen/screenContext';
import { dayParts, type Day } from '../../core/util/days';
import { makeModel } from '../../core/util/makeModel';
import { plainYuan } from '../../core/util/money';
import { asNumber, type Id } from '../../core/util/read';
import { bookingPrice, type BookingPrice } from '../../hotel/shared/booking/bookingPrice';
import { GuestForm } from '../../hotel/shared/booking/GuestForm';
import { plainDay } from '../../hotel/shared/detail/hourPlan';
import { RoomBooking } from '../../hotel/shared/booking/RoomBooking';
import type { readGuest } from '../shared/guest';
import { discountKind, roomPrice, type DiscountCoupon, type DiscountPlan } from './discountKinds';

/**
 * What the detail page hands on, already read into typed values; none of it is reassigned here.
 */
type Params = {
  hotelId: Id;
  typeId: Id;
  day: Day;
  guest: ReturnType<typeof readGuest>;
  plan: DiscountPlan;
};

/** One room for one night, as the page before has had it offered. */
export class DiscountOrderModel {
  readonly guests = new GuestForm();
  readonly booking: RoomBooking;
  /** None until the member wants it. */
  coupon: DiscountCoupon | undefined = undefined;
  isChoosingCoupon = false;

  constructor(
    private readonly needs: ScreenContext,
    private readonly params: Params,
  ) {
    makeModel(this);
    this.guests.member = params.guest;
    // A fixed arrival time, which is shown on the form and sent as arriveTime.
    this.guests.setTime('18:00');
    this.booking = new RoomBooking(needs);
  }

  get date() {
    const { month, date } = dayParts(this.params.day);
    return { month, day: date };
  }

  /** Only card holders have coupons, and only for one kind of rooms. */
  get hasCoupons(): boolean {
    // Both conditions are needed: with kind 33 a card holder sees coupons and another member
    // doesn't, and with kind 34 neither does.
    return discountKind(this.params.typeId).hasCoupon && this.params.guest.holdsCard;
  }

  get price(): BookingPrice {
    // The coupon comes off the price for one room and one night: 1200 with a coupon of 500 gives a
    // total of 700. With no coupon picked the amount is undefined and nothing is taken off.
    return bookingPrice({ nightly: this.roomPrice, rooms: 1, nights: 1, coupon: this.coupon?.amount });
  }

  chooseCoupon(isOpen: boolean): void {
    this.isChoosingCoupon = isOpen;
  }

  /**
   * Undefined stands for using no coupon. Either choice closes the sheet. The screen passes this
   * method on by itself, so it must stay bound to the model.
   */
  pickCoupon(coupon: DiscountCoupon | undefined): void {
    this.coupon = coupon;
    this.isChoosingCoupon = false;
  }

  /** What is missing, the server tells. */
  submit(): Promise<void> {
    const { guests, coupon } = this;
    const { hotelId, day, plan, typeId } = this.params;
    // Taken once before booking, so that the order and the payment page carry the same figure. It
    // is the total after the coupon, while price in the body stays the room price before it: 700
    // against 1200, with the cid naming the coupon.
    const amount = plainYuan(this.price.total);
    return this.booking.book({
      hotelName: plan.hotelName,
      roomName: plan.name,
      plan: [typeId],
      stay: stayFrom(day),
      guests: guests.linkName,
      amount,
      url: BaseUrl + HotelSpecialCreateUrl,
      body: {
        hotelId,
        arrivalDate: plainDay(day),
        token: this.needs.appStore.token,
        arriveTime: guests.arriveTime,
        price: asNumber(this.roomPrice),
        linkman: guests.linkName,
        mobile: guests.phone,
        roomNum: 1,
        cid: coupon?.cid,
      },
      // The payment page gets the price to pay and, as totalPrice, the plan's original rate; an
      // empty record stands for no coupon.
      pay: (orderSn) =>
        this.needs.navigator.push('discountHotelOrderPay', {
          ratePlan: plan,
          ...this.date,
          totalPrice: plan.orgTotalRate,
          price: amount,
          coupon: coupon ?? {},
          orderSn,
          typeId,
        }),
    });
  }

  /**
   * What one night costs this guest: with kind 34 a card holder pays the plan's vipPrice and
   * others its orgTotalRate.
   */
  private get roomPrice(): string {
    const { typeId, plan, guest } = this.params;
    return roomPrice(discountKind(typeId), plan, guest.holdsCard);
  }
}
