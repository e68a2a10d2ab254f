import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { colors } from '../../components/kit/colors';

/** "订单信息": what identifies an order, each fact on a line of its own. */
export function OrderFacts({ children }: { children: ReactNode }) {
  return (
    <View style={styles.card}>
      <AppText style={styles.title}>订单信息</AppText>
      {children}
    </View>
  );
}

export function OrderFact({ label, value }: { label: string; value: string }) {
  return (
    <AppText selectable style={styles.fact}>
      {label}
      {value}
    </AppText>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, borderRadius: 12, backgroundColor: colors.white },
  title: { fontSize: 15, fontWeight: '600', color: colors.text33 },
  fact: { marginTop: 10, fontSize: 13, color: colors.text66 },
});
