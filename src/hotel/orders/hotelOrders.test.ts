/*
 * Checks hotel orders after booking: paying, refunds, invoices, the list and the way back through
 * the screens. Each test builds its own app on a simulated server through setUp, and most open a
 * model on it and then look at the server's calls, the notices and the screen stack. WeChat is
 * mocked, and its pay marks the order paid on that server, so a reload afterwards finds what a
 * real payment would have left.
 */
import { hotelOrder } from '../../../operator/hotel/hotelOrder';
import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import * as weChat from '../../platform/wechat/wechat';
import { HotelOrderDetailModel } from './HotelOrderDetailModel';
import { HotelOrderListModel } from './HotelOrderListScreen';
import { readHotelOrder } from './hotelOrderRecord';
import { HotelPayModel } from '../pay/HotelPayModel';
import { toOrder } from '../shared/booking/hotelPayment';

jest.mock('../../platform/wechat/wechat', () => ({ isWeChatInstalled: jest.fn(async () => true), pay: jest.fn() }));
const pay = jest.mocked(weChat.pay);

/**
 * Months count from 0, so 11 is December; the clock stands three days before the arrival used
 * below, so the stay is still to come.
 */
const noon = new Date(2026, 11, 25, 12).getTime();

function setUp(product: 'room' | 'overseas' = 'room', isPaid = false, orders = 1) {
  const app = createTestApp({ now: () => noon });
  const { id } = app.logIn('13800000002');
  const { state } = app.operator;
  // Each further order is one second older than the one before, so the first made, which setUp
  // returns as order, is the newest and the list test can expect it in row 0.
  const made = Array.from({ length: orders }, (_one, index) =>
    state.orders.create(hotelOrder, {
      title: '王府井云舍酒店',
      amount: 498,
      memberId: id,
      createdAt: noon - index * 1000,
      paidAt: isPaid ? noon : undefined,
      detail: {
        product,
        hotelId: 2001,
        hotelName: '王府井云舍酒店',
        picture: '',
        roomId: 20011,
        roomName: '高级大床房',
        arrival: '2026-12-28',
        departure: '2026-12-30',
        rooms: 1,
        linkman: '林小满',
        mobile: '13800000001',
        total: 548,
      },
    }),
  );
  // The order number isn't known here; prepayId is what ties the payment to the order on the
  // server.
  pay.mockImplementation(async ({ prepayId }) => {
    state.orders.pay(String(prepayId));
    return { errCode: 0 };
  });
  return {
    ...app,
    order: made[0]!,
    // Waits until an alert is queued, then presses the button with that index; answering earlier
    // would find an empty queue.
    answer: async (index: number) => (await until(() => app.alerts.queue.length > 0), app.alerts.queue[0]!.answer(index)),
  };
}

/**
 * Returns once the order is loaded, since paying, refunds and booking again all read it.
 */
async function open(app: ReturnType<typeof setUp>) {
  const model = new HotelOrderDetailModel(app.openScreen('hotelOrderDetail'), app.order.number);
  model.start();
  await until(() => model.order.state === 'ready');
  return model;
}

test.each([
  ['room', 'app/v1/hotel/order/pay/'],
  ['overseas', 'iHotel/order/pay/'],
] as const)('an unpaid order (%s) is paid once, at its own address, and shown as paid', async (product, path) => {
  const app = setUp(product);
  const model = await open(app);
  // Both taps happen before either is awaited, as a double tap would; one payment must come of
  // them.
  const paying = Promise.all([model.onPayTap(), model.onPayTap()]);
  // Answers the alert that reports the outcome, which the end of the payment waits for.
  await app.answer(0);
  await paying;
  expect(pay).toHaveBeenCalledTimes(1);
  expect(app.operator.callsTo(path)).toHaveLength(1);
  expect(model.order.value).toMatchObject({ isUnpaid: false, canAskRefund: product === 'room' });
  // The mock is shared by all the tests here, so its calls are cleared before the next case counts
  // them.
  pay.mockClear();
});

test('an order that the server has closed meanwhile offers no payment any more, wherever it was to be paid', async () => {
  const app = setUp();
  const model = await open(app);
  // Closed on the server after the model has loaded it, so the model still believes it is unpaid
  // when the tap comes.
  app.order.closed = true;
  await model.onPayTap();
  await until(() => model.order.value?.isUnpaid === false);
  expect(model.order.value).toMatchObject({ title: '已取消', isGivenUp: true });
  const price = { price: '498', coupon: '', totalDiscountPrice: '', discount: '' };
  // The same closed order, now paid from the pay page: it must lead to the order's own page
  // without reaching WeChat.
  await new HotelPayModel(app.openScreen('hotelOrderPay'), app.order.number, price).pay();
  await until(() => app.stack.top.id === 'hotelOrderDetail');
  expect(app.HUD.text).toBe('订单已关闭');
  expect(pay).not.toHaveBeenCalled();
});

