import { useEffect, useState } from 'react';

import { useLatest } from '../../core/screen/useLatest';
import { after } from '../../core/screen/viewTimers';
import type { Deadline } from './Deadline';

type Handlers = {
  /** Once, when time that was left has run out. */
  onEnd?: () => void;
  onTick?: (left: number) => void;
};

/** The seconds left, drawn anew each second. A new deadline starts a new count. */
export function useSecondsLeft(deadline: Deadline | undefined, { onEnd, onTick }: Handlers = {}): number {
  const [, redraw] = useState(0);
  const handlers = useLatest({ onEnd, onTick });
  useEffect(() => {
    if (!deadline || deadline.left === 0) return;
    let cancel = after(deadline.untilNext, tick);
    function tick() {
      const { left, untilNext } = deadline!;
      redraw((count) => count + 1);
      handlers.current.onTick?.(left);
      if (left === 0) handlers.current.onEnd?.();
      else cancel = after(untilNext, tick);
    }
    return () => cancel();
  }, [deadline, handlers]);

  return deadline?.left ?? 0;
}
