import type { Json } from '../util/read';
import type { AuthKind } from './authorization';
import type { Query, RequestSpec } from './client';
import type { Outcome } from './reply';

type Id = string | number;

/**
 * The callback form of requests. A GET always calls back, with nothing when it failed; a POST calls
 * back only with a reply. New code awaits `api` instead, which always settles.
 */
export function createHttpClient(request: (spec: RequestSpec) => Promise<Outcome>) {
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
      void request({ method: 'GET', url, query: params ?? undefined, kind, key, memberId, leaderId }).then((outcome) =>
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
      void request({ method: 'POST', url, body, kind, key, memberId, leaderId }).then((outcome) => {
        if (outcome.reply) callback(outcome.reply);
      });
    },
  };
}

export type HttpClient = ReturnType<typeof createHttpClient>;
