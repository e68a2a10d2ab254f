import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { color } from '../../components/kit/theme';

type Props = {
  label: string;
  /** With its sign. */
  value: string;
  /** The sum that the other lines lead to. */
  strong?: boolean;
  trailing?: ReactNode;
};

/** A label with an amount at the right. */
export function AmountLine({ label, value, strong = false, trailing }: Props) {
  return (
    <View style={styles.line}>
      <AppText style={styles.label}>{label}</AppText>
      <AppText style={[styles.value, strong && styles.strong]}>{value}</AppText>
      {trailing}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: 40, flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, fontSize: 14, color: color.soft },
  value: { fontSize: 14, color: color.text },
  strong: { fontSize: 17, fontWeight: '700', color: color.accentText },
});
