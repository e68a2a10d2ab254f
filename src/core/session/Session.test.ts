/*
 * Plays logins, logouts, expiries and restarts on whole test apps, and checks the store fields,
 * the events heard and what is left on the device. A restart, or a second browser tab, is another
 * app over the same `device`. The session does not await its own saves and removals, so tests
 * await `settled` before they look at the result or start the next app.
 */
import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { LunvikShopBaseUrl } from '../api/hosts';
import { HelpCenterApi, QuiloUserInfo } from '../api/shopPaths';
import type { EventName } from '../events/appEvents';
import { isOk } from '../request/reply';
import { memoryStore, type DeviceStore } from '../storage/deviceStore';
import { loginFrom } from './Session';

/**
 * Two members of the test server: the first ends up with `memberState` 1, the second is the one
 * that gets a newcomer's greeting.
 */
const cardHolder = '13800000001';
const withoutCard = '13800000002';
const userInfo = LunvikShopBaseUrl + QuiloUserInfo;
const day = 86_400_000;

/**
 * The returned array goes on filling, so a test calls this before the action and reads it
 * afterwards. A payload with `isLogin` is noted by that flag, another by its own text, and a
 * missing one leaves the bare event name, as in 'setLogin false' and 'DEVICE_EVENT_USER_LOGOUT'.
 */
function listen(app: ReturnType<typeof createTestApp>, ...names: EventName[]) {
  const heard: string[] = [];
  for (const name of names) {
    app.events.on(name, (payload) => {
      const told = typeof payload === 'object' && payload !== null && 'isLogin' in payload ? payload.isLogin : payload;
      heard.push(told === undefined ? name : `${name} ${String(told)}`);
    });
  }
  return heard;
}

// `UserInfoLoaded` has to come last: whoever waits for it must find the question of the login
// already decided.
test('a start without a stored login tells everyone, and leaves the fields at rest', async () => {
  const app = createTestApp();
  const heard = listen(app, 'DEVICE_EVENT_USER_LOGIN_CHANGE', 'DEVICE_EVENT_USER_LOGOUT', 'UserInfoLoaded');
  await app.session.restore();
  expect(heard).toEqual(['DEVICE_EVENT_USER_LOGIN_CHANGE false', 'DEVICE_EVENT_USER_LOGOUT', 'UserInfoLoaded']);
  expect(app.appStore).toMatchObject({ isLoaded: true, isLogin: false, id: '', token: '', nickName: '', reCode: 0 });
});

// One second to either side of seven days, which are 604,800,000 ms. `finishLogin` names no
// lifetime for the record, so this is the default of the record store.
test.each([
  [7 * day - 1000, true],
  [7 * day + 1000, false],
])('a login stored %d ms ago is restored: %s', async (age, expected) => {
  const device = memoryStore();
  const savedAt = Date.now();
  createTestApp({ device, now: () => savedAt }).logIn();
  await settled();
  const app = createTestApp({ device, now: () => savedAt + age });
  await app.session.restore();
  expect(app.appStore.isLogin).toBe(expected);
});

// The login lands while `restore` still waits for the device. `applyStored` then finds `isLogin`
// set and leaves the store alone, and the second call gets the promise of the first.
test('the stored login is applied once per run, and never over a newer one', async () => {
  const app = createTestApp();
  const first = app.session.restore();
  const member = app.logIn();
  await first;
  await app.session.restore();
  expect(app.appStore).toMatchObject({ isLogin: true, id: member.id });
});

// The JSON breaks off in the middle, so no id and token can be had from it. On the full device the
// save is rejected and the login lives in the store alone.
test('a damaged record counts as logged out, a full device keeps the login for this run', async () => {
  const damaged = createTestApp({ device: memoryStore({ loginState: '{"rawData":' }) });
  await damaged.session.restore();
  expect(damaged.appStore).toMatchObject({ isLoaded: true, isLogin: false });

  const device: DeviceStore = { ...memoryStore(), setItem: () => Promise.reject(new Error('full')) };
  const full = createTestApp({ device });
  full.logIn();
  await settled();
  expect(full.appStore.isLogin).toBe(true);
});

