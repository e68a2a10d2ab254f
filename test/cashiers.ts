import { allBargains, startBargain } from '../operator/activities/bargains';
import { leftFor, pointsGoods, pointsOrder } from '../operator/activities/pointsGoods';
import { cardOrder } from '../operator/card/cardOrders';
import { addToCart, cartOf } from '../operator/mall/cart';
import { fuelOrder } from '../operator/fuel/fuelOrders';
import { hotels } from '../operator/hotels/catalogue';
import { hotelOrder } from '../operator/hotels/hotelOrder';
import { mallOrder } from '../operator/orders/mallOrder';
import type { OrderKind } from '../operator/pay/orders';
import { coinOrder, coinOrdersOf, createCoinOrder } from '../operator/wallet/coinOrders';
import { ExchangeModel } from '../src/checkout/points/ExchangeModel';
import { bargainPurchase, flashPurchase, groupPurchase } from '../src/checkout/sale/salePurchases';
import { customOrder } from '../operator/tour-booking/customOrder';
import { tourOrder } from '../operator/tour-booking/tourOrder';
import { voucherOrder } from '../operator/tour-booking/voucherEndpoints';
import { mallPurchase } from '../src/checkout/settle/mallPurchase';
import { plainYuan } from '../src/core/util/money';
import type { Purchase } from '../src/checkout/settle/Purchase';
import { SettleModel } from '../src/checkout/settle/SettleModel';
import type { ScreenContext } from '../src/core/screen/screenContext';
import { AmountModel } from '../src/fuel/amount/AmountModel';
import { HotelOrderModel } from '../src/hotel/order/HotelOrderModel';
import { HotelPayModel } from '../src/hotel/pay/HotelPayModel';
import { DiscountDetailModel } from '../src/hotel-special/discount/DiscountDetailModel';
import { DiscountOrderModel } from '../src/hotel-special/discount/DiscountOrderModel';
import { DiscountPayModel } from '../src/hotel-special/discount/DiscountPayScreen';
import { readPlan } from '../src/hotel-special/discount/readDiscount';
import { HourlyOrderModel } from '../src/hotel-special/hourly/HourlyOrderModel';
import { OverseasOrderModel } from '../src/hotel-special/overseas/OverseasOrderModel';
import { overseasPayment } from '../src/hotel-special/overseas/OverseasPayScreen';
import { readGuest } from '../src/hotel-special/shared/guest';
import { addDays, today } from '../src/core/util/days';
import { BuyCardModel } from '../src/member/buy/BuyCardModel';
import type { ParamsOf } from '../src/core/navigation/routeParams';
import { ConfirmModel } from '../src/travel-booking/confirm/ConfirmModel';
import { CustomContactModel } from '../src/travel-booking/custom/CustomContactModel';
import { VoucherModel } from '../src/travel-booking/voucher/VoucherModel';
import { tourPayment } from '../src/travel-booking/shared/tourPayment';
import { RechargeModel } from '../src/wallet/recharge/RechargeModel';
import { fuelSelection } from './fuelSelection';
import { onSale } from './onSale';
import type { TestApp } from './testApp';
import { tourBooking } from './tourBooking';

/** A page that sells something, as its shopper uses it. */
export type OpenCashier = {
  /** What the page says that it costs. */
  shown: () => string;
  /** The button that buys, and whatever it takes from there to the payment. */
  buy: () => Promise<unknown>;
};

/** A way to buy something in the app. Each new one adds itself to the list below. */
export type CashierRoad = {
  name: string;
  /** Of its orders at the stand-in server. */
  kind: OrderKind<unknown>;
  /** A fragment of the path of each request between the tap and the payment. */
  requests: readonly string[];
  /** Opens the page, always for the same purchase. */
  open: (app: TestApp) => Promise<OpenCashier>;
};

const settleMall = (app: TestApp, type: number, cartId = '') =>
  settle(app, (screen) =>
    mallPurchase(screen, { type, goodId: '1096', skuId: '109601', productNum: 1, channelId: 0, cartId }),
  );

async function settle(app: TestApp, purchase: (screen: ScreenContext) => Purchase): Promise<OpenCashier> {
  const screen = app.openScreen('settleAccounts');
  const model = new SettleModel(screen, purchase(screen));
  model.start();
  await model.reload();
  const buy = async () => {
    model.submit();
    await model.payment.gotoPay();
  };
  return { shown: () => model.payPrice, buy };
}

/** Its rooms cost more than the coupon for them is worth. */
const discountedHotel = hotels.find(({ price, full, city }) => price > 600 && !full && city.isGat === 0)!;

const hotelAbroad = hotels.find(({ city, full }) => city.isGat === 2 && !full)!;

