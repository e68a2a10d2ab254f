/** @jest-environment node */
import { createOperator } from '../createOperator';
import { fetchFrom } from '../inProcess';
import { hotels } from './catalogue';

/**
 * Months count from 0, so 11 is December. Noon lies before the 18:00 limit for cancelling, and the
 * 25th is exactly three days before the arrival below, which the voucher test depends on.
 */
const noon = new Date(2026, 11, 25, 12).getTime();
/**
 * Two nights, the 28th and 29th, since the day of departure isn't slept. Sums over a stay below
 * therefore use twice the nightly price.
 */
const stay = { arrivalDate: '2026-12-28', departureDate: '2026-12-30' };

/**
 * Makes a new operator on every call, with a clock that stands still at now, and returns helpers
 * bound to it. Tests that need another hour pass their own time.
 */
function setUp(memberId = 10_001, now = noon) {
  const op = createOperator({ now: () => now });
  const token = op.state.members.issueToken(op.state.members.byId(memberId)!);
  const authorization = `Bearer ${memberId}.1760000000000.${token}`;
  // A body turns the request into a POST. The reply is parsed whatever its status, so refusals are
  // checked by the code inside the JSON.
  const ask = async (path: string, body?: object) => {
    const init = { method: body ? 'POST' : 'GET', headers: { authorization }, body: body && JSON.stringify(body) };
    return (await fetchFrom(op)(`http://localhost:8090/${path}`, init)).json();
  };
  // The query is spread last, so a test can replace the city, the dates or the page.
  const search = (query: object) => ask('hotel/app/v1/hotel/list', { cityCode: 1, ...stay, page: 1, ...query });
  // Found by name, so renaming this hotel in the seeds breaks the tests that use it.
  const hotel = hotels.find(({ name }) => name === '王府井云舍酒店')!;
  const detail = async () =>
    (
      await ask(
        `hotel/app/v1/hotel/newDetail?hotelId=${hotel.id}&arrivalDate=${stay.arrivalDate}&departureDate=${stay.departureDate}`,
      )
    ).data;
  const booking = (plan: { roomTypeId: number; ratePlanId: string }) => ({ hotelId: hotel.id, ...stay, ...plan });
  return { op, ask, search, detail, booking, hotel };
}

test('enough hotels of every kind, none without a price', () => {
  expect(hotels.length).toBeGreaterThanOrEqual(60);
  // A Set drops repeats, so equal sizes prove that no id occurs twice.
  expect(new Set(hotels.map(({ id }) => id)).size).toBe(hotels.length);
  expect(hotels.every(({ price }) => price > 100)).toBe(true);
});

test.each<[string, object, (row: { lowRate: number; starRate: string; businessZone: string; name: string }) => boolean]>([
  ['price', { lowRate: 300, highRate: 450 }, ({ lowRate }) => lowRate >= 300 && lowRate <= 450],
  ['stars', { starRate: '1,5' }, ({ starRate }) => ['经济', '五星豪华'].includes(starRate)],
  ['a place', { keyword: '故宫博物院' }, ({ businessZone }) => businessZone === '王府井、东单'],
  ['a station', { keyword: '五道口' }, ({ businessZone }) => businessZone === '中关村、五道口'],
  ['a brand', { keyword: '驿光' }, ({ name }) => name.includes('驿光')],
])('the list filters by %s', async (_name, query, fits) => {
  const { list } = await setUp().search(query);
  // Without this check an empty list would pass, because every is true when there is nothing to
  // test.
  expect(list.length).toBeGreaterThan(0);
  expect(list.every(fits)).toBe(true);
});

test('the list sorts, pages and ends', async () => {
  const { search } = setUp();
  // Pages are flattened in the order asked for, so the sort is checked across page borders as
  // well.
  const pages = await Promise.all([1, 2, 3].map((page) => search({ sort: 'RateDesc', page })));
  const rates = pages.flatMap(({ list }) => list.map(({ lowRate }: { lowRate: number }) => lowRate));
  expect(pages[0].totalPage).toBe(3);
  // The copy is needed because sort works in place and would otherwise reorder the very array
  // under test.
  expect(rates).toEqual([...rates].sort((a, b) => b - a));
  // Together the pages must hold as many rows as 北京 has hotels; a row lost at a page border would
  // show here.
  expect(rates).toHaveLength(hotels.filter(({ city }) => city.title === '北京').length);
  // No match comes back as code 400 with a message, not as an empty list.
  expect(await search({ keyword: '火星' })).toMatchObject({ code: 400, msg: '暂无酒店' });
});

test('the list promises what the cheapest room costs its reader', async () => {
  const { search, detail, hotel } = setUp();
  const plans = (await detail()).ratePlan.flatMap((room: { plans: { price: number }[] }) => room.plans);
  const { list } = await search({ keyword: hotel.name, memberId: 10_001 });
  // The list has to take the lowest price over all plans of all open rooms, for the same member
  // and nights as the detail page.
  expect(list[0].lowRate).toBe(Math.min(...plans.map(({ price }: { price: number }) => price)));
});

