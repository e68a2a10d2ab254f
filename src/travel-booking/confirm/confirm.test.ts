import { stamps } from '../../../operator/travel/members';
import { tours } from '../../../operator/travel/Tours';
import { tourOrder } from '../../../operator/travel-booking/tourOrder';
import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { tourBooking } from '../../../test/tourBooking';
import { ConfirmModel } from './ConfirmModel';

function open({ adults = 2, children = 1, held = 0, isLeader = 0 } = {}) {
  const app = createTestApp();
  const { id } = app.logIn();
  app.operator.state.get(stamps).set(id, held);
  const booking = {
    ...tourBooking(app, { adults, children, available: held }),
    isLeader,
    leaderId: isLeader ? 12 : '',
  };
  const model = new ConfirmModel(app.openScreen('confirmTravelOrder'), booking);
  const start = Date.now();
  const orders = () => app.operator.state.orders.of(tourOrder, id).filter(({ createdAt }) => createdAt >= start);
  return { ...app, model, booking, orders };
}

test.each([
  ['nothing taken off', {}, () => undefined],
  ['coins', {}, (model: ConfirmModel) => model.toggleCoins()],
  ['a few stamps', { held: 3 }, (model: ConfirmModel) => model.toggleStamps()],
  ['stamps for all of it', { held: 99 }, (model: ConfirmModel) => model.toggleStamps()],
  ['an odd number of adults', { adults: 3, children: 0 }, () => undefined],
  ['an expert ahead', { isLeader: 1, children: 0 }, () => undefined],
] as const)('with %s, the amount shown is the amount of the order', async (_name, options, choose) => {
  const { model, orders, stack } = open(options);
  choose(model);
  await model.pay();
  expect(orders()).toHaveLength(1);
  expect(orders()[0]!.amount).toBe(model.payable / 100);
  expect(stack.top).toMatchObject({
    id: 'travelOrderPay',
    params: { type: 1, orderSn: orders()[0]!.number },
  });
});

test('coins and stamps exclude each other, and each starts from the whole price', () => {
  const { model, HUD, appStore } = open({ held: 3 });
  const { total } = model;
  model.toggleStamps();
  expect(model.payable).toBe(total - 360_00);
  model.toggleCoins();
  expect([model.deduction, model.payable]).toEqual(['coins', total - 40_00]);
  appStore.coin = undefined;
  model.toggleCoins();
  expect(model.payable).toBe(total);
  model.toggleCoins();
  expect([HUD.text, model.payable]).toEqual(['您的Mirel币不足', total]);
});

test('the order names everybody, adults first, and what would be taken off', async () => {
  const { model, booking, operator } = open({ held: 3 });
  await model.pay();
  expect(operator.callsTo('createOrderV2')[0]!.body).toMatchObject({
    productId: 1010,
    productChildrenPrice: booking.outDate.childPrice,
    roomChargePrice: booking.outDate.roomChargePrice,
    contactsTel: 13_800_000_002,
    touristIds: [1, 2, 3],
    deductionPrice: 40,
    isDeduction: 0,
    departBusInfo: '',
    isCoupon: 0,
    isChapter: 0,
    chapterNum: 3,
  });
});

test('who comes too late hears it from the server, and keeps the page', async () => {
  const { model, booking, operator, HUD, stack, orders } = open();
  const stockId = Number(booking.outDate.stockId);
  const all = operator.state.get(tours);
  all.take(stockId, all.departure(stockId).departure.left - 2);
  await model.pay();
  expect([HUD.text, stack.top.id, orders()]).toEqual(['余位不足，请选择其他日期', 'confirmTravelOrder', []]);
});

test('coins that were spent since the login cannot be taken off', async () => {
  const { model, operator, HUD } = open();
  operator.state.members.byMobile('13800000001')!.coins = 0;
  model.start();
  await settled();
  model.toggleCoins();
  expect([model.deduction, HUD.text]).toEqual([undefined, '您的Mirel币不足']);
});

test('the same tour for somebody else is another order', async () => {
  const { model, booking, orders, openScreen, stack } = open({ adults: 1, children: 0 });
  await model.pay();
  stack.back();
  const others = [{ ...booking.adultOutManArray[0]!, name: '陈安' }];
  await new ConfirmModel(openScreen('confirmTravelOrder'), { ...booking, adultOutManArray: others }).pay();
  expect(orders()).toHaveLength(2);
});
