/*
 * Runs the hotel order model in a test app and checks what reaches the operator, what the user is
 * told and which screen ends on top. setUp logs a member in, builds the room, starts the model and
 * waits until the quote is no longer busy; a test then changes the form, the quote or the clock
 * and looks at the orders made. Dates are literal, so the clock is stopped before the stay begins.
 */
import { hotels } from '../../../operator/hotel/catalogue';
import { nightsOf } from '../../../operator/hotel/prices';
import { allotment, roomsOf } from '../../../operator/hotel/rooms';
import { stopClockAt } from '../../../test/clock';
import { newHotelOrders } from '../../../test/hotelOrders';
import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { noCoupon } from './bookingQuote';
import { HotelOrderModel } from './HotelOrderModel';

/**
 * Months count from zero in Date, so 11 is December: the clock stands at noon on the 25th, three
 * days before arrival.
 */
const noon = new Date(2026, 11, 25, 12);
stopClockAt(noon);
const stay = { from: '2026-12-28', to: '2026-12-30' };
/** One with rooms enough for a family. */
const hotel = hotels.find((one) => {
  // Only the first room type of a hotel is looked at. It needs more than 2 rooms on each night of
  // the stay, because one test books three.
  const [room] = roomsOf(one);
  return one.stars > 3 && nightsOf(stay.from, stay.to).every((night) => allotment(room!, night) > 2);
})!;
const full = hotels.find((one) => one.full)!;

/** The plan with the member price, unless another is asked for. */
async function setUp({ as = '13800000001', hotelId = hotel.id, plan = 1, isSam = false } = {}) {
  const app = createTestApp();
  app.logIn(as);
  // The ids follow one pattern: hotel 12 gives room 121, and its plan 2 is '121-2'. The test that
  // switches plans builds ratePlanId the same way, so both must change together.
  const roomId = hotelId * 10 + 1;
  const room = {
    roomId,
    roomTypeId: roomId,
    ratePlanId: `${roomId}-${plan}`,
    isFree: 0,
    sourceType: 1,
    rpType: plan === 1 ? 1 : 0,
    theme: 10_001,
  };
  const model = new HotelOrderModel(app.openScreen('hotelOrder'), { hotelId, stay, isSam, room });
  // The promise is handed out, not awaited: setUp waits only for the quote, so other work of start
  // may still be running when a test begins.
  const started = model.start();
  await until(() => !model.quote.busy);
  const orders = () => newHotelOrders(app);
  return { ...app, model, started, orders };
}

test.each([
  ['with the member price', { plan: 1 }],
  ['with an ordinary price', { plan: 2 }],
  ['by a member without a card', { plan: 2, as: '13800000002' }],
  ['of the recommended room', { isSam: true }],
])('what the form shows is what the order asks: a booking %s', async (_name, options) => {
  const { model, orders, stack } = await setUp(options);
  // The second room needs a guest of its own, at index 1. Without that name submit would send
  // nothing, as a later test shows.
  model.pickRooms(2);
  model.guests.changeName('周知远', 1);
  // The sums are read before submitting, so the order is compared with what the form showed. The
  // form counts in hundredths: a total of 25900 must become 259 in the order and '259' on the pay
  // page.
  const { total, charge, saved } = model.costs.price!;
  await model.submit();
  const [order] = orders();
  expect(order?.amount).toBe(total / 100);
  expect(order?.detail.total).toBe(charge / 100);
  expect(stack.top).toMatchObject({ id: 'hotelOrderPay', params: { orderSn: order?.number, price: String(total / 100) } });
  const { currentCoupon, discount, totalDiscountPrice } = stack.top.params as never as Record<
    string,
    { amount: string } & string
  >;
  // The three reductions on the pay page must add up to what the form called saved: 2000 there has
  // to arrive as parts such as 5, 5 and 10.
  expect(Number(currentCoupon!.amount) + Number(discount) + Number(totalDiscountPrice)).toBe(saved / 100);
});

