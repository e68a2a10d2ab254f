/*
 * Drives the overseas list, detail, party and order models against a test app, without rendering a
 * screen. A model gets its context from `openScreen`, is started by hand, and is then judged by
 * three things: the requests the operator received, the top of the navigation stack, and the
 * orders stored. `launch` and `openForm` build a fresh app on each call, so tests share no orders
 * or switches through them. Answers come later, so a test waits for a loader to settle before it
 * reads a value that depends on one.
 */
import { hotels } from '../../../operator/hotel/catalogue';
import { hotelOrder } from '../../../operator/hotel/hotelOrder';
import { stopClockAt } from '../../../test/clock';
import { newHotelOrders } from '../../../test/hotelOrders';
import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import type { ParamsOf } from '../../core/navigation/routeParams';
import { anyPriceStars } from '../../components/stay/priceStars';
import { bangkok } from '../../hotel/shared/search/hotelCity';
import { OverseasDetailModel } from './OverseasDetailModel';
import { OverseasListModel } from './OverseasListModel';
import { OverseasOrderModel } from './OverseasOrderModel';
import { ageList, readSlots } from './party';
import { PartyModel } from './PartyScreen';

/**
 * Months count from 0 here, so 11 is December and this is noon on 25 December 2026. The fixed
 * dates below stay ahead of it.
 */
const noon = new Date(2026, 11, 25, 12);
stopClockAt(noon);

/**
 * The `!` rests on the catalogue holding this exact name; a renamed hotel would break every test
 * that reads `hotel.id`.
 */
const hotel = hotels.find(({ name }) => name === '湄南河畔云舍度假酒店')!;
/**
 * Nights of the 28th, 29th and 30th; the pay screen is expected to get `nights: 3` from these
 * dates.
 */
const stay = { from: '2026-12-28', to: '2026-12-31' };

function launch(as = '13800000001') {
  const app = createTestApp();
  // An empty `as` skips the login, which is how the list test comes to expect `memberId: 0`.
  if (as) app.logIn(as);
  return app;
}

async function openForm(as?: string) {
  const app = launch(as);
  // The hotel page is put beneath the form, so that the test of the lost room has a page to be led
  // back to.
  app.openScreen('overSeaHotelDetail');
  // With `rpType` 0 the offer is open to everybody; 1 would be for card holders.
  const offer = { productId: `${hotel.id}1-2`, rpType: 0, adults: 2, childAges: '5', cityId: 1 };
  const model = new OverseasOrderModel(app.openScreen('overSeaHotelFillOrder'), {
    hotelId: hotel.id,
    hotelName: hotel.name,
    stay,
    ...offer,
  });
  model.start();
  const settled = () => until(() => !model.quote.busy);
  await settled();
  // `orders` is a function because the list must be read anew after each submit.
  return { ...app, app, model, settled, orders: () => newHotelOrders(app) };
}

test('the list asks with what the home page chose, and for another city with the rest as it was', async () => {
  const { operator, openScreen, stack } = launch('');
  const model = new OverseasListModel(openScreen('overSeaHotelList'), {
    address: bangkok,
    stay,
    priceStars: { ...anyPriceStars, starRate: '5' },
  });
  model.start();
  await until(() => !model.search.pager.refreshing);
  // Reads the latest request at each call, so one helper serves both before and after the change
  // of city.
  const asked = () => operator.callsTo('iNewList').at(-1)?.body;
  expect(asked()).toEqual({
    cityCode: 1,
    arrivalDate: '2026-12-28',
    departureDate: '2026-12-31',
    sort: 'Default',
    keyword: '',
    page: 1,
    starRate: '5',
    lowRate: 0,
    highRate: 10_000_000,
    memberId: 0,
    source: 1,
  });
  model.search.find({ keyword: '云舍' });
  model.chooseCity();
  const { setAddress, openType } = stack.top.params as ParamsOf<'hotelCityList'>;
  // Stands in for a tap in the city list by calling the callback that the route carries. The
  // request that follows must have the new city together with the word and the stars.
  setAddress!({ id: 2, title: '东京', isGat: 2 });
  await until(() => !model.search.pager.refreshing);
  expect([openType, asked()]).toEqual([2, expect.objectContaining({ cityCode: 2, keyword: '云舍', starRate: '5' })]);
});

