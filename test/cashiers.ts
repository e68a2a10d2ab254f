/*
 * Lists the ways to buy that the cashier tests run through, each driven by the models of its
 * screens without any view. A road prepares what its purchase needs, opens the page's model and
 * returns two functions: `shown` for the price and `buy` for the steps from the tap to the
 * payment. Where paying happens on a page of its own, `buy` looks at the top route after
 * submitting and goes on only if the pay page is there. Under a fault it may not be, and the test
 * then simply taps again.
 */
import { cardOrder } from '../operator/member/cardOrders';
import { fuelOrder } from '../operator/fuel/fuelOrders';
import { hotels } from '../operator/hotel/catalogue';
import { vouchers } from '../operator/hotel/coupons';
import { allotment, roomsOf } from '../operator/hotel/rooms';
import { hotelOrder, type HotelOrder } from '../operator/hotel/hotelOrder';
import type { Order } from '../operator/pay/orders';
import { coinOrder, coinOrdersOf, createCoinOrder } from '../operator/wallet/coinOrders';
import { customOrder } from '../operator/travel-booking/customOrder';
import { tourOrder } from '../operator/travel-booking/tourOrder';
import { voucherOrder } from '../operator/travel-booking/voucherEndpoints';
import { plainYuan } from '../src/core/util/money';
import { AmountModel } from '../src/fuel/amount/AmountModel';
import { FreeHotelOrderModel } from '../src/hotel/exchange/FreeHotelOrderModel';
import { HotelOrderModel } from '../src/hotel/booking/HotelOrderModel';
import { HotelPayModel } from '../src/hotel/pay/HotelPayModel';
import { DiscountDetailModel } from '../src/hotel-special/discount/DiscountDetailModel';
import { DiscountOrderModel } from '../src/hotel-special/discount/DiscountOrderModel';
import { DiscountPayModel } from '../src/hotel-special/discount/DiscountPayScreen';
import { readPlan } from '../src/hotel-special/discount/readDiscount';
import { HourlyOrderModel } from '../src/hotel-special/hourly/HourlyOrderModel';
import { OverseasOrderModel } from '../src/hotel-special/overseas/OverseasOrderModel';
import { overseasPayment } from '../src/hotel-special/overseas/OverseasPayScreen';
import { readGuest } from '../src/hotel-special/shared/guest';
import { addDays, today, type Day } from '../src/core/util/days';
import { BuyCardModel } from '../src/member/buy/BuyCardModel';
import type { ParamsOf } from '../src/core/navigation/routeParams';
import { ConfirmModel } from '../src/travel-booking/confirm/ConfirmModel';
import { CustomContactModel } from '../src/travel-booking/custom/CustomContactModel';
import { VoucherModel } from '../src/travel-booking/voucher/VoucherModel';
import { tourPayment } from '../src/travel-booking/shared/tourPayment';
import { RechargeModel } from '../src/wallet/recharge/RechargeModel';
import type { CashierRoad } from './cashierRoad';
import { fuelSelection } from './fuelSelection';
import { mallCashiers } from './mallCashiers';
import type { TestApp } from './testApp';
import { tourBooking } from './tourBooking';

/** Its rooms cost more than the coupon for them is worth. */
const discountedHotel = hotels.find(({ price, full, city }) => price > 600 && !full && city.isGat === 0)!;

/**
 * The assertion holds only while the catalogue has such a hotel; without one `open` would fail on
 * reading its id.
 */
const freeHotel = hotels.find(({ takesVouchers, full }) => takesVouchers && !full)!;

const hotelAbroad = hotels.find(({ city, full }) => city.isGat === 2 && !full)!;

/** From this day on the first hotel has rooms for everybody here, for two nights. */
function roomyDay(): Day {
  const [room] = roomsOf(hotels[0]!);
  // Both nights of a stay need more than three rooms. If the first night has five and the second
  // two, that day is passed over, and so is the next one, which starts on the poor night.
  const isRoomy = (day: Day) => [day, addDays(day, 1)].every((night) => allotment(room!, night) > 3);
  let day = addDays(today(), 7);
  // Ends only when a day is found, so the rooms of the first hotel must be free enough at some
  // point after the coming week.
  while (!isRoomy(day)) day = addDays(day, 1);
  return day;
}

/** On the pay page, if the order has led there. */
async function payHotelOrder(app: TestApp): Promise<void> {
  const { id, params } = app.stack.top;
  // Submitting can end elsewhere, for instance when the order was refused. Returning quietly
  // leaves the next step to the test.
  if (id !== 'hotelOrderPay') return;
  const { orderSn, price, roomCount } = params as { orderSn: string; price: string; roomCount: number };
  const order = app.operator.state.orders.find(orderSn) as Order<HotelOrder>;
  // What the order page handed over has to agree with the operator's order. The price is text in
  // the route and a number in the order, hence the conversion.
  expect([Number(price), roomCount]).toEqual([order.amount, order.detail.rooms]);
  const amounts = { price, coupon: '0', totalDiscountPrice: '0', discount: '0' };
  await new HotelPayModel(app.openScreen(id), orderSn, amounts).pay();
}

