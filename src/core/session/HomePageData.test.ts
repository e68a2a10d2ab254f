import type { HttpClient } from '../request/httpClient';
import type { Json } from '../util/read';
import { HomePageData } from './HomePageData';

const summary = { messageTotal: 5, readTotal: 2, head: { title: '早上好' }, list: [{ id: 1 }] };

test.each<[string, Json | undefined, number[][], number]>([
  ['a summary', { code: 200, ...summary }, [[200, 5, 2, 0]], 5],
  ['a refusal', { code: 400, ...summary }, [[400, 5, 2, 0]], 0],
  ['no answer', undefined, [], 0],
])('%s', (_, reply, told, messageTotal) => {
  const http = { get: (_url: string, _params: object, callback: (reply?: Json) => void) => callback(reply) };
  const store = new HomePageData(http as unknown as HttpClient);
  const calls: unknown[][] = [];
  store.getData(true, 'token', 7, (...numbers) => calls.push([...numbers, store.messageTotal]));
  expect(calls).toEqual(told);
  expect(store).toMatchObject({ isRequesting: false, messageTotal });
});
