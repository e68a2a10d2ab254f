import { useEffect, useMemo } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useLatest } from '../../core/screen/useLatest';
import { getDateFromSeconds } from '../../core/util/date';
import { PrefixInteger } from '../../core/util/texts';
import { AppText } from '../base/AppText';
import { Deadline } from './Deadline';
import { useSecondsLeft } from './useSecondsLeft';

type Boxes = 'daysBgStyle' | 'hoursBgStyle' | 'firstColonBgStyle' | 'minsBgStyle' | 'secondColonBgStyle' | 'secsBgStyle';
type Texts = 'daysStyle' | 'hoursStyle' | 'firstColonStyle' | 'minsStyle' | 'secondColonStyle' | 'secsStyle';

type Props = {
  /** The server's present time and the end, in epoch seconds; 0 while they are not known. */
  startDate: number;
  endDate: number;
  onEnd: () => void;
  days: { singular: string; plural: string };
  hours: string;
  mins: string;
  segs: string;
  containerStyle?: StyleProp<ViewStyle>;
} & { [Name in Boxes]?: StyleProp<ViewStyle> } & { [Name in Texts]?: StyleProp<TextStyle> };

/** The time between two moments of the server's clock, with the page's own words between the numbers. */
export function CountDownClock({ startDate, endDate, onEnd, days, hours, mins, segs, ...looks }: Props) {
  const known = startDate !== 0 && endDate !== 0;
  const deadline = useMemo(() => (known ? new Deadline(endDate - startDate) : undefined), [known, startDate, endDate]);
  const { d, h, m, s } = getDateFromSeconds(useSecondsLeft(deadline, { onEnd }));

  const tell = useLatest(onEnd);
  // What was over before it was shown never ticks, but the page must hear of it too.
  useEffect(() => {
    if (deadline?.left === 0) tell.current();
  }, [deadline, tell]);

  const part = (text: string, box: StyleProp<ViewStyle>, style: StyleProp<TextStyle>) => (
    <View style={box}>
      <AppText style={style}>{text}</AppText>
    </View>
  );
  return (
    <View style={[styles.row, looks.containerStyle]} accessibilityRole="timer">
      {d > 0 ? part(PrefixInteger(d, 2) + (d === 1 ? days.singular : days.plural), looks.daysBgStyle, looks.daysStyle) : null}
      {part(PrefixInteger(h, 2), looks.hoursBgStyle, looks.hoursStyle)}
      {part(hours, looks.firstColonBgStyle, looks.firstColonStyle)}
      {part(PrefixInteger(m, 2), looks.minsBgStyle, looks.minsStyle)}
      {part(mins, looks.secondColonBgStyle, looks.secondColonStyle)}
      {part(PrefixInteger(s, 2) + segs, looks.secsBgStyle, looks.secsStyle)}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
