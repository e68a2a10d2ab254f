import { useEffect, useState } from 'react';

import { onLineBack } from './onLineBack';

/** On a weak line a picture may get lost without the line being gone. */
const pauses = [3000, 10_000, 30_000];
const lastPause = 60_000;

/** Counts the tries for a picture: one that did not come is tried again now and then, and once the line is back. */
export function useRetries(): { attempt: number; fail: () => void; succeed: () => void } {
  const [attempt, setAttempt] = useState(0);
  const [failed, setFailed] = useState<number>();
  useEffect(() => {
    if (failed !== attempt) return;
    const retry = () => setAttempt(attempt + 1);
    const timer = setTimeout(retry, pauses[attempt] ?? lastPause);
    const stop = onLineBack(retry);
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [attempt, failed]);
  return { attempt, fail: () => setFailed(attempt), succeed: () => setFailed(undefined) };
}