test('the creation carries guests in the order of their rooms, the coupon and the invoice', async () => {
  const { model, operator, stack } = await setUp();
  model.chooseInvoice();
  // The invoice screen gets its answer function through the route params. The test calls it as
  // that screen would, then goes back to the form.
  const { done } = stack.top.params as never as { done: (isUse: boolean, invoice: object) => void };
  done(true, { id: 3, titleType: 1, title: '云舍科技', number: '91330000', email: 'a@b.com', content: '住宿费' });
  stack.back();
  model.pickRooms(3);
  model.guests.changeName('周知远', 1);
  // The leading blank is still there in linkman below: names are joined with commas as they were
  // typed.
  model.guests.changeName(' 陈安', 2);
  // The last entry of the list is the one that uses no coupon, hence the cid of 0 in the body.
  model.pickCoupon(model.costs.coupons.at(-1)!);
  await model.submit();
  expect(operator.callsTo('newCreate')[0]?.body).toMatchObject({
    isUse: 1,
    title: '云舍科技',
    hotelId: hotel.id,
    arrivalDate: stay.from,
    roomNum: 3,
    linkman: '林小满,周知远, 陈安',
    arriveTime: '17:30',
    mobile: '13800000001',
    cid: 0,
    rpType: 1,
    theme: 10_001,
    version: 1,
    source: 1,
  });
});

test('two taps, and another try after coming back, make one order', async () => {
  const { model, orders, stack } = await setUp();
  // Both calls start before either has finished, so the second has to be caught while the first is
  // still running. The third, after going back, must lead to the same order.
  await Promise.all([model.submit(), model.submit()]);
  stack.back();
  await model.submit();
  expect(orders()).toHaveLength(1);
  expect(stack.top.id).toBe('hotelOrderPay');
});

test.each<[string, (model: HotelOrderModel) => void, object]>([
  ['one room more', (model) => (model.pickRooms(2), model.guests.changeName('周知远', 1)), { rooms: 2 }],
  ['another guest', (model) => model.guests.changeName('周知远'), { rooms: 1, linkman: '周知远' }],
])('%s is another booking, and the pay page shows that one', async (_name, change, booked) => {
  const { model, orders, stack } = await setUp();
  await model.submit();
  stack.back();
  await until(() => !model.quote.busy);
  change(model);
  await model.submit();
  expect(orders()).toHaveLength(2);
  // The newest order comes first, so this is the one made after the change.
  const [order] = orders();
  expect(order!.detail).toMatchObject(booked);
  expect(stack.top).toMatchObject({ id: 'hotelOrderPay', params: { orderSn: order!.number, price: String(order!.amount) } });
});

test('another plan of the same room is another purchase; an earlier order is only called the same when it is', async () => {
  const { alerts, model, openScreen, operator, orders, stack } = await setUp();
  const submit = async (plan: number, phone = '13800000001') => {
    // Cutting the stack to its first screen and building a new model each round means that an
    // earlier order has to be recognised without the help of the model that made it.
    stack.change(stack.routes.slice(0, 1));
    const room = { ...model.params.room, ratePlanId: `${hotel.id * 10 + 1}-${plan}` };
    const page = new HotelOrderModel(openScreen('hotelOrder'), { ...model.params, room });
    await page.start();
    page.pickCoupon(page.costs.coupons.at(-1) ?? noCoupon);
    page.guests.changePhone(phone);
    // Submit may stop to wait for an answer, so awaiting it here could hang. The wait ends when
    // the booking is no longer busy or a question stands in the queue.
    void page.submit();
    await until(() => !page.booking.busy || alerts.queue.length > 0);
    const [question] = alerts.queue;
    question?.answer(-1);
    await settled();
    return question?.message;
  };
  // The first attempt at plan 2 is made to fail once. After it, plan 3 and plan 2 go through
  // without a question, which makes 2 orders. Plan 2 again is called the same, and with another
  // phone partly different; answering -1 adds no third order either time.
  operator.switches.set('newCreate', { offline: true }, { times: 1 });
  await submit(2);
  for (const plan of [3, 2]) expect(await submit(plan)).toBeUndefined();
  expect(orders()).toHaveLength(2);
  expect(await submit(2)).toContain('内容相同');
  expect(await submit(2, '13900000009')).toContain('部分信息与本次不同');
  expect(orders()).toHaveLength(2);
});

