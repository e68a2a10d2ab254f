import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { color, type } from '../../components/kit/theme';

/** What is paid, large, with the price it is compared with struck through. */
export function SheetPrice({ name = '', amount, struck }: { name?: string; amount: string; struck: string }) {
  return (
    <View style={styles.line}>
      <AppText style={styles.sign}>
        {`${name}¥`}
        <AppText style={styles.amount}>{amount}</AppText>
      </AppText>
      <AppText style={styles.struck}>{struck}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  sign: { ...type.body, fontWeight: '600', color: color.accentText },
  amount: type.large,
  struck: { ...type.note, color: color.hint, textDecorationLine: 'line-through' },
});
