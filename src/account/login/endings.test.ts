/*
 * Runs the screens' real models against a test app and checks how a login ends: what is stored,
 * which events are heard and in what order, and which pages remain. A table of roads covers the
 * successful logins. The tests after it cover refusals, answers that come late or twice, and the
 * page that asks for an inviter. Each test creates its own app, so members and routes do not carry
 * over.
 */
import { createTestApp } from '../../../test/testApp';
import type { SmsCode } from '../../components/sms/SmsCode';
import type { ScreenContext } from '../../core/screen/screenContext';
import { authorize } from '../../platform/wechat/wechat';
import { backButton } from '../../platform/backButton/backButton';
import { NewRegisterModel } from '../register/NewRegisterModel';
import { RegisterModel } from '../register/RegisterModel';
import { WeChatBindPhoneModel } from '../register/WeChatBindPhoneModel';
import { BindPhoneNumberModel } from '../steward/BindPhoneNumberModel';
import { BindStewardModel } from '../steward/BindStewardModel';
import { AccountLoginModel } from './AccountLoginModel';
import { CheckPhoneModel } from './CheckPhoneModel';
import { CodeLoginModel } from './CodeLoginModel';
import { InviterModel } from './InviterModel';
import { LoginModel } from './LoginModel';

// Jest hoists this above the imports, so the models get the mock. WeChat counts as installed
// throughout, and byWeChat sets what authorize returns.
jest.mock('../../platform/wechat/wechat', () => ({ isWeChatInstalled: async () => true, authorize: jest.fn() }));

// The countdowns of these screens would outlive the tests.
beforeEach(() => void jest.spyOn(globalThis, 'setInterval').mockReturnValue(0 as never));

type App = ReturnType<typeof createTestApp>;

/**
 * The tests use the first two as numbers of existing members, the second without an inviter, and
 * the third as a number not yet registered.
 */
const cardHolder = '13800000001';
const withoutInviter = '13800000003';
const newcomer = '13911112222';

/**
 * Fills in the phone and its code but does not submit, so that a test can hold back the server's
 * answer first.
 */
async function prove(sms: SmsCode, phone: string): Promise<void> {
  sms.setPhoneNumber(phone);
  await sms.send();
  sms.setCode('8888');
}

async function submit(model: { sms: SmsCode; submit: () => Promise<void> }, phone: string): Promise<void> {
  await prove(model.sms, phone);
  await model.submit();
}

async function byWeChat(screen: ScreenContext, code: string): Promise<void> {
  jest.mocked(authorize).mockResolvedValue(code);
  // start is not needed here, since logInByWeChat asks for itself whether WeChat is installed.
  await new LoginModel(screen).logInByWeChat();
}

/** A key of a WeChat login that still lacks a phone. */
async function newWeChat(app: App): Promise<string> {
  // This login takes the detour in LoginModel, which pushes codeLogin with the key among its
  // parameters. login and codeLogin therefore stay on the stack for the road that follows.
  await byWeChat(app.openScreen('login'), 'wechat-new');
  const { params } = app.stack.top;
  return String(params.mapId);
}

/**
 * below lists the pages opened before go runs, says the events in the order heard, and ends the
 * routes left, from the bottom up. mainPage is the base and is not listed in below.
 */
