import { createTestApp } from '../../../test/testApp';
import type { Outcome } from '../request/reply';
import { asList, type Json } from '../util/read';
import { pageEnd } from './pages';
import { Pager, type PagerOptions } from './Pager';

const numbers = (from: number, count: number) => Array.from({ length: count }, (_, i) => from + i);
const page = (rows: number[], rest: Json = {}): Outcome => ({ kind: 'reply', reply: { code: 200, data: rows, ...rest } });
const refused: Outcome = { kind: 'reply', reply: { code: 400, msg: '系统繁忙' } };
const lost: Outcome = { kind: 'none' };

/** A pager whose questions are answered by hand, in any order. */
function open(options: Partial<PagerOptions<number>> = {}) {
  const asked: { page: number; answer: (outcome: Outcome) => Promise<void> }[] = [];
  const app = createTestApp();
  const context = app.openScreen();
  const pager = new Pager<number>(context, {
    ask: (_, number) =>
      new Promise((resolve) => {
        const answer = async (outcome: Outcome) => {
          resolve(outcome);
          for (let i = 0; i < 10; i++) await Promise.resolve();
        };
        asked.push({ page: number, answer });
      }),
    rows: (reply) => asList(reply.data) as number[],
    ...options,
  });
  const leaveAndReturn = () => {
    context.navigator.push('test');
    app.stack.back();
  };
  return { pager, asked, leaveAndReturn, close: () => context.life.end() };
}

test('the page moves on success only, and a failed page is asked for again', async () => {
  const { pager, asked } = open();
  void pager.load();
  void pager.loadMore();
  expect(asked).toHaveLength(1);
  await asked[0]!.answer(page(numbers(0, 10)));

  void pager.loadMore();
  void pager.loadMore();
  expect(asked).toHaveLength(2);
  await asked[1]!.answer(lost);
  expect(pager).toMatchObject({ moreFailed: true, hasMore: true, loadingMore: false, state: 'ready' });
  expect(pager.rows).toHaveLength(10);

  void pager.loadMore();
  await asked[2]!.answer(page(numbers(10, 3)));
  expect(asked.map(({ page }) => page)).toEqual([1, 2, 2]);
  expect(pager.rows).toEqual(numbers(0, 13));

  void pager.loadMore();
  expect(asked).toHaveLength(3);
});

test.each([
  ['a short page', { end: pageEnd.short(5) }, [5, 4], {}, [true, false]],
  ['an empty page', { end: pageEnd.empty }, [2, 0], {}, [true, false]],
  ['the number of pages', { end: pageEnd.total((reply) => reply.pages) }, [3, 3], { pages: '2' }, [true, false]],
  [
    'an empty page, where the number is not known',
    { end: pageEnd.totalIfKnown(({ pages }) => pages) },
    [3, 0],
    {},
    [true, false],
  ],
  [
    'the number of pages, counted from 0',
    { firstPage: 0, end: pageEnd.total(({ pages }) => pages) },
    [3, 3],
    { pages: 2 },
    [true, false],
  ],
])('a list ends by %s', async (_, options, counts, rest, expected) => {
  const { pager, asked } = open(options);
  const more: boolean[] = [];
  for (const [index, count] of counts.entries()) {
    void (index === 0 ? pager.load() : pager.loadMore());
    await asked[index]!.answer(page(numbers(index * 10, count), rest));
    more.push(pager.hasMore);
  }
  expect(more).toEqual(expected);
});

test('a first load ends as ready or failed, and a retry begins anew', async () => {
  const { pager, asked } = open();
  void pager.load();
  expect(pager.state).toBe('loading');
  await asked[0]!.answer(refused);
  expect(pager).toMatchObject({ state: 'failed', refusal: '系统繁忙' });
  void pager.load();
  expect(pager.state).toBe('loading');
  await asked[1]!.answer(page([]));
  expect(pager).toMatchObject({ state: 'ready', rows: [], hasMore: false });
});

test('a failed refresh keeps the rows and the place in the list', async () => {
  const { pager, asked } = open();
  void pager.load();
  await asked[0]!.answer(page(numbers(0, 10)));
  void pager.refresh();
  expect(pager.refreshing).toBe(true);
  await asked[1]!.answer(lost);
  expect(pager).toMatchObject({ state: 'ready', refreshing: false, hasMore: true });
  expect(pager.rows).toHaveLength(10);
  void pager.loadMore();
  expect(asked[2]!.page).toBe(2);
});

test('a new question supersedes every older one, whatever comes in which order', async () => {
  const { pager, asked, close } = open();
  void pager.load();
  await asked[0]!.answer(page(numbers(0, 10)));
  void pager.loadMore();
  void pager.load();
  expect(pager.isOutdated).toBe(true);
  await asked[2]!.answer(page([77]));
  await asked[1]!.answer(page(numbers(10, 10)));
  expect(pager.rows).toEqual([77]);
  expect(pager).toMatchObject({ hasMore: false, loadingMore: false, refreshing: false });

  void pager.refresh();
  close();
  await asked[3]!.answer(page([88]));
  expect(pager.rows).toEqual([77]);
});

