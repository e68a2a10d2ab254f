import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { addressBook } from '../../../operator/orders/addresses';
import { addToCart, cartOf } from '../../../operator/mall/cart';
import { catalogue } from '../../../operator/mall/catalogue';
import { cancel, mallOrder } from '../../../operator/orders/mallOrder';
import { openExternal } from '../../platform/openUrl/openUrl';
import { fromWire } from '../../orders/shared/deliveryAddress';
import { PayStatusModel } from '../payStatus/PayStatusModel';
import { mallPurchase, type MallPurchaseParams } from './mallPurchase';
import { SettleModel } from './SettleModel';
import { amountToPay, readPreview } from './settlePreview';

jest.mock('../../platform/openUrl/openUrl', () => ({ openExternal: jest.fn() }));
const open = jest.mocked(openExternal);
beforeEach(() => open.mockReset().mockResolvedValue(true));

const answer = async (app: ReturnType<typeof createTestApp>, index: number, done: Promise<void>) => {
  await until(() => app.alerts.queue.length > 0);
  app.alerts.queue[0]!.answer(index);
  await done;
};

const threeMugs = { type: 1, goodId: '1096', skuId: '109601', productNum: 3, channelId: 0, cartId: '' };

/** The second demo member has one address, one coupon of 20 and no orders yet. */
async function openSettle(params: Partial<MallPurchaseParams> = {}, mobile = '13800000002', app = createTestApp()) {
  const member = app.logIn(mobile);
  const screen = app.openScreen('settleAccounts');
  const model = new SettleModel(screen, mallPurchase(screen, { ...threeMugs, ...params }));
  await model.load();
  const { operator } = app;
  const orders = () => operator.state.orders.of(mallOrder, member.id);
  const pay = async () => {
    model.submit();
    await model.payment.pay();
  };
  /** What a member finds after closing all that was opened over the page. */
  const backToPage = () => app.stack.change(app.stack.routes.slice(0, 2));
  return { app, backToPage, member, model, operator, orders, pay };
}

test.each([
  ['100', '8', '10', '98.00'],
  ['5', '0', '10', '-5.00'],
  [0.3, 0, 0.1, '0.20'],
  ['19.99', '0.01', undefined, '20.00'],
  ['0.125', '0', undefined, '0.13'],
  ['0.1', '0.7', '0.8', '0.00'],
  [undefined, undefined, undefined, '0.00'],
])('%s for the goods, %s freight, a coupon of %s: %s', (actualPrice, totalFreight, amount, expected) => {
  const preview = readPreview({ data: { actualPrice, totalFreight, coupon: [{ amount }] } });
  expect(amountToPay(preview, preview.couponList[0])).toBe(expected);
});

test('what is ordered is what was shown, whatever the coupon', async () => {
  const { model, operator, orders, pay } = await openSettle();
  expect([model.couponText, model.payPrice, model.address.receiverName]).toEqual(['-20', '99.70', '周远']);
  model.toggleCoupon(model.selectedCoupon!);
  expect([model.couponText, model.payPrice]).toEqual(['-0', '119.70']);
  await pay();
  expect(orders().map(({ amount }) => amount)).toEqual([119.7]);
  expect(JSON.stringify(operator.callsTo('createOrderByProduct')[0]!.body)).toBe(
    '{"product_id":"1096","product_sku_id":"109601","uid":10002,"product_num":3,' +
      '"addressIds":"330000-330100-330106-0","addressType":0,"areaId":503,"cid":"","type":1,"version":4,"orderFrom":9}',
  );
});

test('the lines of the cart become one order', async () => {
  const { app, model, operator, pay } = await openSettle({ type: 2, cartId: '13,12' }, '13800000001');
  await pay();
  expect(JSON.stringify(operator.callsTo('createOrderByCart')[0]!.body)).toBe(
    '{"cartId":"13,12","uid":10001,"addressIds":"330000-330100-330106-0","addressType":"0","areaId":501,' +
      `"cid":${model.selectedCoupon!.id},"type":1,"version":4,"orderFrom":9}`,
  );
  expect(app.routeIds()).toEqual(['mainPage', 'settleAccounts', 'payStatusCallback']);
});

test('taps in a row make one order and one payment', async () => {
  const { model, operator, orders } = await openSettle();
  model.submit();
  model.submit();
  await Promise.all([model.payment.pay(), model.payment.pay(), model.submit(), model.payment.pay()]);
  expect(orders()).toHaveLength(1);
  expect(operator.callsTo('newMallPay')).toHaveLength(1);
  expect(open).toHaveBeenCalledTimes(1);
});