const roads: Record<string, { below: string[]; go: (app: App) => Promise<void>; says: string[]; ends: string[] }> = {
  'WeChat with a phone and an inviter': {
    below: [],
    go: (app) => byWeChat(app.openScreen('login'), 'wechat-bound'),
    says: ['LOGINED', 'setLogin', 'switchNavBar_4'],
    ends: ['mainPage'],
  },
  'phone code': {
    below: ['goods', 'login'],
    go: (app) => submit(new CodeLoginModel(app.openScreen('codeLogin'), { type: 0, mapId: 0 }), cardHolder),
    says: ['LOGINED', 'setLogin'],
    ends: ['mainPage', 'goods'],
  },
  'phone code, without an inviter': {
    below: ['goods', 'login'],
    // The inviter's page comes on top and the login pages stay beneath it, because they close
    // after the member has answered.
    go: (app) => submit(new CodeLoginModel(app.openScreen('codeLogin'), { type: 0, mapId: 0 }), withoutInviter),
    says: ['LOGINED', 'setLogin'],
    ends: ['mainPage', 'goods', 'login', 'codeLogin', 'invitationCodeLoginPage'],
  },
  'phone and password, opened by a link right above the tabs': {
    below: [],
    go: async (app) => {
      const model = new AccountLoginModel(app.openScreen('accountLogin'));
      model.setPhoneNumber(cardHolder);
      model.setPwd('abc123');
      await model.submit();
    },
    says: ['LOGINED', 'setLogin'],
    ends: ['mainPage'],
  },
  'phone check before buying a card': {
    below: [],
    // The checked page stays under buyCard, so the way back from there leads to it.
    go: (app) => submit(new CheckPhoneModel(app.openScreen('checkPhone')), cardHolder),
    says: ['LOGINED', 'setLogin'],
    ends: ['mainPage', 'checkPhone', 'buyCard'],
  },
  'phone bound to a WeChat login': {
    below: ['goods'],
    // Three pages have to go here: the login and codeLogin left by newWeChat, and weChatBindPhone
    // itself.
    go: async (app) => {
      const mapId = await newWeChat(app);
      const model = new WeChatBindPhoneModel(app.openScreen('weChatBindPhone'), { type: 1, mapId });
      model.setInviteCode('666888');
      await submit(model, newcomer);
    },
    says: ['LOGINED', 'setLogin'],
    ends: ['mainPage', 'goods'],
  },
  'registration with an invitation code': {
    below: ['goods', 'login'],
    go: async (app) => {
      const model = new RegisterModel(app.openScreen('register'));
      model.setInvitationCode('666888');
      model.setPwd('abc123');
      await submit(model, newcomer);
    },
    says: ['LOGINED', 'setLogin'],
    ends: ['mainPage', 'goods'],
  },
  'new registration': {
    below: ['goods', 'login'],
    // popNumber counts the page itself: 2 closes newRegister and login, which leaves goods on top.
    go: (app) => submit(new NewRegisterModel(app.openScreen('newRegister'), { type: 2, mapId: '', popNumber: 2 }), newcomer),
    says: ['LOGINED', 'setLogin', 'registerSuccess'],
    ends: ['mainPage', 'goods'],
  },
  'new registration, opened by a link that closes nothing': {
    below: [],
    // Even with a popNumber of 0 the registration page itself has to be gone at the end.
    go: (app) => submit(new NewRegisterModel(app.openScreen('newRegister'), { type: 2, mapId: '', popNumber: 0 }), newcomer),
    says: ['LOGINED', 'setLogin', 'registerSuccess'],
    ends: ['mainPage'],
  },
  'new registration of a WeChat login': {
    below: [],
    // The 3 stands for login, codeLogin and newRegister, which lie above mainPage by then.
    go: async (app) => {
      const mapId = await newWeChat(app);
      await submit(new NewRegisterModel(app.openScreen('newRegister'), { type: 1, mapId, popNumber: 3 }), newcomer);
    },
    says: ['LOGINED', 'setLogin', 'registerSuccess'],
    ends: ['mainPage'],
  },
  'binding of a known phone': {
    below: ['goods'],
    // goods is closed as well: this road ends on the tabs, not on the page it was opened from.
    go: (app) => submit(new BindPhoneNumberModel(app.openScreen('BindPhoneNumber'), 0), cardHolder),
    says: ['LOGINED', 'setLogin'],
    ends: ['mainPage'],
  },
  'binding of a new phone under a steward': {
    below: ['goods'],
    // An unknown phone does not log in at once but leads to BindSteward with the number, which is
    // checked midway. The login comes with skip, and the pages above the tabs must then be gone.
    go: async (app) => {
      await submit(new BindPhoneNumberModel(app.openScreen('BindPhoneNumber'), 0), newcomer);
      expect(app.stack.top).toMatchObject({ id: 'BindSteward', params: { mobile: newcomer, areaCode: '86' } });
      const phone = { mobile: newcomer, areaCode: '86', mapId: 0 };
      await new BindStewardModel(app.openScreen('BindSteward'), phone).skip();
    },
    says: ['LOGINED', 'setLogin'],
    ends: ['mainPage'],
  },
};

