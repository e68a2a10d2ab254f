import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { color } from '../components/kit/theme';
import { frameScale } from '../platform/window/frameScale';
import { windowMetrics } from '../platform/window/windowMetrics';

/**
 * The app stays as wide as all its sizes were computed for. When a phone is folded or unfolded, or a tablet turned, it
 * gets smaller or stands in the middle. Nothing is mounted anew then: who was typing goes on.
 */
export function PhoneFrame({ children }: { children: ReactNode }) {
  const { width } = useWindowDimensions();
  const { top, right, bottom, left } = useSafeAreaInsets();
  const scale = frameScale(width);
  const insets = { top: top / scale, right: right / scale, bottom: bottom / scale, left: left / scale };
  return (
    <SafeAreaInsetsContext value={insets}>
      <View
        style={[
          styles.app,
          scale < 1 ? [styles.smaller, { height: `${100 / scale}%`, transform: [{ scale }] }] : styles.whole,
          width > windowMetrics.width && styles.inMiddle,
        ]}
      >
        {children}
      </View>
    </SafeAreaInsetsContext>
  );
}

const styles = StyleSheet.create({
  app: { backgroundColor: color.card, overflow: 'hidden' },
  whole: { flex: 1 },
  inMiddle: { width: windowMetrics.width, alignSelf: 'center', boxShadow: '0 0 32px rgba(60,40,20,0.18)' },
  smaller: { width: windowMetrics.width, transformOrigin: 'top left' },
});
