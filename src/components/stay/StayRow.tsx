import { StyleSheet, View } from 'react-native';

import { monthAndDay, type Day } from '../../core/util/days';
import { AppText } from '../base/AppText';
import { corner, useColors } from '../kit/theme';
import { nightsOf, type Stay } from './stayDays';

type Props = {
  stay: Stay;
  /** Above the two dates: "入住", "离店", or the weekdays. */
  heads: readonly [string, string];
  /** Beside them, quieter: "今天", "星期四". */
  words?: readonly [string, string];
  /** Below the nights. */
  note?: string;
};

/** Check-in, nights and check-out in one row. */
export function StayRow({ stay, heads, words, note }: Props) {
  const colors = useColors();
  const end = (day: Day, place: 0 | 1) => (
    <View style={[styles.end, place === 1 && styles.right]}>
      <AppText size="note" tone="hint" numberOfLines={1}>
        {heads[place]}
        {words ? <AppText tone="soft">{` ${words[place]}`}</AppText> : null}
      </AppText>
      <AppText size="title" numberOfLines={1} adjustsFontSizeToFit>
        {monthAndDay(day)}
      </AppText>
    </View>
  );
  const dash = <View style={[styles.dash, { backgroundColor: colors.mark }]} />;
  return (
    <View style={styles.row}>
      {end(stay.from, 0)}
      <View style={styles.middle}>
        <View style={styles.nights}>
          {dash}
          <AppText size="note" style={[styles.pill, { borderColor: colors.mark }]}>{`共 ${nightsOf(stay)} 晚`}</AppText>
          {dash}
        </View>
        {note ? (
          <AppText size="mini" tone="hint">
            {note}
          </AppText>
        ) : null}
      </View>
      {end(stay.to, 1)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  end: { flex: 1 },
  right: { alignItems: 'flex-end' },
  middle: { alignItems: 'center', gap: 2, marginHorizontal: 8 },
  nights: { flexDirection: 'row', alignItems: 'center' },
  dash: { width: 10, height: StyleSheet.hairlineWidth },
  pill: { paddingHorizontal: 10, paddingVertical: 2, borderRadius: corner.round, borderWidth: StyleSheet.hairlineWidth },
});
