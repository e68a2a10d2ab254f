import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { color } from '../../components/kit/theme';

export function Pin({ color }: { color: string }) {
  return (
    <View style={[styles.pin, { backgroundColor: color }]}>
      <View style={styles.eye} />
    </View>
  );
}

/** What a marker says, above it. */
export function Bubble({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.bubble}>
      <AppText numberOfLines={1} style={styles.title}>
        {title}
      </AppText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  pin: {
    width: 22,
    height: 22,
    marginVertical: 5,
    alignSelf: 'center',
    borderRadius: 11,
    borderBottomRightRadius: 0,
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{ rotate: '45deg' }],
  },
  eye: { width: 8, height: 8, borderRadius: 4, backgroundColor: color.card },
  bubble: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    alignItems: 'center',
    backgroundColor: color.card,
    boxShadow: '0 2px 10px rgba(0,0,0,0.18)',
  },
  title: { fontSize: 13, fontWeight: '500', color: color.text },
});