test('who comes is chosen on a page of its own; the party asks anew, ages stay for the next visit', async () => {
  const { openScreen, operator, stack, HUD } = launch();
  const model = new OverseasDetailModel(openScreen('overSeaHotelDetail'), { hotelId: hotel.id, cityCode: 1, stay });
  await model.start();
  // The tap is made only to catch the params it pushes. The screen is then opened once more to get
  // a context for the `PartyModel`, whose callbacks still reach the detail model.
  const openParty = () => {
    model.onAddChildrenTap();
    const params = stack.top.params as ParamsOf<'overSeaHotelCustomerType'>;
    stack.back();
    return new PartyModel(openScreen('overSeaHotelCustomerType'), params);
  };
  let party = openParty();
  party.chooseAge(0);
  // Index and age agree because index 0 of `ageList` is nobody: `ageList[5]` is the age 5.
  party.pickAge(ageList[5]!);
  party.chooseAge(2);
  party.pickAge(ageList[8]!);
  // Leaves without confirming. The ages must come back all the same, each in its own slot, with
  // the untouched middle one at "0".
  stack.back();
  party = openParty();
  expect(party.childList.map(({ value }) => value)).toEqual(['5', '0', '8']);
  party.change('adultCount', -1);
  // This second step down would leave no adult, so it is refused with a notice and the query
  // further down still says 1.
  party.change('adultCount', -1);
  expect(HUD.text).toBe('至少一个成人');
  party.change('roomNum', 1);
  party.confirm();
  // Right after confirming, the page still shows the offers for the old party, and is marked so
  // until the new answer is in.
  expect(model.page.isOutdated).toBe(true);
  await until(() => !model.page.hotel.busy);
  expect(model.page.isOutdated).toBe(false);
  expect(operator.callsTo('newDetail').at(-1)?.query).toMatchObject({
    cityCode: '1',
    adults: '1',
    childAges: '5,8',
    roomNum: '2',
    source: '1',
  });
  // The second plan is taken because the first is for members, as the next test shows.
  model.book(model.page.hotel.value!.rooms[0]!.plans[1]!);
  expect(stack.top).toMatchObject({
    id: 'overSeaHotelFillOrder',
    params: { adults: 1, childAges: '5,8', hotelName: hotel.name, cityId: 1 },
  });
  stack.back();
  await until(() => !model.page.hotel.busy);
  // From here on the operator refuses the details, so the new party of two adults cannot be
  // priced. The model must fall back to one adult and count its old offers as valid again.
  operator.switches.set('newDetail', { refuse: { code: 500, msg: '服务繁忙' } });
  party = openParty();
  party.change('adultCount', 1);
  party.confirm();
  await until(() => !model.page.hotel.busy);
  expect([model.party.adults, model.page.isOutdated]).toEqual([1, false]);
});

test('a plan for members leads others to the cards', async () => {
  const { openScreen, stack } = launch('13800000002');
  const model = new OverseasDetailModel(openScreen('overSeaHotelDetail'), { hotelId: hotel.id, cityCode: '', stay });
  await model.start();
  // The member is loaded apart from the hotel, and `book` chooses between the cards and the form
  // by what is known of the member.
  await until(() => model.page.member.state === 'ready');
  const [forMembers, forAll] = model.page.hotel.value!.rooms[0]!.plans;
  model.book(forMembers!);
  expect(stack.top.id).toBe('newMemberCard');
  stack.back();
  model.book(forAll!);
  expect(stack.top.id).toBe('overSeaHotelFillOrder');
});

test('an advertisement opens a hotel for this night, and names no city', async () => {
  const { openScreen, operator } = launch('');
  // The stopped clock makes this today, one day before stays abroad begin by default.
  const tonight = { from: '2026-12-25', to: '2026-12-26' };
  const model = new OverseasDetailModel(openScreen('overSeaHotelDetail'), { hotelId: hotel.id, cityCode: '', stay: tonight });
  await model.start();
  const { query } = operator.callsTo('newDetail')[0]!;
  expect(query).toMatchObject({ arrivalDate: tonight.from, departureDate: tonight.to });
  // The key must be absent altogether; an empty city sent along would fail here.
  expect(query).not.toHaveProperty('cityCode');
});

