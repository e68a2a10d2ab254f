/*
 * Tests the hourly list, detail page and order form against a test app with a simulated server,
 * mostly by looking at the requests sent, the orders made and the screen on top of the stack. The
 * clock stands still, so the expected days can be written out. The cases follow a user from search
 * to booking, then cover the two prices, the orders that must not go through and a login that has
 * run out.
 */
import { stopClockAt } from '../../../test/clock';
import { newHotelOrders } from '../../../test/hotelOrders';
import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { beijing } from '../../hotel/shared/search/hotelCity';
import { HourlyDetailModel } from './HourlyDetailScreen';
import { HourlyListModel } from './HourlyListModel';
import { HourlyOrderModel } from './HourlyOrderModel';

/**
 * Months count from 0, so this is noon on 31 December. Tomorrow then falls in a new year, which
 * shows up any mistake in carrying the month or year over.
 */
const newYearsEve = new Date(2026, 11, 31, 12);
stopClockAt(newYearsEve);

/**
 * Serves both to open the form and to check what is sent, so the ids must match a plan that the
 * test server offers.
 */
const room = { hotelId: 2001, roomTypeId: 20011, ratePlanId: '20011-h4', roomId: 20011 };

/**
 * The login comes before the screen opens, so the first quote is already asked for as that member.
 * The wait makes sure that the quote has arrived; orders is a function because it has to be
 * counted after the test has acted.
 */
async function openForm({ as = '13800000001' } = {}) {
  const app = createTestApp();
  app.logIn(as);
  const model = new HourlyOrderModel(app.openScreen('hourHotelOrder'), room, '2027-01-05');
  model.start();
  await until(() => !model.quote.busy);
  return { ...app, model, orders: () => newHotelOrders(app) };
}

test('days are asked for without zeros; the place that is picked becomes the keyword', async () => {
  const { operator, openScreen, stack } = createTestApp();
  const model = new HourlyListModel(openScreen('hotelHourList'), { address: beijing, place: { lat: '', lang: '' } });
  const settled = () => until(() => !model.search.pager.refreshing);
  model.start();
  await settled();
  // Not waited for: the area is picked straight after, and the last request has to carry both the
  // filters and the new keyword.
  model.search.filters.choose({ starRate: '1,4', lowRate: 1000 });
  model.pickArea('商圈', { title: '国贸、CBD' });
  await settled();
  expect(operator.callsTo('hotel/hour').map(({ body }) => body)).toEqual([
    expect.objectContaining({
      cityCode: 1,
      arrivalDate: '2027-1-1',
      page: 1,
      sort: 'Default',
      starRate: '',
      highRate: 10_000_000,
    }),
    expect.anything(),
    expect.objectContaining({ keyword: '国贸、CBD', starRate: '1,4', lowRate: 1000 }),
  ]);
  // The place was given as '', and an empty coordinate must be absent from the body, not sent as
  // ''.
  expect(operator.callsTo('hotel/hour')[0]!.body).not.toHaveProperty('lat');
  model.open(2001);
  expect(stack.top).toMatchObject({ id: 'hourHotelDetail', params: { hotelId: 2001, year: 2027, month: 1, day: 1 } });
});

test('the page books for the day that was chosen on it; a visitor logs in first', async () => {
  const app = createTestApp();
  const model = new HourlyDetailModel(app.openScreen('hourHotelDetail'), 2001, { from: '2027-01-01', to: '2027-01-02' });
  await model.start();
  // A new day makes the page ask again, so the check below looks at the last request. Nobody is
  // logged in yet, hence member 0.
  model.page.days.confirmDate({ from: '2027-01-05', to: '2027-01-06' });
  await until(() => !model.page.hotel.busy);
  expect(app.operator.callsTo('hourDetail').at(-1)?.query).toEqual({ hotelId: '2001', arrivalDate: '2027-1-5', memberId: '0' });
  const [plan] = model.page.hotel.value!.plans;
  model.book(plan!);
  expect(app.stack.top.id).toBe('login');
  app.stack.back();
  app.logIn('13800000001');
  // The second press is needed because the first one only led to the login and did not keep the
  // plan.
  model.book(plan!);
  expect(app.stack.top).toMatchObject({ id: 'hourHotelOrder', params: { ...room, arrivalDate: '2027-1-5', month: 1, day: 5 } });
});

test.each([
  ['a card holder pays the price for members', '13800000001', 'vipPrice' as const],
  ['everybody else pays the full price', '13800000002', 'orgTotalRate' as const],
])('%s, for each room', async (_name, as, price) => {
  const { model, orders, operator, stack } = await openForm({ as });
  // Taken from the quote rather than written out, so the test holds whatever the room costs.
  const unit = Number(model.quote.value!.plan[price]);
  model.pickRooms(2);
  // Index 1 is the second guest, who is needed because two rooms were picked just before.
  model.guests.changeName('陈安', 1);
  model.pickTime({ time: '12:00', msg: '' });
  await model.submit();
  const { name, mobile } = model.guests.member;
  expect(operator.callsTo('hourCreate')[0]?.body).toEqual({
    ...room,
    arrivalDate: '2027-1-5',
    roomNum: 2,
    linkman: `${name},陈安`,
    arriveTime: '12:00',
    mobile,
    price: unit,
    token: expect.any(String),
  });
  // The request names the price of one room, but the order has to come to twice that for two
  // rooms.
  expect(orders()).toMatchObject([{ amount: unit * 2, detail: { product: 'hour', arrival: '2027-01-05', rooms: 2 } }]);
  expect(stack.top).toMatchObject({
    id: 'hotelOrderPay',
    params: { price: String(unit * 2), month: 1, day: 5, stayHour: '4', rules: '' },
  });
  expect(stack.top.params).not.toHaveProperty('type');
});

test('without a price, or without a guest for each room, nothing is ordered', async () => {
  const { model, HUD, orders, operator } = await openForm();
  // Two rooms with one named guest: the form's own check stops the order.
  model.pickRooms(2);
  await model.submit();
  expect(HUD.text).toBe('请输入联系人!');
  operator.switches.set('hourBooking', { refuse: { code: 400, msg: '该钟点房已售罄' } }, { times: 1 });
  // The reset drops the first quote, so the refusal leaves no price with which submit could still
  // order.
  model.quote.reset();
  await model.quote.load();
  expect(model.quote.refusal).toBe('该钟点房已售罄');
  await model.submit();
  expect(orders()).toHaveLength(0);
});

test('a booking server that wants a new login gets it, and then offers the room', async () => {
  const { model, logIn, operator, stack } = await openForm();
  // Refused just once, so the next request succeeds. After the login the test does not load again
  // itself; the price has to come from the quote renewing on its own.
  operator.switches.set('hourBooking', { refuse: { code: 32_009_001, msg: '请重新登录' } }, { times: 1 });
  model.quote.reset();
  await model.quote.load();
  expect(stack.top.id).toBe('login');
  logIn('13800000001');
  await until(() => model.price !== undefined);
});
