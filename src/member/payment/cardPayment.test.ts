import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import * as alipay from '../../platform/alipay/alipay';
import * as weChat from '../../platform/wechat/wechat';
import { BuyCardModel } from '../buy/BuyCardModel';
import { CardOrderModel } from '../orders/CardOrderModel';

jest.mock('../../platform/wechat/wechat', () => ({ isWeChatInstalled: jest.fn(), pay: jest.fn() }));
jest.mock('../../platform/alipay/alipay', () => ({ pay: jest.fn() }));

const withoutCard = '13800000002';
const payByWeChat = jest.mocked(weChat.pay);
const payByAlipay = jest.mocked(alipay.pay);

beforeEach(() => {
  jest.mocked(weChat.isWeChatInstalled).mockReset().mockResolvedValue(true);
  payByWeChat.mockReset();
  payByAlipay.mockReset();
});

function openPurchase(now?: () => number) {
  const app = createTestApp({ now });
  const member = app.logIn(withoutCard);
  const model = new BuyCardModel(app.openScreen('buyCard'), { cardType: 1, cardId: 1 });
  const orders = () => app.operator.callsTo('card/buy').length;
  const backToPurchase = () => app.stack.change(app.stack.routes.slice(0, 2));
  const result = () => {
    const { id, params } = app.stack.top;
    return id === 'payStatusCallback' ? (params as { payStatus: number; orderSn: string }) : undefined;
  };
  return { app, member, model, orders, backToPurchase, result };
}

/** The payment really went through, whatever the pay app then says. */
const charged = (app: ReturnType<typeof createTestApp>, answer: unknown) => async (request: unknown) => {
  app.operator.state.orders.pay(String((request as { prepayId: unknown }).prepayId));
  return answer;
};

test.each([
  ['WeChat paid', 1, { errCode: 0 }, 1],
  ['WeChat cancelled', 1, { errCode: -2 }, 0],
  ['WeChat failed', 1, { errCode: -1 }, 0],
  ['WeChat unclear', 1, undefined, 0],
  ['Alipay paid', 2, [{ resultStatus: '9000' }], 1],
  ['Alipay cancelled', 2, [{ resultStatus: '6001' }], 0],
  ['Alipay pending', 2, [{ resultStatus: '8000' }], 0],
] as const)('%s', async (_, way, answer, payStatus) => {
  const { app, model, orders, result } = openPurchase();
  const announced = jest.fn();
  app.events.on('setLogin', () => announced(result()));
  payByWeChat.mockResolvedValue(answer);
  payByAlipay.mockResolvedValue(answer);

  model.choose(way);
  await model.onPayTap();

  expect(app.operator.callsTo('card/buy')[0]?.body).toEqual({ payType: way === 1 ? 235 : 2, cardType: 1, type: 1 });
  expect(orders()).toBe(1);
  expect(result()).toEqual({ openType: 3, cardType: 1, payStatus, orderSn: model.orderSn });
  expect(model.showsSuccess).toBe(false);
  app.stack.back();
  expect(model.showsSuccess).toBe(payStatus === 1);
  // The app hears of the card before the result page opens.
  expect(announced.mock.calls).toEqual(payStatus === 1 ? [[undefined]] : []);
});

test('two taps make one order and one payment, and the app knows the new rank', async () => {
  const { app, model, orders } = openPurchase();
  payByWeChat.mockImplementation(charged(app, { errCode: 0 }));
  await Promise.all([model.onPayTap(), model.onPayTap()]);
  expect([orders(), payByWeChat.mock.calls.length]).toEqual([1, 1]);
  await app.appStore.refreshData();
  expect(app.appStore.memberState).toBe(1);
});

test('a payment that the pay app lost sight of counts as paid when the order says so', async () => {
  const { app, model, result } = openPurchase();
  payByWeChat.mockImplementation(charged(app, undefined));
  await model.onPayTap();
  expect(result()?.payStatus).toBe(1);
});

test('another try pays the same order, also from a new screen, and not even that when it was paid meanwhile', async () => {
  const { app, model, orders, backToPurchase } = openPurchase();
  payByWeChat.mockResolvedValue({ errCode: -1 });
  await model.onPayTap();
  const first = model.orderSn;
  backToPurchase();
  await model.onPayTap();
  expect([orders(), payByWeChat.mock.calls.length, model.orderSn]).toEqual([1, 2, first]);

  const again = new BuyCardModel(app.openScreen('buyCard'), { cardType: 1, cardId: 1 });
  app.operator.state.orders.pay(first);
  await again.onPayTap();
  expect(payByWeChat).toHaveBeenCalledTimes(2);
  expect(app.stack.top).toMatchObject({ id: 'orderDetail', params: { orderId: first } });

  const otherCard = new BuyCardModel(app.openScreen('buyCard'), { cardType: 2, cardId: 1 });
  await otherCard.onPayTap();
  expect(orders()).toBe(2);
});

test('an order whose answer was lost is paid without a question, however many tries it takes', async () => {
  const { app, model, orders, backToPurchase } = openPurchase();
  payByWeChat.mockResolvedValue({ errCode: -2 });
  app.operator.switches.set('card/buy', { lost: true }, { times: 1 });
  for (let tap = 0; tap < 3; tap++) {
    await model.onPayTap();
    backToPurchase();
  }
  expect([orders(), payByWeChat.mock.calls.length]).toEqual([1, 2]);
});

