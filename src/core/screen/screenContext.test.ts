import { createTestApp } from '../../../test/testApp';

afterEach(() => jest.useRealTimers());

test('a page may close with a word; what it says later is not heard over the next page', () => {
  jest.useFakeTimers();
  const app = createTestApp();
  const { HUD, navigator } = app.openScreen('addAddress');
  jest.advanceTimersByTime(1000);
  HUD.show('请输入姓名');
  expect(app.HUD.text).toBe('请输入姓名');
  navigator.pop();
  HUD.done('保存成功');
  expect(app.HUD.text).toBe('保存成功');
  jest.advanceTimersByTime(1000);
  HUD.show('手机号码错误');
  expect(app.HUD.text).toBe('保存成功');
});
