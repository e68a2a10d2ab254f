/*
 * Shows a booked order with its price and lets the user pay it. Route params are read into texts
 * and numbers, the model adds the stay and a `HotelPayModel`, and the view picks its parts by the
 * kind of room. The button calls `pay`, while `payment.busy` drives its busy state. The foot opens
 * the price sheet, which gets the same price and reductions that the model worked out.
 */
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { plainYuan } from '../../core/util/money';
import { asRecord, asText } from '../../core/util/read';
import { nightsOf } from '../../components/stay/stayDays';
import { CancelRules } from '../shared/booking/CancelRules';
import { BookedRoomCard } from '../shared/booking/BookedRoomCard';
import { PayFoot } from '../../components/pay/PayFoot';
import { hoursOf, OneDayRoomCard, OneDayRules } from '../shared/booking/OneDayRoom';
import { toOrder } from '../shared/booking/hotelPayment';
import { PayPage } from '../shared/booking/PayPage';
import { PriceDetailSheet } from '../shared/booking/PriceDetailSheet';
import { stayParam } from '../shared/stay/stayParams';
import { readDailyRates } from '../booking/bookingQuote';
import { HotelPayModel } from './HotelPayModel';

/**
 * The `type` of a room booked by the night. Any other value takes the branch for a room within one
 * day.
 */
const ordinary = 1;

export const HotelPayScreen = defineScreen({
  params: {
    orderSn: param.text(),
    type: param.number(),
    hotelName: param.text(),
    startDate: param.text(),
    endDate: param.text(),
    roomName: param.text(),
    planName: param.text(),
    roomCount: param.number(1),
    price: param.text(),
    // The coupon arrives as an object, of which only `amount` is kept, as text.
    currentCoupon: (value: unknown) => asText(asRecord(value).amount),
    totalDiscountPrice: param.text(),
    discount: param.text(),
    rules: param.text(),
    dailyRates: readDailyRates,
    month: param.text(),
    day: param.text(),
    stayTime: param.text(),
    stayHour: param.text(),
    bedName: param.text(),
    bedType: param.text(),
  },
  // `HotelPayModel` expects the coupon's amount under the name `coupon`, hence the renaming.
  // `stay` is built once from the two dates and serves both the card and the count of nights.
  model: (context, params) => ({
    params: { ...params, stay: stayParam(params.startDate, params.endDate) },
    pay: new HotelPayModel(context, params.orderSn, { ...params, coupon: params.currentCoupon }),
    // Without a price there is nothing to pay here, so the order number goes to `toOrder`. The
    // test is for an empty text: a price of "0" stays on this page.
    start() {
      if (!params.price) toOrder(context, params.orderSn);
    },
  }),
  view: ({ model: { params, pay } }) => {
    const { payment, price } = pay;
    // Decides the card, the rules and the nights in the price sheet together. A stay counts its
    // nights from `stay`; a room within one day counts as 1, as it need not have a start and an
    // end date.
    const isOrdinary = params.type === ordinary;
    const { stayTime, stayHour } = params;
    return (
      <PayPage
        payment={payment}
        booked={
          isOrdinary ? (
            <BookedRoomCard {...params} />
          ) : (
            <OneDayRoomCard {...params} hours={hoursOf(stayTime, stayHour)} roomName={params.bedName} />
          )
        }
        foot={
          <PayFoot
            amount={plainYuan(price.total)}
            detail={(sheet) => (
              <PriceDetailSheet
                {...sheet}
                price={price}
                nights={isOrdinary ? nightsOf(params.stay) : 1}
                rooms={params.roomCount}
                dailyRates={params.dailyRates}
                reductions={pay.reductions}
              />
            )}
          >
            <PrimaryButton title="去支付" busy={payment.busy} onPress={() => void pay.pay()} />
          </PayFoot>
        }
      >
        {isOrdinary ? <CancelRules text={params.rules} /> : <OneDayRules />}
      </PayPage>
    );
  },
});
