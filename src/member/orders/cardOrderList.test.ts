import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { CardOrderListModel } from './CardOrderListModel';
import { CardOrderModel } from './CardOrderModel';

test('each tab shows its own orders, however late the answer to another comes', async () => {
  const app = createTestApp();
  app.logIn();
  const model = new CardOrderListModel(app.openScreen('orderList'));
  const paid = () => model.tabs.orders.rows.map((order) => order.isPaid);
  await model.tabs.orders.load();
  expect(paid()).toEqual([false, true]);

  const release = app.operator.switches.hold('member/orderList');
  void model.tabs.onTabPress(1);
  void model.tabs.onTabPress(2);
  release();
  await until(() => model.tabs.orders.state !== 'loading');
  await settled();
  expect(paid()).toEqual([true]);
  expect(
    app.operator
      .callsTo('member/orderList')
      .map((call) => call.body.type)
      .sort(),
  ).toEqual([0, 1, 5]);
});

test('an answer without a list is no empty list', async () => {
  const app = createTestApp();
  app.logIn();
  const model = new CardOrderListModel(app.openScreen('orderList'));
  app.operator.switches.set('member/orderList', { refuse: { code: 500, msg: '' } }, { times: 1 });
  await model.tabs.orders.load();
  expect(model.tabs.orders.state).toBe('failed');
});

test('an order of a former member is not left on the page', async () => {
  const app = createTestApp();
  app.logIn();
  const list = new CardOrderListModel(app.openScreen('orderList'));
  list.start();
  await until(() => list.tabs.orders.state !== 'loading');
  const page = new CardOrderModel(app.openScreen('orderDetail'), list.tabs.orders.rows[0]!.orderNo);
  await page.start();
  await until(() => !!page.order.value);
  app.session.logout();
  await settled();
  expect([page.order.value, list.tabs.orders.rows]).toEqual([undefined, []]);
  expect(app.routeIds()).toEqual(['mainPage', 'orderList', 'orderDetail', 'login']);
});