test("tonight's room is free to cancel until the evening, and nobody promises more", async () => {
  const rulesAt = async (hour: number) => {
    const { ask, hotel } = setUp(10_001, new Date(2026, 11, 25, hour).getTime());
    const tonight = { hotelId: hotel.id, arrivalDate: '2026-12-25', departureDate: '2026-12-26' };
    const { ratePlan } = (await ask(`hotel/app/v1/hotel/newDetail?${new URLSearchParams(tonight as never)}`)).data;
    const [{ roomTypeId, ratePlanId, changeRule }] = ratePlan[0].plans;
    const quote = await ask('shop/app/v1/hotel/newBooking', { ...tonight, roomTypeId, ratePlanId, memberId: 10_001 });
    // Joins the rule from the detail page with the one from the quote, so that a single match can
    // cover both.
    return `${changeRule} ${quote.data.ratePlan[0].plans[0].rules[0]}`;
  };
  expect(await rulesAt(12)).toContain('18:00 前可免费取消');
  // At 19:00 the limit of the arrival day has passed. The pattern wants the refusal at the start
  // and once more after a space, so page and quote must agree.
  expect(await rulesAt(19)).toMatch(/^不可取消 .*不可取消/);
});

test('what the detail shows is what the quote asks and the order charges', async () => {
  const { op, ask, detail, booking } = setUp();
  const [room] = (await detail()).ratePlan;
  const [plan] = room.plans;
  const { data } = await ask('shop/app/v1/hotel/newBooking', { ...booking(plan), memberId: 10_001 });
  const [offer] = data.ratePlan;
  expect(offer.newVipPrice).toBe(plan.price);
  // Nightly rates may differ, yet over two nights they must add up to twice the average shown.
  expect(offer.plans[0].dailyRates.reduce((sum: number, { price }: { price: number }) => sum + price, 0)).toBe(plan.price * 2);

  const order = { ...booking(plan), roomNum: 2, price: plan.price, cid: 801, linkman: '林小满,周远', mobile: '13800000001' };
  // A price other than the quoted one is turned down. The order after it still gets coupon and
  // discount, so the failed attempt used up neither.
  expect(await ask('shop//app/v1/hotel/order/newCreate', { ...order, price: 1 })).toMatchObject({ code: 400 });
  const { ordersn } = await ask('shop//app/v1/hotel/order/newCreate', order);
  // Two rooms for two nights make four times the price, less 20 for coupon 801 and 30 for the
  // instant discount: at 400 a night, 1600 - 50 = 1550.
  expect(op.state.orders.find(ordersn)).toMatchObject({ amount: plan.price * 4 - 20 - 30, paid: false });

  const after = (await ask('shop/app/v1/hotel/newBooking', { ...booking(plan), memberId: 10_001 })).data;
  // The unpaid order already holds its two rooms, as roomsLeft leaves out only closed and
  // refunding ones. The day's discount is spent, so the next quote deducts nothing.
  expect(after).toMatchObject({ amount: data.amount - 2, ratePlan: [{ deduTotal: 0 }] });

  const read = async () => (await ask(`shop/app/member/qlHotelOrderDetail/${ordersn}`)).data;
  expect(await read()).toMatchObject({ orderStatus: 0, refundState: 0 });
  const pay = () => ask(`shop/app/v1/hotel/order/pay/${ordersn}/235/2`);
  expect((await pay()).pay.getwayBody.prepayid).toBe(ordersn);
  // Marks the order as paid directly in the state, after which asking for payment again must fail.
  op.state.orders.pay(ordersn);
  expect(await pay()).toMatchObject({ code: 400 });
  expect(await read()).toMatchObject({ orderStatus: 2, refundState: 1, hasInvoice: 1, paySource: '支付宝' });

  expect(await ask('shop/v1/hotel/order/storeInvoice', { ordersn, title: '云舍科技' })).toMatchObject({ code: 200 });
  expect(await read()).toMatchObject({ hasInvoice: 0, invoice: '电子发票（云舍科技）' });
  expect(await ask(`shop/member/refund/${ordersn}`)).toMatchObject({ code: 200 });
  // The first request moves the order to refunding, and mayRefund accepts only waiting orders.
  expect(await ask(`shop/member/refund/${ordersn}`)).toMatchObject({ code: 400 });
  expect(await read()).toMatchObject({ orderStatus: 4, refundState: 0 });
});

test('a voucher buys one night, three days ahead, once', async () => {
  const { ask } = setUp();
  // A full hotel would fail for lack of rooms and hide what is tested here.
  const hotel = hotels.find(({ takesVouchers, full }) => takesVouchers && !full)!;
  const order = {
    hotelId: hotel.id,
    arrivalDate: '2026-12-28',
    departureDate: '2026-12-29',
    linkman: '林小满',
    mobile: '13800000001',
  };
  const exchange = (fields = {}) => ask('main/app/hotel/order/free', { ...order, ...fields });
  expect(await exchange({ departureDate: '2026-12-30' })).toMatchObject({ code: 400 });
  // The 27th is just two days ahead; the 28th in order is the first day that passes.
  expect(await exchange({ arrivalDate: '2026-12-27', departureDate: '2026-12-28' })).toMatchObject({ code: 400 });
  expect(await exchange()).toMatchObject({ code: 200 });
  // Member 10_001 starts with two vouchers. One is left after three attempts, so the two refused
  // ones cost nothing.
  expect(await ask('main/app/member/freeCoupon')).toMatchObject({ coupon: 1 });
  // No payment is asked for: the order shows up as 待入住 straight away.
  expect((await ask('shop/app/member/qlHotelOrderList/1')).list[0]).toMatchObject({ name: hotel.name, roomStatus: '待入住' });
});
