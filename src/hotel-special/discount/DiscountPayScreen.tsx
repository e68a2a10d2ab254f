/*
 * Takes the payment for a discount order and shows what it is for. The model builds a hotel
 * payment, starts it with the order number and is called back with the outcome, which it tells the
 * member; a paid order then leads on to the order list. The screen works from its route parameters
 * and loads no order itself.
 */
import type { NativePayment, PayEnd } from '../../components/pay/NativePayment';
import { payWords } from '../../components/pay/payWords';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { SpecialPayUrl } from '../../core/api/shopPaths';
import { pathSegment } from '../../core/request/reply';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { cents } from '../../core/util/money';
import { asId } from '../../core/util/read';
import { hotelPayment, toOrder } from '../../hotel/shared/booking/hotelPayment';
import { OneDayRoomCard, OneDayRules } from '../../hotel/shared/booking/OneDayRoom';
import { PayPage } from '../../hotel/shared/booking/PayPage';
import { PricedFoot } from '../shared/PricedFoot';
import { discountKind } from './discountKinds';
import { readCoupon, readPlan } from './readDiscount';

/**
 * Keyed by outcome, so that onEnd can look up its message directly; the text given here says that
 * the result is still to be confirmed.
 */
const words = payWords('支付结果待确认，请在酒店订单中查看');

export class DiscountPayModel {
  readonly payment: NativePayment;
  /** A paid order is not offered again. */
  isPaid = false;

  constructor(
    private readonly needs: ScreenContext,
    private readonly orderSn: string,
  ) {
    // Has to come before the payment is built, since onEnd is handed over as a bare function and
    // needs its model when it is called.
    makeModel(this);
    this.payment = hotelPayment(needs, {
      addressOf: (order, way) => `${LunvikShopBaseUrl}${SpecialPayUrl}${pathSegment(order)}/${way}`,
      onEnd: this.onEnd,
    });
  }

  pay(): Promise<void> {
    return this.payment.pay(this.orderSn);
  }

  private onEnd({ outcome }: PayEnd): void {
    const { alerts, life, navigator } = this.needs;
    // Set before the message is shown, so the pay button is already disabled by then. Any other
    // outcome leaves it false, and the member can try again.
    this.isPaid = outcome === 'paid';
    void alerts.tell(words[outcome]);
    // The second's wait leaves time to read the message; the move goes through life.later, which
    // ties it to this screen.
    if (this.isPaid) life.later(1000, () => navigator.push('hotelOrderList', { type: 2 }));
  }
}

export const DiscountPayScreen = defineScreen({
  params: {
    orderSn: param.text(),
    ratePlan: readPlan,
    month: param.number(),
    day: param.number(),
    price: param.text(),
    totalPrice: param.text(),
    coupon: readCoupon,
    typeId: asId,
  },
  model: (context, params) => ({
    params,
    pay: new DiscountPayModel(context, params.orderSn),
    start() {
      // Without a price there is no sum to show, so the order itself is opened from its number.
      if (!params.price) toOrder(context, params.orderSn);
    },
  }),
  view: ({ model: { params, pay } }) => {
    const { ratePlan, month, day, price, totalPrice, coupon, typeId } = params;
    const off = cents(coupon?.amount);
    // The price passed in already has the coupon taken off, so it is added back for the night's
    // line: 700 paid with 500 off shows 1200. Kinds without coupons show the original rate they
    // were given as totalPrice.
    const night = discountKind(typeId).hasCoupon ? cents(price) + off : cents(totalPrice);
    return (
      <PayPage
        payment={pay.payment}
        booked={<OneDayRoomCard hotelName={ratePlan.hotelName} month={month} day={day} roomName={ratePlan.name} />}
        foot={
          <PricedFoot
            total={cents(price)}
            lines={[
              ['1间夜', night],
              ['优惠券抵扣', off],
            ]}
            button="立即支付"
            busy={pay.payment.busy}
            disabled={pay.isPaid}
            onPress={() => void pay.pay()}
          />
        }
      >
        <OneDayRules />
      </PayPage>
    );
  },
});
