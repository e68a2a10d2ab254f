import { VQLog } from '../env/debugLog';
import type { Id, Json } from '../util/read';
import type { AuthKind } from './authorization';
import type { Query, RequestSpec } from './client';
import type { Outcome } from './reply';

/**
 * The callback form of requests. A GET always calls back, with nothing when it failed; a POST calls
 * back only with a reply. New code awaits `api` instead, which always settles.
 */
export function createHttpClient(request: (spec: RequestSpec) => Promise<Outcome>) {
  /** A callback that throws is a fault of the caller, not of the request: nothing is sent or shown again. */
  function hand(spec: RequestSpec, callback: (outcome: Outcome) => void): void {
    request(spec)
      .then(callback)
      .catch((error) => VQLog('callback failed', error));
  }
  return {
    get(
      url: string,
      params: Query | null | undefined,
      callback: (reply?: Json) => void,
      kind?: AuthKind,
      key?: string,
      _signed = true,
      memberId?: Id,
      leaderId?: Id,
    ): void {
      hand({ method: 'GET', url, query: params ?? undefined, kind, key, memberId, leaderId }, (outcome) =>
        callback(outcome.reply),
      );
    },
    post(
      url: string,
      body: object,
      callback: (reply: Json) => void,
      kind?: AuthKind,
      key?: string,
      memberId?: Id,
      leaderId?: Id,
    ): void {
      hand({ method: 'POST', url, body, kind, key, memberId, leaderId }, (outcome) => {
        if (outcome.reply) callback(outcome.reply);
      });
    },
  };
}

export type HttpClient = ReturnType<typeof createHttpClient>;
