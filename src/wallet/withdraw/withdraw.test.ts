/*
 * Drives GetMoneyModel without its view, against an app and an operator that run inside the test.
 * Most cases start from `openForm`, which opens the commission page and then the form above it,
 * and from `fill`, which enters a code. They then submit under faults set on the operator and
 * compare three things: what the app says, where it stands and the balance that the operator
 * keeps. The balance is what shows whether money was really drawn.
 */
import { addCard } from '../../../operator/wallet/bankCards';
import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { SelectBankModel } from '../bankCards/SelectBankModel';
import { CommissionModel } from '../commission/CommissionModel';
import { GetMoneyModel } from './GetMoneyModel';

const cards = ['6222000011110218', '6230000022223309'];

/** The countdown to the next code would outlive the test. */
let close = () => {};
afterEach(() => close());

/**
 * Returns once target and rate are loaded, so that a test may submit at once. The commission page
 * is opened first because the form returns to it, and its summary has to follow a withdrawal.
 */
async function openForm({ withCards = true } = {}) {
  const app = createTestApp();
  const member = app.logIn();
  const { state } = app.operator;
  if (withCards) for (const number of cards) addCard(state, member, { bankId: 1, number, holder: '林小满' });
  const commission = new CommissionModel(app.openScreen('commission'));
  commission.start();
  await until(() => commission.summary.state === 'ready');
  const screen = app.openScreen('GetMoney');
  close = () => screen.life.end();
  const model = new GetMoneyModel(screen);
  model.start();
  await until(() => model.target.state === 'ready' && model.rate.state === 'ready');
  return { app, commission, member, model };
}

/**
 * No amount is typed here: the form already proposes the whole balance, 1268.50. The code has to
 * be requested before it is entered.
 */
async function fill(model: GetMoneyModel) {
  await model.sms.send();
  model.sms.setCode('8888');
}

// The tax is 6 percent, rounded to the cent. For 100.1 that is 6.006, hence 6.01, and 100.10 -
// 6.01 leaves 94.09. The last row would show binary fractions if the sums were done in floating
// point. `readDecimal` gives undefined for both "1.2.3" and the empty text, yet the two show a
// different tax.
test.each([
  ['100', '6.00', '94'],
  ['100.1', '6.01', '94.09'],
  ['1200', '72.00', '1128'],
  ['0.07', '0.00', '0.07'],
  ['1.2.3', '0.00', '0'],
  ['', '0', '0'],
  ['99999999999', '5999999999.94', '93999999999.06'],
])('of %j the tax takes %s and leaves %s', async (typed, tax, left) => {
  const { model } = await openForm();
  model.setMoney(typed);
  expect([model.tax, model.left]).toEqual([tax, left]);
});

// The amount comes before the rate, so a tax worked out only while typing would fail here.
test('the tax counts as soon as its rate is known, also for what was typed before', async () => {
  const app = createTestApp();
  app.logIn();
  const model = new GetMoneyModel(app.openScreen('GetMoney'));
  model.setMoney('100');
  await model.rate.load();
  expect([model.tax, model.left]).toEqual(['6.00', '94']);
});

// Fixes the order of the checks: card, then amount, then code. Each tap reports just the first
// gap. An amount of 99.99 is refused while 100 gets as far as the code, so the limit itself is
// allowed.
test('what is missing is asked for, one thing at a time', async () => {
  const { app, model } = await openForm({ withCards: false });
  const tap = async () => {
    await model.submit();
    return app.HUD.text;
  };
  expect(await tap()).toBe('请选择银行卡');
  app.events.emit('bankData', { id: 1, bankId: 7, bankName: '海棠银行', bankCard: '6230' });
  expect(model.card).toMatchObject({ id: 7, bankNum: '6230' });
  for (const amount of ['', '99.99', '1.2.3']) {
    model.setMoney(amount);
    expect(await tap()).toBe('请输入大于100的金额');
  }
  model.setMoney('100');
  expect(await tap()).toBe('请输入验证码');
  // Filtered by method, because only a POST to this path would draw money.
  expect(app.operator.callsTo('user/withdraw').filter(({ method }) => method === 'POST')).toHaveLength(0);
});

