import { act, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import type { Operator } from '../operator/operator';
import { routeIds } from '../src/core/navigation/routeIds';
import { ServicesContext } from '../src/core/screen/contexts';
import { RouteScreen } from '../src/shell/RouteScreen';
import { hasScreen, screenFor } from '../src/shell/routes';
import { ScreenLookup } from '../src/shell/screenLookup';
import { settled } from './settle';
import { createTestApp, type TestApp } from './testApp';

export const pageIds = Object.values(routeIds).flat();

const metrics = { frame: { x: 0, y: 0, width: 375, height: 812 }, insets: { top: 44, right: 0, bottom: 34, left: 0 } };

/** Some pages wait for a moment on purpose. */
export const stopTimers = () =>
  void jest.useFakeTimers({ doNotFake: ['Date', 'nextTick', 'performance', 'queueMicrotask', 'setImmediate'] });

export const draw = (app: TestApp, content: ReactNode) =>
  render(
    <ServicesContext value={app}>
      <SafeAreaProvider initialMetrics={metrics}>
        <ScreenLookup value={screenFor}>{content}</ScreenLookup>
      </SafeAreaProvider>
    </ServicesContext>,
  );

/** Draws a page until it waits for nothing more. Its timers must stand still. */
export async function openPage(operator: Operator, id: string, params: object, isMember: boolean) {
  const app = createTestApp({ hasScreen, operator });
  await app.session.restore();
  if (isMember) app.logIn();
  const route = { ...app.stack.route(id), params: params as Record<string, unknown> };
  app.stack.change([...app.stack.routes, route]);
  await draw(app, <RouteScreen route={route} />);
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
