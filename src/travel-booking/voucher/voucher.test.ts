/*
 * Runs VoucherModel in a test app with the Alipay call mocked, and compares its fields with the
 * orders the operator holds. open logs in, starts a model and waits until it can pay; ends sets
 * what Alipay will answer. A test that gets as far as Alipay has to call ends first.
 */
import { voucherOrder } from '../../../operator/travel-booking/voucherEndpoints';
import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import * as alipay from '../../platform/alipay/alipay';
import { VoucherModel } from './VoucherModel';

jest.mock('../../platform/alipay/alipay', () => ({ pay: jest.fn() }));
/**
 * In the tests below '9000' ends as paid and '6001' as cancelled.
 */
const ends = (resultStatus: string) => jest.mocked(alipay.pay).mockResolvedValue([{ resultStatus }]);
// A reset drops the prepared answer as well as the counted calls, so each test starts from zero
// calls.
beforeEach(() => jest.mocked(alipay.pay).mockReset());
afterEach(() => jest.useRealTimers());

async function open() {
  const app = createTestApp();
  const { id } = app.logIn();
  const model = new VoucherModel(app.openScreen('LineExchangePage'), 1010);
  model.start();
  // start awaits neither of its two requests, so both are waited for here. Without WeChat the
  // payment goes to the mocked Alipay.
  await until(() => model.offer.state === 'ready' && !model.payment.hasWeChat);
  return { ...app, model, orders: () => app.operator.state.orders.of(voucherOrder, id) };
}

test('who pays again is asked whether they want another one, and is told of no success before', async () => {
  const { alerts, model, operator, orders, stack } = await open();
  ends('9000');
  const again = async (answer: number) => {
    // Not awaited yet: pay hangs on the question until it is answered further down.
    const paying = model.pay();
    await until(() => alerts.queue.length > 0);
    expect([model.isShowSuccess, jest.mocked(alipay.pay).mock.calls.length]).toEqual([false, 1]);
    alerts.queue[0]!.answer(answer);
    await paying;
  };
  await model.pay();
  expect(model.isShowSuccess).toBe(true);
  // The mocked Alipay tells the operator nothing, so the order is marked as paid there by hand.
  operator.state.orders.pay(orders()[0]!.number);
  model.toVouchers();
  stack.back();

  await again(1);
  expect([orders().length, stack.top.id]).toEqual([1, 'cardVoucher']);
  stack.back();
  await again(0);
  expect([orders().length, model.isShowSuccess]).toEqual([2, true]);
});

test('a payment that was cancelled can be made at once, and buys one voucher', async () => {
  const { HUD, model, orders } = await open();
  ends('6001');
  await model.pay();
  expect([HUD.text, model.isShowSuccess]).toEqual(['支付失败,请重新支付', false]);
  ends('9000');
  await model.pay();
  expect([orders().length, model.isShowSuccess]).toEqual([1, true]);
});

test('a refusal is shown for three seconds, counted anew each time', async () => {
  const { model, operator } = await open();
  // The listed functions stay real so that promises can still settle while the countdown stands
  // still.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  operator.switches.set('exchangeCouponv2', { refuse: { code: 400, msg: '该线路已停止兑换' } });
  // The first round closes by hand with one second left, the second lets the last tick do it. That
  // the second starts at 3 again shows the count is not carried over.
  for (const close of [model.closeFailure, () => jest.advanceTimersByTime(1000)]) {
    await model.pay();
    await settled();
    expect([model.failure, model.secondsLeft]).toEqual(['该线路已停止兑换', 3]);
    jest.advanceTimersByTime(2000);
    expect([model.failure, model.secondsLeft]).toEqual(['该线路已停止兑换', 1]);
    close();
    expect(model.failure).toBe('');
  }
  expect(alipay.pay).not.toHaveBeenCalled();
});