test('the order carries each guest by passport name, and costs what the form shows', async () => {
  const { model, settled, operator, orders, stack } = await openForm();
  // The sign and the digits are dropped, which leaves "XIAO"; the surname was not typed and comes
  // from the member.
  model.form.changeName(0, 'given', 'XIAO满12');
  model.pickCoupon(model.quote.value!.coupons[0]!);
  // A new coupon takes the price away at once, until the new quote arrives.
  expect(model.price).toBeUndefined();
  await settled();
  expect(model.form.guests).toEqual([{ surname: 'LIN', given: 'XIAO' }]);
  // Another number of rooms empties what was typed, so the first guest is the member again: the
  // order below says "LIN,XIAOMAN" and not "LIN,XIAO".
  model.pickRooms(2);
  await settled();
  model.form.changeName(1, 'surname', 'ZHOU');
  model.form.changeName(1, 'given', 'YUAN');
  model.form.changeEmail('xiaoman@example.com');
  const price = Number(model.price);
  // Two submits at the same moment must make one order.
  await Promise.all([model.submit(), model.submit()]);
  expect(operator.callsTo('newCreate').map(({ body }) => body)).toEqual([
    {
      cityId: 1,
      hotelId: hotel.id,
      arrivalDate: stay.from,
      departureDate: stay.to,
      adults: 2,
      childAges: '5',
      productId: `${hotel.id}1-2`,
      customer: ['LIN,XIAOMAN', 'ZHOU,YUAN'],
      arriveTime: '14:00',
      mobile: '13800000001',
      rpType: 0,
      roomNum: 2,
      cid: model.coupon!.cid,
      price,
      email: 'xiaoman@example.com',
      source: 1,
    },
  ]);
  expect(orders()).toMatchObject([
    { amount: price, detail: { product: 'overseas', rooms: 2, linkman: 'LIN XIAOMAN,ZHOU YUAN' } },
  ]);
  expect(stack.top).toMatchObject({ id: 'overSeaHotelPay', params: { ordersn: orders()[0]!.number, nights: 3 } });
});

test('after a lost quote the old price is never ordered', async () => {
  const { model, settled, operator, orders } = await openForm();
  model.form.changeEmail('a@b.com');
  // Fails one request only: the quote for two rooms is lost, and the next one gets through.
  operator.switches.set('newBooking', { offline: true }, { times: 1 });
  model.pickRooms(2);
  await settled();
  // Both guests are filled in, so that nothing but the missing price can hold the order back.
  model.form.changeName(1, 'surname', 'ZHOU');
  model.form.changeName(1, 'given', 'YUAN');
  model.form.changeName(0, 'surname', 'LIN');
  model.form.changeName(0, 'given', 'XIAOMAN');
  expect(model.price).toBeUndefined();
  // Without a price this submit fetches a quote instead of ordering; the member sees the new price
  // before the second submit orders at it.
  await model.submit();
  expect(orders()).toHaveLength(0);
  expect(model.price).toBeDefined();
  await model.submit();
  expect(orders()[0]?.amount).toBe(Number(model.price));
});

test('a room that is gone leads back to the hotel', async () => {
  const { app, model, alerts, operator, orders, routeIds } = await openForm();
  model.form.changeEmail('a@b.com');
  await model.submit();
  const { detail, ...taken } = orders()[0]!;
  // The own order serves as a pattern for one of another member with 99 rooms, which uses up what
  // is left of the offer.
  operator.state.orders.create(hotelOrder, { ...taken, number: undefined, memberId: 10_002, detail: { ...detail, rooms: 99 } });
  app.stack.back();
  // Choosing a coupon asks for a new quote, and that is where the loss of the room comes to light.
  model.pickCoupon(model.quote.value!.coupons[0]!);
  await until(() => alerts.queue.length > 0);
  expect(alerts.queue[0]?.message).toBe('您来晚了，该房间被别人抢走了');
  alerts.queue[0]?.answer(0);
  await until(() => routeIds().at(-1) === 'overSeaHotelDetail');
});

test('what a link makes of the children is read as ages, or as nobody', () => {
  // The number 17 is read as text and found, "18" is past the last age, and the third place was
  // not given at all.
  expect(readSlots([{ value: 17 }, { value: '18' }]).map(({ value }) => value)).toEqual(['17', '0', '0']);
});
