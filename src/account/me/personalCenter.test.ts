import { createTestApp } from '../../../test/testApp';
import * as network from '../../platform/network/network';
import { readMember } from '../../core/session/memberRecord';
import { PersonalCenterModel } from './PersonalCenterModel';

function openCenter() {
  const app = createTestApp();
  const model = new PersonalCenterModel(app.openScreen());
  return { app, model };
}

test('a visitor sees zeros, is sent to the login by every entry, and costs no request', async () => {
  jest.useFakeTimers();
  const { app, model } = openCenter();
  await model.getData();
  expect(app.operator.callsTo('user/userInfo')).toHaveLength(0);
  expect([model.figure('balance'), model.figure('ico'), model.figure('coupon')]).toEqual(['0', '0', '0']);

  model.open({ id: 'cardVoucher' });
  model.open({ id: 'cardVoucher' });
  expect(app.HUD.text).toBe('请先登录');
  jest.advanceTimersByTime(499);
  expect(app.routeIds()).not.toContain('login');
  jest.advanceTimersByTime(1);
  expect(app.routeIds().filter((id) => id === 'login')).toHaveLength(1);
  jest.useRealTimers();
});

test.each([
  [0, '0'],
  ['', '0'],
  [undefined, '0'],
  ['0.00', '0.00'],
  ['326.50', '326.50'],
  [12, '12'],
])('a balance of %j reads %s', async (balance, shown) => {
  const { app, model } = openCenter();
  app.logIn();
  app.operator.state.members.byMobile('13800000001')!.balance = balance as string;
  await model.getData();
  expect(model.figure('balance')).toBe(shown);
});

test('the answer to a former login is shown to nobody', async () => {
  const { app, model } = openCenter();
  app.logIn('13800000001');
  const release = app.operator.switches.hold('user/userInfo');
  const late = model.getData();
  app.session.logout();
  release();
  await late;
  expect(model.member).toBeUndefined();
  expect(app.appStore).toMatchObject({ isLogin: false, token: '', id: '' });
  expect(model.isFetching).toBe(false);
});

test("the next member never sees the last one's figures, not even when the refresh fails", async () => {
  const { app, model } = openCenter();
  app.logIn('13800000001');
  await model.getData();
  expect(model.figure('ico')).toBe('1280');

  app.operator.switches.set('user/userInfo', { status: 500 });
  app.logIn('13800000002');
  await model.getData();
  expect(model.member).toBeUndefined();
  expect(model.figure('ico')).toBe('--');

  app.operator.switches.clear();
  await model.getData();
  expect(model.figure('ico')).toBe('60');
  expect(app.appStore.nickName).toBe('周远');
});

test('without a network nothing is asked', async () => {
  const { app, model } = openCenter();
  app.logIn();
  await model.getData();
  const asked = app.operator.callsTo('user/userInfo').length;
  jest.spyOn(network, 'isConnected').mockResolvedValueOnce(false);
  await model.getData();
  expect(app.HUD.text).toBe('请检查网络连接!');
  expect(app.operator.callsTo('user/userInfo')).toHaveLength(asked);
  expect(model.figure('ico')).toBe('1280');
});

test('recommended goods are asked for once, for visitors too', async () => {
  const { app, model } = openCenter();
  model.start();
  app.logIn();
  await model.getData();
  const calls = app.operator.callsTo('member/RecommendGoods');
  expect(calls.map(({ body }) => body)).toEqual([{ uid: 0, vipLevel: 0 }]);
  expect(model.recommended.length).toBeGreaterThan(0);
});

test('a record full of nonsense is an empty record', () => {
  expect(readMember({ data: { avatar: {}, sex: 7, isCard: 'x', adListNew: [null, 'a', { url: '' }] } })).toMatchObject({
    avatar: '',
    sex: 0,
    holdsCard: false,
    advertisements: [],
  });
});

test("a member's own name and number are not those of the contact", () => {
  const record = { name: '周远', mobile: '13800000002', data: { name: '林小满', mobile: '13800000001' } };
  const { contact, name, mobile } = readMember(record);
  expect([name, mobile, contact]).toEqual(['林小满', '13800000001', { name: '周远', mobile: '13800000002' }]);
});
