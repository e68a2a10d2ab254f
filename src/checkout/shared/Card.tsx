/*
 * Draws a padded, rounded block around its children, with an optional head row that holds a store
 * icon and a name. The head is left out only when `supplier` is undefined, so an empty string
 * still draws the icon, beside a blank name.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { color } from '../../components/kit/theme';

/** A white block of an order. `supplier` heads it with who sells the goods. */
export function Card({ supplier, children }: { supplier?: string; children: ReactNode }) {
  return (
    <View style={styles.card}>
      {supplier === undefined ? null : (
        <View style={styles.head}>
          <Picture source={require('../../resource/imgs/checkout/store.png') as number} style={styles.store} />
          <AppText numberOfLines={1} style={styles.supplier}>
            {supplier}
          </AppText>
        </View>
      )}
      {children}
    </View>
  );
}

/**
 * `flex: 1` gives the supplier's name the width that the 16-point icon leaves.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 14, paddingVertical: 4, borderRadius: 12, backgroundColor: color.card },
  head: { flexDirection: 'row', alignItems: 'center', paddingTop: 10 },
  store: { width: 16, height: 16 },
  supplier: { flex: 1, marginLeft: 6, fontSize: 14, fontWeight: '600', color: color.text },
});
