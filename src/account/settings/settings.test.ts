/*
 * Drives the logout model with fake timers: the first tap ends the session, a second one before
 * the page has closed meets the logged-out branch, and the pop comes after 500 ms.
 */
import { createTestApp } from '../../../test/testApp';
import { settingsModel } from './settingsModel';

test('logs out once, and closes half a second later', () => {
  jest.useFakeTimers();
  const app = createTestApp();
  app.logIn();
  const model = settingsModel(app.openScreen('PersonalCenterSetting'), 'bottom');
  model.onLogoutTap();
  expect(app.HUD.text).toBe('已退出登录');
  model.onLogoutTap();
  expect(app.HUD.text).toBe('未登录');
  // Exactly the model's delay; a shorter step would leave the screen open.
  jest.advanceTimersByTime(500);
  expect(app.routeIds()).toEqual(['mainPage']);
  expect(app.appStore.isLogin).toBe(false);
  jest.useRealTimers();
});