test.each([
  ['is refused', { refuse: { code: 400, msg: '' } }],
  ['gets no answer', { lost: true }],
  ['finds no page to open', undefined],
] as const)('a payment that %s is tried again on the same order', async (_, fault) => {
  const { app, model, operator, orders, pay } = await openSettle();
  if (fault) operator.switches.set('newMallPay', fault, { times: 1 });
  else open.mockResolvedValueOnce(false);
  await pay();
  expect(app.HUD.text).toBe('支付失败');
  expect([app.stack.top.id, model.isBusy]).toEqual(['settleAccounts', false]);
  await pay();
  expect(app.stack.top.params).toEqual({ openType: 1, orderSn: orders()[0]!.number });
  expect(orders()).toHaveLength(1);
});

test('who comes back from a payment finds its result, not another payment', async () => {
  const { app, backToPage, model, orders, pay } = await openSettle();
  await pay();
  backToPage();
  model.submit();
  await until(() => app.stack.top.id === 'payStatusCallback');
  expect(model.payment.isOpen).toBe(false);

  backToPage();
  model.onRefresh(fromWire({ ...model.address }));
  expect(model.isBusy).toBe(false);
  model.toggleCoupon(model.selectedCoupon!);
  await answer(app, 0, pay());
  expect(orders().map(({ amount }) => amount)).toEqual([119.7, 99.7]);
});

test('an order that the mall has closed frees the page for a new one', async () => {
  const { app, backToPage, model, orders, pay } = await openSettle();
  await pay();
  cancel(orders()[0]!, app.operator.state);
  backToPage();
  model.submit();
  await until(() => model.payment.isOpen);
  await model.payment.pay();
  expect(app.stack.top.params).toMatchObject({ orderSn: orders()[0]!.number });
  expect(orders()).toHaveLength(2);
});

test('a coupon that a lost order has used is not offered for another one', async () => {
  const { app, model, operator, orders, pay } = await openSettle();
  operator.switches.set('createOrderByProduct', { lost: true }, { times: 1 });
  await pay();
  await answer(app, 0, pay());
  await until(() => model.payPrice === '119.70');
  await pay();
  expect(orders().map(({ amount }) => amount)).toEqual([119.7, 99.7]);
});

test('a price that changed behind the page is told before anything is paid', async () => {
  const { app, model, orders, pay } = await openSettle({ productNum: 1 });
  app.operator.state.get(catalogue).sku(109601).sku.price = 45;
  await answer(app, 0, pay());
  expect([model.payPrice, orders()[0]!.amount, open.mock.calls.length]).toEqual(['49.90', 55, 0]);
  await answer(app, 1, pay());
  expect(orders()).toHaveLength(1);
  expect(app.stack.top).toMatchObject({ id: 'ShopOrderConfirm', params: { orderNo: orders()[0]!.number } });
});

test('the same goods can be bought again once they are paid, from the page that sold them on purpose only', async () => {
  const { app, backToPage, model, orders, pay } = await openSettle({ productNum: 1 });
  await pay();
  app.operator.state.orders.pay(orders()[0]!.number);
  const result = new PayStatusModel(app.openScreen('payStatusCallback'), {
    orderSn: orders()[0]!.number,
    openType: 1,
    payStatus: NaN,
  });
  await result.load();
  backToPage();
  model.submit();
  await until(() => model.payment.isOpen);
  await answer(app, 1, model.payment.pay());
  expect([orders().length, app.stack.top.id]).toEqual([1, 'shopOrderDetail']);
  app.stack.change(app.stack.routes.slice(0, 1));
  const again = await openSettle({ productNum: 1 }, undefined, app);
  await again.pay();
  expect(orders()).toHaveLength(2);
});

test('an order that was paid in another window is no success of the next tap', async () => {
  const { app, operator, orders, pay } = await openSettle();
  open.mockResolvedValueOnce(false);
  await pay();
  operator.state.orders.pay(orders()[0]!.number);
  await answer(app, 1, pay());
  expect([orders().length, app.stack.top.id]).toEqual([1, 'shopOrderDetail']);
  expect(open).toHaveBeenCalledTimes(1);
});

