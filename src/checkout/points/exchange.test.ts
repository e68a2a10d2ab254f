import { leftFor, pointsGoods, pointsOrder } from '../../../operator/activities/pointsGoods';
import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { ExchangeModel } from './ExchangeModel';
import { PointsGoodsModel } from './PointsGoodsModel';

/** The goods' page under its confirmation, as a member with coins for two pieces finds them. */
async function openExchange({ mobile = '13800000001', pieces = 2, inventory = 5, limt = 3 } = {}) {
  const app = createTestApp();
  const member = app.logIn(mobile);
  const { state } = app.operator;
  const { goods, coins } = pointsGoods(state)[0]!;
  app.operator.state.members.byId(member.id)!.coins = coins * pieces;
  const goodId = String(goods.id);
  const page = new PointsGoodsModel(app.openScreen('integralMallDetail'), goodId);
  await page.goods.load();
  const reduceCoin = jest.fn();
  const model = new ExchangeModel(app.openScreen('integralMallOrderConfirm'), { goodId, inventory, limt, reduceCoin });
  await model.preview.load();
  const orders = () => state.orders.of(pointsOrder, member.id);
  return { app, coins, goodId, member, model, orders, page, reduceCoin, state };
}

test.each([
  [{ inventory: 5, limt: 2 }, 2, '超出限购数量'],
  [{ inventory: 1, limt: 3 }, 1, '库存不足!!!'],
])('with %j no more than %i can be had', async (bounds, most, toast) => {
  const { app, model } = await openExchange(bounds);
  for (let tap = 0; tap < 4; tap++) model.add();
  expect([model.number, app.HUD.text]).toEqual([most, toast]);
  for (let tap = 0; tap < 4; tap++) model.reduce();
  expect([model.number, app.HUD.text]).toEqual([1, '最少购买数量为1']);
});

test('taps in a row exchange once, and the page is done with it', async () => {
  const { app, coins, member, model, orders, reduceCoin, state } = await openExchange();
  model.add();
  await Promise.all([model.exchange(), model.exchange()]);
  await model.exchange();
  expect(orders().map(({ detail }) => detail.number)).toEqual([2]);
  expect([state.members.byId(member.id)!.coins, app.HUD.text]).toEqual([0, '兑换成功']);
  expect(reduceCoin.mock.calls).toEqual([[coins * 2]]);
  await new Promise((resolve) => setTimeout(resolve, 550));
  expect(app.stack.top).toMatchObject({
    id: 'integralMallOrderDetail',
    params: { orderId: orders()[0]!.number, isFromOrderConfirm: true },
  });
});

test.each([
  [{ pieces: 0 }, 'Dovi币不足!'],
  [{ mobile: '13800000003' }, '请先选择收货地址!'],
])('%j is told before anything is sent', async (who, toast) => {
  const { app, model } = await openExchange(who);
  await model.exchange();
  expect([app.HUD.text, app.operator.callsTo('order/buy').length]).toEqual([toast, 0]);
});

test('an exchange whose answer was lost is found, and told in coins', async () => {
  const { app, coins, model, orders } = await openExchange();
  app.operator.switches.set('order/buy', { lost: true }, { times: 1 });
  await model.exchange();
  const again = model.exchange();
  await settled();
  expect(app.alerts.queue[0]!.message).toContain(`已支付${coins}Dovi币`);
  app.alerts.queue[0]!.answer(1);
  await again;
  expect([orders().length, app.stack.top.id]).toEqual([1, 'integralMallOrderDetail']);
});

test('the goods page says why nothing can be exchanged, and knows the new balance', async () => {
  const { app, coins, goodId, member, page, state } = await openExchange();
  app.stack.back();
  page.exchange();
  const { reduceCoin, limt } = app.stack.top.params as { reduceCoin: (coins: number) => void; limt: number };
  expect(limt).toBe(leftFor(state, member.id, Number(goodId)));
  reduceCoin(coins * 2);
  expect(page.goods.value?.available).toBe(0);
  app.stack.back();
  page.exchange();
  expect(app.HUD.text).toBe('Dovi币余额不足!!!');
  for (const [field, toast] of [
    ['limit', '您已达到最高限购数量'],
    ['inventory', '库存不足'],
  ] as const) {
    page.goods.set({ ...page.goods.value!, [field]: 0 });
    page.exchange();
    expect(app.HUD.text).toBe(toast);
  }
});
