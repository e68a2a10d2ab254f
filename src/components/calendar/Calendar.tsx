import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { dayParts, monthsBetween, weeksOf, type Day } from '../../core/util/days';
import { AppText } from '../base/AppText';
import { List } from '../base/List';
import { room } from '../kit/theme';
import { DayCell, dayHeight, type DayPlace } from './DayCell';
import { MonthGrid, weekGap, WeekHead } from './MonthGrid';

export type CalendarDays = {
  /** First and last day that can be chosen; their months are the ones shown. */
  first: Day;
  last: Day;
  /** A few signs below a day: its price, how many are left. */
  noteOf?: (day: Day) => string | undefined;
  /** Days in between that cannot be chosen. */
  isOff?: (day: Day) => boolean;
};

type Props = CalendarDays & {
  /** The chosen day, or the first of two. */
  from?: Day;
  to?: Day;
  /** Stand below the two ends of a range. */
  endWords?: readonly [string, string];
  onPress: (day: Day) => void;
};

const headHeight = 46;

function placeOf(day: Day, from?: Day, to?: Day): DayPlace {
  if (day === from) return to && to !== from ? 'from' : 'only';
  if (day === to) return 'to';
  return from && to && day > from && day < to ? 'between' : undefined;
}

/** Months below each other, as many as one likes: only those in sight are made. */
export function Calendar({ first, last, noteOf, isOff, from, to, endWords, onPress }: Props) {
  const months = useMemo(() => {
    let offset = 0;
    return monthsBetween(first, last).map((month) => {
      const length = headHeight + weeksOf(month).length * (dayHeight + weekGap);
      offset += length;
      return { month, length, offset: offset - length };
    });
  }, [first, last]);
  const start = months.findIndex(({ month }) => from?.startsWith(month));

  const renderDay = (day: Day) => {
    const off = day < first || day > last || isOff?.(day);
    const end = day === from ? endWords?.[0] : day === to ? endWords?.[1] : undefined;
    return (
      <DayCell
        day={day}
        off={off}
        note={end ?? (off ? undefined : noteOf?.(day))}
        place={placeOf(day, from, to)}
        onPress={onPress}
      />
    );
  };
  return (
    <View style={styles.calendar}>
      <WeekHead />
      <List
        data={months}
        keyExtractor={({ month }) => month}
        initialNumToRender={2}
        initialScrollIndex={start > 0 ? start : undefined}
        getItemLayout={(_, index) => ({ length: 0, offset: 0, ...months[index], index })}
        renderItem={({ item: { month, length } }) => (
          <View style={{ height: length }}>
            <AppText size="body" bold style={styles.head}>
              {`${dayParts(month).year}年${dayParts(month).month}月`}
            </AppText>
            <MonthGrid month={month} renderDay={renderDay} />
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { flex: 1, paddingHorizontal: room.m },
  head: { height: headHeight, lineHeight: headHeight, paddingHorizontal: room.xs },
});