describe('after an order whose answer was lost', () => {
  async function lose(fault: { lost: true } | { offline: true }) {
    const opened = await openSettle({ productNum: 1 });
    opened.operator.switches.set('createOrderByProduct', fault, { times: 1 });
    await opened.pay();
    expect(opened.operator.callsTo('newMallPay')).toHaveLength(0);
    return opened;
  }
  test.each(['the page', 'a page that was opened later', 'the cart'])('%s leads to it', async (from) => {
    const { app, pay, member } = await lose({ lost: true });
    let payAgain = pay;
    if (from !== 'the page') app.stack.back();
    if (from === 'a page that was opened later') payAgain = (await openSettle({ productNum: 1 }, undefined, app)).pay;
    if (from === 'the cart') {
      addToCart(app.operator.state, member.id, 109601, 1);
      const cartId = String(cartOf(app.operator.state, member.id)[0]!.id);
      payAgain = (await openSettle({ type: 2, cartId }, undefined, app)).pay;
    }
    await answer(app, 1, payAgain());
    const [order, ...others] = app.operator.state.orders.of(mallOrder, member.id);
    expect(app.stack.top).toMatchObject({ id: 'ShopOrderConfirm', params: { orderNo: order!.number } });
    expect(others).toEqual([]);
  });

  test('it is not paid twice when it was found in the list and paid there', async () => {
    const { app, orders, pay } = await lose({ lost: true });
    const { number } = orders()[0]!;
    app.operator.state.orders.pay(number);
    await new PayStatusModel(app.openScreen('payStatusCallback'), {
      orderSn: number,
      openType: NaN,
      payStatus: NaN,
    }).load();
    app.stack.back();
    await answer(app, 1, pay());
    expect(app.stack.top.params).toMatchObject({ orderSn: number });
    expect([orders().length, open.mock.calls.length]).toEqual([1, 0]);
  });

  test('a second one is made only on purpose', async () => {
    const { app, orders, pay } = await lose({ lost: true });
    await answer(app, 0, pay());
    expect(orders()).toHaveLength(2);
  });

  test('nothing is asked when it was never made, nothing is done while that is not known', async () => {
    const { app, operator, orders, pay } = await lose({ offline: true });
    operator.switches.set('mallOrderNewList', { offline: true }, { times: 1 });
    await pay();
    expect(orders()).toHaveLength(0);
    await pay();
    expect(app.stack.top.id).toBe('payStatusCallback');
    expect(orders()).toHaveLength(1);
  });
});

test.each(['createOrderByProduct', 'newMallPay'])('whoever leaves during %s is not sent to pay', async (path) => {
  const { app, model, operator, orders } = await openSettle();
  const release = operator.switches.hold(path);
  model.submit();
  const done = model.payment.pay();
  await until(() => operator.callsTo(path).length > 0);
  app.stack.back();
  release();
  await done;
  expect(open).not.toHaveBeenCalled();
  expect(app.routeIds()).toEqual(['mainPage']);
  expect(orders()).toHaveLength(1);
});

test('an address counts once it is priced', async () => {
  const { app, member, model, operator } = await openSettle();
  const other = fromWire({ ...addressBook(operator.state, member.id)[0], address: '别处', addressId: 999 });
  operator.switches.set('getProuctBlanceInfo', { offline: true }, { times: 1 });
  await model.load(other);
  expect([model.address.receiverName, model.address.address === '别处', model.isBusy]).toEqual(['周远', false, false]);
  await model.load(other);
  expect(model.address.address).toBe('别处');
  operator.switches.set('getProuctBlanceInfo', { refuse: { code: 400, msg: '商品库存不足' } });
  await model.load();
  expect([app.HUD.text, app.stack.top.id]).toEqual(['商品库存不足', 'mainPage']);
});

test('without an address nothing is ordered', async () => {
  const { app, model, operator, pay } = await openSettle({}, '13800000003');
  model.submit();
  expect([model.dialog, model.payment.isOpen]).toEqual(['address', false]);
  model.address = fromWire({ mobile: '13800000003' });
  await pay();
  expect(app.HUD.text).toBe('请选择收货地址');
  expect(operator.callsTo('createOrder')).toHaveLength(0);
});

test('whose login expires at the payment goes on with the same order after the next one', async () => {
  const { app, member, model, operator, orders, pay } = await openSettle();
  model.start();
  await settled();
  operator.switches.set('newMallPay', { expire: true }, { times: 1 });
  await pay();
  expect([app.stack.top.id, model.preview, open.mock.calls.length]).toEqual(['login', undefined, 0]);
  app.logIn(member.mobile);
  app.stack.back();
  await pay();
  expect(app.stack.top.params).toEqual({ openType: 1, orderSn: orders()[0]!.number });
  expect(orders().map(({ amount }) => amount)).toEqual([99.7]);
});

test('another member does not find the page of the last one', async () => {
  const { app } = await openSettle();
  const page = app.stack.top;
  app.openScreen('login');
  app.logIn('13800000001');
  expect(app.routeIds()).toContain(page.id);
  expect(app.stack.routes).not.toContain(page);
});

test('a visitor reads that a login is missing, not that the network failed', async () => {
  const app = createTestApp();
  const screen = app.openScreen('settleAccounts');
  const model = new SettleModel(screen, mallPurchase(screen, threeMugs));
  model.start();
  expect([model.refusal, app.stack.top.id]).toEqual(['请先登录', 'login']);
  app.stack.back();
  app.logIn('13800000002');
  await until(() => model.preview !== undefined);
  expect([model.refusal, model.payPrice]).toEqual([undefined, '99.70']);
});
