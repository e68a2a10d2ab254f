/**
 * Lets everything run that waits for no timer. An answer takes several turns to reach a screen, and a
 * follow-up question as many again.
 */
export async function settled(): Promise<void> {
  for (let turn = 0; turn < 10; turn++) await new Promise((resolve) => setImmediate(resolve));
}

/** Goes on once the condition holds; fails, instead of hanging, when it never does. */
export async function until(reached: () => boolean): Promise<void> {
  for (let turn = 0; turn < 500; turn++) {
    if (reached()) return;
    await new Promise((resolve) => setImmediate(resolve));
  }
  throw new Error(`never came: ${reached.toString()}`);
}
