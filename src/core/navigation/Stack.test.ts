import { createTestApp } from '../../../test/testApp';

test('one tap opens one screen, and what comes late moves nothing', () => {
  const app = createTestApp();
  const { navigator } = app.openScreen('rank');
  navigator.push('sign');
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
  await expect(navigator.popToRouteId('sign')).rejects.toThrow();
  expect(app.routeIds()).toHaveLength(4);
  await navigator.popToRouteId('mainPage');
  expect(app.routeIds()).toEqual(['mainPage', 'sign', 'mainPage']);
  expect(lower.navigator.isTop()).toBe(true);
});
