import { isOperatorAddress } from '../api/hosts';
import { VQLog } from '../env/debugLog';
import { asRecord } from '../util/read';
import { asksQuietly } from './quietly';
import { authorization, AuthKind, type Credentials } from './authorization';
import type { Outcome } from './reply';

export type Query = Record<string, string | number | boolean | null | undefined>;

export type RequestSpec = Credentials & {
  method: 'GET' | 'POST';
  url: string;
  query?: Query;
  body?: object;
};

export type ClientNeeds = {
  fetch: typeof fetch;
  now: () => number;
  idle: () => Promise<void>;
  /** The token was refused: the app must log out, once, if it still uses that token. */
  onExpired: (token: string | undefined) => void;
  onNetworkError: () => void;
};

/** Left alone, a browser waits for minutes on a server that says nothing, and the screen with it. */
const longestWait = 30_000;

const expiredReply = { code: 0, data: null, msg: '登陆过期' };

function withQuery(url: string, query?: Query): string {
  if (!query) return url;
  const pairs = Object.entries(query)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`);
  return url + (url.includes('?') ? '&' : '?') + pairs.join('&');
}

/** The one way to the servers. The promise settles once, with whatever became of the request. */
export function createRequest(needs: ClientNeeds): (spec: RequestSpec) => Promise<Outcome> {
  async function send(spec: RequestSpec): Promise<Outcome> {
    await needs.idle();
    const headers: Record<string, string> = { 'Content-Type': 'application/json' };
    if (isOperatorAddress(spec.url)) headers.Authorization = authorization(spec, needs.now());

    const connection = new AbortController();
    const limit = setTimeout(() => connection.abort(), longestWait);
    let text: string;
    try {
      const response = await needs.fetch(withQuery(spec.url, spec.query), {
        method: spec.method,
        headers,
        signal: connection.signal,
        ...(spec.method === 'POST' ? { body: JSON.stringify(spec.body ?? {}) } : undefined),
      });
      if (response.status !== 200) throw new Error(`status ${response.status}`);
      text = await response.text();
    } finally {
      clearTimeout(limit);
    }

    let reply: unknown;
    try {
      reply = JSON.parse(text);
    } catch {
      return { kind: 'none', isGarbled: true };
    }
    if (typeof reply !== 'object' || reply === null) return { kind: 'none', isGarbled: true };
    if (Number(asRecord(reply).code) === 9999) return { kind: 'expired', reply: { ...expiredReply } };
    return { kind: 'reply', reply: asRecord(reply) };
  }

  return async (spec) => {
    const isQuiet = asksQuietly();
    let outcome: Outcome;
    try {
      outcome = await send(spec);
    } catch (error) {
      VQLog('request failed', error instanceof Error ? error.name : '');
      if (!isQuiet) needs.onNetworkError();
      return { kind: 'none' };
    }
    if (outcome.kind === 'expired') {
      needs.onExpired(spec.kind === AuthKind.system || spec.kind === undefined ? undefined : spec.key);
    }
    return outcome;
  };
}
