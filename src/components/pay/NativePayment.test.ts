import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import type { Outcome } from '../../core/request/reply';
import * as weChat from '../../platform/wechat/wechat';
import { NativePayment } from './NativePayment';

jest.mock('../../platform/wechat/wechat', () => ({ isWeChatInstalled: jest.fn(async () => true), pay: jest.fn() }));
const payByWeChat = jest.mocked(weChat.pay);
beforeEach(() => payByWeChat.mockReset());

const reply = (fields: object): Outcome => ({ kind: 'reply', reply: { code: 200, ...fields } });
const prepared = reply({ data: { getwayBody: { prepayid: 'N1' } } });

function openPayment(settings: Partial<ConstructorParameters<typeof NativePayment>[1]>, app = createTestApp()) {
  const onEnd = jest.fn();
  const payment = new NativePayment(app.openScreen(), { prepare: async () => prepared, onEnd, ...settings });
  return { app, onEnd, payment };
}

test('a payment without an order, whose end is not known, is made again only on purpose', async () => {
  const first = openPayment({ purchase: () => 'voucher 1' });
  payByWeChat.mockRejectedValueOnce(new Error('lost')).mockResolvedValue({ errCode: 0 });
  await first.payment.pay('');
  expect(first.onEnd).toHaveBeenLastCalledWith({ orderSn: '', outcome: 'unknown', paidBefore: false });
  // Also after the page was left.
  const { app, onEnd, payment } = openPayment({ purchase: () => 'voucher 1' }, first.app);
  for (const [answer, payments] of [
    [0, 1],
    [1, 2],
  ] as const) {
    const paying = payment.pay('');
    await until(() => app.alerts.queue.length > 0);
    app.alerts.queue[0]!.answer(answer);
    await paying;
    expect(payByWeChat).toHaveBeenCalledTimes(payments);
  }
  expect(onEnd).toHaveBeenLastCalledWith({ orderSn: '', outcome: 'paid', paidBefore: false });
});

test('an order that the server settles while preparing needs no pay app', async () => {
  const settledReply: Outcome = { kind: 'reply', reply: { code: 0, success: 1 } };
  const { onEnd, payment } = openPayment({ prepare: async () => settledReply, isSettled: ({ success }) => success === 1 });
  await payment.pay('N1');
  expect(payByWeChat).not.toHaveBeenCalled();
  expect(onEnd).toHaveBeenCalledWith({ orderSn: 'N1', outcome: 'paid', paidBefore: false });
});

test.each([
  ['paid elsewhere', reply({ paid: true }), 1],
  ['not readable', { kind: 'none' } as const, 0],
])('an order that is %s is not paid', async (_, order, ends) => {
  const { onEnd, payment } = openPayment({ ask: async () => order, isPaid: ({ paid }) => paid === true });
  await payment.pay('N1');
  await settled();
  expect([payByWeChat.mock.calls.length, onEnd.mock.calls.length, payment.busy]).toEqual([0, ends, false]);
});
