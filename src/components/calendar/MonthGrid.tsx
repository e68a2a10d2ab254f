import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { weekdays, weeksOf, type Day } from '../../core/util/days';
import { AppText } from '../base/AppText';

export const weekGap = 4;

type Props = { month: string; /** It may read a model. */ renderDay: (day: Day) => ReactNode };

/** One month ("yyyy-MM"), seven days to a row. What a day looks like is up to the caller. */
export const MonthGrid = observer(function MonthGrid({ month, renderDay }: Props) {
  return (
    <View style={styles.weeks}>
      {weeksOf(month).map((week, row) => (
        <View key={row} style={styles.row}>
          {week.map((day, place) => (
            <View key={place} style={styles.cell}>
              {day ? renderDay(day) : null}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
});

/** The names of the weekdays, above one month or above many. */
export function WeekHead() {
  return (
    <View style={styles.row}>
      {weekdays.map((name) => (
        <AppText key={name} size="note" tone="hint" style={[styles.cell, styles.name]}>
          {name}
        </AppText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  weeks: { gap: weekGap },
  row: { flexDirection: 'row' },
  cell: { flex: 1 },
  name: { textAlign: 'center', paddingVertical: 6 },
});
