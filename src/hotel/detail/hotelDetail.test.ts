/*
 * Runs the detail page's model against the test operator with the clock held on 25 December 2026.
 * The tests cover who gets to the order page, when a voucher is accepted, and what happens to the
 * stay when days change, fail to load or have passed. Each starts from setUp, which logs in, opens
 * the pages and waits for hotel and member.
 */
import { hotels } from '../../../operator/hotel/catalogue';
import { stopClockAt } from '../../../test/clock';
import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { HotelDetailModel } from './HotelDetailModel';

/**
 * Noon on 25 December; the dates in the tests below are counted from here.
 */
const day = new Date(2026, 11, 25, 12);
stopClockAt(day);

/**
 * It must take vouchers and have rooms left, or the exchange and booking tests would have nothing
 * to work with.
 */
const hotel = hotels.find(({ takesVouchers, full }) => takesVouchers && !full)!;
const stay = { from: '2026-12-28', to: '2026-12-29' };

/**
 * An empty as stands for a visitor, who is not logged in.
 */
async function setUp({ as = '13800000001', openType = 0, days = stay } = {}) {
  const app = createTestApp();
  if (as) app.logIn(as);
  // Gives the detail page a picker beneath it, which the test of back needs.
  app.openScreen('hotelKeyWord');
  const model = new HotelDetailModel(app.openScreen('hotelDetail'), {
    hotelId: hotel.id,
    stay: days,
    theme: 7,
    openType,
  });
  await model.start();
  // Whether a plan may be booked depends on the member, so the tests wait for it as well.
  await model.page.member.load();
  return { ...app, model, value: model.page.hotel.value! };
}

test('a plan is booked with the room that it belongs to, whichever was opened last', async () => {
  const { model, value, stack } = await setUp();
  // Another room is unfolded and on the sheet, so a booking that took its room from either would
  // fail here.
  model.toggleRoom(2);
  model.showRoom(value.rooms[2]!);
  const [first] = value.rooms;
  model.book(first!, first!.plans[1]!);
  expect(model.sheet).toBeUndefined();
  expect(stack.top).toMatchObject({
    id: 'hotelOrder',
    params: {
      hotelId: hotel.id,
      roomId: first!.roomId,
      ratePlanId: first!.plans[1]!.ratePlanId,
      theme: 7,
      arrivalDate: stay.from,
    },
  });
});

test.each([
  ['a visitor', '', 'open to all', 'login'],
  ['a member without a card', '13800000002', 'for card holders', 'newMemberCard'],
  ['a member without a card', '13800000002', 'open to all', 'hotelOrder'],
  ['a card holder', '13800000001', 'for card holders', 'hotelOrder'],
])('%s (%s) who books a plan %s comes to %s', async (_who, as, plan, expected) => {
  const { model, value, stack } = await setUp({ as });
  const [room] = value.rooms;
  // An rpType of 0 marks a plan open to all. Comparing the two conditions finds such a plan or one
  // for card holders, as the row asks.
  model.book(
    room!,
    room!.plans.find(({ rpType }) => (rpType === 0) === (plan === 'open to all'))!,
  );
  // Moves the fake timers on, so that a page opened by a timer within half a second counts too.
  jest.advanceTimersByTime(500);
  expect(stack.top.id).toBe(expected);
});

test('a voucher is good for one night from three days ahead', async () => {
  const { model, stack, alerts } = await setUp();
  // Answers the alert after each try, so that a refusal does not count for the next one. The stay
  // is set directly, without loading the hotel again.
  const tryWith = (from: string, to: string) => {
    model.page.days.stay = { from, to };
    model.exchange();
    const refused = alerts.queue.length > 0;
    alerts.queue[0]?.answer(0);
    return refused;
  };
  // The 27th is only two days ahead. The second try starts in time but lasts two nights. The third
  // meets both conditions.
  expect(tryWith('2026-12-27', '2026-12-28')).toBe(true);
  expect(tryWith('2026-12-28', '2026-12-30')).toBe(true);
  expect(tryWith('2026-12-28', '2026-12-29')).toBe(false);
  expect(stack.top).toMatchObject({ id: 'freeHotelOrder', params: { hotelName: hotel.name, roomName: '标准双床房' } });
});

test('another stay asks anew; back closes the picker that the hotel was found in', async () => {
  const { model, operator, routeIds } = await setUp({ openType: 1 });
  model.page.days.confirmDate({ from: '2027-01-01', to: '2027-01-03' });
  await model.page.hotel.load();
  expect(operator.callsTo('newDetail').at(-1)?.query).toMatchObject({
    arrivalDate: '2027-01-01',
    departureDate: '2027-01-03',
    source: '1',
  });
  model.back();
  // Two pages are gone, the detail page and the picker beneath it.
  expect(routeIds()).toEqual(['mainPage']);
});

test('days whose rooms do not come give way to those on show', async () => {
  const { model, operator } = await setUp({});
  const { stay } = model.page;
  // Refuses a single request, so the second change of days further down goes through.
  operator.switches.set('newDetail', { refuse: { code: 500, msg: '服务繁忙' } }, { times: 1 });
  model.page.days.confirmDate({ from: '2027-01-01', to: '2027-01-03' });
  expect(model.page.isOutdated).toBe(true);
  await until(() => !model.page.hotel.busy);
  // Waits for the very same stay object that was on show before, not just for equal dates.
  await until(() => model.page.stay === stay);
  expect(model.page.isOutdated).toBe(false);
  model.page.days.confirmDate({ from: '2027-01-02', to: '2027-01-03' });
  await until(() => !model.page.hotel.busy);
  expect(model.page.stay.from).toBe('2027-01-02');
});

test.each([
  [0, '2026-12-25'],
  [2, '2026-12-28'],
])('a link with days that have passed (kind %i) shows the usual stay', async (openType, from) => {
  // The November days are over. An ordinary hotel falls back to today, the 25th, and kind 2 to the
  // 28th, as its rule starts later. The first request already carries the corrected day.
  const { model, operator } = await setUp({ openType, days: { from: '2026-11-01', to: '2026-11-02' } });
  expect(model.page.stay.from).toBe(from);
  expect(operator.callsTo('etail')[0]?.query).toMatchObject({ arrivalDate: from });
});
