import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { color } from '../../components/kit/theme';
import { windowMetrics } from '../../platform/window/windowMetrics';

/** In a wide window the app stands in a phone-wide frame, as wide as all its sizes were computed for. */
export function PhoneFrame({ children }: { children: ReactNode }) {
  const framed = window.innerWidth > windowMetrics.width;
  if (!framed) return <View style={styles.whole}>{children}</View>;
  return (
    <View style={styles.desk}>
      <View style={styles.phone}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  desk: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color.line },
  phone: {
    width: windowMetrics.width,
    height: windowMetrics.height,
    overflow: 'hidden',
    borderRadius: 24,
    boxShadow: '0 12px 48px rgba(60,40,20,0.18)',
    // Keeps whatever is laid out against the window inside the frame.
    transform: 'translateZ(0)' as never,
  },
});
