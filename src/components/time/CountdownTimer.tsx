import { Fragment } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { getDateFromSeconds } from '../../core/util/date';
import { PrefixInteger } from '../../core/util/texts';
import { AppText } from '../base/AppText';
import { fixPx } from '../kit/sizes';
import { color } from '../kit/theme';
import type { Deadline } from './Deadline';
import { useSecondsLeft } from './useSecondsLeft';

type Looks = {
  textStyle?: StyleProp<TextStyle>;
  /** The box around each number. */
  containerStyle?: StyleProp<ViewStyle>;
  symbolStyle?: StyleProp<TextStyle>;
};

/** What is left of a sale: days when there are any, then hours, minutes and seconds. */
export function CountdownTimer({ deadline, onEnd, ...looks }: Looks & { deadline?: Deadline; onEnd?: () => void }) {
  return <ClockFace seconds={useSecondsLeft(deadline, { onEnd })} {...looks} />;
}

export function ClockFace({ seconds, textStyle, containerStyle, symbolStyle }: Looks & { seconds: number }) {
  const { d, h, m, s } = getDateFromSeconds(seconds);
  const box = (text: string) => (
    <View style={[styles.box, containerStyle]}>
      <AppText style={[styles.digits, textStyle]}>{text}</AppText>
    </View>
  );
  return (
    <View style={styles.row} accessibilityRole="timer">
      {d > 0 ? box(`${d}天`) : null}
      {[h, m, s].map((value, index) => (
        <Fragment key={index}>
          {index > 0 ? <AppText style={[styles.symbol, symbolStyle]}> : </AppText> : null}
          {box(PrefixInteger(value, 2))}
        </Fragment>
      ))}
    </View>
  );
}

const digits: TextStyle = { fontSize: fixPx(24), lineHeight: fixPx(32), color: color.accentText, fontVariant: ['tabular-nums'] };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { minWidth: fixPx(32), height: fixPx(32), alignItems: 'center', justifyContent: 'center' },
  digits,
  symbol: digits,
});
