import { createTestApp } from '../../../test/testApp';
import { memoryStore } from '../../core/storage/deviceStore';
import { SplashModel } from './SplashModel';

const mockHide = jest.fn();
jest.mock('../../platform/launchScreen/launchScreen', () => ({
  launchScreen: { keep: () => undefined, hide: () => mockHide() },
}));

beforeEach(() => {
  mockHide.mockClear();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const A = 'https://a.cn/a.png';
const B = 'https://a.cn/b.png';
const C = 'https://a.cn/c.png';

function openSplash(version: string, answer: Promise<object | undefined> | object | undefined) {
  const device = memoryStore(version ? { __APP_VERSION__: version } : {});
  const app = createTestApp({ device });
  const screen = app.openScreen('splash');
  const api = {
    ...screen.api,
    get: async () => {
      const reply = (await answer) as Record<string, unknown> | undefined;
      return reply ? ({ kind: 'reply', reply } as const) : ({ kind: 'none' } as const);
    },
  };
  const model = new SplashModel({ ...screen, api });
  void model.start();
  return { app, device, model };
}
const settle = () => jest.advanceTimersByTimeAsync(0);

test('who knows this version sees the last picture, and the shell after five seconds', async () => {
  const { app, model } = openSplash('2.0.2', { image: [A, B, C] });
  await settle();
  expect(model).toMatchObject({ greeting: C, guide: [], canSkip: true, time: 5 });
  await jest.advanceTimersByTimeAsync(4000);
  expect(model.time).toBe(1);
  await jest.advanceTimersByTimeAsync(1000);
  expect(app.routeIds()).toEqual(['mainPage']);
  model.leave();
  await jest.advanceTimersByTimeAsync(5000);
  expect(app.routeIds()).toEqual(['mainPage']);
});

test('a new version starts with the guide, until it has been left', async () => {
  const { device, model } = openSplash('2.0.1', { image: [A, B, C] });
  await settle();
  expect(model).toMatchObject({ greeting: undefined, guide: [A, B], canSkip: false });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(model).toMatchObject({ canSkip: false });
  expect(await device.getItem('__APP_VERSION__')).toBe('2.0.1');
  model.leave();
  await settle();
  expect(await device.getItem('__APP_VERSION__')).toBe('2.0.2');
});

test.each([[undefined], [{}], [{ image: [A] }], [{ image: 'x' }], [{ image: ['javascript:1', A] }]])(
  'a new version without a guide (%j) has the countdown',
  async (answer) => {
    const { app, model } = openSplash('', answer);
    await settle();
    expect(model).toMatchObject({ guide: [], canSkip: true });
    await jest.advanceTimersByTimeAsync(5000);
    expect(app.routeIds()).toEqual(['mainPage']);
  },
);

test('a silent server holds nobody up', async () => {
  let reply: (answer: object) => void = () => undefined;
  const { device, model } = openSplash('', new Promise((resolve) => (reply = resolve)));
  await jest.advanceTimersByTimeAsync(1999);
  expect(mockHide).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(mockHide).toHaveBeenCalled();
  expect(model.canSkip).toBe(true);
  reply({ image: [A, B, C] });
  await settle();
  expect(model.guide).toEqual([]);
  model.leave();
  await settle();
  // So the next start has the guide.
  expect(await device.getItem('__APP_VERSION__')).toBeNull();
});
