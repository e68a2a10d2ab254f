import { useEffect, useRef, useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { onKeyboardMoved } from '../../platform/keyboard/keyboard';
import { frameScale } from '../../platform/window/frameScale';

/** Ends where the phone's keyboard begins, wherever on the screen it stands. */
export function KeyboardRoom({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const insets = useSafeAreaInsets();
  const view = useRef<View>(null);
  const [covered, setCovered] = useState(0);
  useEffect(
    () =>
      onKeyboardMoved((top) => {
        if (top === undefined) setCovered(0);
        else view.current?.measureInWindow((_x, y, _width, height) => setCovered(Math.max(0, y + height - top) / frameScale()));
      }),
    [],
  );
  return (
    <View ref={view} style={[{ flex: 1 }, style, { paddingBottom: covered }]}>
      {/* The phone's edge lies behind the keyboard then. */}
      <SafeAreaInsetsContext value={covered > 0 ? { ...insets, bottom: 0 } : insets}>{children}</SafeAreaInsetsContext>
    </View>
  );
}