test('a row that slid to the next page meanwhile stands in the list once', async () => {
  const { pager, asked } = open({ keyOf: (row) => row });
  void pager.load();
  await asked[0]!.answer(page(numbers(0, 10)));
  void pager.loadMore();
  await asked[1]!.answer(page(numbers(9, 10)));
  expect(pager.rows).toEqual(numbers(0, 19));
  expect(pager.hasMore).toBe(true);
});

test('on return all shown pages are read again, and a row that was changed meanwhile stays', async () => {
  const { pager, asked, leaveAndReturn } = open({ renews: true });
  void pager.load();
  await asked[0]!.answer(page(numbers(0, 10)));
  void pager.loadMore();
  await asked[1]!.answer(page(numbers(10, 10)));

  leaveAndReturn();
  // Further rows wait for the newer ones.
  void pager.loadMore();
  await asked[2]!.answer(page(numbers(1, 10)));
  expect(pager.rows).toEqual(numbers(0, 20));
  await asked[3]!.answer(page(numbers(11, 9)));
  expect(pager).toMatchObject({ rows: numbers(1, 19), hasMore: false });

  leaveAndReturn();
  pager.change((row) => row * 2);
  await asked[4]!.answer(page(numbers(1, 10)));
  expect(pager.rows[0]).toBe(2);
});

test('who returns again before the answer has come does not see it: the member may have changed something since', async () => {
  const { pager, asked, leaveAndReturn } = open({ renews: true });
  void pager.load();
  await asked[0]!.answer(page([1, 2]));
  leaveAndReturn();
  leaveAndReturn();
  await asked[1]!.answer(page([1, 2]));
  await asked[2]!.answer(page([2]));
  expect(pager.rows).toEqual([2]);
});

test('another tab does not wait for what was to be read again', async () => {
  const { pager, asked, leaveAndReturn } = open({ renews: true });
  void pager.load();
  await asked[0]!.answer(page(numbers(0, 10)));
  leaveAndReturn();
  void pager.load();
  await asked[2]!.answer(page(numbers(50, 10)));
  void pager.loadMore();
  expect(asked.map(({ page }) => page)).toEqual([1, 1, 1, 2]);
});

test('far down, the first page and those in sight are read again, the others when they come into sight', async () => {
  const { pager, asked, leaveAndReturn } = open({ renews: true, keyOf: (row) => row });
  const answerNext = async (rows: number[]) => asked.at(-1)!.answer(page(rows));
  void pager.load();
  await answerNext(numbers(0, 10));
  for (const from of [10, 20, 30, 40]) {
    void pager.loadMore();
    await answerNext(numbers(from, 10));
  }
  const pagesAsked = () => asked.splice(0).map(({ page }) => page);
  pagesAsked();

  // The member buys row 33, which leaves the list.
  pager.look(32, 36);
  leaveAndReturn();
  await answerNext(numbers(0, 10));
  await answerNext([...numbers(30, 3), ...numbers(34, 7)]);
  expect(pagesAsked()).toEqual([1, 4]);
  expect(pager.rows).toEqual([...numbers(0, 33), ...numbers(34, 16)]);

  // Nothing is asked twice.
  pager.look(5, 8);
  pager.look(38, 42);
  await answerNext(numbers(41, 9));
  expect(pagesAsked()).toEqual([5]);
  expect(pager).toMatchObject({ rows: [...numbers(0, 33), ...numbers(34, 16)], hasMore: false });
});

test('a row on top of whole pages pushes the last one onto a page that was empty', async () => {
  const { pager, asked, leaveAndReturn } = open({ renews: true, keyOf: (row) => row });
  void pager.load();
  await asked[0]!.answer(page(numbers(1, 10)));
  void pager.loadMore();
  await asked[1]!.answer(page([]));

  leaveAndReturn();
  await asked[2]!.answer(page(numbers(0, 10)));
  await asked[3]!.answer(page([10]));
  expect(pager).toMatchObject({ rows: numbers(0, 11), hasMore: false });
});

test('a further page that a return cut off is asked for again', async () => {
  const { pager, asked, leaveAndReturn } = open({ renews: true });
  void pager.load();
  await asked[0]!.answer(page(numbers(0, 10)));
  void pager.loadMore();
  leaveAndReturn();
  await asked[2]!.answer(page(numbers(0, 10)));
  await asked[3]!.answer(page(numbers(10, 3)));
  expect(pager.rows).toEqual(numbers(0, 13));
});