test('a paid card is not paid again while the server has yet to hear of it', async () => {
  const { app, model, orders } = openPurchase();
  payByWeChat.mockResolvedValue({ errCode: 0 });
  await model.onPayTap();
  const again = new BuyCardModel(app.openScreen('buyCard'), { cardType: 1, cardId: 1 });
  await again.onPayTap();
  expect([orders(), payByWeChat.mock.calls.length, again.isBought]).toEqual([1, 1, false]);
  expect(app.HUD.text).toBe('该订单已支付，无需重复支付');

  const order = new CardOrderModel(app.openScreen('orderDetail'), model.orderSn);
  await order.start();
  expect(order.isPaid).toBe(true);
});

test('an hour after its payment the same card can be bought again', async () => {
  let time = Date.now();
  const { app, model, orders } = openPurchase(() => time);
  payByWeChat.mockImplementation(charged(app, { errCode: 0 }));
  await model.onPayTap();
  time += 3_600_001;
  await new BuyCardModel(app.openScreen('buyCard'), { cardType: 1, cardId: 1 }).onPayTap();
  expect([orders(), payByWeChat.mock.calls.length]).toEqual([2, 2]);
});

test('an order that was closed makes room for a new one', async () => {
  const { app, model, orders, backToPurchase } = openPurchase();
  payByWeChat.mockResolvedValue({ errCode: -2 });
  await model.onPayTap();
  backToPurchase();
  app.operator.state.orders.find(model.orderSn)!.closed = true;
  await model.onPayTap();
  expect([app.HUD.text, orders()]).toEqual(['订单已关闭', 1]);
  const tap = model.onPayTap();
  await until(() => app.alerts.queue.length > 0);
  app.alerts.queue[0]!.answer(0);
  await tap;
  expect([orders(), payByWeChat.mock.calls.length]).toEqual([2, 2]);
});

test('while the last order cannot be read, nothing is paid', async () => {
  const { app, model, backToPurchase } = openPurchase();
  payByWeChat.mockResolvedValue(undefined);
  await model.onPayTap();
  backToPurchase();
  app.operator.switches.set('member/orderDetail', { offline: true });
  await model.onPayTap();
  expect(payByWeChat).toHaveBeenCalledTimes(1);
  expect(model.payment.busy).toBe(false);
});

test.each([
  ['a refusal', { refuse: { code: 400, msg: '今日已售罄' } }, '今日已售罄'],
  ['a refusal without a word', { refuse: { code: 400, msg: '' } }, '支付失败'],
  ['a dead network', { offline: true }, ''],
] as const)('%s opens no pay app and leaves the button live', async (_, fault, toast) => {
  const { app, model } = openPurchase();
  app.operator.switches.set('card/buy', fault);
  await model.onPayTap();
  expect(payByWeChat).not.toHaveBeenCalled();
  expect([app.HUD.text, model.payment.busy, model.payment.isRequesting]).toEqual([toast, false, false]);
});

test('who leaves before the order is ready is not sent to pay, and finds it on coming back', async () => {
  const { app, model, orders } = openPurchase();
  const release = app.operator.switches.hold('card/buy');
  const tap = model.onPayTap();
  await settled();
  app.stack.back();
  release();
  await tap;
  expect(payByWeChat).not.toHaveBeenCalled();
  await new BuyCardModel(app.openScreen('buyCard'), { cardType: 1, cardId: 1 }).onPayTap();
  expect([orders(), payByWeChat.mock.calls.length]).toEqual([1, 1]);
});

test('without WeChat, or without a login, no order is made', async () => {
  const { app, model, orders } = openPurchase();
  jest.mocked(weChat.isWeChatInstalled).mockResolvedValue(false);
  const tap = model.onPayTap();
  await settled();
  expect(app.alerts.queue[0]?.message).toBe('未安装微信，请选择其他支付方式');
  app.alerts.queue[0]?.answer(0);
  await tap;

  app.session.logout();
  for (const tap of [model.onPayTap, model.chooseOverseas]) {
    await tap();
    expect(app.stack.top).toMatchObject({ id: 'login', scene: 'right' });
    app.stack.back();
  }
  expect(orders()).toBe(0);
});

describe('an open order', () => {
  async function openOrder() {
    const { app, model, backToPurchase } = openPurchase();
    payByWeChat.mockResolvedValueOnce({ errCode: -2 });
    await model.onPayTap();
    backToPurchase();
    const order = new CardOrderModel(app.openScreen('orderDetail'), model.orderSn);
    await order.order.load();
    return { app, order };
  }

  test('stays paid here, even before the server has booked it, or when it cannot be read', async () => {
    const { app, order } = await openOrder();
    expect([order.isPaid, order.statusDesc]).toEqual([false, '待支付']);
    payByWeChat.mockResolvedValue({ errCode: 0 });
    await Promise.all([order.prePay(), order.prePay()]);
    expect(payByWeChat).toHaveBeenCalledTimes(2);
    expect([order.isPaid, order.statusDesc]).toEqual([true, '已支付']);
    app.operator.switches.set('member/orderDetail', { refuse: { code: 500, msg: '' } });
    await order.order.load();
    expect([order.isPaid, order.order.state]).toEqual([true, 'ready']);
  });

  test('that the server has closed meanwhile is offered once more at most', async () => {
    const { app, order } = await openOrder();
    expect(order.canPay).toBe(true);
    app.operator.state.orders.find(order.order.value!.orderNo)!.closed = true;
    await order.prePay();
    await until(() => !order.canPay);
    expect([app.HUD.text, order.statusDesc]).toEqual(['订单已关闭', '已关闭']);
  });

  test('says so when the payment failed', async () => {
    const { app, order } = await openOrder();
    payByWeChat.mockResolvedValue({ errCode: -1 });
    const tap = order.prePay();
    await until(() => app.alerts.queue.length > 0);
    expect(app.alerts.queue[0]?.message).toBe('支付失败');
    app.alerts.queue[0]?.answer(0);
    await tap;
    expect(order.isPaid).toBe(false);
  });
});
