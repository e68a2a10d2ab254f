import { useEffect, useRef, type ReactNode } from 'react';
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { closeKeyboard } from '../../platform/keyboard/keyboard';
import { fill } from '../kit/fill';
import { color } from '../kit/theme';
import { dialogShape } from './MovingSheet';

/** What the app itself says or asks, over whatever screen is in front. It comes as dialogs do. */
export function Announcement({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const shown = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    closeKeyboard();
    const run = Animated.timing(shown, { toValue: 1, duration: 200, useNativeDriver: false });
    run.start(() => shown.setValue(1));
    return () => run.stop();
  }, [shown]);
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [12, 0] });
  return (
    <Animated.View style={[styles.dim, { opacity: shown }]} accessibilityViewIsModal>
      <Animated.View style={[dialogShape, style, { transform: [{ translateY }] }]}>{children}</Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  dim: { ...fill, alignItems: 'center', justifyContent: 'center', backgroundColor: color.veil },
});
