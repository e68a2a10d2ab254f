import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { getDateFromSeconds } from '../../core/util/date';
import { PrefixInteger } from '../../core/util/texts';
import { AppText } from '../base/AppText';
import { corner, useColors } from '../kit/theme';
import type { Deadline } from './Deadline';
import { useSecondsLeft } from './useSecondsLeft';

/** What it stands on. */
type Looks = { ground?: 'card' | 'tint' | 'dark' };

const boxes = { card: 'tint', tint: 'card', dark: 'white' } as const;

/** What is left of a sale: days when there are any, then hours, minutes and seconds. */
export function CountdownTimer({ deadline, onEnd, ground }: Looks & { deadline?: Deadline; onEnd?: () => void }) {
  return <ClockFace seconds={useSecondsLeft(deadline, { onEnd })} ground={ground} />;
}

export function ClockFace({ seconds, ground = 'card' }: Looks & { seconds: number }) {
  const colors = useColors();
  const { d, h, m, s } = getDateFromSeconds(seconds);
  const box = (text: string) => (
    <View style={[styles.box, { backgroundColor: colors[boxes[ground]] }]}>
      <AppText size="note" tone="accentText" bold style={styles.digits}>
        {text}
      </AppText>
    </View>
  );
  return (
    <View style={styles.row} accessibilityRole="timer">
      {d > 0 ? <View style={styles.days}>{box(`${d}天`)}</View> : null}
      {[h, m, s].map((value, index) => (
        <Fragment key={index}>
          {index > 0 ? (
            <AppText size="note" tone={ground === 'dark' ? 'white' : 'accentText'}>
              {' : '}
            </AppText>
          ) : null}
          {box(PrefixInteger(value, 2))}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: {
    minWidth: 22,
    height: 20,
    paddingHorizontal: 3,
    borderRadius: corner.tag,
    alignItems: 'center',
    justifyContent: 'center',
  },
  days: { marginRight: 4 },
  digits: { fontVariant: ['tabular-nums'] },
});
