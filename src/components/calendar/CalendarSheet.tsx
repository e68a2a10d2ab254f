/*
 * Puts the calendar into a bottom sheet, for one day or for a range. With one day a tap is final:
 * the sheet closes and the day goes to the caller. With a range each tap passes through `tapRange`
 * into state held here, and the caller hears of it only when both ends are set and the button is
 * pressed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { monthAndDay, nightsBetween, type Day } from '../../core/util/days';
import { AppText } from '../base/AppText';
import { PrimaryButton } from '../base/PrimaryButton';
import { PageFoot } from '../bars/PageFoot';
import { CloseHeader } from '../bars/CloseHeader';
import { BottomSheet } from '../overlay/Sheet';
import { Calendar, type CalendarDays } from './Calendar';
import { tapRange, type Range } from './tapRange';

type SheetProps = CalendarDays & { visible: boolean; title?: string; onClose: () => void };

type DayProps = SheetProps & { day?: Day; onPick: (day: Day) => void };

/** One day; a tap chooses it and closes the sheet. */
export function DaySheet({ visible, title = '选择日期', onClose, day, onPick, ...days }: DayProps) {
  const pick = (picked: Day) => {
    // Closing comes before the answer, so state that `onPick` sets has the last word over what
    // `onClose` set.
    onClose();
    onPick(picked);
  };
  return (
    <BottomSheet visible={visible} onClose={onClose} style={styles.sheet}>
      <CloseHeader title={title} onClose={onClose} />
      <Calendar {...days} from={day} onPress={pick} />
    </BottomSheet>
  );
}

type RangeProps = SheetProps & {
  from?: Day;
  to?: Day;
  /** What its two ends are called. */
  endWords?: readonly [string, string];
  /** Below the chosen days. */
  describe?: (range: Range) => string;
  onConfirm: (range: Range) => void;
};

/** Two days, the second later than the first. They count once they are confirmed. */
export function RangeSheet({ visible, ...range }: RangeProps) {
  return (
    <BottomSheet visible={visible} onClose={range.onClose} style={styles.sheet}>
      <RangePicker {...range} />
    </BottomSheet>
  );
}

const nights = ({ from, to }: Range) => `共 ${nightsBetween(from, to)} 晚`;

function RangePicker({
  title = '选择日期',
  onClose,
  from: oldFrom,
  to: oldTo,
  endWords = ['入住', '离店'],
  describe = nights,
  onConfirm,
  ...days
}: Omit<RangeProps, 'visible'>) {
  // The props only give the starting values: while the picker stays mounted, a new `from` or `to`
  // from outside does not replace what was tapped.
  const [{ from, to }, setRange] = useState<Partial<Range>>({ from: oldFrom, to: oldTo });
  // Half a range counts as none: with `from` alone the button stays disabled and the hint asks for
  // `endWords[1]`, without any day for `endWords[0]`.
  const whole = from && to ? { from, to } : undefined;
  const confirm = () => {
    if (!whole) return;
    onClose();
    onConfirm(whole);
  };
  return (
    <>
      <CloseHeader title={title} onClose={onClose} />
      <Calendar {...days} from={from} to={to} endWords={endWords} onPress={(day) => setRange(tapRange({ from, to }, day))} />
      <PageFoot>
        <View style={styles.words}>
          <AppText size="body" bold numberOfLines={1}>
            {[from && monthAndDay(from), to && monthAndDay(to)].filter(Boolean).join(' – ')}
          </AppText>
          <AppText size="mini" tone="hint">
            {whole ? describe(whole) : `请选择${endWords[from ? 1 : 0]}日期`}
          </AppText>
        </View>
        <PrimaryButton title="确定" disabled={!whole} onPress={confirm} />
      </PageFoot>
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { height: '76%' },
  words: { flex: 1 },
});
