/*
 * Puts a label beside a set of chips. The caller owns the choice: a press only reports the value
 * through onChoose, and another chip lights up once the caller passes a new `chosen`.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Chips } from '../../components/forms/Chips';
import { room } from '../../components/kit/theme';

/**
 * `chosen` is compared with ===, so 1 and '1' are different answers.
 */
type Props<Value> = {
  label: string;
  options: readonly { value: Value; name: string }[];
  chosen: Value;
  onChoose: (value: Value) => void;
};

/** A row of a form with a few answers to choose from. */
export const ChipRow = <Value extends string | number>({ label, options, chosen, onChoose }: Props<Value>) => (
  <View style={styles.row}>
    <AppText size="body" style={styles.label}>
      {label}
    </AppText>
    <Chips options={options} isChosen={(value) => value === chosen} onPress={onChoose} />
  </View>
);

/**
 * The fixed label width lines up the chips of rows that stand below each other.
 */
const styles = StyleSheet.create({
  row: { minHeight: 52, paddingHorizontal: room.l, flexDirection: 'row', alignItems: 'center' },
  label: { width: 88 },
});
