import { createTestApp } from '../../../test/testApp';
import { SmsCode } from './SmsCode';

const phone = '13800000001';
let asked: jest.SpyInstance;

function open(options = {}) {
  const app = createTestApp();
  const screen = app.openScreen();
  asked = jest.spyOn(screen.api, 'post');
  const sms = new SmsCode(screen, { say: app.HUD.show, ...options });
  sms.setPhoneNumber(phone);
  return { app, screen, sms };
}

const pass = (seconds: number) => jest.advanceTimersByTime(seconds * 1000);

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/** The client waits for touches and transitions to end before it asks. */
async function send(sms: SmsCode): Promise<void> {
  const sent = sms.send();
  await jest.advanceTimersByTimeAsync(0);
  await sent;
}

test('counts 60 seconds down, sends nothing meanwhile, and starts at 60 again', async () => {
  const { app, sms } = open();
  await send(sms);
  expect([sms.time, sms.isSendCodeEnable, app.HUD.text]).toEqual([60, false, '验证码已发送']);
  pass(1);
  expect(sms.time).toBe(59);
  await send(sms);
  expect(asked).toHaveBeenCalledTimes(1);
  pass(58);
  expect([sms.time, sms.isSendCodeEnable]).toEqual([1, false]);
  pass(1);
  expect([sms.time, sms.isSendCodeEnable]).toEqual([60, true]);
});

test('goes on while another screen lies over it, and ends with its own', async () => {
  const { app, screen, sms } = open();
  await send(sms);
  app.openScreen('choiceContry');
  pass(30);
  app.stack.back();
  pass(1);
  expect(sms.time).toBe(29);
  screen.life.end();
  pass(10);
  expect(sms.time).toBe(29);
});

test('an answer that comes late is not told on the next page', async () => {
  const { app, sms } = open();
  const sent = send(sms);
  app.openScreen('choiceContry');
  await sent;
  expect([app.HUD.text, sms.isSendCodeEnable]).toEqual(['', false]);
});

test.each([
  ['', '请输入正确格式的手机号!', 0],
  ['12800000001', '请输入正确格式的手机号!', 0],
  [phone, '发送太频繁', 2],
])('nothing sent to %j: says %s, and may be tried again at once', async (number, text, requests) => {
  const { app, sms } = open();
  app.operator.switches.set('shop/send', { refuse: { code: 500, msg: text } });
  sms.setPhoneNumber(number);
  await send(sms);
  await send(sms);
  expect([app.HUD.text, sms.isSendCodeEnable, sms.time]).toEqual([text, true, 60]);
  expect(asked).toHaveBeenCalledTimes(requests);
});