export const cashiers: CashierRoad[] = [
  {
    name: 'one sku of the mall',
    kind: mallOrder,
    requests: ['createOrderByProduct', 'mallOrderNewList', 'newMallPay'],
    open: (app) => settleMall(app, 1),
  },
  {
    name: 'a line of the cart',
    kind: mallOrder,
    requests: ['createOrderByCart', 'mallOrderNewList', 'newMallPay'],
    open: (app) => {
      const { state } = app.operator;
      const memberId = Number(app.appStore.id);
      if (cartOf(state, memberId).length === 0) addToCart(state, memberId, 109601, 1);
      return settleMall(app, 2, String(cartOf(state, memberId)[0]!.id));
    },
  },
  {
    name: 'a group buy',
    kind: mallOrder,
    requests: ['initLnitiateAGroup', 'MyAssemble', 'hd/orderDetail', 'newMallPay'],
    open: (app) => {
      const { goodsId: goodId, skuId, activityId: teamId } = onSale(app, 'group');
      const group = { goodId, skuId, productNum: 1, isTeamLeader: true, teamId, foundId: '' };
      return settle(app, (screen) => groupPurchase(screen, group));
    },
  },
  {
    name: 'the goods of a bargain',
    kind: mallOrder,
    requests: ['createBargainOrder', 'myBargainLists', 'hd/orderDetail', 'newMallPay'],
    open: (app) => {
      const { state } = app.operator;
      const memberId = Number(app.appStore.id);
      const { activity, activityId: bargainId, skuId } = onSale(app, 'bargain');
      const { id } =
        allBargains(state).find((bargain) => bargain.memberId === memberId) ??
        startBargain(state, activity, memberId, Number(skuId));
      const params = { bargainId, foundId: String(id), productNum: 1 };
      return settle(app, (screen) => bargainPurchase(screen, params));
    },
  },
  {
    name: 'half-price goods',
    kind: mallOrder,
    requests: ['createFlashOrder', 'flashOrderList', 'newMallPay'],
    open: (app) => {
      const { activity: _, ...goods } = onSale(app, 'half');
      return settle(app, (screen) => flashPurchase(screen, { ...goods, shopType: 7, productNum: 1 }));
    },
  },
  {
    name: 'goods for coins',
    kind: pointsOrder,
    requests: ['order/buy', 'order/myOrder'],
    open: async (app) => {
      const { state } = app.operator;
      const member = state.members.byId(app.appStore.id)!;
      const { goods, coins } = pointsGoods(state)[0]!;
      if (leftFor(state, member.id, goods.id) === 3) member.coins = coins * 3;
      const params = { goodId: String(goods.id), inventory: 9, limt: 3, reduceCoin: undefined };
      const model = new ExchangeModel(app.openScreen('integralMallOrderConfirm'), params);
      await model.preview.load();
      return { shown: () => '0', buy: model.exchange };
    },
  },
  {
    name: 'a membership card',
    kind: cardOrder,
    requests: ['card/buy', 'member/orderList', 'member/orderDetail', 'card/payParams'],
    open: async (app) => {
      const model = new BuyCardModel(app.openScreen('buyCard'), { cardType: 1, cardId: 1 });
      await model.start();
      return { shown: () => model.price, buy: model.onPayTap };
    },
  },
  {
    name: 'a hotel room',
    kind: hotelOrder,
    requests: ['hotel/order/newCreate', 'qlHotelOrderList', 'qlHotelOrderDetail', 'hotel/order/pay'],
    open: async (app) => {
      const from = addDays(today(), 7);
      const room = { roomId: 20011, roomTypeId: 20011, ratePlanId: '20011-2', rpType: 0, theme: 0 };
      const stay = { from, to: addDays(from, 2) };
      const model = new HotelOrderModel(app.openScreen('hotelOrder'), { hotelId: 2001, stay, isSam: false, room });
      await model.start();
      const shown = () => plainYuan(model.costs.price?.total ?? 0);
      const buy = async () => {
        await model.onMPress();
        const { id, params } = app.stack.top;
        if (id !== 'hotelOrderPay') return;
        const amounts = { price: shown(), coupon: '0', totalDiscountPrice: '0', discount: '0' };
        await new HotelPayModel(app.openScreen(id), String((params as { orderSn: string }).orderSn), amounts).onPayTap();
      };
      return { shown, buy };
    },
  },
  {
    name: 'a hotel room by the hour',
    kind: hotelOrder,
    requests: ['hourCreate', 'qlHotelOrderList', 'qlHotelOrderDetail', 'hotel/order/pay'],
    open: async (app) => {
      const room = { hotelId: 2001, roomTypeId: 20011, ratePlanId: '20011-h4', roomId: 20011 };
      const model = new HourlyOrderModel(app.openScreen('hourHotelOrder'), room, addDays(today(), 7));
      await model.quote.load();
      const shown = () => plainYuan(model.price?.total ?? 0);
      const buy = async () => {
        await model.submit();
        const { id, params } = app.stack.top;
        if (id !== 'hotelOrderPay') return;
        const amounts = { price: shown(), coupon: '0', totalDiscountPrice: '0', discount: '0' };
        await new HotelPayModel(app.openScreen(id), String((params as { orderSn: string }).orderSn), amounts).onPayTap();
      };
      return { shown, buy };
    },
  },
  {
    name: 'a discounted hotel room',
    kind: hotelOrder,
    requests: ['hotelSpecialCreate', 'qlHotelOrderList', 'qlHotelOrderDetail', 'specialPay'],
    open: async (app) => {
      const page = new DiscountDetailModel(app.openScreen('discountHotelDetail'), discountedHotel.id, 33);
      await page.book();
      const { hotelId, typeId, member, ratePlan } = app.stack.top.params as ParamsOf<'discountHotelOrder'>;
      const booked = { hotelId, typeId, day: page.page.stay.from, guest: readGuest(member), plan: readPlan(ratePlan) };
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
      const offer = { productId: `${hotelId}1-2`, rpType: 0, adults: 2, childAges: '', cityId: 1 };
      const stay = { from, to: addDays(from, 2) };
      const model = new OverseasOrderModel(app.openScreen('overSeaHotelFillOrder'), { hotelId, hotelName, stay, ...offer });
      await model.quote.load();
      model.form.changeEmail('a@b.com');
      const buy = async () => {
        await model.onSubmitTap();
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
      const model = new ConfirmModel(app.openScreen('confirmTravelOrder'), tourBooking(app));
      const buy = async () => {
        await model.pay();
        const { id, params } = app.stack.top;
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
      await model.askPrice();
      const buy = async () => {
        await model.confirm();
        await model.payment.gotoPay();
      };
      return { shown: () => model.quote?.payAmount ?? '', buy };
    },
  },
];
