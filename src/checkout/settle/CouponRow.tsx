import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Price } from '../../components/base/Price';
import { Touch } from '../../components/base/Touch';
import { CheckMark } from '../../components/forms/CheckMark';
import { color, corner, room } from '../../components/kit/theme';

type Props = {
  amount: string;
  name: string;
  /** When and for what it counts. */
  notes: readonly string[];
  isChosen: boolean;
  onPress: () => void;
};

/** A coupon to choose for an order. */
export function CouponRow({ amount, name, notes, isChosen, onPress }: Props) {
  return (
    <Touch accessibilityRole="radio" aria-checked={isChosen} style={[styles.row, isChosen && styles.chosen]} onPress={onPress}>
      <View style={styles.amount}>
        <Price amount={amount} />
      </View>
      <View style={styles.texts}>
        <AppText size="body" numberOfLines={1}>
          {name}
        </AppText>
        {notes.map((note) => (
          <AppText key={note} size="note" tone="hint">
            {note}
          </AppText>
        ))}
      </View>
      <CheckMark checked={isChosen} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: room.m,
    padding: room.m,
    borderRadius: corner.card,
    borderWidth: 1,
    borderColor: color.fill,
    backgroundColor: color.fill,
  },
  chosen: { borderColor: color.accent, backgroundColor: color.tint },
  amount: { minWidth: 64, alignItems: 'center' },
  texts: { flex: 1 },
});
