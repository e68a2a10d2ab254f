import { at } from '../../../operator/kernel/addresses';
import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { BaseUrl } from '../../core/api/hosts';
import { AuthKind } from '../../core/request/authorization';
import type { Json } from '../../core/util/read';
import { PagedListStore } from './PagedListStore';
import { storePager } from './storePager';

const paths = ['test/rows', 'test/rows/', 'mall/nineShopTest/rows'] as const;
const url = BaseUrl + paths[0];
const nineShop = BaseUrl + paths[2];
const path = ['data'];
const page = (count: number, rest: Json = {}): Json => ({ code: 200, data: Array.from({ length: count }, (_, id) => ({ id })), ...rest });
const refused: Json = { code: 400, msg: '系统繁忙' };

/** A store, and what the server will answer, one reply a request. */
function open(...replies: Json[]) {
  const app = createTestApp();
  const answer = () => replies.shift() ?? refused;
  for (const each of paths) {
    app.operator.on('GET', at.main + each, answer);
    app.operator.on('POST', at.main + each, answer);
  }
  const asked = () =>
    app.operator.callsTo('/rows').map((call) => call.segments.join('/') || `${call.text('page')} of ${call.text('pageSize')}`);
  return { app, asked, store: new PagedListStore(app) };
}

/** Whether a call was ignored: it never settles. */
async function ignored(call: Promise<unknown>): Promise<boolean> {
  const open = Symbol();
  const next = new Promise((resolve) => setImmediate(() => resolve(open)));
  return (await Promise.race([call, next])) === open;
}

test('posted lists: full pages go on, a short one ends them until a refresh', async () => {
  const { store, asked } = open(page(10), page(3), page(10), refused, refused);
  expect(store.isFirstRefreshing).toBe(true);
  const first = store.fetchData(url, {}, false, path);
  expect(store.isRefreshing).toBe(true);
  expect(await ignored(store.fetchData(url, {}, true, path))).toBe(true);
  expect(await first).toMatchObject({ code: 200 });
  expect(store).toMatchObject({ hasMore: true, isFirstRefreshing: false, isRefreshing: false });
  await store.fetchData(url, {}, true, path);
  expect(store.hasMore).toBe(false);
  expect(store.list).toHaveLength(13);
  expect(await ignored(store.fetchData(url, {}, true, path))).toBe(true);

  await store.fetchData(url, {}, false, path);
  await expect(store.fetchData(url, {}, false, path)).rejects.toMatchObject({ msg: '系统繁忙' });
  expect(store).toMatchObject({ hasMore: true, isFailed: true });
  await expect(store.fetchData(url, {}, true, path)).rejects.toMatchObject({ code: 400 });
  expect(store).toMatchObject({ hasMore: false, isLoadingMore: false });
  expect(store.list).toHaveLength(10);
  expect(asked()).toEqual(['1 of 10', '2 of 10', '1 of 10', '1 of 10', '2 of 10']);
});

test('a lost answer ends the call as failed, with nothing in its hands', async () => {
  const { app, store } = open(page(1));
  app.operator.switches.set('/rows', { offline: true }, { times: 1 });
  await expect(store.fetchData(url, {}, false, path)).rejects.toBeUndefined();
  expect(store).toMatchObject({ isRefreshing: false, isFirstRefreshing: false, isFailed: true });
  await store.fetchData(url, {}, false, path);
  expect(store.list).toHaveLength(1);
});

test('lists by query: 40 rows in pages of 20 lead to page 3, and a reset empties at once', async () => {
  const { store, asked } = open(page(20), page(20), page(20), { status: 200, data: null });
  for (const more of [false, true, true]) await store.getData(url, {}, more, path, 20);
  expect(asked()).toEqual(['1 of 20', '2 of 20', '3 of 20']);
  const last = store.getData(url, {}, false, path, 20, true);
  expect(store.list).toEqual([]);
  await last;
  expect(store).toMatchObject({ hasMore: false, isFailed: false });
});

test('lists that count their pages: a failed refresh does not lose the place', async () => {
  const counted = (pageIndex: unknown, totalPage: unknown) => ({ code: 200, data: { list: [{ pageIndex }], pageIndex, totalPage } });
  const { app, store, asked } = open(counted(1, 3), refused, counted('2', 3), counted('3', 3), counted(1, 3));
  app.logIn();
  const load = (more: boolean) => store.getDingData(url, null, more, ['data', 'list'], AuthKind.member);
  await load(false);
  await expect(load(false)).rejects.toBeDefined();
  await load(true);
  await load(true);
  expect(store.hasMore).toBe(false);
  await load(false);
  expect(asked()).toEqual(['1/10', '1/10', '2/10', '3/10', '1/10']);
  expect(app.operator.callsTo('/rows')[0]!.member).toBeDefined();
});

test('chat rooms ask from the rows they hold', async () => {
  const { store, asked } = open(page(5), page(5), page(4));
  for (const more of [false, true, true]) await store.getChatRoomData(url, null, more, path);
  expect(asked()).toEqual(['0/5', '5/5', '10/5']);
  expect(store.hasMore).toBe(false);
});

test('the first page of the nine-yuan shop is asked for once in two minutes, further pages always', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(1_000_000);
  const { app, store, asked } = open(page(10, { msg: 'first' }), page(10, { msg: 'second' }), page(10, { msg: 'later' }));
  await store.fetchData(nineShop, {}, false, path);
  await store.fetchData(nineShop, {}, true, path);
  now.mockReturnValue(1_120_000);
  const other = new PagedListStore(app);
  expect(await other.fetchData(nineShop, {}, false, path)).toMatchObject({ msg: 'first' });
  expect(other.list).toHaveLength(10);
  now.mockReturnValue(1_121_000);
  expect(await other.fetchData(nineShop, {}, false, path)).toMatchObject({ msg: 'later' });
  expect(asked()).toEqual(['1 of 10', '2 of 10', '1 of 10']);
  now.mockRestore();
});

test('in a list view it shows waiting, a way to retry, and its rows', async () => {
  const { store } = open(refused, page(2));
  const pager = storePager(store, (more) => store.fetchData(url, {}, more, path));
  const states = [pager.state];
  for (let i = 0; i < 2; i++) {
    pager.load();
    states.push(pager.state);
    await settled();
    states.push(pager.state);
  }
  expect(states).toEqual(['loading', 'loading', 'failed', 'loading', 'ready']);
  expect(pager.rows).toHaveLength(2);
});
