import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { color } from '../components/kit/theme';
import { frameScale } from '../platform/window/frameScale';
import { windowMetrics } from '../platform/window/windowMetrics';

/**
 * The app stays as wide as all its sizes were computed for: in a wider window it stands in a frame like a phone's,
 * in a narrower one it gets smaller.
 */
export function PhoneFrame({ children }: { children: ReactNode }) {
  const { width, height } = useWindowDimensions();
  const scale = frameScale(width);
  const isFramed = width > windowMetrics.width;
  const size = { width: windowMetrics.width, height: isFramed ? Math.min(height, tallest) : height / scale, zoom: scale };
  const isOwn = width === windowMetrics.width;
  return (
    <View style={[styles.desk, isFramed && styles.centre]}>
      <View style={[styles.app, isOwn ? styles.whole : size, isFramed && styles.phone]}>{children}</View>
    </View>
  );
}

const tallest = 932;

const styles = StyleSheet.create({
  app: { backgroundColor: color.card, overflow: 'hidden' },
  whole: { flex: 1 },
  desk: { flex: 1, backgroundColor: color.line },
  centre: { alignItems: 'center', justifyContent: 'center' },
  phone: {
    borderRadius: 24,
    boxShadow: '0 12px 48px rgba(60,40,20,0.18)',
    // Keeps whatever is laid out against the window inside the frame.
    transform: 'translateZ(0)' as never,
  },
});
