import { screen } from '@testing-library/react-native';

import { createOperator } from '../../operator/createOperator';
import { openings } from '../../test/openings';
import { openPage, pageIds, stopTimers } from '../../test/openPage';
import { createTestApp } from '../../test/testApp';
import { watchFields } from '../../test/unsentFields';
import { BaseUrl, BaseUrlWithoutApp } from '../core/api/hosts';
import { messageList } from '../core/api/mainPaths';
import { getAfLoginActiveArticleListUrl, getOrderArticleListUrl } from '../core/api/mainRootPaths';
import { redirectTypes, type JumpRecord } from '../core/navigation/jumpTable';
import { isRouterPath } from '../core/navigation/routerPath';
import { hasScreen } from './routes';

/** One server for all, as its first answers take longest. */
const operator = createOperator();
const unsentFields = watchFields(operator);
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

/** Types that choose a tab, and the one that an iPhone ignores. */
const tabs = [7, 8];
const notOnIOS = 9;
/** The page behind it is empty, so nothing should lead there. */
const toNothing = 1234;

beforeEach(stopTimers);

/** What others open a screen with brings its content: it neither fails nor leaves again. */
test.each(pageIds)('%s opens for a member', async (id) => {
  const { stack } = await openPage(operator, id, usual[id] ?? {}, true);
  expect(screen.queryByText('点击刷新')).toBeNull();
  expect(stack.top.id).toBe(id);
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
      await openPage(operator, id, params, true);
      expect([jump, screen.queryByText('点击刷新') !== null]).toEqual([jump, false]);
      await screen.unmount();
    }
  }
  const served = new Set(jumps.map(({ redirectType }) => Number(redirectType)));
  expect([...Object.keys(redirectTypes).map(Number), ...tabs].filter((type) => !served.has(type))).toEqual([toNothing]);
});

test('the app reads no field that the servers never send', () => {
  expect(unsentFields()).toEqual([]);
});
