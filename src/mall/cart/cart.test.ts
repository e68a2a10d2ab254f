import { autorun } from 'mobx';

import { cartOf, removeLines } from '../../../operator/mall/cart';
import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { CartModel } from './CartModel';
import { computePrice } from './computePrice';

async function openCart({ refreshData }: { refreshData?: () => void } = {}) {
  const app = createTestApp();
  const member = app.logIn();
  const model = new CartModel(app.openScreen('shoppingCart'), { hideBack: false, refreshData });
  model.start();
  await until(() => !model.isRequesting);
  /** Taps "确定" in the question that the action asks. */
  const confirm = (asking: Promise<void>) => {
    app.alerts.queue[0]!.answer(1);
    return asking;
  };
  const ids = () => model.dataList.map(({ cartId }) => cartId);
  return { app, model, member, confirm, ids, line: (id: number) => model.dataList.find(({ cartId }) => cartId === id)! };
}

const marked = (goodNum: number, vipPric: string) => ({ goodNum, vipPric, isChecked: true });

test.each([
  ['nothing', [], '0.00'],
  ['fractions', [marked(3, '19.9'), marked(1, '0.1')], '59.80'],
  ['a product with binary noise', [marked(3, '0.1')], '0.30'],
  ['a price with a closing zero', [marked(3, '19.90')], '59.70'],
  ['half a cent', [marked(1, '0.125')], '0.13'],
  ['a damaged price', [marked(2, '面议'), marked(1, '5')], '5.00'],
  ['lines without a mark', [marked(1, '5'), { ...marked(9, '9'), isChecked: false }], '5.00'],
])('the total of %s', (_case, lines, total) => expect(computePrice(lines)).toBe(total));

test('marks and the choice of all follow each other, and only marked lines are settled', async () => {
  const { app, model, line } = await openCart();
  model.shopPay();
  expect(app.HUD.text).toBe('请选择要支付的商品');
  expect(app.stack.top.id).toBe('shoppingCart');

  const drawn: string[] = [];
  autorun(() => drawn.push(model.totalPrice));
  for (const id of [11, 12, 13]) model.onItemCheckBoxTap(line(id));
  expect(model.isSelectedAll).toBe(true);
  model.onItemCheckBoxTap(line(13));
  expect(model.isSelectedAll).toBe(false);
  expect(model.totalPrice).toBe('151.60');
  expect(drawn.at(-1)).toBe('151.60');

  model.shopPay();
  expect(app.stack.top).toMatchObject({ id: 'settleAccounts', params: { cartId: '12,11', type: 2 } });
});

test('what was bought is gone when one comes back to the cart, the rest keeps its mark', async () => {
  const { app, model, member, ids, line } = await openCart();
  for (const id of [11, 12]) model.onItemCheckBoxTap(line(id));
  model.shopPay();
  removeLines(app.operator.state, member.id, [11]);
  app.stack.back();
  await until(() => ids().length === 2 && line(12).isChecked);
  expect(model.totalPrice).toBe('71.80');
});

test('one change of a quantity at a time; a good one marks its line, a refused one says why', async () => {
  const { app, model, line } = await openCart();
  await Promise.all([model.onAddTap(line(13)), model.onAddTap(line(13)), model.onAddTap(line(12))]);
  expect(app.operator.callsTo('cart/update')).toHaveLength(1);
  expect(line(13)).toMatchObject({ goodNum: 2, isChecked: true });
  expect(line(12)).toMatchObject({ goodNum: 2, isChecked: false });

  app.operator.switches.set('cart/update', { refuse: { code: 400, msg: '库存不足' } });
  await model.onAddTap(line(13));
  expect([app.HUD.text, line(13).goodNum, model.isChangeNumber]).toEqual(['库存不足', 2, false]);
});

test.each(['before', 'after'])(
  'a list read %s a change was answered never leaves a piece uncounted or counted twice',
  async (order) => {
    const { app, model, member, line } = await openCart();
    const release = app.operator.switches.hold(order === 'before' ? 'cart/update' : 'cart/list');
    const change = model.onAddTap(line(13));
    const load = model.goodsListData();
    await (order === 'before' ? load : new Promise(setImmediate));
    release();
    await Promise.all([change, load]);
    await until(() => !model.isRequesting);
    expect(line(13).goodNum).toBe(cartOf(app.operator.state, member.id).find(({ id }) => id === 13)!.number);
  },
);

test('a change whose answer was lost is read from the server', async () => {
  const { app, model, line } = await openCart();
  app.operator.switches.set('cart/update', { lost: true }, { times: 1 });
  await model.onAddTap(line(13));
  expect([line(13).goodNum, model.isChangeNumber]).toEqual([2, false]);
});

test('deletions answered in any order leave the right lines and the right count', async () => {
  const refreshData = jest.fn();
  const { app, model, confirm, ids, line } = await openCart({ refreshData });
  const release = app.operator.switches.hold('cart/delete');
  const first = confirm(model.onDelateTap(line(13)));
  await until(() => app.operator.callsTo('cart/delete').length === 1);
  const second = confirm(model.onDelateTap(line(11)));
  await second;
  release();
  await first;
  expect(ids()).toEqual([12]);
  expect(app.appStore.shopCarNum).toBe(1);
  expect(refreshData).toHaveBeenCalledTimes(2);
});

test('the question deletes what is marked when it is answered; without a mark, nothing', async () => {
  const { app, model, confirm, ids, line } = await openCart();
  await confirm(model.onDelateTap());
  expect(app.operator.callsTo('cart/delete')).toHaveLength(0);

  model.onItemCheckBoxTap(line(12));
  app.operator.switches.set('cart/delete', { refuse: { code: 400, msg: 'no' } }, { times: 1 });
  await confirm(model.onDelateTap());
  expect([ids(), app.HUD.text]).toEqual([[13, 12, 11], 'no']);
  await confirm(model.onDelateTap());
  expect(ids()).toEqual([13, 11]);
});

test('the cart goes with its member, also when its list is still on the way', async () => {
  const { app, model, ids } = await openCart();
  const release = app.operator.switches.hold('cart/list');
  const late = model.goodsListData();
  app.logIn('13800000002');
  expect([ids(), app.appStore.shopCarNum]).toEqual([[], 0]);
  release();
  await late;
  await until(() => !model.isRequesting);
  expect(ids()).toEqual([]);
});
