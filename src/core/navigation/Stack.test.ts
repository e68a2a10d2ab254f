/*
 * Drives the stack through a test app that starts with the tab shell. Screens are opened with
 * `openScreen` or laid down by `change`, then moved through their navigators, and the ids or
 * routes that remain are compared. The cases cover the check that a screen is in front, the floor
 * where closing stops, and the rebuilding of open screens once another member logs in.
 */
import { createTestApp } from '../../../test/testApp';

test('one tap opens one screen, and what comes late moves nothing', () => {
  const app = createTestApp();
  const { navigator } = app.openScreen('rank');
  navigator.push('sign');
  // The first push put `sign` over `rank`, so `rank` is no longer in front and this call and the
  // later ones of its navigator do nothing.
  navigator.push('sign');
  navigator.pop();
  navigator.popN(2);
  navigator.replace('exchange');
  navigator.resetTo('mainPage');
  navigator.backToShell();
  expect(app.routeIds()).toEqual(['mainPage', 'rank', 'sign']);
});

test('nothing takes the tab shell away, but a reset', () => {
  const app = createTestApp();
  app.stack.change([app.stack.route('splash'), ...app.stack.routes]);
  app.openScreen('sign');
  // Nine is more than the two screens above the shell; closing stops there.
  app.openScreen('rank').navigator.popN(9);
  expect(app.routeIds()).toEqual(['splash', 'mainPage']);

  const shell = app.stack.top.key;
  const { pop, resetTo } = app.stack.navigatorFor(() => app.stack.top.key === shell);
  pop();
  app.stack.back();
  expect(app.routeIds()).toEqual(['splash', 'mainPage']);
  resetTo('mainPage', { personalCenterNum: 1 });
  expect(app.routeIds()).toEqual(['mainPage']);
});

test('goes back to the topmost screen of an id, or stays', async () => {
  const app = createTestApp();
  app.openScreen('sign');
  const lower = app.openScreen('mainPage');
  const { navigator } = app.openScreen('rank');
  await expect(navigator.popToRouteId('exchange')).rejects.toThrow();
  // `sign` is open, but at index 1, below the upper `mainPage` at index 2, which is the floor.
  await expect(navigator.popToRouteId('sign')).rejects.toThrow();
  expect(app.routeIds()).toHaveLength(4);
  await navigator.popToRouteId('mainPage');
  expect(app.routeIds()).toEqual(['mainPage', 'sign', 'mainPage']);
  expect(lower.navigator.isTop()).toBe(true);
});

test('for another member open screens begin anew, with what a link could have brought; for the same one they stay', () => {
  const app = createTestApp();
  app.logIn('13800000001');
  app.openScreen('addAddress');
  const params = { type: 1, mobile: '13800000001', refresh: () => undefined };
  app.stack.change([...app.stack.routes, app.stack.route('addAddress', params), app.stack.route('login')]);
  const before = app.stack.routes;
  app.session.logout();
  app.logIn('13800000001');
  // `toBe` wants the very same array, so a login of the same member may not even rebuild it.
  expect(app.stack.routes).toBe(before);

  app.session.logout();
  app.logIn('13800000002');
  const [shell, , form, login] = app.stack.routes;
  expect([shell, login]).toEqual([before[0], before[3]]);
  expect(form).toMatchObject({ id: 'addAddress', params: { type: 1 } });
  expect(Object.keys(form!.params)).toEqual(['type']);
  expect(form!.key).not.toBe(before[2]!.key);
});

// An object among the params closes just that screen; an order number takes `lineDetail` below it
// away too.
test.each([
  ['was handed a record closes', { id: '7', outDate: { stockId: 1 } }, ['mainPage', 'lineDetail', 'login']],
  ['is about an order leads back to the tabs', { orderSn: '42' }, ['mainPage', 'login']],
])('for another member a screen that %s', (_, params, left) => {
  const app = createTestApp();
  app.logIn('13800000001');
  app.openScreen('lineDetail');
  app.stack.change([...app.stack.routes, app.stack.route('fillTravelInfo', params), app.stack.route('login')]);
  app.session.logout();
  app.logIn('13800000002');
  expect(app.routeIds()).toEqual(left);
});