/**
 * Two roads share this: they differ in the request that creates the order and in `isSam`, while
 * the later requests and the payment are the same.
 */
const hotelRoad = (name: string, creation: string, isSam: boolean): CashierRoad => ({
  name,
  kind: hotelOrder,
  requests: [creation, 'qlHotelOrderList', 'qlHotelOrderDetail', 'hotel/order/pay'],
  open: async (app) => {
    // The recommended room is for card holders.
    if (isSam) app.operator.state.members.byId(app.appStore.id)!.isCard = 1;
    const from = roomyDay();
    const room = { roomId: 20011, roomTypeId: 20011, ratePlanId: '20011-2', rpType: 0, theme: 0 };
    // `to` is the day of departure, so the nights are `from` and the day after, the two that
    // `roomyDay` has checked.
    const stay = { from, to: addDays(from, 2) };
    const model = new HotelOrderModel(app.openScreen('hotelOrder'), { hotelId: 2001, stay, isSam, room });
    await model.start();
    // Read again at each call, so it follows a price that changes after the page was opened.
    // Without a price it gives zero.
    const shown = () => plainYuan(model.costs.price?.total ?? 0);
    const buy = async () => {
      await model.submit();
      await payHotelOrder(app);
    };
    return { shown, buy };
  },
});

/**
 * Tests look some roads up by `name`, so a name is a key as well as a title. In `requests` the
 * creating or first request has to stand first, because several tests put their fault on
 * `requests[0]`.
 */
