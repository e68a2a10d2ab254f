/*
 * Translates a fetch call into an operator request and the operator's reply back into a Response.
 */
import type { Operator } from './operator';

/**
 * A `fetch` that asks the operator without a network:
 *   global.fetch = fetchFrom(createOperator());
 */
export function fetchFrom(op: Operator): typeof fetch {
  return async (input, init) => {
    // Covers the three forms that fetch takes: text, a URL with href, and a Request with url.
    const url = typeof input === 'string' ? input : 'href' in input ? input.href : input.url;
    const headers: Record<string, string> = {};
    new Headers(init?.headers).forEach((value, name) => (headers[name.toLowerCase()] = value));
    const body = typeof init?.body === 'string' ? init.body : undefined;
    const request = { method: init?.method?.toUpperCase() ?? 'GET', url, headers, body };
    try {
      // An abort ends the waiting, not the handler, which may still change the state.
      const reply = await Promise.race([op.handle(request), aborted(init?.signal)]);
      // Response does not accept a body with status 204, not even an empty one.
      return new Response(reply.status === 204 ? null : reply.body, {
        status: reply.status,
        headers: reply.headers,
      });
    } catch {
      throw new TypeError('Network request failed');
    }
  };
}

function aborted(signal: AbortSignal | null | undefined): Promise<never> {
  return new Promise((_resolve, reject) => {
    // A signal that is already aborted fires no further event, so it is checked first. Without a
    // signal this promise never settles and the race is left to the operator.
    if (signal?.aborted) reject(new Error('Aborted'));
    signal?.addEventListener('abort', () => reject(new Error('Aborted')));
  });
}
