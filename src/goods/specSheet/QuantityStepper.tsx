/*
 * Draws a quantity row with its own minus and plus buttons around the number. It keeps no state: a
 * tap passes the wished number to `changeNumber` of the `SpecChoice`, and the observer draws again
 * when the choice has taken it.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { colors } from '../../components/kit/colors';
import type { SpecChoice } from './SpecChoice';

export const QuantityStepper = observer(function QuantityStepper({ choice }: { choice: SpecChoice }) {
  const { number, maximum, changeNumber } = choice;
  // Pale buttons can still be pressed; the limits are kept by the choice. At 1 the minus asks for
  // 0 and the number stays 1. The number may be above a maximum that has since dropped, such as 2
  // with a maximum of 1, so the plus pales by `>=`.
  return (
    <View style={styles.row}>
      <AppText style={styles.title}>数量</AppText>
      <View style={styles.stepper}>
        <Touch accessibilityLabel="减少" style={styles.button} onPress={() => changeNumber(number - 1)}>
          <Picture
            source={require('../../resource/imgs/goods/minus.png') as number}
            style={[styles.icon, number <= 1 && styles.pale]}
          />
        </Touch>
        <AppText accessibilityLabel={`数量${number}`} style={styles.number}>
          {number}
        </AppText>
        <Touch accessibilityLabel="增加" style={styles.button} onPress={() => changeNumber(number + 1)}>
          <Picture
            source={require('../../resource/imgs/goods/plus.png') as number}
            style={[styles.icon, number >= maximum && styles.pale]}
          />
        </Touch>
      </View>
    </View>
  );
});

/**
 * The least width and the even digits of `number` keep the buttons from shifting as the figure
 * changes.
 */
const styles = StyleSheet.create({
  row: { height: 64, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 14, fontWeight: '600', color: colors.text33 },
  stepper: { flexDirection: 'row', alignItems: 'center', borderRadius: 18, backgroundColor: colors.backgroundF4F4F4 },
  button: { width: 40, height: 36, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 14, height: 14 },
  pale: { opacity: 0.25 },
  number: { minWidth: 30, textAlign: 'center', fontSize: 15, color: colors.text33, fontVariant: ['tabular-nums'] },
});