// The second tap starts before the first has finished, so it must not send a withdrawal of its
// own.
test('two taps draw once, and every page then shows the same money', async () => {
  const { app, commission, member, model } = await openForm();
  await fill(model);
  await Promise.all([model.submit(), model.submit()]);
  expect(model.isDone).toBe(true);
  expect(member.balance).toBe('0.00');
  model.leave();
  await until(() => commission.summary.value?.able === '0.00');
  expect(commission.summary.value).toMatchObject({ earned: '3642.80', drawn: '3642.80' });
  commission.choose(1);
  // Until the withdrawals come, the pale rows are still income.
  expect(commission.entries.rows[0]).toMatchObject({ isDrawn: false });
  await until(() => commission.entries.state === 'ready');
  expect(commission.entries.rows[0]).toMatchObject({ state: '处理中', amount: '1268.50' });

  // While one withdrawal is being processed, the commission page explains this and stays where it
  // is instead of opening the form again.
  await commission.withdraw();
  expect(app.HUD.text).toContain('正在处理中');
  expect(app.routeIds().at(-1)).toBe('commission');
});

// Here the operator carries out the request and only its answer goes missing, as the balance of
// 0.00 shows. The app has to find out that a withdrawal is under way before it could send another.
test('a withdrawal whose answer was lost is not sent again', async () => {
  const { app, member, model } = await openForm();
  await fill(model);
  app.operator.switches.set('user/withdraw', { lost: true }, { times: 1 });
  await model.submit();
  expect(member.balance).toBe('0.00');
  expect(app.HUD.text).toContain('正在处理中');
  expect(app.routeIds().at(-1)).toBe('commission');
});

// The fault on the withdrawal is used up by the first submit, so the second could already draw the
// money. It must hold back because `clickDraw` still can't be asked. The third submit gets its
// answer and draws.
test('one that never arrived may be sent again, once the shop host can be asked', async () => {
  const { app, member, model } = await openForm();
  await fill(model);
  app.operator.switches.set('user/withdraw', { offline: true }, { times: 1 });
  app.operator.switches.set('clickDraw', { offline: true }, { times: 2 });
  await model.submit();
  await model.submit();
  expect([model.isDone, member.balance]).toEqual([false, '1268.50']);
  await model.submit();
  expect([model.isDone, member.balance]).toEqual([true, '0.00']);
});

// In the first round the rate can't be loaded and the tax stays "--". In the second it arrives
// during the tap, 6 percent of 1268.50 being 76.11, but the member had not seen it when tapping,
// so that tap draws nothing either.
test('nothing is drawn before the member has seen the tax', async () => {
  const { app, member, model } = await openForm();
  await fill(model);
  model.rate.reset();
  for (const [fault, tax] of [
    [{ offline: true }, '--'],
    [{ delay: 1 }, '76.11'],
  ] as const) {
    app.operator.switches.set('withdraw/rate', fault, { times: 1 });
    await model.submit();
    expect([model.tax, member.balance]).toEqual([tax, '1268.50']);
  }
  await model.submit();
  expect(member.balance).toBe('0.00');
});

test('whatever is typed, all is drawn: more is refused, less is asked about', async () => {
  const { app, member, model } = await openForm();
  await fill(model);
  expect([model.money, model.left]).toEqual(['1268.50', '1192.39']);
  model.setMoney('1268.51');
  await model.submit();
  expect(app.HUD.text).toBe('最多可提现1268.50元');

  // Button 0 declines and leaves the balance alone, button 1 agrees and draws all of it, so
  // declining has to come first.
  for (const [button, left] of [
    [0, '1268.50'],
    [1, '0.00'],
  ] as const) {
    model.setMoney('100');
    // Not awaited yet: the submit itself waits for the answer to the question, so awaiting it here
    // would never end.
    const submitted = model.submit();
    await until(() => app.alerts.queue.length > 0);
    expect(app.alerts.queue[0]!.message).toBe('将提现1268.50元，而不是100元。');
    app.alerts.queue[0]!.answer(button);
    await submitted;
    expect(member.balance).toBe(left);
  }
  expect(model.isDone).toBe(true);
});

test('the card that the member has chosen stays when the default one comes late', async () => {
  const { app, model } = await openForm();
  const list = new SelectBankModel(app.openScreen('selectBank'));
  await list.cards.load();
  // Holding the answer lets the member's choice arrive first. The late default must then not
  // overwrite it. The older form is open as well and takes over the same choice.
  const release = app.operator.switches.hold('getOneBankCard');
  const late = new GetMoneyModel(app.openScreen('GetMoney'));
  late.start();
  list.choose(list.cards.value![1]!);
  release();
  await until(() => late.target.state === 'ready');
  expect(late.card?.bankNum).toBe('6222 **** **** 0218');
  expect(model.card?.bankNum).toBe('6222 **** **** 0218');
});
