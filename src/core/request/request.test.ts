import { createTestApp } from '../../../test/testApp';
import { BaseLeaderUrl, BaseUrl, LunvikShopBaseUrl } from '../api/hosts';
import { getProvinceUrl } from '../api/mainPaths';
import { settings } from '../env/settings';
import { md5 } from '../util/md5';
import { AuthKind, type Credentials } from './authorization';
import { createRequest, type ClientNeeds } from './client';
import { Interactions } from './Interactions';
import { isOk, messageOf } from './reply';

const time = '1700000000000';

/** A client whose requests are written down, and answered with one reply. */
function client(answer: () => Promise<Response> = async () => new Response('{"code":200}'), needs: Partial<ClientNeeds> = {}) {
  const sent: { url: string; method?: string; body?: unknown; headers: Record<string, string> }[] = [];
  const onNetworkError = jest.fn();
  const onExpired = jest.fn();
  const request = createRequest({
    fetch: (async (url: string, init: RequestInit) => {
      sent.push({ ...init, url, headers: init.headers as Record<string, string> });
      return answer();
    }) as typeof fetch,
    now: () => Number(time) + 987,
    idle: () => Promise.resolve(),
    onExpired,
    onNetworkError,
    ...needs,
  });
  return { request, sent, onNetworkError, onExpired };
}

const settled = async () => {
  for (let i = 0; i < 20; i++) await Promise.resolve();
};

test.each<[string, Credentials, string]>([
  ['the system', { kind: AuthKind.system }, `Sys 2001.${time}.${md5(`2001.${time}.${settings.signingKey}`)}`],
  ['a member', { kind: AuthKind.member, key: 'token', memberId: 7 }, `Bearer 7.${time}.token`],
  ['a member without a token', { kind: AuthKind.member, key: '', memberId: '' }, `Bearer .${time}.`],
  ['a leader', { kind: AuthKind.leader, key: 'token', memberId: 7, leaderId: 3 }, `Leader 3.7.${time}.token`],
])('the header of %s', async (_, credentials, expected) => {
  const { request, sent } = client();
  await request({ method: 'GET', url: BaseLeaderUrl + 'x', ...credentials });
  expect(sent[0]!.headers).toEqual({ 'Content-Type': 'application/json', Authorization: expected });
});

test.each([
  ['another host', 'https://example.com/main/app/x'],
  ['a host that begins like ours', settings.mainRoot.replace(/\/main\/$/, '.example.com/main/')],
  ['an address that names ours as a user', `https://${new URL(settings.mainRoot).host}@example.com/main/`],
])('%s never sees a token', async (_, url) => {
  const { request, sent } = client();
  await request({ method: 'GET', url, kind: AuthKind.member, key: 'secret', memberId: 7 });
  expect(JSON.stringify(sent)).not.toContain('secret');
  expect(sent[0]!.headers.Authorization).toBeUndefined();
});

test.each([
  ['x', {}, 'x?'],
  ['x', undefined, 'x'],
  ['x?a=1', { b: 2 }, 'x?a=1&b=2'],
  ['x', { word: 'a&b=c d', missing: undefined, 类: true }, 'x?word=a%26b%3Dc%20d&%E7%B1%BB=true'],
])('%s with %j is sent as %s', async (path, query, expected) => {
  const { request, sent } = client();
  await request({ method: 'GET', url: BaseUrl + path, query });
  expect(sent[0]!.url).toBe(BaseUrl + expected);
});

test.each([
  ['no answer', () => Promise.reject(new TypeError('offline')), { kind: 'none', modal: 1 }],
  ['status 500', async () => new Response('{"code":200}', { status: 500 }), { kind: 'none', modal: 1 }],
  ['no JSON', async () => new Response('<html>'), { kind: 'none', modal: 0 }],
  ['JSON without a record', async () => new Response('null'), { kind: 'none', modal: 0 }],
  ['an expired login', async () => new Response('{"code":9999}'), { kind: 'expired', modal: 0 }],
  ['a refusal', async () => new Response('{"code":400}'), { kind: 'reply', modal: 0 }],
  ['success', async () => new Response('{"code":200}'), { kind: 'reply', modal: 0 }],
])('%s settles every request once', async (_, answer, expected) => {
  const { request, onNetworkError } = client(answer);
  for (const method of ['GET', 'POST'] as const) {
    const outcome = await request({ method, url: BaseUrl });
    expect(outcome.kind).toBe(expected.kind);
    // Without the notice, what the answer lacks is told by whoever asked.
    if (outcome.kind === 'none') expect(messageOf(outcome) === '').toBe(expected.modal === 1);
  }
  expect(onNetworkError).toHaveBeenCalledTimes(2 * expected.modal);
});

test('a request waits for a running transition, but not for an endless one', async () => {
  jest.useFakeTimers();
  const interactions = new Interactions();
  const { request, sent } = client(undefined, { idle: () => interactions.idle() });
  const end = interactions.begin();
  void request({ method: 'GET', url: BaseUrl });
  await settled();
  expect(sent).toHaveLength(0);
  end();
  end();
  await settled();
  expect(sent).toHaveLength(1);

  interactions.begin();
  void request({ method: 'GET', url: BaseUrl });
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent).toHaveLength(2);
  void request({ method: 'GET', url: BaseUrl });
  await settled();
  expect(sent).toHaveLength(3);
  jest.useRealTimers();
});

test('the servers accept what the app signs', async () => {
  const app = createTestApp();
  expect(isOk(await app.api.post(BaseUrl + getProvinceUrl))).toBe(true);
  const member = await app.api.get(LunvikShopBaseUrl + 'user/userInfo', {}, { as: 'member' });
  expect(messageOf(member)).toBe('登陆过期');
});

test.each([
  [32_009_001, '房价已变动'],
  [400, '下单失败'],
])('a refusal with code %i speaks in its own field', (code, words) => {
  expect(messageOf({ kind: 'reply', reply: { code, msg: '下单失败', message: '房价已变动' } })).toBe(words);
});

test('a server that says nothing is given up after half a minute', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });
  const app = createTestApp();
  app.operator.switches.set('getProvince', { silent: true });
  const settled = jest.fn();
  const outcome = app.api.get(BaseUrl + getProvinceUrl);
  void outcome.then(settled);
  await jest.advanceTimersByTimeAsync(29_000);
  expect(settled).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(2000);
  expect(await outcome).toEqual({ kind: 'none' });
  jest.useRealTimers();
});
