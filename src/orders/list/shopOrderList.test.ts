import type { Fault } from '../../../operator/kernel/switches';
import { cancel, confirmReceipt } from '../../../operator/orders/mallOrder';
import { findOrder, ordersOf } from '../../../operator/orders/seeds';
import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { ShopOrderDetailModel } from '../detail/ShopOrderDetailModel';
import { MallOrderState, offeredActions } from '../shared/mallOrderState';
import { ShopOrderListModel } from './ShopOrderListModel';

const receiving = 3;
async function openList(index = 0) {
  const app = createTestApp();
  const member = app.logIn();
  const list = new ShopOrderListModel(app.openScreen('ShopOrderListPage'), index);
  list.start();
  await settled();
  return { app, list, rows: () => list.tabs.orders.rows, member };
}

test.each([
  [MallOrderState.unpaid, ['pay'], ['pay']],
  [MallOrderState.paid, [], []],
  [MallOrderState.cancelled, [], []],
  [MallOrderState.shipped, ['confirmReceipt'], ['redeemCodes', 'confirmReceipt']],
  [MallOrderState.completed, [], ['redeemCodes']],
  [7, [], []],
])('an order in state %i offers %j, and one with codes %j', (orderState, goods, codes) => {
  expect(offeredActions({ orderState, orderType: 1 })).toEqual(goods);
  expect(offeredActions({ orderState, orderType: 6 })).toEqual(codes);
});

test('the rows belong to the open tab, in whatever order the answers come', async () => {
  const { app, list, rows } = await openList();
  expect(rows()).toHaveLength(10);
  const release = app.operator.switches.hold('OrderTypeList');
  void list.tabs.onTabPress(receiving);
  void list.tabs.onTabPress(1);
  expect(list.tabs.orders.isOutdated).toBe(true);
  release();
  await settled();
  expect(list.tabs.currentIndex).toBe(1);
  expect(rows().map((order) => order.orderState)).toEqual([MallOrderState.unpaid]);
});

test.each<[string, Fault[] | 'elsewhere']>([
  ['answered', []],
  ['lost', [{ lost: true }]],
  ['a refusal, as it was confirmed elsewhere', 'elsewhere'],
])('a receipt tapped twice is sent once, and all screens show it when its answer is %s', async (_, faults) => {
  const { app, list, rows, member } = await openList(receiving);
  const [order, other] = rows();
  const openDetail = ({ orderNo }: { orderNo: string }) => {
    const params = { orderSn: orderNo, orderState: receiving, orderType: 1, isNew: true };
    const detail = new ShopOrderDetailModel(app.openScreen('shopOrderDetail'), params);
    detail.start();
    return detail;
  };
  const [detail, otherDetail] = [openDetail(order!), openDetail(other!)];
  await settled();

  if (faults === 'elsewhere') confirmReceipt(findOrder(app.operator.state, order!.orderNo, member.id), app.operator.state);
  else for (const fault of faults) app.operator.switches.set('mallVerifyorder', fault, { times: 1 });
  list.act('confirmReceipt', order!);
  list.act('confirmReceipt', order!);
  await settled();

  expect(app.operator.callsTo('mallVerifyorder')).toHaveLength(1);
  expect(list.tabs.currentIndex).toBe(4);
  expect(rows().map((row) => row.orderNo)).toContain(order!.orderNo);
  expect(detail.orderState).toBe(MallOrderState.completed);
  expect(otherDetail.orderState).toBe(MallOrderState.shipped);
});

test('a receipt that did not reach the mall leaves the order as it was', async () => {
  const { app, list, rows } = await openList(receiving);
  app.operator.switches.set('mallVerifyorder', { offline: true }, { times: 1 });
  const [order] = rows();
  list.act('confirmReceipt', order!);
  await settled();
  expect(list.tabs.currentIndex).toBe(receiving);
  expect(list.receipt.confirming.isBusy(order!.orderNo)).toBe(false);
});

test('an order that was paid elsewhere is not paid again', async () => {
  const { app, list, rows, member } = await openList(1);
  const [order] = rows();
  ordersOf(app.operator.state, member.id);
  app.operator.state.orders.pay(order!.orderNo);
  list.act('pay', order!);
  await settled();
  expect(list.unpaid.payment.isOpen).toBe(false);
  expect(app.routeIds().at(-1)).toBe('payStatusCallback');
});

test('an order that the mall closed meanwhile is no longer offered for payment, wherever it was tapped', async () => {
  const { app, list, rows, member } = await openList(1);
  const { orderNo } = rows()[0]!;
  cancel(findOrder(app.operator.state, orderNo, member.id), app.operator.state);
  list.act('pay', rows()[0]!);
  await settled();
  await list.unpaid.payment.pay();
  expect([app.HUD.text, rows()[0]!.orderState]).toEqual(['订单已关闭', MallOrderState.cancelled]);

  const params = { orderSn: orderNo, orderState: MallOrderState.unpaid, orderType: 1, isNew: true };
  const detail = new ShopOrderDetailModel(app.openScreen('shopOrderDetail'), params);
  await detail.order.load();
  detail.act('pay');
  await settled();
  await detail.unpaid.payment.pay();
  expect([detail.orderState, detail.actions]).toEqual([MallOrderState.cancelled, []]);
});
