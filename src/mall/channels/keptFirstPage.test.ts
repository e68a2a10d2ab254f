import { createTestApp } from '../../../test/testApp';
import type { AskPage } from '../../core/screen/pages';
import { keptFirstPage } from './keptFirstPage';

test('the first page is asked for once in two minutes, further pages always', async () => {
  const now = jest.spyOn(Date, 'now');
  const { api, storage } = createTestApp();
  const ask = jest.fn<ReturnType<AskPage>, Parameters<AskPage>>(async (_api, page) => ({
    kind: 'reply',
    reply: { code: 200, page },
  }));
  const kept = keptFirstPage(storage, { ask, end: () => true });
  for (const [second, page] of [
    [0, 1],
    [0, 2],
    [120, 1],
    [121, 1],
  ] as const) {
    now.mockReturnValue(1_000_000 + second * 1000);
    expect(await kept.ask(api, page, 0)).toMatchObject({ reply: { page } });
  }
  expect(ask.mock.calls.map(([, page]) => page)).toEqual([1, 2, 1]);
  now.mockRestore();
});
