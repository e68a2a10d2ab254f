/*
 * Runs the models of the card application against a test app, from the identity page to the status
 * page. One `Application` object is filled first and then handed from model to model, as the pages
 * share it. The tests look at three things: the text the HUD shows, the routes left on the stack
 * and the body that reached the operator.
 */
import { smsCode } from '../../../operator/people/seeds';
import { creditCardForm } from '../../../test/creditCardForm';
import { createTestApp, type TestApp } from '../../../test/testApp';
import { Application, type Form } from './Application';
import { personalChecks, workChecks } from './checks';
import { ConfirmModel } from './ConfirmModel';
import { IdentityModel } from './IdentityModel';
import { LaterPage } from './LaterPage';
import { StatusModel } from './StatusScreen';

/**
 * Does nothing until `withIdentity` opens a screen, so the hook below can call it after tests that
 * open none.
 */
let endScreen = () => {};
afterEach(() => endScreen());

/**
 * Gives a model whose form is complete, while no SMS code is sent or typed yet. A test then spoils
 * just the field it is about.
 */
function withIdentity(app: TestApp): IdentityModel {
  const screen = app.openScreen('DUVASecond');
  endScreen = () => screen.life.end();
  const model = new IdentityModel(screen);
  model.application.fill(creditCardForm);
  model.setMobile(creditCardForm.mobile);
  return model;
}

// The code must be sent and typed before `next`, or the identity page does not move on.
test('the bank gets every field, in its order, and the status leads out of all pages', async () => {
  const app = createTestApp();
  app.logIn();
  app.openScreen('memberRights');
  app.openScreen('DUVAFirst');
  const identity = withIdentity(app);
  await identity.sms.send();
  identity.sms.setCode(smsCode);
  await identity.next();
  expect(app.routeIds().at(-1)).toBe('DUVAThird');

  const confirm = new ConfirmModel(app.openScreen('DUVAFifth'), identity.application);
  await confirm.submit();
  const [sent] = app.operator.callsTo('credit/apply');
  // Compared as JSON text, because an object comparison would let a changed order of the keys
  // pass.
  expect(JSON.stringify(sent?.body)).toBe(JSON.stringify(creditCardForm));

  const status = new StatusModel(app.openScreen('DUVASixth'), 1, identity.application);
  await status.start();
  expect(status.applied.value?.date).toMatch(/^\d{4}-/);
  status.close();
  // The status page closes everything from DUVAFirst upwards and leaves memberRights, which was
  // opened before it.
  expect(app.routeIds()).toEqual(['mainPage', 'memberRights']);
});

// `fill` merges, so each row changes one field of a good form. The empty row leaves the form good
// and gets as far as the missing code. Two routes, mainPage and DUVASecond, mean that no page was
// pushed.
test.each<[Partial<Form>, string]>([
  [{ cardNo: '110101199003077751' }, '请输入有效身份证号'],
  [{ cardDate: '' }, '请输入证件有效期'],
  [{ mobile: '1380000000' }, '请输入正确的手机号'],
  [{}, '请输入验证码'],
])('who applies, with %j: %s', async (fields, text) => {
  const app = createTestApp();
  const model = withIdentity(app);
  model.application.fill(fields);
  await model.next();
  expect([app.HUD.text, app.routeIds().length]).toEqual([text, 2]);
});

const [father, friend] = creditCardForm.linkman as [Form['linkman'][0], Form['linkman'][0]];

// The second row empties both city and email: the city comes first in `personalChecks`, so its
// message wins. In the third, relation 0 of the first contact is reported before the empty name of
// the second.
test.each<[Partial<Form>, string]>([
  [{ companyPhone: '' }, '请输入公司电话!'],
  [{ homeCity: '', email: '' }, '请输入住宅城市'],
  [
    {
      linkman: [
        { ...father, relation: 0 },
        { ...friend, name: '' },
      ],
    },
    '请选择与直系亲属的关系',
  ],
  [{ linkman: [father, { ...friend, mobile: '1390000' }] }, '请输入正确的其他联系人手机号'],
])('a later page with %j: %s', (fields, text) => {
  const app = createTestApp();
  const application = new Application();
  application.fill({ ...creditCardForm, ...fields });
  const page = new LaterPage(app.openScreen('DUVAFourth'), application, {
    checks: [...workChecks, ...personalChecks],
    page: 'DUVAFifth',
  });
  page.next();
  expect([app.HUD.text, app.routeIds().length]).toEqual([text, 2]);
});

// The first toggle returns to "for ever", the second leaves it with an empty date: 2030-01-01 does
// not come back.
test('a date takes the place of "for ever", and the other way round', () => {
  const model = withIdentity(createTestApp());
  expect([model.isForEver, model.cardDateText]).toEqual([true, '']);
  model.setCardDate('2030-01-01');
  expect([model.isForEver, model.cardDateText]).toEqual([false, '2030-01-01']);
  model.toggleForEver();
  model.toggleForEver();
  expect(model.application.form.cardDate).toBe('');
});

// Both models start while the login lies above them, so they have to leave from under another
// page.
test('without an application all later pages lead back, also from below the login that took it away', () => {
  const app = createTestApp();
  app.openScreen('DUVASecond');
  const later = new LaterPage(app.openScreen('DUVAFourth'), undefined, { checks: [], page: 'DUVAFifth' });
  const confirm = new ConfirmModel(app.openScreen('DUVAFifth'), undefined);
  app.openScreen('login');
  later.start();
  confirm.start();
  app.logIn();
  app.stack.back();
  expect(app.routeIds()).toEqual(['mainPage', 'DUVASecond']);
});

test('a refusal is no state of the application: it can be asked about again', async () => {
  const app = createTestApp();
  app.logIn();
  app.operator.switches.set('credit/applyInfo', { refuse: { code: 500, msg: '系统维护中' } }, { times: 1 });
  const status = new StatusModel(app.openScreen('DUVASixth'), 0, undefined);
  await status.start();
  expect([status.applied.state, status.applied.refusal, status.date]).toEqual(['failed', '系统维护中', undefined]);
});
