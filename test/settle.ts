/** Lets everything run that waits for no timer. */
export function settled(): Promise<void> {
  return new Promise((resolve) => setImmediate(resolve));
}

/** Goes on once the condition holds; fails, instead of hanging, when it never does. */
export async function until(reached: () => boolean): Promise<void> {
  for (let turn = 0; turn < 500; turn++) {
    if (reached()) return;
    await settled();
  }
  throw new Error(`never came: ${reached.toString()}`);
}
