import type { Api } from './api';

let isQuiet = false;

/** What `ask` sends at once was wanted by nobody just now: if it gets lost, no dialog tells so. */
export function quietly<T>(ask: () => T): T {
  const before = isQuiet;
  isQuiet = true;
  try {
    return ask();
  } finally {
    isQuiet = before;
  }
}

export const asksQuietly = () => isQuiet;

/** For a question that takes several requests, one after another: all are as quiet as its beginning. */
export const apiFromNow = (api: Api): Api =>
  isQuiet
    ? {
        get: (...request) => quietly(() => api.get(...request)),
        post: (...request) => quietly(() => api.post(...request)),
      }
    : api;
