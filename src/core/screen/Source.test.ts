import { runInAction } from 'mobx';

import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { LunvikShopBaseUrl, ShopBaseUrl } from '../api/hosts';
import { NewMallOrderList, QuiloUserInfo } from '../api/shopPaths';
import type { Api } from '../request/api';
import { memberRecord } from '../session/memberRecord';
import { asRecords, asText } from '../util/read';
import { Loader } from './Loader';
import { Pager } from './Pager';
import { pages } from './pages';
import type { MemberOption } from './Source';

const mockLine = new Set<(connected: boolean) => void>();
const tellConnection = (connected: boolean) => mockLine.forEach((handler) => handler(connected));
jest.mock('../../platform/network/network', () => ({
  isConnected: async () => false,
  onConnectionChange: (handler: typeof tellConnection) => {
    mockLine.add(handler);
    return () => mockLine.delete(handler);
  },
}));

const mockWaking = new Set<() => void>();
jest.mock('../../platform/foreground/foreground', () => ({
  onForeground: (handler: () => void) => {
    mockWaking.add(handler);
    return () => mockWaking.delete(handler);
  },
}));

beforeEach(() => {
  mockLine.clear();
  mockWaking.clear();
});

function open(member: MemberOption | undefined = true) {
  const app = createTestApp();
  const name = new Loader(app.openScreen('page'), {
    ask: (api) => api.get(LunvikShopBaseUrl + QuiloUserInfo),
    read: ({ nickName }) => asText(nickName),
    member,
  });
  return { app, name };
}

test('a visitor is asked to log in, and finds the page loaded', async () => {
  const { app, name } = open();
  await name.load();
  expect([name.state, name.refusal, app.stack.top.id]).toEqual(['failed', '请先登录', 'login']);
  expect(app.operator.callsTo(QuiloUserInfo)).toHaveLength(0);
  app.stack.back();
  app.logIn();
  await settled();
  expect([name.state, name.value]).toEqual(['ready', '林小满']);
});

test('a member takes their data along, even what is still on its way', async () => {
  const { app, name } = open();
  app.logIn();
  await name.load();
  const release = app.operator.switches.hold(QuiloUserInfo);
  void name.load();
  await settled();
  app.session.logout();
  release();
  await settled();
  expect([name.value, app.stack.top.id]).toEqual([undefined, 'login']);
  app.logIn('13800000002');
  await settled();
  expect(name.value).not.toBe('林小满');
  expect(name.state).toBe('ready');
});

test('an expired login leads to the login, once', async () => {
  const { app, name } = open();
  app.logIn();
  await settled();
  app.operator.switches.set(QuiloUserInfo, { expire: true }, { times: 1 });
  await name.load();
  await settled();
  expect(app.routeIds()).toEqual(['mainPage', 'page', 'login']);
  expect(name.busy).toBe(false);
});

test('a refusal is told in its own words; over what is shown it is a toast', async () => {
  const { app, name } = open();
  app.logIn();
  await settled();
  const refuse = () => app.operator.switches.set(QuiloUserInfo, { refuse: { code: 400, msg: '系统繁忙' } }, { times: 1 });
  refuse();
  await name.load();
  expect([name.state, name.refusal, app.HUD.text]).toEqual(['failed', '系统繁忙', '']);
  await name.load();
  refuse();
  await name.load();
  expect([name.state, name.value, app.HUD.text]).toEqual(['ready', '林小满', '系统繁忙']);
});

test("a visitor's screen may do without a member's record", async () => {
  const app = createTestApp();
  const record = memberRecord(app.openScreen('page'));
  await record.load();
  expect(app.stack.top.id).toBe('page');
  app.logIn();
  await settled();
  expect(record.value).toMatchObject({ nickName: '林小满', rank: 1 });
});

test('who logs out in the middle of another change finds the page of a visitor', async () => {
  const app = createTestApp();
  app.logIn();
  const ask = jest.fn(() => Promise.resolve({ kind: 'reply', reply: { code: 200 } } as const));
  const page = new Loader(app.openScreen('page'), { ask, read: () => app.appStore.isLogin, member: 'orVisitor' });
  await page.load();
  runInAction(() => app.session.logout());
  await settled();
  expect([page.state, page.value]).toEqual(['ready', false]);
});

