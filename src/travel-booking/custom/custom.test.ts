/*
 * Runs the models of both pages against a test app with its own navigation stack, message display
 * and recorded server calls. The first test walks through the faults of the first page up to the
 * hand-over; the second follows a payment through login, cancelling and success.
 */
import * as alipay from '../../platform/alipay/alipay';
import { addDays, today } from '../../core/util/days';
import { createTestApp } from '../../../test/testApp';
import { CustomContactModel, type CustomTrip } from './CustomContactModel';
import { CustomTripModel } from './CustomTripModel';

jest.mock('../../platform/alipay/alipay', () => ({ pay: jest.fn() }));

/**
 * A week ahead keeps the dates valid, as the model drops any that start before today.
 */
const from = addDays(today(), 7);
const dates = { from, to: addDays(from, 6) };

test('the first page asks for what is missing, in turn, and hands on what was typed', () => {
  const { openScreen, stack, HUD } = createTestApp();
  const model = new CustomTripModel(openScreen('customTourFirst'));
  // Each round presses next first, expects the message for the entry still missing, and then
  // supplies it. The departure city has no round because it is filled in from the start.
  for (const [change, words] of [
    [{ aimCity: '云南大理' }, '请输入目的地!'],
    [{ dates }, '请选择游玩时间!'],
    [{ adultNum: '2' }, '请输入出发成人数量'],
    [{ budget: '5000' }, '请输入人均预算!'],
  ] as const) {
    model.next();
    expect(HUD.text).toBe(words);
    model.set(change);
  }
  model.set({ mayMoveDates: true });
  model.next();
  expect(stack.top).toMatchObject({
    id: 'customTourSecond',
    params: {
      type: 1,
      leavecity: '北京',
      starttime: dates.from,
      adjusttime: 1,
      adultnum: '2',
      childnum: 0,
      adjustbudget: 0,
    },
  });
});

test('a paid plan closes both pages; a visitor logs in first, and who cancels stays', async () => {
  const app = createTestApp();
  app.openScreen('customTourFirst');
  const trip: CustomTrip = {
    type: 2,
    leavecity: '北京',
    aimcity: '大理',
    starttime: dates.from,
    endtime: dates.to,
    adjusttime: 0,
    adultnum: '2',
    childnum: '',
    budget: '5000',
    adjustbudget: 1,
  };
  const model = new CustomContactModel(app.openScreen('customTourSecond'), trip);
  model.submit();
  expect([app.HUD.text, model.isShowDialog]).toEqual(['请输入公司名称!', false]);

  // Calls pay directly, although submit has just refused the form. A visitor lands on the login
  // page and no order is created.
  await model.pay();
  expect([app.stack.top.id, app.operator.callsTo('customized/create')]).toEqual(['login', []]);
  app.stack.back();
  app.logIn();
  model.payment.changePayWay(2);
  // The mocked result stands in for the payment app: 6001 leads to the cancel message and leaves
  // the page open, 9000 further down closes both pages.
  jest.mocked(alipay.pay).mockResolvedValueOnce([{ resultStatus: '6001' }]);
  await model.pay();
  expect([app.alerts.queue.at(-1)?.message, app.stack.top.id]).toEqual(['支付取消', 'customTourSecond']);

  jest.mocked(alipay.pay).mockResolvedValueOnce([{ resultStatus: '9000' }]);
  await model.pay();
  expect(app.routeIds()).toEqual(['mainPage']);
  // Looks at the latest create call, since an earlier attempt may have made one too. The empty
  // child count must arrive as '' and not turn into 0.
  expect(app.operator.callsTo('customized/create').at(-1)?.body).toMatchObject({
    type: 2,
    childnum: '',
    customer_number: 1,
    applicationId: 30,
    payType: 'ALIPAY_BJ',
  });
});
