/** @jest-environment node */
import { hotels } from '../hotel/catalogue';
import { createOperator } from '../createOperator';
import { fetchFrom } from '../inProcess';

/**
 * Months count from 0, so this is 25 December 2026 at 12:00 local time. The dates below are chosen
 * relative to it.
 */
const noon = new Date(2026, 11, 25, 12).getTime();
/**
 * Hotels are looked up by name because their ids follow from their position in the catalogue.
 */
const find = (name: string) => hotels.find((hotel) => hotel.name === name)!.id;
const hourly = { hotelId: find('王府井云舍酒店'), arrivalDate: '2026-12-26', linkman: '林小满', mobile: '13800000001' };
/**
 * The hotel is the first in the catalogue, with id 2001, so the plan id comes out as 20011-h4.
 */
const hourlyRoom = { ...hourly, ratePlanId: `${hourly.hotelId}1-h4`, roomNum: 1, arriveTime: '12:00' };
/**
 * Arrival is two days after the fixed clock; one of the refusals below moves it to the next day,
 * which is too early.
 */
const discount = { ...hourly, arrivalDate: '2026-12-27', price: 568, roomNum: 1 };
const bangkok = { hotelId: find('湄南河畔云舍度假酒店'), arrivalDate: '2026-12-28', departureDate: '2026-12-29' };

/**
 * Each call builds an operator of its own with the clock stopped at noon, and returns a function
 * that posts as the given member. Requests sent through the same returned function share orders
 * and coupons.
 */
function setUp(memberId = 10_001) {
  const op = createOperator({ now: () => noon });
  const token = op.state.members.issueToken(op.state.members.byId(memberId)!);
  const headers = { authorization: `Bearer ${memberId}.1760000000000.${token}` };
  return async (path: string, body: object) =>
    (await fetchFrom(op)(`http://localhost:8090/${path}`, { method: 'POST', headers, body: JSON.stringify(body) })).json();
}

// A row holds the test's name, the path, the body and words from the expected message. The first
// seven rows change or add one field of a shared body, so that this field causes the refusal.
test.each<[string, string, object, string]>([
  ['an hour of yesterday', 'main/app/hotel/hourBooking', { ...hourlyRoom, arrivalDate: '2026-12-24' }, '该日期不可预订'],
  ['another price', 'shop/hotel/order/hourCreate', { ...hourlyRoom, price: 1 }, '房价已更新'],
  ['more rooms than there are', 'shop/hotel/order/hourCreate', { ...hourlyRoom, roomNum: 99 }, '房间库存不足'],
  [
    'a discounted room for tomorrow',
    'main/app/hotel/hotelSpecialBooking',
    { ...discount, arrivalDate: '2026-12-26' },
    '该日期不可预订',
  ],
  ['a coupon that nobody has', 'main/app/hotel/order/hotelSpecialCreate', { ...discount, cid: 1 }, '优惠券不可用，请重新选择'],
  [
    'an hour after which the stay is too short',
    'shop/hotel/order/hourCreate',
    { ...hourlyRoom, arriveTime: '18:00' },
    '请选择房间保留时间',
  ],
  ['a guest without a name', 'main/app/hotel/order/hotelSpecialCreate', { ...discount, linkman: ' ' }, '请填写入住人'],
  [
    'fewer guests than rooms',
    'main/app/iHotel/order/newCreate',
    { ...bangkok, productId: `${bangkok.hotelId}1-2`, roomNum: 2, customer: ['A,B'] },
    '请填写每间房的入住人',
  ],
  [
    'a name that no passport bears',
    'main/app/iHotel/order/newCreate',
    { ...bangkok, productId: `${bangkok.hotelId}1-2`, roomNum: 1, customer: ['林,小满'] },
    '请填写拼音或英文',
  ],
])('%s is refused', async (_name, path, body, words) => {
  // A fresh operator for every row keeps one case from affecting the next.
  expect(await setUp()(path, body)).toMatchObject({ code: 400, msg: expect.stringContaining(words) });
});

test('a coupon is good for one order', async () => {
  // Both orders must go through this one operator, or the second would not know that the coupon is
  // spent.
  const ask = setUp();
  const order = { ...discount, cid: 833 };
  expect(await ask('main/app/hotel/order/hotelSpecialCreate', order)).toMatchObject({ code: 200 });
  expect(await ask('main/app/hotel/order/hotelSpecialCreate', order)).toMatchObject({ msg: '优惠券不可用，请重新选择' });
});

test('only card holders get a plan for members abroad', async () => {
  const offer = { ...bangkok, productId: `${bangkok.hotelId}1-1`, roomNum: 1 };
  // Member 10002 takes the place of the default 10001, as the refusal depends on who asks.
  expect(await setUp(10_002)('main/app/iHotel/newBooking', offer)).toMatchObject({ msg: '该价格仅限持卡会员预订' });
});
