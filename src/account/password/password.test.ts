/*
 * Runs the models of two account screens against a test app, without rendering a view. Each test
 * drives a model as the fields would, then reads the HUD text, the recorded calls and the routes.
 * The steps within a test build on what the earlier ones left in the model.
 */
import { createTestApp } from '../../../test/testApp';
import { CodeLoginModel } from '../login/CodeLoginModel';
import { ForgotPasswordModel } from './ForgotPasswordModel';

// The countdowns of these screens would outlive the tests.
beforeEach(() => void jest.spyOn(globalThis, 'setInterval').mockReturnValue(0 as never));

const mobile = '13800000001';

// Type 7 shows that an unlisted type is treated like 0.
test.each([
  [0, '找回密码', 'auth/findPassword', false],
  [1, '修改登录密码', 'member/updatePassword', true],
  [7, '找回密码', 'auth/findPassword', false],
])('type %d: %s by %s', async (type, title, path, asMember) => {
  const app = createTestApp();
  const member = app.logIn(mobile);
  const model = new ForgotPasswordModel(app.openScreen('forgotPassword'), { type });
  model.sms.setPhoneNumber(mobile);
  await model.submit();
  expect(app.HUD.text).toBe('密码不能少于6位或大于12位');
  // Six characters pass the length check, so the same model now stops at the missing code.
  model.setPwd('new123');
  await model.submit();
  expect(app.HUD.text).toBe('请输入验证码');

  await model.sms.send();
  model.sms.setCode('8888');
  await model.submit();
  expect(model.title).toBe(title);
  // A list with one entry also proves that the two refused submits sent nothing to this path.
  expect(app.operator.callsTo(path).map((call) => call.member === member)).toEqual([asMember]);
  expect(member.password).toBe('new123');
  expect([app.HUD.text, app.routeIds()]).toEqual(['密码修改成功', ['mainPage']]);
});

test('a number without a password is asked for one, and only where a code is used', async () => {
  const app = createTestApp();
  const model = new CodeLoginModel(app.openScreen('codeLogin'), { type: 0, mapId: 0 });
  model.setPhoneNumber('13911112222');
  expect(model.asksPassword).toBe(false);
  await model.sms.send();
  expect(model.asksPassword).toBe(true);
  model.sms.setCode('8888');
  await model.submit();
  expect(app.HUD.text).toBe('密码过短');

  model.switchTo(1);
  // Thirteen characters, one more than the longest password allowed.
  model.setPassword('1234567890123');
  await model.submit();
  expect(app.HUD.text).toBe('密码过长');
  model.setPassword('abc123');
  model.sms.setContry('中国香港', '+852');
  await model.submit();
  // The first call carries the last password, so the refused submits sent none. '+852' goes out as
  // '852'.
  expect(app.operator.callsTo('user/register')[0]?.body).toEqual({
    mobile: '13911112222',
    vcode: '',
    mapId: 0,
    code: '',
    areaCode: '852',
    password: 'abc123',
    type: 1,
  });
});
