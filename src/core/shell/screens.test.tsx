import { act, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { createOperator } from '../../../operator/createOperator';
import { openings } from '../../../test/openings';
import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { routeIds } from '../navigation/routeIds';
import { ServicesContext } from '../screen/contexts';
import { RouteScreen } from './RouteScreen';
import { hasScreen, screenFor } from './routes';
import { ScreenLookup } from './screenLookup';

const metrics = { frame: { x: 0, y: 0, width: 375, height: 812 }, insets: { top: 44, right: 0, bottom: 34, left: 0 } };
const ids = Object.values(routeIds).flat();
/** One server for all, as its first answers take longest. */
const operator = createOperator();
const usual: Record<string, object> = openings(createTestApp({ operator }));

/** Every parameter that a screen may ask for, with a text that means nothing to it. */
const nonsense: Record<string, unknown> = new Proxy(
  {},
  {
    get: () => '../%E0&<b>',
    getOwnPropertyDescriptor: () => ({ configurable: true, enumerable: true, value: '../%E0&<b>' }),
  },
);

/** Some pages wait for a moment on purpose. */
beforeEach(() => void jest.useFakeTimers({ doNotFake: ['Date', 'nextTick', 'performance', 'queueMicrotask', 'setImmediate'] }));

async function open(id: string, params: object, isMember: boolean) {
  const app = createTestApp({ hasScreen, operator });
  await app.session.restore();
  if (isMember) app.logIn();
  const route = { ...app.stack.route(id), params: params as typeof nonsense };
  app.stack.change([...app.stack.routes, route]);
  await render(
    <ServicesContext value={app}>
      <SafeAreaProvider initialMetrics={metrics}>
        <ScreenLookup value={screenFor}>
          <RouteScreen route={route} />
        </ScreenLookup>
      </SafeAreaProvider>
    </ServicesContext>,
  );
  const isWaiting = () => app.stack.top.key === route.key && screen.queryByLabelText('努力加载中..') !== null;
  await act(settled);
  for (let turn = 0; turn < 20 && isWaiting(); turn++) {
    await act(async () => {
      jest.advanceTimersByTime(100);
      await settled();
    });
  }
  expect(isWaiting()).toBe(false);
  expect(screen.queryByText('页面出了点问题')).toBeNull();
  return app;
}

/** What others open a screen with brings its content: it neither fails nor leaves again. */
test.each(ids)('%s opens for a member', async (id) => {
  const { stack } = await open(id, usual[id] ?? {}, true);
  expect(screen.queryByText('点击刷新')).toBeNull();
  expect(stack.top.id).toBe(id);
});

/** Members' pages ask a visitor to log in. */
test.each(ids)('%s opens for a visitor', async (id) => {
  const { stack } = await open(id, usual[id] ?? {}, false);
  expect([id, 'login']).toContain(stack.top.id);
});

/** As links may open them. */
describe.each([
  ['with nothing', {}],
  ['with nonsense', nonsense],
])('%s', (_, params) => {
  test.each(ids)('%s opens', async (id) => void (await open(id, params, true)));
});
