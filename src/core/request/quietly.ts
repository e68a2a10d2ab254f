import type { Api } from './api';

let isQuiet = false;

/** What `ask` sends at once was wanted by nobody just now: if it gets lost, no dialog tells so. */
export function quietly<T>(ask: () => T): T {
  isQuiet = true;
  try {
    return ask();
  } finally {
    isQuiet = false;
  }
}

export const asksQuietly = () => isQuiet;

/** For a question that takes several requests, one after another. */
export const quietApi = ({ get, post }: Api): Api => ({
  get: (...request) => quietly(() => get(...request)),
  post: (...request) => quietly(() => post(...request)),
});
