import { autorun } from 'mobx';

import { cartOf, removeLines } from '../../../operator/mall/cart';
import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { CartModel } from './CartModel';
import { cartTotal } from './cartTotal';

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
  const ids = () => model.lines.map(({ cartId }) => cartId);
  return { app, model, member, confirm, ids, line: (id: number) => model.lines.find(({ cartId }) => cartId === id)! };
}

const marked = (number: number, price: string) => ({ number, price, isChecked: true });

test.each([
  ['nothing', [], '0.00'],
  ['fractions', [marked(3, '19.9'), marked(1, '0.1')], '59.80'],
  ['a product with binary noise', [marked(3, '0.1')], '0.30'],
  ['a price with a closing zero', [marked(3, '19.90')], '59.70'],
  ['half a cent', [marked(1, '0.125')], '0.13'],
  ['a damaged price', [marked(2, '面议'), marked(1, '5')], '5.00'],
  ['lines without a mark', [marked(1, '5'), { ...marked(9, '9'), isChecked: false }], '5.00'],
])('the total of %s', (_case, lines, total) => expect(cartTotal(lines)).toBe(total));

test('marks and the choice of all follow each other, and only marked lines are settled', async () => {
  const { app, model, line } = await openCart();
  model.settle();
  expect(app.HUD.text).toBe('请选择要支付的商品');
  expect(app.stack.top.id).toBe('shoppingCart');

  const drawn: string[] = [];
  autorun(() => drawn.push(model.totalPrice));
  for (const id of [11, 12, 13]) model.toggle(line(id));
  expect(model.areAllMarked).toBe(true);
  model.toggle(line(13));
  expect(model.areAllMarked).toBe(false);
  expect(model.totalPrice).toBe('151.60');
  expect(drawn.at(-1)).toBe('151.60');

  model.settle();
  expect(app.stack.top).toMatchObject({ id: 'settleAccounts', params: { cartId: '12,11', type: 2 } });
});

test('what was bought is gone when one comes back to the cart, the rest keeps its mark', async () => {
  const { app, model, member, ids, line } = await openCart();
  for (const id of [11, 12]) model.toggle(line(id));
  model.settle();
  removeLines(app.operator.state, member.id, [11]);
  app.stack.back();
  await until(() => ids().length === 2 && line(12).isChecked);
  expect(model.totalPrice).toBe('71.80');
});

test('a list that got lost and is asked for again takes no mark away; the cart anew has none', async () => {
  const { app, model, line } = await openCart();
  model.toggle(line(12));
  app.operator.switches.set('cart/list', { lost: true }, { times: 1 });
  await model.load();
  expect(model.isCutOff).toBe(true);
  await model.load();
  expect(line(12).isChecked).toBe(true);
  await model.begin();
  expect(line(12).isChecked).toBe(false);
});

test('one change of a quantity at a time; a good one marks its line, a refused one says why', async () => {
  const { app, model, line } = await openCart();
  await Promise.all([model.add(line(13)), model.add(line(13)), model.add(line(12))]);
  expect(app.operator.callsTo('cart/update')).toHaveLength(1);
  expect(line(13)).toMatchObject({ number: 2, isChecked: true });
  expect(line(12)).toMatchObject({ number: 2, isChecked: false });

  app.operator.switches.set('cart/update', { refuse: { code: 400, msg: '库存不足' } });
  await model.add(line(13));
  expect([app.HUD.text, line(13).number, model.changing.busy]).toEqual(['库存不足', 2, false]);
});

test('a line that was taken out elsewhere goes when it is changed or deleted here', async () => {
  const { app, model, member, confirm, ids, line } = await openCart();
  removeLines(app.operator.state, member.id, [11, 12]);
  await model.add(line(11));
  expect([app.HUD.text, ids()]).toEqual(['购物车中没有该商品', [13]]);
  removeLines(app.operator.state, member.id, [13]);
  await confirm(model.remove(line(13)));
  expect(ids()).toEqual([]);
});

test.each(['before', 'after'])(
  'a list read %s a change was answered never leaves a piece uncounted or counted twice',
  async (order) => {
    const { app, model, member, line } = await openCart();
    const release = app.operator.switches.hold(order === 'before' ? 'cart/update' : 'cart/list');
    const change = model.add(line(13));
    const load = model.load();
    await (order === 'before' ? load : new Promise(setImmediate));
    release();
    await Promise.all([change, load]);
    await until(() => !model.isRequesting);
    expect(line(13).number).toBe(cartOf(app.operator.state, member.id).find(({ id }) => id === 13)!.number);
  },
);

test('a change whose answer was lost is read from the server', async () => {
  const { app, model, line } = await openCart();
  app.operator.switches.set('cart/update', { lost: true }, { times: 1 });
  await model.add(line(13));
  expect([line(13).number, model.changing.busy]).toEqual([2, false]);
});

test('deletions answered in any order leave the right lines and the right count', async () => {
  const refreshData = jest.fn();
  const { app, model, confirm, ids, line } = await openCart({ refreshData });
  const release = app.operator.switches.hold('cart/delete');
  const first = confirm(model.remove(line(13)));
  await until(() => app.operator.callsTo('cart/delete').length === 1);
  const second = confirm(model.remove(line(11)));
  await second;
  release();
  await first;
  expect(ids()).toEqual([12]);
  expect(app.appStore.shopCarNum).toBe(1);
  expect(refreshData).toHaveBeenCalledTimes(2);
});

test('the question deletes what is marked when it is answered; without a mark, nothing', async () => {
  const { app, model, confirm, ids, line } = await openCart();
  await confirm(model.remove());
  expect(app.operator.callsTo('cart/delete')).toHaveLength(0);

  model.toggle(line(12));
  app.operator.switches.set('cart/delete', { refuse: { code: 400, msg: 'no' } }, { times: 1 });
  await confirm(model.remove());
  expect([ids(), app.HUD.text]).toEqual([[13, 12, 11], 'no']);
  await confirm(model.remove());
  expect(ids()).toEqual([13, 11]);
});

test('a cart whose login has run out asks for it, and keeps its marks for the same member alone', async () => {
  const { app, model, member, ids, line } = await openCart();
  const comeBack = async (mobile: string) => {
    app.operator.switches.set('cart/list', { expire: true }, { times: 1 });
    await model.load();
    await until(() => model.refusal === '请先登录');
    expect(ids()).toEqual([]);
    app.logIn(mobile);
    await until(() => !model.isRequesting);
  };
  model.toggle(line(12));
  await comeBack(member.mobile);
  expect(model.totalPrice).toBe('71.80');
  await comeBack('13800000002');
  await comeBack(member.mobile);
  expect([ids().length, model.totalPrice]).toEqual([3, '0.00']);
});

test('the cart goes with its member, also when its list is still on the way', async () => {
  const { app, model, ids } = await openCart();
  const release = app.operator.switches.hold('cart/list');
  const late = model.load();
  app.logIn('13800000002');
  expect([ids(), app.appStore.shopCarNum]).toEqual([[], 0]);
  release();
  await late;
  await until(() => !model.isRequesting);
  expect(ids()).toEqual([]);
});
