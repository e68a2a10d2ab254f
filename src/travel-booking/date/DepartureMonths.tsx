/*
 * Offers the departure dates of a tour as month tabs, each with a calendar grid. The open tab is
 * local state and decides the height; which departure is chosen lives in the TripDateModel, which
 * the day cells ask and tell. Days without a departure are shown as off.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DayCell, dayHeight } from '../../components/calendar/DayCell';
import { MonthGrid, weekGap, WeekHead } from '../../components/calendar/MonthGrid';
import { Card } from '../../components/cards/Card';
import { room } from '../../components/kit/theme';
import { BoldUnderlineScrollTabBar } from '../../components/tabs/tabBars';
import { TabView } from '../../components/tabs/TabView';
import { weeksOf } from '../../core/util/days';
import type { DepartureMonth, TripDateModel } from './TripDateModel';

type Props = { months: readonly DepartureMonth[]; model: TripDateModel };

/** The dates that a tour starts on, a tab for each month. */
export const DepartureMonths = observer(function DepartureMonths({ months, model }: Props) {
  const [open, setOpen] = useState(0);
  // With no months there is no entry at the open index, so weeksOf gets an empty string instead of
  // failing here.
  const weeks = weeksOf(months[open]?.month ?? '').length;
  // The height is worked out from the open month, so a month of six weeks is taller by one
  // dayHeight plus weekGap than one of five, and the box changes as the tabs do.
  return (
    <View style={[styles.tabs, { height: weeks * (dayHeight + weekGap) + aroundDays }]}>
      <TabView
        onChangePage={setOpen}
        tabs={months.map(({ month }) => month)}
        renderBar={(bar) => <BoldUnderlineScrollTabBar {...bar} tabNames={months} tabNamesNum={months.length} />}
        renderPage={(index) => <Month month={months[index]!} model={model} />}
      />
    </View>
  );
});

const Month = observer(function Month({ month: { month, departures }, model }: { month: DepartureMonth; model: TripDateModel }) {
  return (
    <Card style={styles.month}>
      <WeekHead />
      <MonthGrid
        month={month}
        renderDay={(day) => {
          const departure = departures.get(day);
          // Without a departure the note and the mark are undefined and a press does nothing. The
          // price shown is discounts when the model's isLed holds, otherwise adultPrice.
          return (
            <DayCell
              day={day}
              off={!departure}
              note={departure && `￥${model.isLed ? departure.discounts : departure.adultPrice}`}
              place={departure && model.isChosen(departure) ? 'only' : undefined}
              onPress={() => departure && model.choose(departure)}
            />
          );
        }}
      />
    </Card>
  );
});

/** The tabs, the names of the weekdays, and the room of the card. */
const aroundDays = 40 + 30 + 2 * room.s + 2 * room.m;

/**
 * The vertical padding of the month is counted in aroundDays as 2 * room.s, and its top margin is
 * part of the room.m there. Change them together, or the last week is cut off or leaves a gap.
 */
const styles = StyleSheet.create({
  tabs: { marginTop: -room.m },
  month: { marginTop: room.m, paddingHorizontal: room.s, paddingVertical: room.s },
});
