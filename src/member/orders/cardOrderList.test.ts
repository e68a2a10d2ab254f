import { createTestApp } from '../../../test/testApp';
import { CardOrderListModel } from './cardOrderListModel';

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
  while (model.orders.state === 'loading') await new Promise(setImmediate);
  await new Promise(setImmediate);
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
