import { useCallback, useEffect, useState } from 'react';

import { onLineBack } from './onLineBack';

/** On a weak line something may get lost without the line being gone. */
const pauses = [3000, 10_000, 30_000];
const lastPause = 60_000;

/** Counts the tries for a picture or a script: one that is lost is tried again now and then, and once the line is back. */
export function useRetries(): { attempt: number; setLost: (isLost: boolean) => void; retry: () => void } {
  const [attempt, setAttempt] = useState(0);
  const [isLost, setLost] = useState(false);
  const retry = useCallback(() => {
    setLost(false);
    setAttempt((attempt) => attempt + 1);
  }, []);
  useEffect(() => {
    if (!isLost) return;
    const timer = setTimeout(retry, pauses[attempt] ?? lastPause);
    const stop = onLineBack(retry);
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [attempt, isLost, retry]);
  return { attempt, setLost, retry };
}
