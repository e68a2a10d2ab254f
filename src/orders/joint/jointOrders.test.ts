import { allBargains } from '../../../operator/activities/bargains';
import { startGroup } from '../../../test/onSale';
import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { AllOrdersModel } from '../all/AllOrdersModel';
import { bargainList } from './BargainListScreen';
import { groupBuyList } from './GroupBuyListScreen';
import { readJointOrder } from './jointOrder';
import { jointOrder } from './JointOrderScreen';

test.each([
  [
    [1, 1, 0, 0],
    ['done', 'now', 'next', 'next'],
  ],
  [
    [0, 0],
    ['next', 'next'],
  ],
  [undefined, []],
])('steps %j', (reached, states) => {
  const assembleState = reached?.map((showType) => ({ stateName: '', showType }));
  expect(readJointOrder({ data: { assembleState } }).steps.map(({ state }) => state)).toEqual(states);
});

const [entry] = [{ content: '已发货', msgTime: '10:00' }];
test.each([
  ['followed by messages', { shippingStatus: 1, orderThreePartner: 3, logisticeInfo: [entry] }, '已发货', undefined],
  ['followed, without any', { shippingStatus: 1, orderThreePartner: 3, logisticeInfo: '暂无' }, undefined, undefined],
  ['known by its number', { shippingStatus: 1, orderThreePartner: 1, logisticeNumber: 'SN1' }, undefined, 'SN1'],
  ['not sent yet', { shippingStatus: 0, logisticeNumber: 'SN1', logisticeInfo: [entry] }, undefined, undefined],
])('a parcel %s', (_, data, news, waybill) => {
  const order = readJointOrder({ data });
  expect([order.news?.content, order.waybill]).toEqual([news, waybill]);
});

test('an unpaid group order is paid from its page, and the list knows it afterwards', async () => {
  const app = createTestApp();
  const order = startGroup(app);
  const list = groupBuyList(app.openScreen('PartnerOrderListPage'));
  await list.load();
  const [row] = list.tabs.orders.rows;
  expect(row).toMatchObject({ ordersn: order.number, status: 0 });
  list.openOrder(row!);
  const page = jointOrder(app.openScreen('PartnerOrderDetail'), { ordersn: order.number });
  await page.load();
  page.pay();
  expect(app.stack.top).toMatchObject({ id: 'ShopOrderConfirm', params: { orderNo: order.number } });
  app.operator.state.orders.pay(order.number);
  app.stack.back();
  await settled();
  expect(page.order.value?.state).toBe(1);
  app.stack.change(app.stack.routes.slice(0, 2));
  await settled();
  expect(list.tabs.orders.rows[0]).toMatchObject({ status: 1 });
});

test('a running bargain can be bought, an ended one leads to its order', async () => {
  const app = createTestApp();
  app.logIn();
  const list = bargainList(app.openScreen('BargainOrderListPage'));
  await list.load();
  const [ended, running] = list.tabs.orders.rows;
  expect([ended!.state, running!.state]).toEqual([2, 1]);
  list.pay(running!);
  const { activityId, id } = allBargains(app.operator.state).find((one) => String(one.id) === running!.foundId)!;
  expect(app.stack.top.params).toEqual({ bargainId: String(activityId), foundId: String(id), productNum: 1, type: 1 });
});

test('all orders stand in one list, and their pages learn the right state', async () => {
  const app = createTestApp();
  app.logIn();
  const list = new AllOrdersModel(app.openScreen('addressOrderList'));
  list.start();
  await settled();
  await list.tabs.orders.loadMore();
  const { rows } = list.tabs.orders;
  const first = (state: number) => rows.find(({ orderState }) => orderState === state)!;

  const sent = first(2);
  app.operator.switches.set('mallVerifyorder', { lost: true }, { times: 1 });
  await Promise.all([list.receipt.confirm(sent.orderNo), list.receipt.confirm(sent.orderNo)]);
  expect(app.operator.callsTo('mallVerifyorder')).toHaveLength(1);
  expect(list.tabs.orders.rows.find(({ orderNo }) => orderNo === sent.orderNo)!.orderState).toBe(4);

  list.open(first(3));
  expect(app.stack.top).toMatchObject({ id: 'shopOrderDetail', params: { orderState: 2 } });
  app.stack.back();
  list.open(first(0));
  expect(app.stack.top.id).toBe('ShopOrderConfirm');
});
