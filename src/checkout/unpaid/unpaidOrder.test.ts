/*
 * Runs `UnpaidOrderModel` against a test app with a mall behind it and checks where the member
 * ends up. `openOrder` makes the order, opens the page and waits for the first load; each test
 * then pays, or changes the order behind the model's back, and looks at the top of the stack and
 * at how often an outside page was opened.
 */
import { cancel } from '../../../operator/orders/mallOrder';
import { startGroup } from '../../../test/onSale';
import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { openExternal } from '../../platform/openUrl/openUrl';
import { UnpaidOrderModel } from './UnpaidOrderModel';

// Reports success without opening anything, so a payment can count as launched and the calls can
// be counted.
jest.mock('../../platform/openUrl/openUrl', () => ({ openExternal: jest.fn(async () => true) }));
const open = jest.mocked(openExternal);
beforeEach(() => open.mockClear());

async function openOrder(prepare: (app: ReturnType<typeof createTestApp>, number: string) => void = () => undefined) {
  const app = createTestApp();
  const order = startGroup(app);
  // Runs before the model exists, so a test can decide what the first load will meet.
  prepare(app, order.number);
  const model = new UnpaidOrderModel(app.openScreen('ShopOrderConfirm'), order.number);
  void model.start();
  await settled();
  return { app, order, model };
}

test('two taps pay once, with the order that was there', async () => {
  const { app, order, model } = await openOrder();
  expect(Number(model.order.value?.toPay)).toBe(order.amount);
  // The second call starts before the first has finished, which is the case that the `paying`
  // latch must stop.
  await Promise.all([model.pay(), model.pay()]);
  expect(open).toHaveBeenCalledTimes(1);
  expect(app.stack.top).toMatchObject({ id: 'payStatusCallback', params: { openType: 1, orderSn: order.number } });
});

test('an order paid elsewhere meanwhile shows its result, and is not offered again', async () => {
  const { app, order, model } = await openOrder();
  app.operator.state.orders.pay(order.number);
  await model.pay();
  expect([open.mock.calls.length, app.stack.top.id]).toEqual([0, 'payStatusCallback']);
  // Behind the result lies the order page, but a paid order is over for it and `ask` pops it, so
  // the main page is what remains.
  app.stack.back();
  await settled();
  expect(app.stack.top.id).toBe('mainPage');
});

test('nothing is paid while the order is not known', async () => {
  // The failure holds for one answer, and the load uses it up. `pay` then stops at the missing
  // `order.value`.
  const { app, model } = await openOrder((app) => app.operator.switches.set('mallOrderToPay', { status: 500 }, { times: 1 }));
  await model.pay();
  expect([model.order.state, open.mock.calls.length, app.stack.top.id]).toEqual(['failed', 0, 'ShopOrderConfirm']);
});

// In the 'before' case the first load finds the order closed. In the 'while' case the load
// succeeds, `pay` is refused, and the reload finds it. Both end in the message and the pop of
// `ask`.
test.each(['before', 'while'])('an order that was closed %s the page is open says so and leads back', async (when) => {
  const close = ({ operator: { state } }: ReturnType<typeof createTestApp>, number: string) =>
    cancel(state.orders.find(number) as never, state);
  const { app, model, order } = await openOrder(when === 'before' ? close : undefined);
  if (when === 'while') {
    close(app, order.number);
    await model.pay();
  }
  expect([app.HUD.text, app.stack.top.id]).toEqual(['订单已取消', 'mainPage']);
});
