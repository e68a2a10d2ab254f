import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { seedOrders } from '../../../operator/travel-booking/seedOrders';
import { tourOrder } from '../../../operator/travel-booking/tourOrder';
import { cancel } from '../../../operator/orders/mallOrder';
import { placeOrder } from '../../../operator/orders/checkout';
import { openExternal } from '../../platform/openUrl/openUrl';
import { UnpaidOrderPayment } from '../shared/UnpaidOrderPayment';
import { PayStatusModel } from './PayStatusModel';

jest.mock('../../platform/openUrl/openUrl', () => ({ openExternal: jest.fn(async () => true) }));
const open = jest.mocked(openExternal);
beforeEach(() => open.mockClear());

const lookup = 'getOrderDetail';
const repay = 'goToPay';

function withOrder() {
  const app = createTestApp();
  const member = app.logIn('13800000002');
  const { state } = app.operator;
  const order = placeOrder(state, member.id, [{ skuId: 109601, number: 1 }], { addressId: '503', couponId: '' });
  return { app, operator: app.operator, order, payElsewhere: () => state.orders.pay(order.number) };
}

async function openStatus({ openType = 1, payStatus = NaN } = {}) {
  const given = withOrder();
  const screen = given.app.openScreen('payStatusCallback');
  const model = new PayStatusModel(screen, { orderSn: given.order.number, openType, payStatus });
  model.start();
  const settled = () => until(() => !model.isRequesting);
  await settled();
  return { ...given, model, settled };
}

test('a payment made in another window is found before another one is offered', async () => {
  const { model, operator, payElsewhere } = await openStatus();
  expect([model.result, model.money]).toEqual(['unpaid', '49.90']);
  payElsewhere();
  model.goOn();
  await until(() => !model.payment.paying.busy);
  expect([model.result, model.payment.isOpen]).toEqual(['paid', false]);
  expect(operator.callsTo(repay)).toHaveLength(0);
});

test('the order is read again when the member comes back to the page', async () => {
  const { app, model, payElsewhere, settled } = await openStatus();
  model.openOrder();
  expect(app.stack.top.params).toMatchObject({ orderState: 0 });
  payElsewhere();
  app.stack.back();
  await settled();
  expect(model.result).toBe('paid');
  model.openOrder();
  expect(app.stack.top.params).toMatchObject({ orderState: 1 });
});

test('after an expired login the result waits for the member who ordered', async () => {
  const { app, model, order, payElsewhere, settled } = await openStatus();
  payElsewhere();
  app.operator.switches.set(lookup, { expire: true }, { times: 1 });
  await model.load();
  await settled();
  expect([model.result, model.money]).toEqual(['unknown', '']);
  model.goOn();
  expect(app.stack.top.id).toBe('login');
  app.logIn('13800000002');
  await settled();
  expect([model.result, model.money, model.orderSn]).toEqual(['paid', '49.90', order.number]);
});

test('who leaves the login without one is not led there again', async () => {
  const { app, model } = await openStatus();
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  app.operator.switches.set(lookup, { expire: true }, { times: 1 });
  await model.load();
  await settled();
  expect(app.stack.top.id).toBe('login');
  app.stack.back();
  for (let second = 0; second < 60; second++) {
    jest.advanceTimersByTime(1000);
    await settled();
  }
  expect(app.stack.top.id).toBe('payStatusCallback');
  jest.useRealTimers();
});

test('an order that was closed meanwhile is not offered for payment again', async () => {
  const { app, model, operator, order } = await openStatus();
  cancel(order, operator.state);
  model.goOn();
  await until(() => model.payment.isOpen);
  await model.payment.pay();
  expect([app.HUD.text, model.isOver]).toEqual(['订单已关闭', true]);
});

test('an old answer does not undo a payment', async () => {
  const { model, operator, payElsewhere } = await openStatus();
  const release = operator.switches.hold(lookup);
  const old = model.load();
  await until(() => operator.callsTo(lookup).length >= 2);
  payElsewhere();
  model.goOn();
  await until(() => !model.payment.paying.busy);
  release();
  await old;
  expect(model.result).toBe('paid');
});

