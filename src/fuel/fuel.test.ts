import { fuelOrder, fuelOrdersOf } from '../../operator/fuel/fuelOrders';
import type { Fault } from '../../operator/kernel/switches';
import { fuelSelection } from '../../test/fuelSelection';
import { settled, until } from '../../test/settle';
import { createTestApp } from '../../test/testApp';
import { openExternal } from '../platform/openUrl/openUrl';
import { AmountModel } from './amount/AmountModel';
import { RefundModel } from './refund/RefundModel';
import { readFuelOrder } from './orders/fuelOrder';
import { ResultModel } from './result/ResultModel';
import { StationModel } from './station/StationModel';
import { StationsModel } from './stations/StationsModel';

jest.mock('../platform/openUrl/openUrl', () => ({ openExternal: jest.fn(async () => true) }));

const beijing = { lng: 116.4074, lat: 39.9042 };

function setUp(mobile = '13800000001') {
  const app = createTestApp();
  const member = app.logIn(mobile);
  return { ...app, member, say: (text: string) => expect(app.HUD.text).toBe(text) };
}

test('stations come by distance, the second page with the choices of the first answer', async () => {
  const { openScreen, operator, stack } = setUp();
  const model = new StationsModel(openScreen('gasStationPage'), beijing);
  model.load();
  await until(() => model.pager.state === 'ready');
  const away = model.pager.rows.map(({ distance }) => parseFloat(distance));
  expect(away).toEqual([...away].sort((a, b) => a - b));
  await model.pager.loadMore();
  expect(model.pager.hasMore).toBe(false);
  expect(operator.callsTo('oil/list').map(({ body }) => [body.page, body.gasName, body.sort])).toEqual([
    [1, '', 1],
    [2, '92#', 1],
  ]);

  const diesel = model.fuelNumbers[1]!.list[0]!;
  model.filters.choose({ number: diesel, type: diesel.type });
  await until(() => model.pager.state === 'ready');
  const [station] = model.pager.rows;
  model.openStation(station!);
  const params = { id: station!.gasId, itemId: station!.id, oilNameId: 2, oilNumberName: '0#' };
  expect(stack.top).toMatchObject({ id: 'oilDetailsPage', params });
});

test('whoever has no card is told what it saves, and led to it', async () => {
  const { openScreen, routeIds } = setUp('13800000002');
  const model = new StationsModel(openScreen('gasStationPage'), beijing);
  model.load();
  expect(model.showsNotice).toBe(false);
  await until(() => model.showsNotice);
  model.upgrade();
  expect(routeIds()).toEqual(['mainPage']);
});

test('the chosen grade outlasts another reading of the station, the pump stays only where it has the fuel', async () => {
  const { openScreen, say, stack } = setUp();
  const model = new StationModel(openScreen('oilDetailsPage'), {
    id: fuelSelection.id,
    itemId: 1,
    oilNameId: 1,
    oilNumberName: '',
  });
  model.load();
  await until(() => model.station.state === 'ready');
  const [petrol92, petrol95, petrol98] = model.kind!.grades;
  model.confirm();
  say('请选择枪号');
  model.chooseGun(petrol92!.tool[2]!);
  model.chooseGrade(petrol95);
  expect(model.gun?.name).toBe('3号枪');
  model.confirm();
  expect(stack.top.params).toMatchObject({
    id: fuelSelection.id,
    itemId: 1,
    oilId: 1,
    oilNumberId: 12,
    oilGunID: 3,
    itemInfo: { name: '95#' },
  });
  stack.back();
  model.chooseGrade(petrol98);
  expect(model.gun).toBeUndefined();
  await model.station.load();
  expect(model.grade?.name).toBe('98#');
});

test.each(['', '9.9', '1.2.3', '.'])('%j is no amount to fill up for', async (money) => {
  const { openScreen, operator, say } = setUp();
  const model = new AmountModel(openScreen('oilInputMoneyPage'), fuelSelection);
  model.type(money);
  await model.confirm();
  say('加油金额最少10元');
  expect(operator.callsTo('oil/')).toHaveLength(0);
});