test('a logout holds after a restart, even when the device has no room to note it', async () => {
  const device = memoryStore();
  createTestApp({ device }).logIn();
  await settled();
  // Only `setItem` fails here; reads and removals still reach the shared memory. That is why
  // `write` removes the old record before it saves: the logout cannot be noted, but the login is
  // gone.
  const full = createTestApp({ device: { ...device, setItem: () => Promise.reject(new Error('full')) } });
  await full.session.restore();
  expect(full.appStore.isLogin).toBe(true);
  full.session.logout();
  await settled();
  const later = createTestApp({ device });
  await later.session.restore();
  expect(later.appStore.isLogin).toBe(false);
});

// The first refusal empties the token and clears `isLogin`, so `isCurrent` turns the second one
// away. Both callers still learn that their request expired.
test('a refused token logs out once, however many requests carried it', async () => {
  const app = createTestApp();
  await app.session.restore();
  const member = app.logIn(cardHolder);
  await settled();
  const heard = listen(app, 'setLogin', 'DEVICE_EVENT_USER_LOGIN_CHANGE');
  app.operator.switches.set(QuiloUserInfo, { expire: true });
  const outcomes = await Promise.all([1, 2].map(() => app.api.get(userInfo, {}, { as: 'member' })));
  expect(outcomes.map(({ kind }) => kind)).toEqual(['expired', 'expired']);
  expect(heard).toEqual(['DEVICE_EVENT_USER_LOGIN_CHANGE false', 'setLogin false']);
  expect(app.appStore).toMatchObject({ isLogin: false, id: '', token: '', ql_mid: member.ql_mid });
  expect(await app.records.load('loginState')).toEqual({ isLogin: false });
});

test('the refusal of a former token leaves the new login alone', async () => {
  const app = createTestApp();
  app.logIn(cardHolder);
  await settled();
  // Set only after the login has settled, or its own request for the member record would use up
  // the single refusal.
  app.operator.switches.set(QuiloUserInfo, { expire: true }, { times: 1 });
  const answer = app.api.get(userInfo, {}, { as: 'member' });
  app.session.logout();
  const member = app.logIn(withoutCard);
  const heard = listen(app, 'setLogin');
  expect(await answer).toMatchObject({ kind: 'expired', reply: { code: 0, msg: '登陆过期' } });
  expect(heard).toEqual([]);
  expect(app.appStore).toMatchObject({ isLogin: true, id: member.id });
});

// The answers are held until the member is gone. Had they been applied, `memberState` would be 1,
// as it is for the same member in the next test.
test('member data that arrive after a logout or for a former member are dropped', async () => {
  const app = createTestApp();
  const release = app.operator.switches.hold(QuiloUserInfo);
  app.logIn(cardHolder);
  const releaseOwn = app.operator.switches.hold(QuiloUserInfo);
  await settled();
  app.session.logout();
  release();
  releaseOwn();
  await settled();
  expect(app.appStore).toMatchObject({ isLogin: false, memberState: 0, reCode: 0 });
});

// The second login changes nothing about who is logged in, so listeners hear of one, but the
// member record is asked for each time.
test('logging in twice tells of one change and refreshes twice', async () => {
  const app = createTestApp();
  const heard = listen(app, 'DEVICE_EVENT_USER_LOGIN_CHANGE', 'DEVICE_EVENT_USER_LOGINED');
  app.logIn(cardHolder);
  app.logIn(cardHolder);
  await settled();
  expect(heard).toEqual(['DEVICE_EVENT_USER_LOGIN_CHANGE true', 'DEVICE_EVENT_USER_LOGINED']);
  expect(app.operator.callsTo(QuiloUserInfo)).toHaveLength(2);
  expect(app.appStore.memberState).toBe(1);
});

// A logout leaves these fields in place; it is the id of the next login that decides whether they
// stay or are emptied.
test('the same member finds the own fields again, another one does not', async () => {
  const app = createTestApp();
  const member = app.logIn(cardHolder);
  app.appStore.updateUserInfo('林小满', 'a.png');
  app.appStore.reSetParentId(5);
  app.session.logout();
  expect(app.appStore).toMatchObject({ nickName: '林小满', avatar: 'a.png', parentId: 5, ql_mid: member.ql_mid });

  // Only id and token are given, so a nickname found afterwards can only be the one from before
  // the logout.
  app.session.finishLogin({ id: member.id, token: 'new' });
  expect(app.appStore).toMatchObject({ nickName: '林小满', ql_mid: member.ql_mid });

  app.session.logout();
  app.session.finishLogin({ id: 999, token: 'other' });
  expect(app.appStore).toMatchObject({ nickName: '', avatar: '', parentId: 0, ql_mid: '' });
});

