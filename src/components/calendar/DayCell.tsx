/*
 * Draws one day as a button: its number, a short note, and the marks of a range. `place` decides
 * the marks: both ends and a single day get a filled ground, the days between only the band, which
 * lies beneath everything else. The cell keeps no state and hands its own day back when pressed.
 */
import { StyleSheet, View } from 'react-native';

import { dayParts, monthAndDay, type Day } from '../../core/util/days';
import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';
import { corner, useColors } from '../kit/theme';

export type DayPlace = 'from' | 'to' | 'only' | 'between' | undefined;

type Props = {
  day: Day;
  /** A few signs below the number: a price, how many are left. */
  note?: string;
  off?: boolean;
  place?: DayPlace;
  onPress: (day: Day) => void;
};

/** A day that can be chosen; the days between two chosen ones are joined by a band. */
export function DayCell({ day, note, off = false, place, onPress }: Props) {
  const colors = useColors();
  const chosen = place !== undefined && place !== 'between';
  // Being chosen outweighs being off: a chosen day that is off keeps the ink that suits its filled
  // ground, though it cannot be pressed.
  const ink = chosen ? 'onBuy' : off ? 'mark' : 'text';
  return (
    <Touch
      accessibilityLabel={[monthAndDay(day), note].filter(Boolean).join(' ')}
      aria-selected={chosen}
      disabled={off}
      style={styles.day}
      onPress={() => onPress(day)}
    >
      {place && place !== 'only' ? (
        <View
          style={[styles.band, place === 'from' && styles.right, place === 'to' && styles.left, { backgroundColor: colors.tint }]}
        />
      ) : null}
      {chosen ? <View style={[StyleSheet.absoluteFill, styles.mark, { backgroundColor: colors.buy }]} /> : null}
      <AppText size="body" tone={ink} bold={chosen}>
        {dayParts(day).date}
      </AppText>
      {note ? (
        <AppText
          size="mini"
          tone={chosen ? 'onBuy' : off ? 'mark' : 'hint'}
          numberOfLines={1}
          style={note.length > 5 && styles.long}
        >
          {note}
        </AppText>
      ) : null}
    </Touch>
  );
}

/**
 * `Calendar` reckons the length of a month from this: five weeks make 46 + 5 × (50 + 4) = 316. A
 * cell of another height would put its scroll offsets wrong.
 */
export const dayHeight = 50;

const styles = StyleSheet.create({
  day: { height: dayHeight, alignItems: 'center', justifyContent: 'center' },
  band: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 },
  left: { right: '50%' },
  right: { left: '50%' },
  long: { fontSize: 9, letterSpacing: -0.3 },
  mark: { borderRadius: corner.inner },
});
