/*
 * Draws the current month as a grid in which a disc and a word under each date tell how that day
 * stands. The two sides are joined by the number of the day alone: the grid walks the dates of the
 * phone's month, and each cell looks its number up in the `month` map.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { MonthGrid, WeekHead } from '../../components/calendar/MonthGrid';
import { Card } from '../../components/cards/Card';
import { color, corner } from '../../components/kit/theme';
import { dayParts, today } from '../../core/util/days';
import { daySign, type SignIn } from './signIn';

/** The month by the phone's clock, its days as the server has them. */
export function SignCalendar({ month }: Pick<SignIn, 'month'>) {
  // Read once per render, so that the title and the grid agree on the month.
  const now = today();
  return (
    <Card title={`${dayParts(now).month}月签到日期`}>
      <WeekHead />
      <MonthGrid
        month={now.slice(0, 7)}
        renderDay={(day) => {
          const { date } = dayParts(day);
          // A day the map lacks gives undefined, which is neither signed nor missed; so does a
          // value such as 2. The cell then keeps the plain disc and a no-break space, which holds
          // the height of the word line.
          const sign = month.get(date);
          const isSigned = sign === daySign.signed;
          return (
            <View style={styles.day}>
              <View style={[styles.disc, isSigned && styles.signed]}>
                <AppText size="note" tone={isSigned ? 'white' : 'soft'}>
                  {date}
                </AppText>
              </View>
              <AppText size="mini" tone={isSigned ? 'success' : 'accentText'}>
                {isSigned ? '已签' : sign === daySign.missed ? '未签' : '\u00a0'}
              </AppText>
            </View>
          );
        }}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  day: { alignItems: 'center' },
  disc: {
    width: 30,
    height: 30,
    borderRadius: corner.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.page,
  },
  signed: { backgroundColor: color.success },
});