// The last row changes members without a logout between them. The search history is not among the
// `memberKeys`, so it has to outlast all three ways.
test.each([
  ['logout', (app: ReturnType<typeof createTestApp>) => app.session.logout()],
  ['expiry', (app: ReturnType<typeof createTestApp>) => app.session.expire(app.appStore.token)],
  ['another member', (app: ReturnType<typeof createTestApp>) => void app.logIn(withoutCard)],
])('identity photos leave the device with the member: %s', async (_, leave) => {
  const app = createTestApp();
  app.logIn(cardHolder);
  await app.storage.saveJsonObject('identification', { holdImage: 'x' });
  await app.storage.saveString('GoodsSearchHistory', '["茶"]');
  leave(app);
  await settled();
  await expect(app.storage.getString('identification')).rejects.toMatchObject({ msg: 'No value found !' });
  expect(await app.storage.getString('GoodsSearchHistory')).toBe('["茶"]');
});

// Of the three logins only the first may greet: the second is the same member again, and the third
// holds a card. In the end `ids` holds the id of the last login alone, no longer the 4711 it began
// with.
test('a newcomer without a card is greeted once', async () => {
  const app = createTestApp({ device: memoryStore({ ids: '4711' }) });
  const heard = listen(app, 'DEVICE_EVENT_USER_FIRST_LOGIN');
  for (const mobile of [withoutCard, withoutCard, cardHolder]) {
    app.logIn(mobile);
    await settled();
  }
  expect(heard).toHaveLength(1);
  expect(await app.storage.getString('ids')).toBe(String(app.appStore.id));
});

// `finishLogin` emits `setLogin` before it writes the record, so an error that got out of `emit`
// would leave the login unsaved.
test('a listener that throws does not cost the login', async () => {
  const app = createTestApp();
  app.events.on('setLogin', () => {
    throw new Error('fault of a screen');
  });
  app.logIn();
  expect(await app.records.load('loginState')).toMatchObject({ isLogin: true });
  expect(isOk(await app.api.get(userInfo, {}, { as: 'member' }))).toBe(true);
});

// `integral` arrives as `coin` and `ql_mid` as `qlMid`. A reply without an id or without a token
// is no login at all, and neither is null.
test.each([
  [
    { id: 5, token: 'a', integral: 3, ql_mid: 8 },
    { id: 5, token: 'a', coin: 3, qlMid: 8 },
  ],
  [{ id: 5 }, undefined],
  [{ token: 'a' }, undefined],
  [null, undefined],
])('the login of the reply %j', (record, expected) => expect(loginFrom(record, 'id')).toEqual(expected));

// `forget` compares the stored token with the expired one; they differ here, so the record of the
// newer app stays.
test('an expired login leaves alone what another tab has stored since', async () => {
  const device = memoryStore();
  const old = createTestApp({ device });
  old.logIn();
  await settled();
  const newer = createTestApp({ device });
  newer.logIn(withoutCard);
  await settled();
  old.session.expire(old.appStore.token);
  await settled();
  expect(await newer.records.load('loginState')).toMatchObject({ isLogin: true, token: newer.appStore.token });
});

// The login itself asks first, and a later answer sets off one more try. Lost once, the second try
// finds the record; lost twice, it stays unknown.
test.each([
  [1, true],
  [2, false],
])('a record that got lost is asked for once more with the next answer; lost %i times', async (times, isFound) => {
  const app = createTestApp();
  app.operator.switches.set(QuiloUserInfo, { lost: true }, { times });
  app.logIn();
  await settled();
  expect(app.appStore.isMember).toBe(false);
  // One answer is enough for the second try; the other shows that no third one follows, so the
  // count stays at 2.
  for (let answers = 0; answers < 2; answers++) {
    await app.api.get(LunvikShopBaseUrl + HelpCenterApi, {}, { as: 'member' });
    await settled();
  }
  expect([app.operator.callsTo(QuiloUserInfo).length, app.appStore.isMember]).toEqual([2, isFound]);
});