test('who has ordered the last room gets to that order, not to a full house', async () => {
  const { model, operator, orders, stack } = await setUp();
  await model.submit();
  stack.back();
  await until(() => !model.quote.busy);
  // The quote now says that no room is left. As this form has made an order already, it must not
  // be covered by the sold-out notice.
  model.quote.set({ ...model.quote.value!, isCanBooking: false, amount: 0 });
  expect(model.isShowSellOut).toBe(false);
  const { number } = orders()[0]!;
  // The stored order is given the total that the form shows now, so the two agree on the price and
  // the next submit can lead back to it.
  operator.state.orders.find(number)!.amount = model.costs.price!.total / 100;
  await model.submit();
  expect([orders().length, stack.top.id]).toEqual([1, 'hotelOrderPay']);
});

test.each<[string, (model: HotelOrderModel) => void, string]>([
  ['a guest is missing', (model) => model.pickRooms(2), '请输入联系人!'],
  ['the first guest is blank', (model) => model.guests.changeName('  '), '请输入联系人!'],
  ['the phone is none', (model) => model.guests.changePhone('12800000001'), '请输入正确格式的手机号!'],
  [
    'there are fewer rooms',
    (model) => {
      // All the names are filled in so that the missing-guest complaint cannot come before the one
      // about rooms left. The first guest has a name already, so filling starts at index 1.
      model.pickRooms(10);
      model.guests.linkManList.forEach((_name, index) => model.guests.changeName('周远', index + 1));
    },
    '当前房型库存剩余',
  ],
])('nothing is sent while %s', async (_name, spoil, words) => {
  const { model, HUD, orders } = await setUp();
  spoil(model);
  await model.submit();
  expect(HUD.text).toContain(words);
  expect(orders()).toHaveLength(0);
});

test('a full house is told at once, and a quote without a price is never ordered', async () => {
  const { model, routeIds } = await setUp({ hotelId: full.id });
  expect(model.isShowSellOut).toBe(true);
  model.leave();
  expect(routeIds()).toEqual(['mainPage']);

  const other = await setUp();
  // An undefined nightly is what readQuote gives for a reply without a plan. The hotel used here
  // has one, so it is taken away by hand.
  other.model.quote.set({ ...other.model.quote.value!, nightly: undefined });
  await other.model.submit();
  expect(other.HUD.text).toBe('该房型暂不可预定，请选择其它房型');
  expect(other.orders()).toHaveLength(0);
});

test('a form that was left open books no night that is over', async () => {
  const { model, orders, HUD } = await setUp();
  // The clock moves to the morning of the 29th, a day after arrival. The date has to be checked
  // when submitting, as it was still good when the form opened.
  jest.setSystemTime(new Date(2026, 11, 29, 7));
  await model.submit();
  expect([HUD.text, orders()]).toEqual(['入住日期已过，请重新选择', []]);
});

test('the daily discount counts once a day', async () => {
  const { model, openScreen } = await setUp();
  expect(model.costs.reductions.at(-1)).toEqual({ label: '下单立减', amount: 3000 });
  await model.submit();
  // A second form with the same params gets a fresh quote after the first order has used up the
  // day's allowance, so its instant discount must be 0.
  const next = new HotelOrderModel(openScreen('hotelOrder'), model.params);
  void next.start();
  await settled();
  expect(next.quote.value?.hasAllowance).toBe(false);
  expect(next.costs.price?.instant).toBe(0);
});

test('whose login has lapsed finds the form as it was', async () => {
  const { model, logIn, stack, session } = await setUp();
  model.guests.changeName('周知远');
  model.guests.changePhone('13900000009');
  model.pickCoupon(model.costs.coupons.at(-1)!);
  model.chooseInvoice();
  (stack.top.params as never as { done: (isUse: boolean, invoice: object) => void }).done(true, { title: '云舍科技' });
  session.logout();
  logIn();
  // The quote brings a name and a phone of its own, so loading it again after the login must not
  // overwrite what was typed.
  await until(() => model.quote.state === 'ready');
  expect(model.guests).toMatchObject({ phone: '13900000009', linkName: '周知远' });
  expect(model.invoice).toEqual({ title: '云舍科技' });
});
