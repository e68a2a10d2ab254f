import { createTestApp } from '../../../test/testApp';
import { openEditor } from './editor/editors';
import { ProfileModel } from './ProfileModel';

const regions = (...names: string[]) => {
  const [province, city, area] = names.map((name, index) => ({ id: index + 1, name }));
  return { province: province ?? {}, city: city ?? {}, area: area ?? {}, town: {} };
};

async function openProfile() {
  const app = createTestApp();
  app.logIn();
  const screen = app.openScreen('memberInfo');
  const model = new ProfileModel(screen);
  await model.member.load();
  return { app, model, screen };
}

test('a choice shows at once and stays when it is saved', async () => {
  const { app, model } = await openProfile();
  expect(model.genderText).toBe('女');
  const saved = model.chooseGender(1);
  expect(model.genderText).toBe('男');
  await saved;
  expect(app.HUD.text).toBe('保存成功');
  expect(model.member.value?.sex).toBe(1);

  await model.chooseRegion(regions('广东省', '深圳市', '南山区'));
  expect(app.operator.callsTo('editUserInfo').at(-1)?.body).toEqual({ address: '广东省深圳市南山区' });
  expect(model.address).toBe('广东省深圳市南山区');
});

test.each([
  [{ refuse: { code: 400, msg: '资料审核中' } }, '资料审核中'],
  [{ status: 500 }, ''],
])('a save that fails by %j restores the value', async (fault, said) => {
  const { app, model } = await openProfile();
  const before = model.address;
  app.operator.switches.set('editUserInfo', fault);
  await model.chooseRegion(regions('广东省'));
  expect(model.address).toBe(before);
  expect(app.HUD.text).toBe(said);
});

test('a saved choice survives a reload that fails', async () => {
  const { app, model } = await openProfile();
  app.operator.switches.set('user/userInfo', { status: 500 });
  await model.chooseGender(1);
  expect(model.genderText).toBe('男');
});

test('what one member chose is not shown to the next', async () => {
  const { app, model } = await openProfile();
  app.operator.switches.set('user/userInfo', { status: 500 });
  await model.chooseRegion(regions('广东省'));
  expect(model.address).toBe('广东省');
  app.operator.switches.clear();
  const next = app.logIn('13800000002');
  await model.member.load();
  expect(model.address).toBe(next.address);
});

test('the profile shows nothing after a logout, and tells the others when it closes', async () => {
  const { app, model, screen } = await openProfile();
  const heard: string[] = [];
  app.events.on('newMemberDetails', () => heard.push('newMemberDetails'));
  app.events.on('shareSuccess', () => heard.push('shareSuccess'));
  model.start();
  app.session.logout();
  expect(model.member.value).toBeUndefined();
  screen.life.end();
  expect(heard).toEqual(['newMemberDetails', 'shareSuccess']);
});

function edit(type: string, mobile = '') {
  const app = createTestApp();
  const member = app.logIn();
  const refreshData = jest.fn();
  const editor = openEditor(app.openScreen('memberInfoDetermine'), { type, mobile, refreshData });
  const isOpen = () => app.routeIds().includes('memberInfoDetermine');
  return { app, member, editor, refreshData, isOpen };
}

test.each([
  ['name', '请填写你的姓名', { name: 'abc' }],
  ['nickname', '请填写你的昵称', { nickName: 'abc' }],
  ['address', '请填写你的地址', { address: 'abc' }],
  ['cardNo', '请填写你的身份证号', { cardId: 'abc' }],
  ['email', '请填写你的邮箱', { email: 'abc' }],
])('the editor of %s sends what was typed, once, and closes', async (type, missing, body) => {
  const { app, editor, refreshData, isOpen } = edit(type);
  if (editor.page !== 'text') throw new Error('no text page');
  await editor.model.save();
  expect(app.HUD.text).toBe(missing);

  editor.model.setText('abc');
  await Promise.all([editor.model.save(), editor.model.save()]);
  const saves = app.operator.calls.filter(({ method }) => method === 'POST');
  expect(saves.map((call) => call.body)).toEqual([body]);
  expect(refreshData).toHaveBeenCalledTimes(1);
  expect(isOpen()).toBe(false);
});

test('a text that is refused stays on its page, with the reason', async () => {
  const { app, editor, isOpen } = edit('nickname');
  if (editor.page !== 'text') throw new Error('no text page');
  app.operator.switches.set('editUserInfo', { refuse: { code: 500, msg: '不可用' } });
  editor.model.setText('小满');
  await editor.model.save();
  expect(isOpen()).toBe(true);
  expect([editor.model.text, app.HUD.text]).toEqual(['小满', '不可用']);
  expect(editor.model.exit.busy).toBe(false);
});

test('the region goes as three names', async () => {
  const { app, editor } = edit('area');
  if (editor.page !== 'region') throw new Error('no region page');
  await editor.model.save();
  expect(app.HUD.text).toBe('请选择地区');
  editor.model.choose(regions('广东省', '深圳市', '南山区'));
  expect(editor.model.text).toBe('广东省深圳市南山区');
  await editor.model.save();
  expect(app.operator.callsTo('editUserInfo')[0]?.body).toEqual({
    adress: { province: '广东省', city: '深圳市', district: '南山区' },
  });
});

test.each(['', ' ', '0', '000'])('%j is no invitation code', (inviteCode) => {
  const { app, editor } = edit('changeLeader', '13800000001');
  if (editor.page !== 'inviter') throw new Error('no inviter page');
  editor.model.sms.setCode('8888');
  editor.model.setInviteCode(inviteCode);
  editor.model.submit();
  expect(editor.model.asksToConfirm).toBe(false);
  expect(app.HUD.text).toBe('验证码和邀请必填...');
});

test('a changed inviter closes the page after two seconds, and one tap sends one change', async () => {
  jest.useFakeTimers();
  const { app, member, editor, refreshData, isOpen } = edit('changeLeader', '13800000001');
  if (editor.page !== 'inviter') throw new Error('no inviter page');
  const { model } = editor;
  app.operator.state.smsCodes.set('13800000001', '8888');
  model.sms.setCode('8888');
  model.setInviteCode('666888');
  model.submit();
  void model.confirm();
  void model.confirm();
  await jest.advanceTimersByTimeAsync(1900);
  expect(isOpen()).toBe(true);
  void model.confirm();
  await jest.advanceTimersByTimeAsync(200);
  expect(isOpen()).toBe(false);
  expect(refreshData).toHaveBeenCalledTimes(1);
  expect(app.operator.callsTo('changeParent')).toHaveLength(1);
  expect(member.parentId).toBe(10_009);
  jest.useRealTimers();
});

test('the new number goes with the dialling code as this page writes it', async () => {
  const { app, editor } = edit('mobile', '13800000001');
  if (editor.page !== 'mobile') throw new Error('no mobile page');
  await editor.model.save();
  expect(app.operator.callsTo('modify/mobile')[0]?.body).toEqual({ mobile: '13800000001', areaCode: '+86', code: '' });
  expect(app.HUD.text).toBe('请先获取验证码');
});
