import { ordersOf } from '../../../operator/orders/seeds';
import { cancel, confirmReceipt, phaseOf, type Phase } from '../../../operator/orders/mallOrder';
import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { mallOrderWords } from '../shared/mallOrderState';
import { ShopOrderDetailModel, stateNotGiven } from './ShopOrderDetailModel';

async function open(phase: Phase, orderState: number, type = 1) {
  const app = createTestApp();
  const { state } = app.operator;
  const order = ordersOf(state, app.logIn().id).find((each) => phaseOf(each, state) === phase && each.detail.type === type)!;
  const params = { orderSn: order.number, orderState, orderType: 0, isNew: true };
  const model = new ShopOrderDetailModel(app.openScreen('shopOrderDetail'), params);
  await model.order.load();
  return { app, model, order };
}

test.each<[Phase, number, string, string[]]>([
  ['unpaid', 0, '等待买家付款', ['pay']],
  ['paid', 0, '等待卖家发货', []],
  ['shipped', 0, '卖家已发货', ['confirmReceipt']],
  ['shipped', 1, '卖家已发货', ['confirmReceipt']],
  ['cancelled', 2, '已取消', []],
  ['completed', 4, '交易成功', []],
  ['unpaid', stateNotGiven, '等待买家付款', ['pay']],
  ['paid', stateNotGiven, '等待卖家发货', []],
  ['shipped', stateNotGiven, '卖家已发货', ['confirmReceipt']],
  ['completed', stateNotGiven, '交易成功', []],
  ['cancelled', stateNotGiven, '已取消', []],
])('a %s order that was opened with state %i reads "%s" and offers %j', async (phase, given, title, actions) => {
  const { model } = await open(phase, given);
  expect([mallOrderWords(model.orderState).title, model.actions]).toEqual([title, actions]);
});

test('an order with codes offers them, whoever opened it', async () => {
  const { model } = await open('shipped', stateNotGiven, 6);
  expect(model.actions).toEqual(['redeemCodes', 'confirmReceipt']);
});

test.each([
  ['unpaid', cancel, '已取消'],
  ['shipped', confirmReceipt, '交易成功'],
] as const)('an %s order that ends elsewhere says so when the member looks again', async (phase, end, title) => {
  const { app, model, order } = await open(phase, { unpaid: 0, shipped: 3 }[phase]);
  model.start();
  end(order, app.operator.state);
  app.openScreen();
  app.stack.back();
  await until(() => mallOrderWords(model.orderState).title === title);
});
