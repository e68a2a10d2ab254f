import { createTestApp } from '../../../test/testApp';
import type { NativeJumpPayload } from '../../platform/nativeEvents/types';
import type { EventName } from '../../core/events/appEvents';
import { createScreenContext } from '../../core/screen/screenContext';
import { MainPageModel } from './MainPageModel';

const mockPressBack = { handlers: [] as (() => boolean)[] };
jest.mock('../../platform/backButton/backButton', () => ({
  backButton: {
    listen: (handler: () => boolean) => {
      mockPressBack.handlers.push(handler);
      return () => mockPressBack.handlers.splice(mockPressBack.handlers.indexOf(handler), 1);
    },
  },
}));
const mockQuit = jest.fn();
jest.mock('../../platform/quit/quit', () => ({ quitApp: () => mockQuit() }));

const now = new Date(2024, 1, 28, 12);

beforeEach(() => {
  mockPressBack.handlers = [];
  mockQuit.mockClear();
  jest.useFakeTimers({ now });
});
afterEach(() => jest.useRealTimers());

function openShell(params = { personalCenterNum: 0 }) {
  const app = createTestApp();
  const { key } = app.stack.top;
  const context = createScreenContext(
    app,
    app.stack.navigatorFor(() => app.stack.top.key === key),
  );
  const shell = new MainPageModel(context, params, app);
  /** As the phone does it: the last handler first, until one deals with the press. */
  const pressBack = () => [...mockPressBack.handlers].reverse().some((handler) => handler());
  return { app, shell, life: context.life, pressBack };
}

test('what concerns the whole app shows over any screen, from the newest shell only', () => {
  const { app, shell } = openShell();
  app.openScreen('rank');
  expect(shell.everywhere.navigator.isTop()).toBe(true);
  app.openScreen('mainPage');
  expect(shell.everywhere.navigator.isTop()).toBe(false);
});

test.each<[EventName, unknown, number]>([
  ['switchNavBar_0', undefined, 0],
  ['switchNavBar_1', undefined, 2],
  ['switchNavBar_2', undefined, 1],
  ['switchNavBar_3', undefined, 3],
  ['switchNavBar_4', undefined, 4],
  ['switchVeskShop', undefined, 0],
  ['registerSuccess', undefined, 0],
  ['switchLineHome', undefined, 2],
  ['switchHotel', undefined, 3],
  ['recharge', undefined, 1],
  ['learnMore', undefined, 1],
  ['lookPrePage', 1, 1],
  ['lookPrePage', '1', 1],
  ['lookPrePage', undefined, 4],
  ['lookPrePage', '', 4],
  ['lookPrePage', 5, 4],
  ['lookPrePage', 'x', 4],
])('%s with %j selects tab %s', (event, payload, tab) => {
  const { app, shell } = openShell({ personalCenterNum: 1 });
  app.events.emit(event as 'lookPrePage', payload as number);
  expect(shell.tabs.selectedTab).toBe(tab);
});

test('only a press on the cart reloads it, and every press does', () => {
  const { app, shell } = openShell();
  const reload = jest.fn();
  app.events.on('refreshShopCart', reload);
  app.events.emit('switchNavBar_3');
  expect(reload).not.toHaveBeenCalled();
  shell.tabs.press(3);
  shell.tabs.press(3);
  shell.tabs.press(0);
  expect(reload).toHaveBeenCalledTimes(2);
});

test('a tab moves only while it is on show', () => {
  const { app, shell } = openShell();
  const home = shell.navigatorFor(0);
  shell.tabs.press(4);
  home.push('sign');
  expect(app.routeIds()).toEqual(['mainPage']);
  shell.navigatorFor(4).push('sign');
  shell.navigatorFor(4).push('sign');
  expect(app.routeIds()).toEqual(['mainPage', 'sign']);
});

test('the back key closes the screen on top; on the shell a second press in time leaves the app', () => {
  const { app, pressBack } = openShell();
  app.openScreen('sign');
  expect(pressBack()).toBe(true);
  expect(app.routeIds()).toEqual(['mainPage']);
  expect(app.HUD.text).toBe('');

  expect(pressBack()).toBe(true);
  expect(app.HUD.text).toBe('再按一次退出应用');
  jest.setSystemTime(now.getTime() + 2001);
  expect(pressBack()).toBe(true);
  expect(mockQuit).not.toHaveBeenCalled();
  jest.setSystemTime(now.getTime() + 4001);
  expect(pressBack()).toBe(false);
  expect(mockQuit).toHaveBeenCalledTimes(1);
});

test('a shell that closes stops listening, and leaves the next one alone', () => {
  const { app, life } = openShell();
  const others = jest.fn();
  app.events.on('shareSuccess', others);
  app.stack.change([app.stack.route('mainPage')]);
  life.end();
  app.events.emit('shareSuccess');
  expect(others).toHaveBeenCalledTimes(1);
  expect([app.events.count('lookPrePage'), app.events.count('share'), mockPressBack.handlers.length]).toEqual([0, 0, 0]);
});

test.each<[NativeJumpPayload, string, object]>([
  [{ type: 1, id: 7 }, 'hotelDetail', { startDate: '2024-02-28', endDate: '2024-02-29', hotelId: 7 }],
  [{ type: '2', id: '7' }, 'lineDetail', { id: '7' }],
  [{ type: 3, id: 7 }, 'hourHotelDetail', { hotelId: 7, year: 2024, month: 2, day: 29 }],
  [{ type: 4, id: 7, typeId: 2 }, 'discountHotelDetail', { hotelId: 7, typeId: 2 }],
  [{ type: 5 }, 'sign', {}],
  [{ type: 0 }, 'sign', {}],
  [{}, 'sign', {}],
])('the phone sends %j: %s is in front, whatever was', (payload, id, params) => {
  for (const event of ['share', 'sendValue'] as const) {
    const { app } = openShell();
    app.openScreen('sign');
    app.events.emit(event, payload);
    jest.advanceTimersByTime(500);
    expect(app.stack.top).toMatchObject({ id, params });
  }
});

test('a shared tour is credited for members only', () => {
  const { app } = openShell();
  const get = jest.spyOn(app.api, 'get');
  app.events.emit('share', { type: 2, id: 7 });
  jest.advanceTimersByTime(500);
  expect(get).not.toHaveBeenCalled();

  Object.assign(app.appStore, { isLogin: true, id: 3 });
  app.events.emit('share', { type: 2, id: 7 });
  jest.advanceTimersByTime(500);
  expect(get).toHaveBeenCalledWith(expect.stringContaining('member/distribution/record/7/3/1'), {}, { as: 'member' });
});

test('a card that was shared shows the membership tab', () => {
  const { app, shell } = openShell();
  const reload = jest.fn();
  app.events.on('shareMemberCard', reload);
  app.events.emit('share', { type: 6 });
  expect(shell.tabs.selectedTab).toBe(1);
  expect(reload).toHaveBeenCalledTimes(1);
});
