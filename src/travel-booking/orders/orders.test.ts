/*
 * Tests tour orders from the list to the cashier in a test app, where `operator` holds the
 * server's orders and the stack, alerts and HUD show what the models did. openUnpaid loads the
 * list and opens the first unpaid order; openCashier goes on from there with a started
 * TourPayModel. Several tests then change the order on the server only, and check how a model that
 * still holds the old one reacts. The two tables at the end check how single records are read.
 */
import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import * as alipay from '../../platform/alipay/alipay';
import { TourPayModel } from '../pay/TourPayModel';
import { stateOf } from '../shared/tourOrders';
import { readOrderRow } from './orderRecords';
import { TourOrderModel } from './TourOrderModel';
import { tourOrders } from './TourOrdersScreen';

// No test reaches the native payment app; `pay` returns undefined unless a test gives it a result.
jest.mock('../../platform/alipay/alipay', () => ({ pay: jest.fn() }));

/**
 * Needs an unpaid order on the first page, as `find` is trusted to hit. It waits until the order
 * is ready, so a test may call model.pay() at once.
 */
async function openUnpaid() {
  const app = createTestApp();
  app.logIn();
  const orders = tourOrders(app.openScreen('travelOrderList'));
  await orders.load();
  const { orderSn } = orders.rows.find(({ status }) => status === 0)!;
  const model = new TourOrderModel(app.openScreen('travelOrderDetail'), orderSn);
  model.start();
  await until(() => model.order.state === 'ready');
  return { ...app, orders, orderSn, model };
}

// The first pay opens the cashier, since the order is still unpaid. Going back must load the order
// again: only with status 200 in hand does the second pay leave the stack alone.
test('an order that was paid meanwhile is not offered for payment again', async () => {
  const { model, stack, operator, orderSn } = await openUnpaid();
  model.pay();
  expect(stack.top).toMatchObject({ id: 'travelOrderPay', params: { type: 11, orderSn } });
  operator.state.orders.pay(orderSn);
  stack.back();
  await until(() => model.order.value?.status === 200);
  model.pay();
  expect(stack.top.id).toBe('travelOrderDetail');
});

// Two pages bring 13 rows, yet hasMore stays true, because only an empty page ends the list. So
// page 3 is asked for, once, and adds no row.
test('the list ends with an empty page', async () => {
  const { orders, operator } = await openUnpaid();
  await orders.loadMore();
  expect([orders.rows.length, orders.hasMore]).toEqual([13, true]);
  await orders.loadMore();
  expect([orders.rows.length, orders.hasMore]).toEqual([13, false]);
  expect(operator.callsTo('orderList/3')).toHaveLength(1);
});

/**
 * Any type but 1 counts as opened from the order, so 11 makes leaving go one page back.
 */
async function openCashier(type = 11) {
  const app = await openUnpaid();
  const params = { type, orderSn: app.orderSn, outDate: '', title: '', dayNum: 0, isUseCoin: false, info: {} };
  const cashier = new TourPayModel(app.openScreen('travelOrderPay'), params);
  cashier.start();
  await until(() => cashier.order.state === 'ready');
  return { ...app, cashier };
}

test('the cashier is left on purpose only: to the order, or out of the booking', async () => {
  for (const [type, id] of [
    [11, 'travelOrderDetail'],
    [1, 'mainPage'],
  ] as const) {
    const { alerts, stack, cashier } = await openCashier(type);
    // 0 has to come before 1: the first answer keeps the cashier open for the second round, the
    // other leaves it.
    for (const answer of [0, 1]) {
      // Two presses in a row must raise one question, not two.
      cashier.leave();
      cashier.leave();
      expect([alerts.queue.length, stack.top.id]).toEqual([1, 'travelOrderPay']);
      alerts.queue[0]!.answer(answer);
      await until(() => !cashier.leaving.busy);
    }
    expect(stack.top.id).toBe(id);
  }
});

test('the cashier shows what the order costs, and lets go of one that is paid', async () => {
  const { cashier, operator, orderSn, alerts, stack } = await openCashier();
  expect(cashier.order.value?.payable).toBe(String(operator.state.orders.find(orderSn)!.amount));
  // The server knows of the payment first. After the reload the order no longer counts as unpaid,
  // so leaving asks nothing.
  operator.state.orders.pay(orderSn);
  await cashier.order.load();
  cashier.leave();
  await until(() => stack.top.id === 'travelOrderDetail');
  expect(alerts.queue).toEqual([]);
});

test('an order that the server closed meanwhile is offered for payment once at the most', async () => {
  const { cashier, operator, orderSn, HUD } = await openCashier();
  // The cashier still holds the order as unpaid here; the attempt to pay is what brings in status
  // 500.
  operator.state.orders.find(orderSn)!.closed = true;
  cashier.payment.changePayWay(2);
  cashier.pay();
  await until(() => cashier.order.value?.status === 500);
  expect(HUD.text).toBe('订单已关闭');
});

test('a payment that ends meanwhile answers the question whether to leave it', async () => {
  const { cashier, alerts, stack } = await openCashier();
  let end = (_: unknown) => {};
  // Keeps the payment running until the test calls `end`, so that the question can come up in
  // between.
  jest.mocked(alipay.pay).mockReturnValueOnce(new Promise((resolve) => (end = resolve)));
  cashier.payment.changePayWay(2);
  cashier.pay();
  // Leaving before the payment app was called would test a different case.
  await until(() => jest.mocked(alipay.pay).mock.calls.length > 0);
  cashier.leave();
  expect(alerts.queue).toHaveLength(1);
  // '9000' is Alipay's code for success. The end of the payment must take the open question away
  // and show the result page instead of leaving.
  end([{ resultStatus: '9000' }]);
  await until(() => stack.top.id === 'payStatusCallback');
  expect(alerts.queue).toEqual([]);
});

// The status may come as a number or as text; 200 and 300 both mean paid, and a missing status
// gives no state.
test.each([
  [0, 'unpaid'],
  ['200', 'paid'],
  [300, 'paid'],
  [500, 'closed'],
  [undefined, undefined],
])('an order of status %s is %s', (orderStatus, state) => expect(stateOf({ orderStatus })).toBe(state));

const stamps = { chapterNum: 9, adultChapter: 6, childChapter: 2, roomChapter: 1 };
// Stamps count only with a total of 0 and adult stamps above 0. 'nothing' differs from the first
// row just in its adult stamps, which are 0.
test.each([
  ['stamps alone', { totalPrice: 0, pay_info: { payChapte: stamps } }, 9],
  ['money and stamps', { totalPrice: 100, pay_info: { payChapte: stamps } }, undefined],
  ['nothing', { totalPrice: 0, pay_info: { payChapte: { ...stamps, adultChapter: 0 } } }, undefined],
  ['money', { totalPrice: 100 }, undefined],
])('an order paid with %s', (_way, row, count) => {
  expect(readOrderRow(row).stamps?.whole).toBe(count);
});