test.each(Object.entries(roads))('%s', async (name, { below, go, says, ends }) => {
  const app = createTestApp();
  below.forEach((id) => app.openScreen(id));
  const heard: string[] = [];
  // The listeners are in place before the road starts, and they share one array so that the order
  // between different events can be checked too.
  app.events.on('DEVICE_EVENT_USER_LOGINED', () => heard.push('LOGINED'));
  for (const event of ['setLogin', 'switchNavBar_4', 'registerSuccess'] as const) {
    app.events.on(event, () => heard.push(event));
  }

  await go(app);

  // The expected values come from the server's own member, found by the token the app now holds. A
  // token the server does not know makes this line throw.
  const { id, token, ql_mid: qlMid, coins: coin } = app.operator.state.members.byToken(app.appStore.token)!;
  // A registration with a code has no coins to store. toEqual treats an undefined coin like a
  // missing one, so the record may leave the key out.
  expect(await app.records.load('loginState')).toEqual({
    isLogin: true,
    userId: id,
    token,
    qlMid,
    coin: name === 'registration with an invitation code' ? undefined : coin,
  });
  expect(app.appStore).toMatchObject({ isLogin: true, id, ql_mid: qlMid });
  expect(heard).toEqual(says);
  expect(app.routeIds()).toEqual(ends);
});

// Code 200 passes isOk, but the reply holds no login record. signIn must then show its own failure
// text and not the server's success message.
test('a yes without a member or token is no login', async () => {
  const app = createTestApp();
  const model = new CodeLoginModel(app.openScreen('codeLogin'), { type: 0, mapId: 0 });
  app.operator.switches.set('user/register', { refuse: { code: 200, msg: '操作成功' } });
  await submit(model, cardHolder);
  expect(app.appStore.isLogin).toBe(false);
  expect(app.HUD.text).toBe('登录失败，请稍后再试');
  expect(app.routeIds()).toEqual(['mainPage', 'codeLogin']);
});

// An empty message is falsy, so signIn falls through to its own text and the member is not left
// with a blank notice.
test.each([
  ['says so', '操作频繁，请稍后再试', '操作频繁，请稍后再试'],
  ['says nothing', '', '登录失败，请稍后再试'],
])('a refusal that %s is told', async (_, msg, told) => {
  const app = createTestApp();
  app.operator.switches.set('user/register', { refuse: { code: 400, msg } });
  await submit(new CodeLoginModel(app.openScreen('codeLogin'), { type: 0, mapId: 0 }), cardHolder);
  expect(app.HUD.text).toBe(told);
});

// The second case ends logged out, just as it began. The late answer must still be dropped, so
// comparing isLogin before and after would not be enough.
test.each([
  ['another member', (app: App) => void app.logIn(withoutInviter), true],
  ['one who has left again', (app: App) => (app.logIn(withoutInviter), app.session.logout()), false],
])('a slow login does not replace %s', async (_, meanwhile, isLogin) => {
  const app = createTestApp();
  const model = new CodeLoginModel(app.openScreen('codeLogin'), { type: 0, mapId: 0 });
  await prove(model.sms, cardHolder);
  // The hold has to come before submit. The login then waits for release, and the session changes
  // in between.
  const release = app.operator.switches.hold('user/register');
  const login = model.submit();
  app.stack.back();
  meanwhile(app);
  const { id } = app.appStore;
  release();
  await login;
  expect(app.appStore).toMatchObject({ isLogin, id });
  expect(await app.records.load('loginState')).toMatchObject({ isLogin });
});

// The token that expires is the old one, as the new answer is still under way. Such a lapse must
// not count as another login, or signIn would drop the answer.
test('a login that lapses while its member logs in again holds up nothing', async () => {
  const app = createTestApp();
  app.logIn(cardHolder);
  const model = new CodeLoginModel(app.openScreen('codeLogin'), { type: 0, mapId: 0 });
  await prove(model.sms, cardHolder);
  const login = model.submit();
  app.session.expire(app.appStore.token);
  await login;
  expect(app.appStore.isLogin).toBe(true);
});

