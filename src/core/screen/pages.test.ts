import { at } from '../../../operator/kernel/addresses';
import { createTestApp } from '../../../test/testApp';
import { BaseUrl } from '../api/hosts';
import { asList, asRecord, type Json } from '../util/read';
import { pages, type Pages } from './pages';
import { Pager } from './Pager';

const url = `${BaseUrl}test/rows`;

function open(manner: Pages, ...replies: (number | Json)[]) {
  const app = createTestApp();
  const answer = (): Json => {
    const next = replies.shift() ?? 0;
    return typeof next === 'number' ? { code: 200, data: { list: Array.from({ length: next }, () => 0) } } : next;
  };
  for (const path of ['test/rows', 'test/rows/']) {
    app.operator.on('GET', at.main + path, answer);
    app.operator.on('POST', at.main + path, answer);
  }
  const pager = new Pager(app.openScreen(), { ...manner, rows: ({ data }) => asList(asRecord(data).list) });
  const asked = () =>
    app.operator.callsTo('/rows').map((call) => call.segments.join('/') || `${call.text('page')} of ${call.text('pageSize')}`);
  return { app, pager, asked };
}

const counted = (pageIndex: number, totalPage: unknown): Json => ({ code: 200, data: { list: [0], pageIndex, totalPage } });

test.each<[string, Pages, (number | Json)[], string[]]>([
  ['in the body', pages.inBody(url), [10, 10, 3], ['1 of 10', '2 of 10', '3 of 10']],
  ['in the query', pages.inQuery(url, {}, 20), [20, 4], ['1 of 20', '2 of 20']],
  ['in the path', pages.inPath(url), [counted(1, '2'), counted(2, '2')], ['1/10', '2/10']],
])('%s', async (_, manner, replies, expected) => {
  const { pager, asked } = open(manner, ...replies);
  await pager.load();
  for (let i = 0; i < 4; i++) await pager.loadMore();
  expect(asked()).toEqual(expected);
  expect(pager.hasMore).toBe(false);
});
