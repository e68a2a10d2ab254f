import { friendCuts, startBargain } from '../../../operator/activities/bargains';
import { friendJoins, findGroup } from '../../../operator/activities/teams';
import { onSale, startGroup } from '../../../test/onSale';
import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { BargainProgressModel } from '../bargain/BargainProgressModel';
import { GroupProgressModel } from '../group/GroupProgressModel';

async function openGroup(app = createTestApp()) {
  const order = startGroup(app);
  const model = new GroupProgressModel(app.openScreen('InitiateGroup'), { ordersn: order.number, type: 1 });
  model.start();
  await settled();
  const comeBack = async () => {
    model.openOrder();
    app.stack.back();
    await settled();
  };
  return { app, order, model, comeBack };
}

test('a group opens before its payment has ended, and follows it from the payment to the last friend', async () => {
  const { app, order, model, comeBack } = await openGroup();
  expect([model.isUnpaid, model.group.value?.status]).toEqual([true, 0]);

  const { state } = app.operator;
  state.orders.pay(order.number);
  await comeBack();
  expect([model.isUnpaid, model.group.value?.status, model.group.value?.goods.joined]).toEqual([false, 1, 1]);
  expect(await app.purchases.wasPaid(order.number)).toBe(true);

  const group = findGroup(state, order.detail.sale!.foundId!)!;
  friendJoins(state, group);
  friendJoins(state, group);
  await comeBack();
  expect(model.group.value).toMatchObject({ status: 2, team: [{ isLeader: true }, { isLeader: false }, { isLeader: false }] });
  const asked = app.operator.callsTo('getOrdersnTeamInfo').length;
  await comeBack();
  expect(app.operator.callsTo('getOrdersnTeamInfo')).toHaveLength(asked);
});

test('an order that cannot be looked up is not called unpaid', async () => {
  const app = createTestApp();
  app.operator.switches.set('getOrderDetail', { status: 500 });
  const { model } = await openGroup(app);
  expect(model.isUnpaid).toBe(false);
});

test.each([
  ['the goods it came from', ['PartnerGoodsDetail', 'PartnerSettleAccounts'], ['mainPage', 'PartnerGoodsDetail']],
  ['the order list', ['PartnerOrderListPage'], ['mainPage', 'PartnerOrderListPage']],
])('the arrow leads back to %s', async (_, before, after) => {
  const app = createTestApp();
  app.logIn();
  before.forEach(app.openScreen);
  const model = new GroupProgressModel(app.openScreen('InitiateGroup'), { ordersn: '1', type: 1 });
  model.goBack();
  await settled();
  expect(app.routeIds()).toEqual(after);
});

test('a bargain is bought at the price that it has reached, and not before it is known', async () => {
  const app = createTestApp();
  const member = app.logIn('13800000002');
  const { activity, skuId } = onSale(app, 'bargain');
  const { state } = app.operator;
  const bargain = startBargain(state, activity, member.id, Number(skuId));
  const id = String(bargain.id);
  const model = new BargainProgressModel(app.openScreen('BargainDetailPage'), { id, address: undefined });
  model.pay();
  expect(app.stack.top.id).toBe('BargainDetailPage');
  model.start();
  friendCuts(state, bargain);
  await settled();
  expect(model.bargain.value).toMatchObject({ friends: '1', cut: bargain.cuts[0]!.amount.toFixed(2) });
  model.pay();
  expect(app.stack.top).toMatchObject({ id: 'BargainSettleAccount', params: { foundId: id, productNum: 1 } });
});
