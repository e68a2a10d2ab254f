import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { CardOrderListModel } from './CardOrderListModel';
import { CardOrderModel } from './CardOrderModel';

test('each tab shows its own orders, however late the answer to another comes', async () => {
  const app = createTestApp();
  app.logIn();
  const model = new CardOrderListModel(app.openScreen('orderList'));
  const paid = () => model.orders.rows.map((order) => order.isPaid);
  await model.orders.load();
  expect(paid()).toEqual([false, true]);

  const release = app.operator.switches.hold('member/orderList');
  model.onTabPress(1);
  model.onTabPress(2);
  release();
  await until(() => model.orders.state !== 'loading');
  await settled();
  expect(paid()).toEqual([true]);
  expect(app.operator.callsTo('member/orderList').map((call) => call.body.type).sort()).toEqual([0, 1, 5]);
});

test('an answer without a list is no empty list', async () => {
  const app = createTestApp();
  app.logIn();
  const model = new CardOrderListModel(app.openScreen('orderList'));
  app.operator.switches.set('member/orderList', { refuse: { code: 500, msg: '' } }, { times: 1 });
  await model.orders.load();
  expect(model.orders.state).toBe('failed');
});

test('an order of a former member is not left on the page', async () => {
  const app = createTestApp();
  app.logIn();
  const list = new CardOrderListModel(app.openScreen('orderList'));
  list.start();
  await until(() => list.orders.state !== 'loading');
  const page = new CardOrderModel(app.openScreen('orderDetail'), list.orders.rows[0]!.orderNo);
  await page.start();
  await until(() => !!page.order.value);
  app.session.logout();
  expect([page.order.value, list.orders.rows]).toEqual([undefined, []]);
  expect(app.routeIds()).toEqual(['mainPage', 'orderList', 'orderDetail', 'login']);
});
