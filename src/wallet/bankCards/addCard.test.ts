/*
 * Checks what happens to a card when the server's answer is lost, or when the request never
 * arrives. A `lost` switch lets the server do the work and drops the answer, while `offline` keeps
 * the request from it. The tests therefore look at the server's cards and calls as well as at what
 * the member sees.
 */
import { cardsOf } from '../../../operator/wallet/bankCards';
import { until } from '../../../test/settle';
import { createTestApp, type TestApp } from '../../../test/testApp';
import { DebitCardModel } from '../debitCard/DebitCardModel';
import { AddBankModel } from './AddBankModel';

const number = '6222021001116240218';

/**
 * Opens the list first, so that there is a page to go back to after adding. `take` without a turn
 * picks the first bank.
 */
async function fillIn(app: TestApp) {
  app.openScreen('selectBank');
  const model = new AddBankModel(app.openScreen('addBank'));
  await model.banks.load();
  model.take();
  model.set('branch', '湖滨支行');
  model.set('cardNumber', number);
  model.set('holder', '林小满');
  return model;
}

test.each([
  ['is found at once', 0],
  ['is found at the next tap', 1],
])('a card whose answer was lost %s, and is not added again', async (_when, lostLooks) => {
  const app = createTestApp();
  const member = app.logIn();
  const model = await fillIn(app);
  app.operator.switches.set('insertBankCard', { lost: true }, { times: 1 });
  app.operator.switches.set('myBankCard', { offline: true }, { times: lostLooks });
  // One tap more than there are failed looks. With one failure, the first tap sends the card and
  // can't look it up, and the second finds it without sending.
  for (let tap = 0; tap <= lostLooks; tap++) await model.submit();
  expect([app.HUD.text, app.routeIds().at(-1)]).toEqual(['添加成功', 'selectBank']);
  expect(cardsOf(app.operator.state, member.id)).toHaveLength(1);
  expect(app.operator.callsTo('insertBankCard')).toHaveLength(1);
});

test('a card that never arrived is added at the next tap', async () => {
  const app = createTestApp();
  const member = app.logIn();
  const model = await fillIn(app);
  app.operator.switches.set('insertBankCard', { offline: true }, { times: 1 });
  await model.submit();
  expect([app.HUD.text, app.routeIds().at(-1)]).toEqual(['银行卡未添加成功，请重新提交', 'addBank']);
  // The first tap already found the card missing, so this one sends it straight away.
  await model.submit();
  expect(cardsOf(app.operator.state, member.id)).toHaveLength(1);
});

test('a debit card is refused after a lost answer: the member learns that it may be bound', async () => {
  const app = createTestApp();
  const member = app.logIn();
  const screen = app.openScreen('bankCard');
  const model = new DebitCardModel(screen);
  model.set('name', '林小满');
  model.set('cardNo', number);
  model.set('bankName', '海棠银行');
  model.set('bankSub', '湖滨支行');
  model.sms.setPhoneNumber(member.mobile);
  await model.sms.send();
  model.sms.setCode('8888');
  app.operator.switches.set('bank/bind', { lost: true }, { times: 1 });
  await model.bind();
  // Not awaited, because the alert it raises is never answered here.
  void model.bind();
  await until(() => app.alerts.queue.length > 0);
  expect(app.alerts.queue[0]!.message).toContain('可能已经绑定成功');
  screen.life.end();
});
