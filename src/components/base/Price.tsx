import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { type, type ColorName } from '../kit/theme';
import { AppText } from './AppText';

const sizes = {
  /** Things already ordered, sums. */
  s: { figure: { ...type.body, fontWeight: '600' }, sign: 13 },
  /** Cards and the foot. */
  m: { figure: type.figure, sign: 14 },
  /** The page of a goods, a hotel or a tour. */
  l: { figure: type.large, sign: 18 },
  /** The one sum of a payment. */
  xl: { figure: type.hero, sign: 23 },
} as const;

type Amount = string | number | null | undefined;

type Props = {
  amount: Amount;
  /** Whose price it is, in front of it. */
  name?: string;
  size?: keyof typeof sizes;
  /** Orange while it can still be bought, which is what larger prices are; dark once ordered or paid. */
  tone?: ColorName;
  /** The old price, struck through. */
  was?: Amount;
  /** What the old price is called. */
  wasName?: string;
  /** What follows the figure in grey: "起", "/晚". */
  unit?: string;
  style?: StyleProp<ViewStyle>;
};

const isKnown = (amount: Amount) => amount !== undefined && amount !== null && amount !== '';

/** Every price of the app. One that is not known yet keeps its room. */
export function Price({
  amount,
  name,
  size = 'm',
  tone = size === 's' ? 'text' : 'price',
  was,
  wasName = '',
  unit,
  style,
}: Props) {
  const { figure, sign } = sizes[size];
  return (
    <View style={[styles.row, style]}>
      {name && isKnown(amount) ? (
        <AppText size="mini" tone="accentText">
          {name}
        </AppText>
      ) : null}
      <AppText
        tone={tone}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[figure, styles.figure, isKnown(amount) ? null : styles.unknown]}
      >
        <AppText style={{ fontSize: sign }}>¥</AppText>
        {amount}
      </AppText>
      {unit ? (
        <AppText size="note" tone="soft">
          {unit}
        </AppText>
      ) : null}
      {isKnown(was) && String(was) !== String(amount) ? (
        <AppText size="note" tone="hint" numberOfLines={1} style={styles.was}>
          {`${wasName}¥${was}`}
        </AppText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  figure: { flexShrink: 0, maxWidth: '100%' },
  unknown: { opacity: 0 },
  was: { flexShrink: 1, textDecorationLine: 'line-through' },
});
