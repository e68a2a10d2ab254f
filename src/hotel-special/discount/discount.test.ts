/*
 * Runs the discount booking through its models, from list to payment, against the test app's
 * operator, with WeChat mocked. openForm takes the steps up to the order form; the tests then
 * submit it and check what was sent, what was ordered and which page is on top. Each step reads
 * its parameters from the page the step before has pushed, so the handover between screens is
 * tested too.
 */
import { stopClockAt } from '../../../test/clock';
import { newHotelOrders } from '../../../test/hotelOrders';
import { createTestApp } from '../../../test/testApp';
import { until } from '../../../test/settle';
import type { ParamsOf } from '../../core/navigation/routeParams';
import * as weChat from '../../platform/wechat/wechat';
import { readGuest } from '../shared/guest';
import { DiscountDetailModel } from './DiscountDetailModel';
import { discountHotels } from './DiscountListScreen';
import { DiscountOrderModel } from './DiscountOrderModel';
import { DiscountPayModel } from './DiscountPayScreen';
import { readCoupon, readPlan } from './readDiscount';

jest.mock('../../platform/wechat/wechat');
const { isWeChatInstalled, pay } = jest.mocked(weChat);

/**
 * Months count from 0, so this is 10 May 2026 at noon. The arrival dates expected below, 12 May
 * for kind 33 and 14 May for kind 34, depend on it.
 */
const day = new Date(2026, 4, 10, 12);
stopClockAt(day);
// Set anew before each test, so that WeChat counts as installed in all of them.
beforeEach(() => void isWeChatInstalled.mockResolvedValue(true));

/** From the list to the order form, with the first hotel of its kind. */
async function openForm(typeId: number, as: string) {
  const app = createTestApp();
  app.logIn(as);
  const list = discountHotels(app.openScreen('discountHotelList'), typeId);
  await list.hotels.load();
  const { hotelId } = list.hotels.rows[0]!;
  const page = new DiscountDetailModel(app.openScreen('discountHotelDetail'), hotelId, typeId);
  await page.start();
  // Booked twice at once on purpose: the first test expects a single request to have come of it.
  await Promise.all([page.book(), page.book()]);
  // By now the booking has pushed the order form, so the top of the stack holds the raw
  // parameters, which are read below with the same readers as on the real screen.
  const params = app.stack.top.params as ParamsOf<'discountHotelOrder'>;
  const coupon = readCoupon(params.coupon);
  const plan = readPlan(params.ratePlan);
  const form = new DiscountOrderModel(app.openScreen('discountHotelOrder'), {
    hotelId,
    typeId,
    day: page.page.stay.from,
    guest: readGuest(params.member),
    plan,
  });
  return { ...app, list, page, params, plan, coupon, form, orders: () => newHotelOrders(app) };
}

const cardHolder = '13800000001';
const other = '13800000002';

// Price names the plan field that is expected to be charged, and off is the coupon's worth. Only a
// card holder with kind 33 has a coupon, and only a card holder with kind 34 pays the vipPrice.
test.each([
  [33, cardHolder, '500元折扣房', '2026-5-12', { price: 'orgTotalRate', hasCoupons: true, off: 500 }],
  [33, other, '500元折扣房', '2026-5-12', { price: 'orgTotalRate', hasCoupons: false, off: 0 }],
  [34, cardHolder, '会员三折房', '2026-5-14', { price: 'vipPrice', hasCoupons: false, off: 0 }],
  [34, other, '会员三折房', '2026-5-14', { price: 'orgTotalRate', hasCoupons: false, off: 0 }],
] as const)('kind %i for %s', async (typeId, as, title, arrivalDate, { price, hasCoupons, off }) => {
  const { list, params, plan, coupon, form, orders, operator, stack } = await openForm(typeId, as);
  expect(list.title).toBe(title);
  expect(operator.callsTo('hotelSpecialBooking')).toHaveLength(1);
  expect(params.arrivalDate).toBe(arrivalDate);
  expect(form.hasCoupons).toBe(hasCoupons);
  // Checked before any pick: even a member with a coupon starts without it.
  expect(form.price.coupon).toBe(0);
  if (off) form.pickCoupon(coupon);
  await form.submit();
  const roomPrice = Number(plan[price]);
  const sent = operator.callsTo('hotelSpecialCreate')[0]!.body;
  expect(sent).toMatchObject({ arrivalDate, arriveTime: '18:00', price: roomPrice, roomNum: 1 });
  expect(sent.cid).toBe(off ? coupon!.cid : undefined);
  // The order's amount has the coupon taken off, while the price sent above does not. For a room
  // at 1200 with 500 off, 1200 is sent and 700 ordered.
  expect(orders()).toMatchObject([{ amount: roomPrice - off, detail: { product: 'discount' } }]);
  expect(stack.top).toMatchObject({
    id: 'discountHotelOrderPay',
    params: { price: String(roomPrice - off), totalPrice: plan.orgTotalRate },
  });
});

test.each([
  ['paid', 0, '支付成功!', 'hotelOrderList'],
  ['cancelled', -2, '支付取消', 'discountHotelOrderPay'],
])('a payment that was %s is told, and a paid one leads to the orders', async (_name, errCode, told, expected) => {
  // Kind 34 has no coupon, which keeps the payment free of that case.
  const { form, stack, openScreen, alerts, operator } = await openForm(34, cardHolder);
  await form.submit();
  const { orderSn } = stack.top.params as { orderSn: string };
  const model = new DiscountPayModel(openScreen('discountHotelOrderPay'), orderSn);
  // The mock plays WeChat's part: with code 0 it also marks the order as paid at the operator
  // before it answers, while with -2 the order stays unpaid.
  pay.mockImplementation(() => {
    if (errCode === 0) operator.state.orders.pay(orderSn);
    return Promise.resolve({ errCode });
  });
  // Two taps at once must open WeChat once.
  await Promise.all([model.pay(), model.pay()]);
  expect(pay).toHaveBeenCalledTimes(1);
  expect(operator.callsTo('specialPay')[0]!.path).toMatch(new RegExp(`${orderSn}/1$`));
  // The message is awaited by polling, as onEnd does not hand its promise back.
  await until(() => alerts.queue.length > 0);
  expect(alerts.queue[0]?.title).toBe(told);
  expect(model.isPaid).toBe(errCode === 0);
  // As long as the delay in onEnd. A cancelled payment has no move planned, so the payment page is
  // still on top.
  jest.advanceTimersByTime(1000);
  expect(stack.top.id).toBe(expected);
  // Drops the implementation, which is tied to this row's order number and code.
  pay.mockReset();
});
