import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openApp, type OpenApp } from './openApp';

type Steps = (app: OpenApp) => Promise<void>;

/**
 * A walk that breaks something on purpose, of which the browser logs errors. On a busy machine a browser may lose a
 * click or a deadline, so a failed walk is walked once more from its start; what is broken fails again. The first
 * failure is printed either way.
 */
export function walkWithErrors(name: string, steps: Steps): void {
  const attempt = async () => {
    const app = await openApp();
    await steps(app).finally(app.close);
  };
  void test(name, (context) =>
    attempt().catch((error: unknown) => {
      context.diagnostic(`Once more, after ${error instanceof Error ? error.stack : String(error)}`);
      return attempt();
    }),
  );
}

/** A walk through the app in a browser of its own, during which the page logs no error. */
export const walk = (name: string, steps: Steps) =>
  walkWithErrors(name, async (app) => {
    await steps(app);
    assert.deepEqual(app.errors, []);
  });
