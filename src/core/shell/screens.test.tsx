import { act, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { createOperator } from '../../../operator/createOperator';
import { openings } from '../../../test/openings';
import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { BaseUrl, BaseUrlWithoutApp } from '../api/hosts';
import { messageList } from '../api/mainPaths';
import { getAfLoginActiveArticleListUrl, getOrderArticleListUrl } from '../api/mainRootPaths';
import { redirectTypes, type JumpRecord } from '../navigation/jumpTable';
import { routeIds } from '../navigation/routeIds';
import { isRouterPath } from '../navigation/routerPath';
import { ServicesContext } from '../screen/contexts';
import { RouteScreen } from './RouteScreen';
import { hasScreen, screenFor } from './routes';
import { ScreenLookup } from './screenLookup';

const metrics = { frame: { x: 0, y: 0, width: 375, height: 812 }, insets: { top: 44, right: 0, bottom: 34, left: 0 } };
const ids = Object.values(routeIds).flat();
/** One server for all, as its first answers take longest. */
const operator = createOperator();
const usual: Record<string, object> = openings(createTestApp({ operator }));

/** What the pages below were told leads somewhere: a few records of each kind. */
const jumps: JumpRecord[] = [];
const kindOf = ({ path, redirectType }: JumpRecord) => path?.split('?')[0] || String(redirectType);
const answer = operator.handle.bind(operator);
operator.handle = async (request) => {
  const reply = await answer(request);
  if (!/"redirectType"|router:/.test(reply.body)) return reply;
  JSON.parse(reply.body, (_, value: JumpRecord | null) => {
    if (value?.redirectType === undefined && !isRouterPath(value?.path)) return value;
    const text = JSON.stringify(value);
    const alike = jumps.filter((jump) => kindOf(jump) === kindOf(value!));
    if (alike.length < 4 && alike.every((jump) => JSON.stringify(jump) !== text)) jumps.push(value!);
    return value;
  });
  return reply;
};

/** Every parameter that a screen may ask for, with a text that means nothing to it. */
const nonsense: Record<string, unknown> = new Proxy(
  {},
  {
    get: () => '../%E0&<b>',
    getOwnPropertyDescriptor: () => ({ configurable: true, enumerable: true, value: '../%E0&<b>' }),
  },
);

/** Types that choose a tab, and the one that an iPhone ignores. */
const tabs = [7, 8];
const notOnIOS = 9;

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

test('whatever the servers serve leads to a page that loads', async () => {
  const { api, logIn } = createTestApp({ operator });
  logIn();
  const lists = [
    `${BaseUrl + messageList}14/`,
    BaseUrlWithoutApp + getAfLoginActiveArticleListUrl,
    `${BaseUrlWithoutApp + getOrderArticleListUrl}/`,
  ];
  for (const list of lists) await api.get(`${list}1/99`, {}, { as: 'member' });

  for (const jump of [...jumps]) {
    const app = createTestApp({ hasScreen, operator });
    app.logIn();
    app.openScreen('mainPage').navigator.open(jump);
    const { id, params } = app.stack.top;
    if (id === 'mainPage') {
      expect([...tabs, notOnIOS]).toContain(Number(jump.redirectType));
    } else {
      await open(id, params, true);
      expect([jump, screen.queryByText('点击刷新') !== null]).toEqual([jump, false]);
      await screen.unmount();
    }
  }
  const served = new Set(jumps.map(({ redirectType }) => Number(redirectType)));
  expect([...Object.keys(redirectTypes).map(Number), ...tabs].filter((type) => !served.has(type))).toEqual([]);
});
