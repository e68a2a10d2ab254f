/*
 * Runs the wallet models against a simulated server, with only the WeChat module mocked. The cases
 * cover the checks before a withdrawal, the way from an unbound account to a finished withdrawal,
 * a lost answer, and moving free commission into the balance. Failures are set by switches that
 * wear off after a number of calls, so the order and the number of calls in a test matter.
 */
import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { memberRecord } from '../../core/session/memberRecord';
import * as weChat from '../../platform/wechat/wechat';
import { OccupiedModel } from '../occupied/OccupiedModel';
import { OverviewModel } from '../overview/OverviewModel';
import { withdrawalRecords } from '../records/records';
import { BalanceModel } from './BalanceModel';

// By default WeChat is installed and grants a code; a test that needs a refusal overrides a single
// call.
jest.mock('../../platform/wechat/wechat', () => ({
  isWeChatInstalled: jest.fn(async () => true),
  authorize: jest.fn(async () => 'my-wechat'),
}));

/**
 * Waits for the outline separately, because `start` doesn't await it.
 */
async function open() {
  const app = createTestApp();
  const member = app.logIn();
  const model = new BalanceModel(app.openScreen('balance'));
  await model.start();
  await until(() => model.outline.state === 'ready');
  return { app, member, model };
}

// A NaN would slip past the model's `<` check, so the empty and the unreadable balance make sure
// that such values count as too little.
test.each([
  ['99.99', true, undefined],
  ['', true, undefined],
  ['no number', true, undefined],
  ['100', true, 'amount'],
  ['100', false, 'identity'],
])('with %j and a verified name %j it asks for %j', async (balance, checked, asks) => {
  const { app, member, model } = await open();
  member.balance = balance;
  member.identity.checked = checked;
  // The outline was already read in `open`, so the changed balance reaches the model only through
  // another load.
  await model.outline.load();
  await model.onWithdraw();
  expect(model.asks).toBe(asks);
  expect(app.HUD.text).toBe(asks ? '' : '佣金必须大于等于100,才能提现');
});

test('WeChat is bound, then everything goes there once, and all pages agree', async () => {
  const { app, member, model } = await open();
  await model.send();
  expect(model.state).toBe('unbound');
  jest.mocked(weChat.authorize).mockResolvedValueOnce(undefined);
  // Not awaited yet: `bindWeChat` finishes only after its alert is answered, which happens two
  // lines further on.
  const refused = model.bindWeChat();
  await until(() => app.alerts.queue.length > 0);
  app.alerts.queue[0]!.answer(0);
  await refused;
  expect(model.state).toBe('unbound');
  await model.bindWeChat();
  expect(model.state).toBe('overview');

  const told = jest.fn();
  app.events.on('setLogin', told);
  // Two taps at once make one withdrawal: the event comes once, and the second tap doesn't turn
  // the result into a refusal.
  await Promise.all([model.send(), model.send()]);
  expect(model.state).toBe('drawn');
  expect(model.tips).toHaveLength(3);
  expect(told).toHaveBeenCalledTimes(1);
  expect(member.balance).toBe('0.00');

  const screen = app.openScreen();
  const overview = new OverviewModel(screen);
  overview.start();
  const record = memberRecord(screen);
  const drawn = withdrawalRecords(screen);
  await Promise.all([record.load(), drawn.rows.load(), until(() => overview.tabs.entries.state === 'ready')]);
  // The first model's outline renews in its own time, so it has to be waited for before the
  // figures are compared.
  await until(() => model.outline.value?.able === '0.00');
  expect(record.value?.balance).toBe('0.00');
  expect(overview.tabs.figure('availableBonus')).toBe('0.00');
  // The whole starting balance of 1268.50 appears as one record, and the total of the records
  // equals the outline's figure.
  expect([drawn.total, drawn.rows.rows[0]?.amount]).toEqual([model.outline.value?.drawn, '1268.50']);
});

test('after a lost answer only a fresh balance leads to another withdrawal', async () => {
  const { app, member, model } = await open();
  // Already bound, or the server would refuse the withdrawal before its answer could get lost.
  member.wechatId = 'my-wechat';
  app.operator.switches.set('member/apply', { lost: true }, { times: 1 });
  // Two failures: the first meets the reload inside `send`, the second the reload in the first
  // `onWithdraw`. Only the second `onWithdraw` reads the balance of 0.00 and can say that it is
  // too small.
  app.operator.switches.set('bonus/outline', { offline: true }, { times: 2 });
  await model.send();
  expect([model.state, member.balance]).toEqual(['overview', '0.00']);
  await model.onWithdraw();
  expect(model.asks).toBeUndefined();
  await model.onWithdraw();
  expect([model.asks, app.HUD.text]).toEqual([undefined, '佣金必须大于等于100,才能提现']);
});

test('what is free moves into the balance once, however often it is tapped', async () => {
  const { app, member } = await open();
  const model = new OccupiedModel(app.openScreen('Placeholder'));
  model.start();
  await until(() => model.tabs.entries.state === 'ready');
  expect(model.tabs.figure('availableRollOutBonus')).toBe('60.00');
  // The withdrawal of free commission succeeds while its list can't be reloaded, so the model
  // keeps showing figures from before it.
  app.operator.switches.set('listOccupied/', { offline: true }, { times: 3 });
  await Promise.all([model.moveOut(), model.moveOut()]);
  // The balance grows by 60.00 once, from 1268.50 to 1328.50, although two calls ran together.
  expect([model.rollOutAmount, member.balance]).toEqual(['60.00', '1328.50']);
  // The old figures are still there.
  await model.moveOut();
  await model.moveOut();
  expect(app.HUD.text).toBe('可转出余额不足,赶紧努力吧！');
  // The later taps were refused without another request, despite the old figures.
  expect(app.operator.callsTo('listRollOut')).toHaveLength(1);
});
