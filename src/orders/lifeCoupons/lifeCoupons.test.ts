import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { LifeCoupons } from './LifeCoupons';

async function setUp(isMember: boolean) {
  const app = createTestApp();
  if (isMember) app.logIn();
  const model = new LifeCoupons(app.openScreen('ReceiveCouponsPage'));
  model.load();
  await until(() => model.coupons.state === 'ready');
  const actions = () => model.coupons.rows.map(({ action }) => action);
  return { ...app, model, actions };
}

test('a coupon is received once, and then leads to its code', async () => {
  const { model, actions, operator, stack } = await setUp(true);
  expect(actions()).toEqual(['code', 'receive', 'gone', 'receive', 'receive']);
  const coupon = model.coupons.rows[1]!;
  await Promise.all([model.press(coupon), model.press(coupon)]);
  expect(actions()[1]).toBe('code');
  expect([operator.callsTo('sendSecooCoupon').length, operator.callsTo('secooCouponList').length]).toEqual([1, 1]);
  await model.press(model.coupons.rows[1]!);
  expect(stack.top).toMatchObject({ id: 'CouponsDetailPage', params: { id: coupon.typeId } });
});

test('after a lost answer the list tells who holds the coupon', async () => {
  const { model, actions, operator } = await setUp(true);
  operator.switches.set('sendSecooCoupon', { lost: true });
  await model.press(model.coupons.rows[1]!);
  expect(actions()[1]).toBe('code');
});

test('visitors see the coupons, and log in to receive one', async () => {
  const { model, actions, operator, stack } = await setUp(false);
  expect(actions()[0]).toBe('receive');
  await model.press(model.coupons.rows[0]!);
  expect([stack.top.id, operator.callsTo('sendSecooCoupon').length]).toEqual(['login', 0]);
});
