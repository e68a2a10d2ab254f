import { useEffect, useState } from 'react';

import { onConnectionChange } from './network';

/** Counts the tries for a picture: one that did not come is tried again once the line is back. */
export function useRetries(): { attempt: number; fail: () => void; succeed: () => void } {
  const [attempt, setAttempt] = useState(0);
  const [isMissing, setMissing] = useState(false);
  useEffect(() => {
    if (!isMissing) return;
    return onConnectionChange((connected) => connected && setAttempt((tries) => tries + 1));
  }, [isMissing]);
  return { attempt, fail: () => setMissing(true), succeed: () => setMissing(false) };
}
