import { useState } from 'react';

import { ClockFace } from './CountdownTimer';
import { Deadline } from './Deadline';
import { useSecondsLeft } from './useSecondsLeft';

type Props = {
  /** Milliseconds, read once. */
  time: number;
  getTime?: (left: number) => void;
};

export function CronCountdown({ time, getTime }: Props) {
  const [deadline] = useState(() => new Deadline(time / 1000));
  return <ClockFace seconds={useSecondsLeft(deadline, { onTick: (left) => getTime?.(left * 1000) })} />;
}
