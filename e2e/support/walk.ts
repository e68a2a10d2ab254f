import { test } from 'node:test';

/**
 * A walk through the app in a browser. On a busy machine a browser may lose a click or a deadline, so a failed
 * walk is walked once more from its start; what is broken fails again. The first failure is printed either way.
 */
export const walk = (name: string, steps: () => Promise<void>) =>
  test(name, async (context) => {
    try {
      await steps();
    } catch (error) {
      context.diagnostic(`Once more, after ${error instanceof Error ? error.stack : String(error)}`);
      await steps();
    }
  });