test('a repayment leads to the gateway once, and fails only once the member is back', async () => {
  const { app, model, operator, settled } = await openStatus();
  model.goOn();
  model.goOn();
  await until(() => !model.payment.paying.busy);
  expect([model.payment.isOpen, model.payment.price]).toEqual([true, '49.90']);
  const before = operator.callsTo(lookup).length;
  await Promise.all([model.payment.pay(), model.payment.pay()]);
  await settled();
  expect(open).toHaveBeenCalledTimes(1);
  expect(operator.callsTo(lookup)).toHaveLength(before + 1);
  expect(model.result).toBe('unknown');
  model.openOrder();
  app.stack.back();
  await settled();
  expect(model.result).toBe('unpaid');
});

const refused = { refuse: { code: 400, msg: '订单不存在' } };
test.each([
  ['mall order, no answer', 1, NaN, { offline: true }, 'unknown'],
  ['mall order, not known', 1, NaN, refused, 'unknown'],
  ['hotel order, reported paid', 0, 1, refused, 'paid'],
  ['hotel order, reported paid, no answer', 0, 1, { offline: true }, 'paid'],
  ['hotel order, reported unpaid', 0, 0, refused, 'unpaid'],
  ['hotel order, reported unpaid, no answer', 0, 0, { offline: true }, 'unknown'],
] as const)('%s', async (_, openType, payStatus, fault, result) => {
  const given = withOrder();
  given.operator.switches.set(lookup, fault);
  const screen = given.app.openScreen('payStatusCallback');
  const model = new PayStatusModel(screen, { orderSn: given.order.number, openType, payStatus });
  await model.load();
  expect(model.result).toBe(result);
  model.goOn();
  await until(() => !(model.payment.paying.busy || model.isRequesting));
  expect(model.payment.isOpen).toBe(false);
});

test('a tour is paid again from its own order, and stands among the tour orders', async () => {
  const { app, model, order } = await openStatus({ openType: 2 });
  model.goOn();
  expect(app.stack.top).toMatchObject({ id: 'travelOrderDetail', params: { orderSn: order.number } });
  app.stack.back();
  model.openOrder();
  expect(app.stack.top).toMatchObject({ id: 'travelOrderList', params: { type: 10 } });
});

test.each([
  [1, 'unknown'],
  [0, 'unpaid'],
])('a tour that neither server calls paid, after a payment of status %i, is %s', async (payStatus, result) => {
  const app = createTestApp();
  const { id } = app.logIn();
  seedOrders(app.operator.state);
  const { number } = app.operator.state.orders.of(tourOrder, id).find(({ paid, closed }) => !paid && !closed)!;
  app.operator.switches.set(lookup, { refuse: { code: 400, msg: '订单不存在' } });
  const model = new PayStatusModel(app.openScreen('payStatusCallback'), { orderSn: number, openType: 2, payStatus });
  await model.load();
  expect(model.result).toBe(result);
});

test('a payment that the mall has not heard of yet is no failed one', async () => {
  const { app, model, payElsewhere, settled } = await openStatus({ openType: 3, payStatus: 1 });
  expect(model.result).toBe('unknown');
  model.openOrder();
  expect(app.stack.top).toMatchObject({ id: 'orderDetail', params: { orderId: model.orderSn } });
  payElsewhere();
  const announced = jest.fn();
  app.events.on('setLogin', announced);
  app.stack.back();
  await settled();
  expect(model.result).toBe('paid');
  expect(announced).toHaveBeenCalledTimes(1);
});

describe('an unpaid order of a list', () => {
  test('that was paid meanwhile shows its result', async () => {
    const { app, operator, order, payElsewhere } = withOrder();
    const unpaid = new UnpaidOrderPayment(app.openScreen('ShopOrderListPage'));
    payElsewhere();
    await unpaid.start({ orderSn: order.number, money: '49.90' });
    expect(app.stack.top).toMatchObject({ id: 'payStatusCallback', params: { orderSn: order.number } });
    expect(operator.callsTo(repay)).toHaveLength(0);
  });

  test('is paid once', async () => {
    const { app, operator, order } = withOrder();
    const unpaid = new UnpaidOrderPayment(app.openScreen('ShopOrderListPage'));
    const start = () => unpaid.start({ orderSn: order.number, money: '49.90' });
    operator.switches.set(lookup, { offline: true }, { times: 1 });
    await start();
    expect(unpaid.payment.isOpen).toBe(false);
    await start();
    await Promise.all([unpaid.payment.pay(), unpaid.payment.pay()]);
    expect(operator.callsTo(repay).map(({ body }) => body)).toEqual([{ orderNo: order.number, type: 2 }]);
    expect(app.stack.top.id).toBe('payStatusCallback');
  });
});