// Going back removes codeLogin while its answer is held, so login is on top when the member is
// logged in. The reaction in LoginModel then pops it, which leaves goods. The second submit must
// not send a second request.
test('who goes back while the login runs is logged in, and has done with the login pages', async () => {
  const app = createTestApp();
  app.openScreen('goods');
  // Built for the reaction in its constructor; without it nothing would close the login page.
  new LoginModel(app.openScreen('login'));
  const model = new CodeLoginModel(app.openScreen('codeLogin'), { type: 0, mapId: 0 });
  await prove(model.sms, cardHolder);
  const release = app.operator.switches.hold('user/register');
  const login = model.submit();
  void model.submit();
  app.stack.back();
  release();
  await login;
  expect(app.appStore.isLogin).toBe(true);
  expect(app.routeIds()).toEqual(['mainPage', 'goods']);
  expect(app.operator.callsTo('user/register')).toHaveLength(1);
});

describe('a member without an inviter', () => {
  // Opens the inviter's page above the given ones, with the member already logged in, and runs a
  // search. Its tests thus start with an inviter found and the dialog's question open.
  async function arrive(...below: string[]) {
    const app = createTestApp();
    ['goods', ...below].forEach((id) => app.openScreen(id));
    const member = app.logIn(withoutInviter);
    const model = new InviterModel(app.openScreen('invitationCodeLoginPage'), member.ql_mid);
    model.setInvitationCode('666888');
    await model.submit();
    return { app, member, model };
  }

  // Above codeLogin, leave pops three pages: the inviter's, codeLogin and login, down to goods.
  // Directly above login it takes the WeChat road and returns to the tabs, so goods goes too.
  test.each([
    [
      ['login', 'codeLogin'],
      ['mainPage', 'goods'],
    ],
    [['login'], ['mainPage']],
  ])('binds one above %j, once, and ends on %j', async (below, ends) => {
    const { app, member, model } = await arrive(...below);
    expect(model.inviter?.nickName).toBe('管家安安');
    // Two presses in the same moment, before the first request is answered, must lead to one call.
    await Promise.all([model.confirm(), model.confirm()]);
    expect(member.parentId).toBe(10_009);
    expect(app.operator.callsTo('bindParent')).toHaveLength(1);
    expect(app.routeIds()).toEqual(ends);
  });

  test('is told so at the first way back, and logged out by the next, by arrow or back key', async () => {
    const listen = jest.spyOn(backButton, 'listen');
    const { app, model } = await arrive('login', 'codeLogin');
    // The inviter's page was opened last, so the last recorded listener is its own.
    const pressKey = listen.mock.calls.at(-1)![0];
    model.cancel();
    // true tells the system that the key was handled. The key and the arrow share one warning, so
    // goBack below counts as the second way back; it logs out and pops a single page.
    expect(pressKey()).toBe(true);
    expect([app.appStore.isLogin, app.HUD.text]).toEqual([true, '请填写邀请码或邀请人手机号！']);
    expect(app.stack.top.id).toBe('invitationCodeLoginPage');
    model.goBack();
    expect(app.stack.top.id).toBe('codeLogin');
    expect(await app.records.load('loginState')).toEqual({ isLogin: false });
  });

  // The id of 0 means that this page did not come from a login, so one goBack is enough and the
  // session stays.
  test('opened by a link, the way back leaves a login alone', () => {
    const app = createTestApp();
    app.logIn(cardHolder);
    new InviterModel(app.openScreen('invitationCodeLoginPage'), 0).goBack();
    expect([app.appStore.isLogin, app.stack.top.id]).toEqual([true, 'mainPage']);
  });

  // The reply is a yes without data, so find reads an empty record, reports that nobody was found
  // and leaves inviter unset.
  test('is never offered the inviter of an earlier search', async () => {
    const { app, model } = await arrive('login');
    model.inviter = undefined;
    app.operator.switches.set('getParentInfo', { refuse: { code: 200, msg: '' } });
    await model.submit();
    expect(model.inviter).toBeUndefined();
  });
});
