import { act, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { screenTables } from '../../../test/screenTables';
import { createTestApp } from '../../../test/testApp';
import { ServicesContext } from '../screen/contexts';
import { RouteScreen } from './RouteScreen';
import { screenFor } from './routes';
import { ScreenLookup } from './screenLookup';

const metrics = { frame: { x: 0, y: 0, width: 375, height: 812 }, insets: { top: 44, right: 0, bottom: 34, left: 0 } };
const built = ['splash', 'mainPage', ...screenTables.flatMap(([, table]) => Object.keys(table))];

/** Every parameter that a screen may ask for, with a text that means nothing to it. */
const nonsense: Record<string, unknown> = new Proxy(
  {},
  {
    get: () => '../%E0&<b>',
    getOwnPropertyDescriptor: () => ({ configurable: true, enumerable: true, value: '../%E0&<b>' }),
  },
);

/** As links may open them. */
describe.each([
  ['a visitor', false, {}],
  ['a member', true, {}],
  ['a member with a broken link', true, nonsense],
])('for %s', (_, isMember, params) => {
  test.each(built)('%s opens', async (id) => {
    const app = createTestApp();
    if (isMember) app.logIn();
    const route = { ...app.stack.route(id), params };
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
    await act(async () => {
      for (let i = 0; i < 60; i++) await Promise.resolve();
    });
    expect(screen.queryByText('页面出了点问题')).toBeNull();
    await screen.unmount();
  });
});
