import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { tourBooking } from '../../../test/tourBooking';
import { TripDateModel } from './TripDateModel';

async function open(given: Partial<ConstructorParameters<typeof TripDateModel>[1]> = {}) {
  const app = createTestApp();
  app.logIn();
  const { outDate, title, deductionPrice, memberLevelInfo } = tourBooking(app);
  const model = new TripDateModel(app.openScreen('choiceOutDate'), {
    selectedItem: outDate,
    productId: 1010,
    productName: title,
    duration: 2,
    departInfo: {},
    journeyId: outDate.journeyId,
    lineId: '',
    deductionPrice,
    isLeader: 0,
    leaderId: '',
    memberLevelInfo,
    info: {},
    ...given,
  });
  model.start();
  await until(() => model.months.state !== 'loading');
  return { ...app, model };
}

test('the party keeps to the places left, and hears why', async () => {
  const { model, HUD } = await open();
  model.choose({ ...model.departure!, stockNum: 3 });
  model.reduceAdults();
  expect(HUD.text).toBe('成人数量不能小于1');
  model.addAdult();
  for (let tap = 0; tap < 4; tap++) model.addChild();
  expect([model.adultCount, model.childrenCount]).toEqual([1, 2]);
  for (let tap = 0; tap < 4; tap++) model.addAdult();
  expect(model.adultCount).toBe(3);

  const single = await open();
  single.model.choose({ ...model.departure!, stockNum: 1 });
  single.model.addChild();
  expect([single.HUD.text, single.model.childrenCount]).toEqual(['库存只剩1条，请选择成人', 0]);
});

test('a date without a price for children takes none, also of those counted before', async () => {
  const { model } = await open();
  model.addAdult();
  model.addChild();
  model.choose({ ...model.departure!, childPrice: 0 });
  expect([model.takesChildren, model.childrenCount]).toEqual([false, 0]);
});

test('the form gets the date and the party', async () => {
  const { model, stack, HUD } = await open();
  model.next();
  expect([HUD.text, stack.top.id]).toEqual(['成人数量不能小于1', 'choiceOutDate']);
  const other = [...model.months.value!.at(-1)!.departures.values()][0]!;
  model.choose(other);
  model.addAdult();
  model.next();
  expect(stack.top).toMatchObject({
    id: 'fillTravelInfo',
    params: { outDate: { stockId: other.stockId }, adultCount: 1, childrenCount: 0, title: model.params.productName },
  });
});

test('without a date, as a link or an older page opens it, nothing is booked before one is chosen', async () => {
  const { model, stack, HUD, operator } = await open({ selectedItem: undefined, productId: '', journeyId: '' });
  model.addAdult();
  model.next();
  expect([HUD.text, model.total, stack.top.id]).toEqual(['请选择出行日期', 0, 'choiceOutDate']);
  expect(operator.callsTo('item/more')).toHaveLength(0);
});

test('who comes with a day alone finds its date chosen, with what coins take off', async () => {
  const { departDate: day, stockId, deductionPrice } = (await open()).model.departure!;
  const { model, stack } = await open({ selectedItem: undefined, day, deductionPrice: 0 });
  model.addAdult();
  model.next();
  expect(deductionPrice).toBeGreaterThan(0);
  expect(stack.top.params).toMatchObject({ outDate: { stockId }, deductionPrice });
});

test("a date from the tour's page stays, though no calendar has it; one that has left the calendar is chosen no more", async () => {
  const { outDate } = tourBooking(createTestApp());
  const other = { ...outDate, stockId: 'other' };
  const { model } = await open({ selectedItem: other });
  expect(model.departure).toEqual(other);
  model.months.set([{ name: '1月', month: '2027-01', departures: new Map([['2027-01-01', other]]) }]);
  await model.months.load();
  expect(model.departure).toBeUndefined();
});

test('an expert takes no children along', async () => {
  const { model } = await open({ isLeader: 1, lineId: 1010, leaderId: 12 });
  expect(model.months.value!.length).toBeGreaterThan(2);
  expect(model.takesChildren).toBe(false);
});
