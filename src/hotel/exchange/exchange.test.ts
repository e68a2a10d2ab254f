/*
 * Runs the voucher exchange through the real model against a test operator, and judges it by the
 * orders made there as well as by what the member sees. setUp opens the form and waits for the
 * vouchers; exchange then plays one whole tap. The cases cover repeated taps, lost answers, a
 * second exchange and refused input.
 */
import { hotels } from '../../../operator/hotel/catalogue';
import { stopClockAt } from '../../../test/clock';
import { newHotelOrders } from '../../../test/hotelOrders';
import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { FreeHotelOrderModel } from './FreeHotelOrderModel';

const day = new Date(2026, 11, 25, 12);
stopClockAt(day);

/**
 * The hotel must take vouchers and have room, or the exchanges below could fail for reasons that
 * the tests are not about.
 */
const hotel = hotels.find(({ takesVouchers, full }) => takesVouchers && !full)!;

async function setUp(as = '13800000001', app = createTestApp(), names = { hotelName: hotel.name, roomName: '标准双床房' }) {
  // A test may pass the result of an earlier setUp as the app. The member is then still logged in,
  // and "as" goes unused.
  if (!app.appStore.isLogin) app.logIn(as);
  const model = new FreeHotelOrderModel(app.openScreen('freeHotelOrder'), {
    hotelId: hotel.id,
    ...names,
    stay: { from: '2026-12-28', to: '2026-12-29' },
  });
  model.start();
  await until(() => model.vouchers.state === 'ready');
  // A function, so that each call reads the orders as they are at that moment.
  const orders = () => newHotelOrders(app);
  // The model and orders come after the spread, so they replace those of an earlier setUp that was
  // passed in.
  return { ...app, model, orders };
}

test('one voucher for one night, whatever is tapped until the orders are open', async () => {
  const { model, orders, HUD, stack } = await setUp();
  const sending = model.submit();
  void model.submit();
  await until(() => HUD.text === '兑换成功');
  void model.submit();
  expect(model.vouchers.value?.count).toBe(1);
  // Timers run on a fake clock. The second must be advanced by hand before the first submit is
  // awaited, or the wait would not end.
  jest.advanceTimersByTime(1000);
  await sending;
  expect(orders()).toHaveLength(1);
  expect(orders()[0]?.detail).toMatchObject({ linkman: '林小满', mobile: '13800000001' });
  expect(stack.top).toMatchObject({ id: 'hotelOrderList', params: { type: 1 } });
});

test.each([
  ['an exchange that was made', { lost: true as const }],
  ['one that never arrived', { offline: true as const }],
])('whoever comes back after a lost answer to %s spends one voucher in all', async (_name, fault) => {
  const first = await setUp();
  // The fault holds for one request, so the next attempt gets a normal answer.
  first.operator.switches.set('hotel/order/free', fault, { times: 1 });
  await first.model.submit();
  first.stack.back();
  // A link names neither hotel nor room.
  const { model, orders, stack, alerts, HUD } = await setUp('', first, { hotelName: '', roomName: '' });
  const again = model.submit();
  await until(() => alerts.queue.length > 0 || HUD.text === '兑换成功');
  // Answer 1 means seeing the order that exists. The optional call covers the run in which success
  // came without a question.
  alerts.queue[0]?.answer(1);
  await until(() => model.vouchers.value?.count === 1);
  jest.advanceTimersByTime(1000);
  await again;
  expect(orders()).toHaveLength(1);
  expect(stack.top.id).toBe('hotelOrderList');
});

/** From the tap until the orders are open, or a question is. */
async function exchange(model: FreeHotelOrderModel) {
  void model.submit();
  await settled();
  jest.advanceTimersByTime(1000);
  await settled();
}

test.each([
  ['a further one', 0, 2],
  ['only to see it', 1, 1],
])('back on the form after an exchange, the member is asked, and may want %s', async (_name, answer, made) => {
  const { model, orders, stack, alerts } = await setUp();
  await exchange(model);
  stack.back();
  await exchange(model);
  expect(orders()).toHaveLength(1);
  alerts.queue[0]!.answer(answer);
  await settled();
  expect(orders()).toHaveLength(made);
  jest.advanceTimersByTime(1000);
  await settled();
  expect(stack.top.id).toBe('hotelOrderList');
});

test("a room for another guest is exchanged, and the first guest's never passes for it", async () => {
  const { model, orders, stack, alerts, operator } = await setUp();
  await exchange(model);
  stack.back();
  model.guests.changeName('周远');
  // The second guest's first try is lost and the next one goes through, which must leave one order
  // for each name and no question.
  operator.switches.set('hotel/order/free', { offline: true }, { times: 1 });
  await exchange(model);
  await exchange(model);
  expect(alerts.queue).toHaveLength(0);
  expect(orders().map(({ detail }) => detail.linkman)).toEqual(expect.arrayContaining(['林小满', '周远']));
});

test.each<[string, string, (model: FreeHotelOrderModel) => void, string]>([
  ['without a voucher', '13800000002', () => undefined, '没有可用的兑换券!'],
  ['without a guest', '13800000001', (model) => model.guests.changeName(''), '请输入联系人!'],
  ['without a phone', '13800000001', (model) => model.guests.changePhone('1380'), '请输入正确格式的手机号!'],
])('nothing is exchanged %s', async (_name, as, spoil, words) => {
  // Each row spoils one condition, and the words in the HUD show which check stopped the submit.
  const { model, orders, HUD } = await setUp(as);
  spoil(model);
  await model.submit();
  expect(HUD.text).toBe(words);
  expect(orders()).toHaveLength(0);
});