test('a refund is asked for once, after a question, and only in time', async () => {
  const app = setUp('room', true);
  const model = await open(app);
  const refused = model.onRefundTap();
  // Button 0 is 取消, so no request may follow.
  await app.answer(0);
  await refused;
  expect(app.operator.callsTo('refund')).toHaveLength(0);

  const asking = Promise.all([model.onRefundTap(), model.onRefundTap()]);
  // One answer is enough for both taps, because the second one raises no question of its own.
  await app.answer(1);
  await asking;
  expect(app.operator.callsTo('refund')).toHaveLength(1);
  expect(app.HUD.text).toBe('退款申请已提交');
  expect(model.order.value).toMatchObject({ canAskRefund: false, orderText: '退款中' });
  // No alert has to be answered this time: the reloaded order no longer allows a refund, so the
  // notice comes straight away.
  await model.onRefundTap();
  expect(app.HUD.text).toBe('该时间不允许申请退款!');
});

test('an invoice can be had afterwards, once', async () => {
  const app = setUp('room', true);
  const model = await open(app);
  // Called without an invoice, which also tries the empty default of the second parameter.
  await model.didFillInvoiceInfo(false);
  expect(app.HUD.text).toBe('未选择开票信息');
  await model.didFillInvoiceInfo(true, { title: '云舍科技', number: '9133', titleType: 1, email: 'a@b.com', content: '住宿费' });
  expect(model.order.value).toMatchObject({ mayInvoice: false, invoice: '电子发票（云舍科技）' });
});

test('an order that did not come has nothing to press', async () => {
  const app = setUp();
  app.operator.switches.set('qlHotelOrderDetail', { refuse: { code: 400, msg: '订单不存在' } });
  const model = new HotelOrderDetailModel(app.openScreen('hotelOrderDetail'), 'x');
  model.start();
  await until(() => model.order.state === 'failed');
  // Nothing was loaded, so there is no hotel to open and the screen on top must stay the same.
  model.onBookAgainTap();
  expect(app.stack.top.id).toBe('hotelOrderDetail');
  expect(model.order.refusal).toBe('订单不存在');
});

test('the list ends with an empty page, reads again on return, and leads back to the hotel', async () => {
  const app = setUp('room', true, 12);
  // Puts two screens under the list, so type 1, which goes back two, ends on hotelDetail.
  ['hotelDetail', 'freeHotelOrder'].forEach((id) => app.openScreen(id));
  const model = new HotelOrderListModel(app.openScreen('hotelOrderList'), 1);
  model.start();
  await until(() => model.orders.state === 'ready');
  await model.orders.loadMore();
  await model.orders.loadMore();
  expect(model.orders).toMatchObject({ hasMore: false });
  expect(model.orders.rows).toHaveLength(12);
  model.open(app.order.number);
  // Changed on the server while the order's page covers the list, so the new state can show only
  // if the list reads again on return.
  app.order.detail.refundAsked = true;
  app.stack.back();
  await settled();
  expect(model.orders.rows[0]).toMatchObject({ state: '退款中', tone: 'act' });
  model.onBackPress();
  expect(app.stack.top.id).toBe('hotelDetail');
});

test('a pay page that is told nothing of its order gives way to it, even from under the login', () => {
  const { openScreen, order, routeIds, stack } = setUp();
  const screen = openScreen('hotelOrderPay');
  screen.navigator.push('login', {}, 'bottom');
  toOrder(screen, order.number);
  // While the login is on top the stack stays as it was; going back removes the login and puts the
  // order in place of the pay page, so three routes become two.
  expect(routeIds()).toEqual(['mainPage', 'hotelOrderPay', 'login']);
  stack.back();
  expect(routeIds()).toEqual(['mainPage', 'hotelOrderDetail']);
});

test.each([
  ['酒店已拒单', true],
  ['预订失败', true],
  ['已退款', true],
  ['待入住', false],
  ['已完成', false],
])('an order that reads "%s" is given up: %s', (stateName, isGivenUp) => {
  // Both steps are reached, so the second is the current one and its name becomes the title that
  // isGivenUp is judged by. 待入住 must not be mistaken for 未入住, which does count as given up.
  const orderProcess = [
    { stateName: '已下单', showType: 1 },
    { stateName, showType: 1 },
  ];
  expect(readHotelOrder({ data: { orderStatus: 5, orderProcess } }).isGivenUp).toBe(isGivenUp);
});
