import { UnpaidOrderModel } from '../src/checkout/unpaid/UnpaidOrderModel';
import type { ParamsOf, RouteId } from '../src/core/navigation/routeParams';
import { asRecord, asText } from '../src/core/util/read';
import { ResultModel } from '../src/fuel/result/ResultModel';
import { HotelOrderDetailModel } from '../src/hotel/orders/HotelOrderDetailModel';
import { CardOrderModel } from '../src/member/orders/CardOrderModel';
import { TourOrderModel } from '../src/travel-booking/orders/TourOrderModel';
import { TourPayModel } from '../src/travel-booking/pay/TourPayModel';
import type { TestApp } from './testApp';

/** Gives the amount that the page shows, if it does. */
type Pay = (app: TestApp, orderSn: string) => Promise<string | undefined>;

async function payTour(app: TestApp, orderSn: string) {
  const params = { type: 11, orderSn, outDate: '', title: '', dayNum: 0, isUseCoin: false } as never;
  const model = new TourPayModel(app.openScreen('travelOrderPay'), params);
  await model.order.load();
  await model.payment.pay(orderSn);
  return model.order.value?.payable;
}

/** Where an earlier order is shown whole and takes its payment, as the member sees it. */
const pages: Partial<Record<RouteId, Pay>> = {
  async ShopOrderConfirm(app, orderNo) {
    const model = new UnpaidOrderModel(app.openScreen('ShopOrderConfirm'), orderNo);
    await model.order.load();
    const toPay = model.order.value?.toPay;
    await model.pay();
    return toPay;
  },
  async hotelOrderDetail(app, orderSn) {
    const model = new HotelOrderDetailModel(app.openScreen('hotelOrderDetail'), orderSn);
    await model.order.load();
    if (model.order.value?.isUnpaid) await model.onPayTap();
    return model.order.value?.discountPrice;
  },
  async travelOrderDetail(app, orderSn) {
    const model = new TourOrderModel(app.openScreen('travelOrderDetail'), orderSn);
    await model.order.load();
    model.pay();
    return app.stack.top.id === 'travelOrderPay' ? payTour(app, orderSn) : undefined;
  },
  async orderDetail(app, orderId) {
    const model = new CardOrderModel(app.openScreen('orderDetail'), orderId);
    await model.start();
    await model.order.load();
    if (!model.isPaid) await model.prePay();
    return model.order.value?.price;
  },
  async oilPayResultPage(app, orderNo) {
    const { paySource } = app.stack.top.params as ParamsOf<'oilPayResultPage'>;
    const model = new ResultModel(app.openScreen('oilPayResultPage'), { orderNo, paySource });
    await model.load();
    await model.payAgain();
    return undefined;
  },
};

/** Pays on the page that the app has led to, if that is an order's own. */
export async function payOnOrderPage(app: TestApp): Promise<string | undefined> {
  const { id, params } = app.stack.top;
  const { orderSn, orderNo, orderId } = asRecord(params);
  return pages[id as RouteId]?.(app, asText(orderSn) || asText(orderNo) || asText(orderId));
}