test('only the price of the amount in the field is paid', async () => {
  const { openScreen, operator } = setUp();
  const model = new AmountModel(openScreen('oilInputMoneyPage'), fuelSelection);
  model.type('300');
  await model.askPrice();
  expect(model.current).toMatchObject({ payAmount: '274.80', litre: '39.37', plummets: '25.20' });
  model.type('200');
  expect(model.current).toBeUndefined();
  operator.switches.set('oil/getPrice', { refuse: { code: 400, msg: '该油站暂停营业' } }, { times: 1 });
  await model.confirm();
  expect(model.payment.isOpen).toBe(false);
  await model.confirm();
  expect([model.payment.isOpen, model.payment.price]).toEqual([true, '183.20']);
});

test('a selection that a link cannot bring leads back', () => {
  const { openScreen, routeIds } = setUp();
  new AmountModel(openScreen('oilInputMoneyPage'), undefined).start();
  expect(routeIds()).toEqual(['mainPage']);
});

async function ordered() {
  const app = setUp();
  const { number } = app.operator.state.orders.create(fuelOrder, {
    title: '92#',
    amount: 100,
    memberId: app.member.id,
    detail: { station: '安途加油站', grade: '92#', litre: '13.12', gun: 1 },
  });
  return { ...app, number, model: new ResultModel(app.openScreen('oilPayResultPage'), { orderNo: number, paySource: 2 }) };
}

test.each<[string, Fault]>([
  ['refused', { refuse: { code: 400, msg: '系统繁忙' } }],
  ['offline', { offline: true }],
  ['a 500', { status: 500 }],
])('a result that is %s is neither success nor failure', async (_, fault) => {
  const { model, operator } = await ordered();
  operator.switches.set('oil/getPayResult', fault, { times: 1 });
  await model.load();
  expect(model.result).toBe('unknown');
  await model.load();
  expect(model.result).toBe('unpaid');
});

test('an order paid meanwhile is not paid again', async () => {
  const { model, number, operator } = await ordered();
  await model.load();
  await model.payAgain();
  expect([model.result, jest.mocked(openExternal).mock.calls.length]).toEqual(['unknown', 1]);
  operator.state.orders.pay(number);
  await model.payAgain();
  expect([model.result, jest.mocked(openExternal).mock.calls.length]).toEqual(['paid', 1]);
});

test('an order opened to be paid says what it costs, until its payment has begun', async () => {
  const { number, openScreen } = await ordered();
  const due = { amount: '100' };
  const model = new ResultModel(openScreen('oilPayResultPage'), { orderNo: number, paySource: 2, due });
  await model.load();
  expect([model.result, model.due]).toEqual(['unpaid', due]);
  await model.payAgain();
  expect(model.due).toBeUndefined();
});

test('a refund is asked for once, and then told to the opener', async () => {
  const { openScreen, operator, member, routeIds } = setUp();
  const paid = fuelOrdersOf(operator.state, member.id).find((order) => order.paid)!;
  const refresh = jest.fn();
  const model = new RefundModel(openScreen('oilRefundPage'), readFuelOrder({ orderNo: paid.number }), refresh);
  await Promise.all([model.send(), model.send()]);
  await settled();
  expect(operator.callsTo('oil/refund').map(({ body }) => body)).toEqual([{ orderNo: paid.number, refundText: '' }]);
  expect([refresh.mock.calls.length, routeIds()]).toEqual([1, ['mainPage']]);
});

test('a refund whose answer was lost is found among the orders, at the latest when it is asked for again', async () => {
  const { openScreen, operator, member, say } = setUp();
  const [first, second] = fuelOrdersOf(operator.state, member.id).filter((order) => order.paid);
  const open = (order: typeof first) => new RefundModel(openScreen('oilRefundPage'), readFuelOrder({ orderNo: order!.number }));
  operator.switches.set('oil/refund', { lost: true }, { times: 2 });
  await open(first).send();
  say('退款成功');

  operator.switches.set('oil/orderList', { offline: true }, { times: 1 });
  const model = open(second);
  await model.send();
  await model.send();
  say('退款成功');
});