export const cashiers: CashierRoad[] = [
  ...mallCashiers,
  {
    name: 'a membership card',
    kind: cardOrder,
    requests: ['card/buy', 'member/orderList', 'member/orderDetail', 'card/payParams'],
    open: async (app) => {
      const model = new BuyCardModel(app.openScreen('buyCard'), { cardType: 1, cardId: 1 });
      // The offer must be there before the price is read: the empty fallback would count as an
      // agreed price of 0.00.
      await model.offer.load();
      return { shown: () => model.offer.value?.price ?? '', buy: model.onPayTap };
    },
  },
  hotelRoad('a hotel room', 'hotel/order/newCreate', false),
  hotelRoad('the recommended room of a hotel', 'samCreate', true),
  {
    name: 'a free night',
    kind: hotelOrder,
    requests: ['hotel/order/free', 'qlHotelOrderList'],
    open: async (app) => {
      const memberId = Number(app.appStore.id);
      const all = app.operator.state.get(vouchers);
      // Given only to a member without an entry, so opening the page again doesn't refill what an
      // earlier order has used.
      if (!all.has(memberId)) all.set(memberId, 3);
      const { id: hotelId, name: hotelName } = freeHotel;
      const from = addDays(today(), 7);
      const stay = { from, to: addDays(from, 1) };
      const model = new FreeHotelOrderModel(app.openScreen('freeHotelOrder'), {
        hotelId,
        hotelName,
        roomName: '标准双床房',
        stay,
      });
      await model.vouchers.load();
      // The price is zero, so no payment app is launched, and the test counts the order itself as
      // its payment. That is also why `requests` names no request for paying.
      return { shown: () => '0', buy: model.submit };
    },
  },
  {
    name: 'a hotel room by the hour',
    kind: hotelOrder,
    requests: ['hourCreate', 'qlHotelOrderList', 'qlHotelOrderDetail', 'hotel/order/pay'],
    open: async (app) => {
      const room = { hotelId: 2001, roomTypeId: 20011, ratePlanId: '20011-h4', roomId: 20011 };
      // Uses the same search for a free day as the rooms by the night, although only one day is
      // needed.
      const model = new HourlyOrderModel(app.openScreen('hourHotelOrder'), room, roomyDay());
      await model.quote.load();
      const shown = () => plainYuan(model.price?.total ?? 0);
      // The order leads to the same pay page as a room by the night, so the price and room count
      // are checked here too.
      const buy = async () => {
        await model.submit();
        await payHotelOrder(app);
      };
      return { shown, buy };
    },
  },
  {
    name: 'a discounted hotel room',
    kind: hotelOrder,
    requests: ['hotelSpecialCreate', 'qlHotelOrderList', 'qlHotelOrderDetail', 'specialPay'],
    open: async (app) => {
      // The booking starts on the detail page, because guest and rate plan reach the order page
      // through the route. Reading them back with `readGuest` and `readPlan` tests that passage as
      // well.
      const page = new DiscountDetailModel(app.openScreen('discountHotelDetail'), discountedHotel.id, 33);
      await page.book();
      const { hotelId, typeId, member, ratePlan } = app.stack.top.params as ParamsOf<'discountHotelOrder'>;
      const booked = { hotelId, typeId, day: page.page.stay.from, guest: readGuest(member), plan: readPlan(ratePlan) };
      // Takes the detail page and the page it led to off the stack. The order page then stands
      // directly on the root, where the tests expect it when they go back to two routes.
      app.stack.change(app.stack.routes.slice(0, 1));
      const model = new DiscountOrderModel(app.openScreen('discountHotelOrder'), booked);
      const buy = async () => {
        await model.submit();
        const { id, params } = app.stack.top;
        if (id !== 'discountHotelOrderPay') return;
        await new DiscountPayModel(app.openScreen(id), (params as ParamsOf<typeof id>).orderSn).pay();
      };
      return { shown: () => plainYuan(model.price.total), buy };
    },
  },
  {
    name: 'a hotel room abroad',
    kind: hotelOrder,
    requests: ['iHotel/order/newCreate', 'qlHotelOrderList', 'qlHotelOrderDetail', 'iHotel/order/pay'],
    open: async (app) => {
      const { id: hotelId, name: hotelName } = hotelAbroad;
      const from = addDays(today(), 7);
      // The product id is built from the hotel's: 2001 would give "20011-2".
      const offer = { productId: `${hotelId}1-2`, rpType: 0, adults: 2, childAges: '', cityId: 1 };
      const stay = { from, to: addDays(from, 2) };
      const model = new OverseasOrderModel(app.openScreen('overSeaHotelFillOrder'), { hotelId, hotelName, stay, ...offer });
      await model.quote.load();
      // Entered here because `buy` submits the form without typing anything more.
      model.form.changeEmail('a@b.com');
      const buy = async () => {
        await model.submit();
        const { id, params } = app.stack.top;
        if (id === 'overSeaHotelPay') await overseasPayment(app.openScreen(id)).pay((params as ParamsOf<typeof id>).ordersn);
      };
      return { shown: () => model.price ?? '', buy };
    },
  },
  {
    name: 'a tour',
    kind: tourOrder,
    requests: ['order/createOrderV2', 'order/orderList', 'order/orderDetails', 'pay/send'],
    open: async (app) => {
      // Gets a finished booking, so there is nothing to load and the price can be read at once.
      const model = new ConfirmModel(app.openScreen('confirmTravelOrder'), tourBooking(app));
      const buy = async () => {
        await model.pay();
        const { id, params } = app.stack.top;
        // `pay` on the confirmation page makes the order; the money is asked for on the next page,
        // if the app has got there.
        if (id !== 'travelOrderPay') return;
        const { orderSn } = params as ParamsOf<'travelOrderPay'>;
        await tourPayment(app.openScreen(id), () => undefined).pay(orderSn);
      };
      return { shown: () => plainYuan(model.payable), buy };
    },
  },
  {
    name: 'the voucher of a tour',
    kind: voucherOrder,
    requests: ['exchange/exchangeCouponv2'],
    open: async (app) => {
      const model = new VoucherModel(app.openScreen('LineExchangePage'), 1010);
      // Loaded first for the sake of `shown`, which reads the price from the offer.
      await model.offer.load();
      return { shown: () => model.offer.value?.price ?? '', buy: model.pay };
    },
  },
  {
    name: 'the plan of a journey made to order',
    kind: customOrder,
    requests: ['customized/create'],
    open: async (app) => {
      const trip = { type: 1, leavecity: '北京', aimcity: '大理', adultnum: '2', childnum: 0, budget: '5000' } as const;
      const dates = { starttime: addDays(today(), 7), endtime: addDays(today(), 12), adjusttime: 0, adjustbudget: 0 };
      const model = new CustomContactModel(app.openScreen('customTourSecond'), { ...trip, ...dates });
      model.type('contacts', '周远');
      model.type('mobile', '13800000002');
      // A fixed price, which the test turns into 9.90. The operator has to charge exactly that, so
      // a change there must be repeated here.
      return { shown: () => '9.9', buy: model.pay };
    },
  },
  {
    name: 'coins ordered elsewhere',
    kind: coinOrder,
    requests: ['payRechargeParams'],
    open: async (app) => {
      const { state } = app.operator;
      const memberId = Number(app.appStore.id);
      // The order exists before the page opens, and the page only pays it. An order the member
      // already has is preferred, so that opening the page again needn't create another.
      const { number, detail } = coinOrdersOf(state, memberId)[0] ?? createCoinOrder(state, memberId, 100);
      const model = new RechargeModel(app.openScreen('recharge'), detail.coins, number);
      return { shown: () => model.price, buy: model.pay };
    },
  },
  {
    name: 'fuel',
    kind: fuelOrder,
    requests: ['oil/createOrder', 'oil/orderList', 'newMallPay'],
    open: async (app) => {
      const model = new AmountModel(app.openScreen('oilInputMoneyPage'), fuelSelection);
      model.type('300');
      // The quote has to be asked for after typing. `shown` gives the amount to pay from that
      // quote, which needn't equal the 300 typed.
      await model.askPrice();
      // Order and payment belong to the same model here, so no pay page is looked for in between.
      // `payment.pay` is called even if `confirm` made no order.
      const buy = async () => {
        await model.confirm();
        await model.payment.pay();
      };
      return { shown: () => model.quote?.payAmount ?? '', buy };
    },
  },
];
