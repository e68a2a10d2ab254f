/*
 * Runs the two phone form models against the test app, whose operator plays the server: it can
 * hold an answer back, fail a call and list the calls made. The tests cover late answers, the
 * steward that is kept or dropped, and the order of the checks.
 */
import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { NewRegisterModel } from './NewRegisterModel';
import { WeChatBindPhoneModel } from './WeChatBindPhoneModel';

const member = '13800000001';
const newcomer = '13911112222';

/**
 * The default `type` of 2 is plain registration; a test passes another to reach the other branches
 * of `submit`.
 */
function openNewRegister(type = 2) {
  const app = createTestApp();
  const model = new NewRegisterModel(app.openScreen('newRegister'), { type, mapId: '', popNumber: 2 });
  return { app, model };
}

test('the check of the latest number decides, however late that of an older one comes', async () => {
  const { app, model } = openNewRegister();
  // Holds back the member's answer, so that it arrives after the newcomer's. If it still counted,
  // `isMember` would end up true.
  const release = app.operator.switches.hold(`check/${member}`);
  model.sms.setPhoneNumber(member);
  model.leavePhone();
  model.sms.setPhoneNumber(newcomer);
  model.leavePhone();
  await settled();
  release();
  await settled();
  expect(model.isMember).toBe(false);

  // The same race with the roles swapped: `type` 1 starts with `asksInvitation` true, so false can
  // only come from the member's check, and the newcomer's late answer would turn it back to true.
  const binding = new WeChatBindPhoneModel(app.openScreen('weChatBindPhone'), { type: 1, mapId: 1 });
  const releaseAgain = app.operator.switches.hold(`check/${newcomer}`);
  binding.sms.setPhoneNumber(newcomer);
  const older = binding.checkUser();
  binding.sms.setPhoneNumber(member);
  await binding.checkUser();
  releaseAgain();
  await older;
  expect(binding.asksInvitation).toBe(false);
});

test('a steward who is no longer shown is not sent; a lost answer takes none away', async () => {
  const { app, model } = openNewRegister();
  await model.steward.find('invitationCode', '666888');
  expect(model.steward.found).toMatchObject({ name: '管家安安', companyId: '10009' });
  // Fails just one call, so the last lookup gets a real refusal, which clears the steward where
  // the lost answer did not.
  app.operator.switches.set('user/attribute', { offline: true }, { times: 1 });
  await model.steward.find('invitationCode', '666888');
  expect(model.steward.found?.companyId).toBe('10009');
  await model.steward.find('invitationCode', '000000');
  expect(model.steward.found).toBeUndefined();
});

test('checks come in order, the agreement first, and an unknown type sends nothing', async () => {
  const { app, model } = openNewRegister(3);
  const said: string[] = [];
  const submit = async () => {
    // Emptied before each attempt, so a silent `submit` is recorded as an empty text and not as
    // the message before it.
    app.HUD.text = '';
    await model.submit();
    said.push(app.HUD.text);
  };
  // Consent starts out given, so the first toggle takes it away and the second restores it.
  model.toggleAgree();
  await submit();
  model.toggleAgree();
  await submit();
  model.sms.setPhoneNumber(newcomer);
  await submit();
  model.sms.setCode('8888');
  await submit();
  expect(said).toEqual(['请先同意服务协议!', '请输入正确格式的手机号!', '请输入验证码!', '']);
  expect(app.operator.calls).toHaveLength(0);
});