test('what a bad line kept away comes once the line is back, or its page is; a refusal waits for a tap', async () => {
  const { app, name } = open('quiet');
  app.logIn();
  await settled();
  const asked = () => app.operator.callsTo(QuiloUserInfo).length;
  app.operator.switches.set(QuiloUserInfo, { offline: true }, { times: 2 });
  await name.load();
  expect(name.isCutOff).toBe(true);
  tellConnection(true);
  await settled();
  expect(name.isCutOff).toBe(true);
  app.openScreen();
  app.stack.back();
  await settled();
  expect(name.value).toBe('林小满');

  name.reset();
  app.operator.switches.set(QuiloUserInfo, { refuse: { code: 400, msg: '系统繁忙' } }, { times: 1 });
  await name.load();
  const before = asked();
  tellConnection(true);
  await settled();
  expect(asked()).toBe(before);
});

test('what a weak line lost is asked for again after a while, without a word, but not for ever', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const app = createTestApp();
  const { switches } = app.operator;
  const ask = jest.fn((api: Api) => api.get(`${LunvikShopBaseUrl}mall/getFlashTime`));
  const context = app.openScreen('page');
  const page = new Loader(context, { ask, read: () => 'come' });
  const askPart = jest.fn((api: Api) => api.get(`${LunvikShopBaseUrl}mall/getFlashTime`));
  const part = new Loader(context, { ask: askPart, read: () => 'come' });
  const wait = async (seconds: number) => {
    for (let second = 0; second < seconds; second++) {
      jest.advanceTimersByTime(1000);
      await settled();
    }
  };
  switches.set('getFlashTime', { offline: true });
  await page.load();
  expect(app.appStore.netErrorVisible).toBe(true);
  await wait(1);
  await part.load();
  app.appStore.netErrorVisible = false;
  await wait(600);
  expect([ask.mock.calls.length, askPart.mock.calls.length, app.appStore.netErrorVisible]).toEqual([5, 5, false]);

  app.openScreen();
  app.stack.back();
  await settled();
  switches.clear();
  await wait(3);
  expect(page.value).toBe('come');
  jest.useRealTimers();
});

test('who asks again for a page gets all its parts', async () => {
  const app = createTestApp();
  const context = app.openScreen('page');
  const path = 'mall/getFlashTime';
  const part = () => new Loader(context, { ask: (api) => api.get(LunvikShopBaseUrl + path), read: () => 'come' });
  const parts = [part(), part()] as const;
  app.operator.switches.set(path, { offline: true }, { times: 2 });
  await Promise.all(parts.map(({ load }) => load()));
  await parts[0].load();
  await settled();
  expect(parts.map(({ value }) => value)).toEqual(['come', 'come']);
});

test('a renewing page that was cut off asks once when it comes back', async () => {
  const app = createTestApp();
  app.logIn();
  await settled();
  const record = memberRecord(app.openScreen('page'));
  app.operator.switches.set(QuiloUserInfo, { offline: true }, { times: 1 });
  await record.load();
  const before = app.operator.callsTo(QuiloUserInfo).length;
  app.openScreen();
  app.stack.back();
  await settled();
  expect([record.state, app.operator.callsTo(QuiloUserInfo).length - before]).toEqual(['ready', 1]);
});

test('a phone that wakes up reads anew what may have changed, as soon as it has a line', async () => {
  const app = createTestApp();
  const member = app.logIn();
  const record = memberRecord(app.openScreen('page'));
  await record.load();
  member.nickName = '小满';
  mockWaking.forEach((handler) => handler());
  await settled();
  expect([record.value?.nickName, app.appStore.netErrorVisible]).toEqual(['林小满', false]);
  tellConnection(true);
  await settled();
  expect(record.value?.nickName).toBe('小满');
});

test('who gets a new card or coins stays far down in a list', async () => {
  const app = createTestApp();
  app.logIn();
  const orders = new Pager(app.openScreen('page'), {
    ...pages.inBody(ShopBaseUrl + NewMallOrderList),
    rows: ({ list }) => asRecords(list),
    keyOf: ({ orderNo }) => asText(orderNo),
    member: true,
  });
  await orders.load();
  await orders.loadMore();
  const count = orders.rows.length;
  expect(count).toBeGreaterThan(10);
  app.events.emit('setLogin', { isLogin: true, appStore: app.appStore });
  expect(orders.isOutdated).toBe(false);
  await settled();
  expect(orders.rows).toHaveLength(count);
});
