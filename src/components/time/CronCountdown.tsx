import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { fixPx } from '../kit/sizes';
import { color } from '../kit/theme';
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
  const seconds = useSecondsLeft(deadline, { onTick: (left) => getTime?.(left * 1000) });
  return (
    <ClockFace seconds={seconds} containerStyle={styles.box} textStyle={styles.digits} symbolStyle={styles.symbol} />
  );
}

const styles = StyleSheet.create({
  box: { minWidth: fixPx(50), height: fixPx(40), borderRadius: fixPx(6), backgroundColor: color.text },
  digits: { fontSize: fixPx(22), color: color.white },
  symbol: { fontSize: fixPx(24), color: color.text },
});
