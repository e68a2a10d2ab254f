/*
 * Shows the quantity of a `SpecChoice` with the shared `Stepper`, and sends each step back as the
 * wished number, one up or down. The choice decides whether to take it.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Stepper } from '../../components/forms/Stepper';
import { color, type } from '../../components/kit/theme';
import type { SpecChoice } from './SpecChoice';

export const QuantityRow = observer(function QuantityRow({ choice }: { choice: SpecChoice }) {
  // `changeNumber` is called without its object, so it must stay bound to the choice.
  const { number, maximum, changeNumber } = choice;
  return (
    <View style={styles.row}>
      <AppText style={styles.title}>数量</AppText>
      <Stepper
        value={number}
        maximum={maximum}
        onReduce={() => changeNumber(number - 1)}
        onAdd={() => changeNumber(number + 1)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { height: 64, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...type.body, fontWeight: '600', color: color.text },
});
