import { onForeground } from '../foreground/foreground';

const grace = 3000;

/**
 * The answer of another app. Who comes back from it by the home screen brings none: then this rejects,
 * a moment after the return, so that nobody waits for ever.
 */
export function untilReturn<T>(answer: Promise<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stop = onForeground(() => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        stop();
        reject(new Error('came back without an answer'));
      }, grace);
    });
    answer.then(resolve, reject).finally(() => {
      clearTimeout(timer);
      stop();
    });
  });
}
