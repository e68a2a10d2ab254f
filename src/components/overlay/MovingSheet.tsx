import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { SecondTap } from '../../core/overlay/SecondTap';
import { fill } from '../kit/fill';
import { color, corner } from '../kit/theme';
import { Overlay } from './Overlay';

export type SheetProps = {
  visible: boolean;
  /** Absent: only the content's own controls close it. */
  onClose?: () => void;
  /** For the back key, where a tap beside the sheet does nothing. */
  onBack?: () => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Opacity of the black behind it. */
  dim?: number;
};

type Motion = 'slide' | 'fade';

/** Comes in, stays while `visible`, and is drawn until it has gone out again. */
export function MovingSheet({
  visible,
  onClose,
  onBack = onClose,
  children,
  style,
  dim = 0.5,
  motion,
}: SheetProps & { motion: Motion }) {
  const [drawn, setDrawn] = useState(visible);
  const shown = useRef(new Animated.Value(0)).current;
  const content = useRef(children);
  const insets = useSafeAreaInsets();
  if (visible) content.current = children;

  useEffect(() => {
    if (visible) setDrawn(true);
    const end = visible ? 1 : 0;
    const run = Animated.timing(shown, {
      toValue: end,
      duration: visible ? 260 : 200,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    });
    let isCurrent = true;
    run.start(() => {
      if (!isCurrent) return;
      // A screen that comes in front cuts the motion short; it must not be found halfway later.
      shown.setValue(end);
      if (!visible) setDrawn(false);
    });
    return () => {
      isCurrent = false;
      run.stop();
    };
  }, [visible, shown]);

  if (!drawn && !visible) return null;
  const slides = motion === 'slide';
  const offset = shown.interpolate({ inputRange: [0, 1], outputRange: slides ? ['100%', '0%'] : ['4%', '0%'] });
  return (
    <Overlay onBack={onBack}>
      <View style={[fill, slides ? styles.bottom : styles.centre]}>
        <Animated.View style={[fill, { opacity: shown }]}>
          <Pressable
            accessibilityLabel={onClose ? '关闭' : undefined}
            style={[fill, { backgroundColor: `rgba(0,0,0,${dim})` }]}
            onPress={() => visible && onClose?.()}
          />
        </Animated.View>
        <Animated.View
          style={[
            slides ? styles.sheet : dialogShape,
            style,
            slides ? { paddingBottom: insets.bottom } : null,
            { transform: [{ translateY: offset }] },
            slides ? null : { opacity: shown },
          ]}
          pointerEvents={visible ? 'auto' : 'none'}
        >
          <SafeAreaInsetsContext value={{ ...insets, bottom: 0 }}>{content.current}</SafeAreaInsetsContext>
        </Animated.View>
      </View>
      {visible ? <SecondTap /> : null}
    </Overlay>
  );
}

export const dialogShape = {
  width: 295,
  borderRadius: corner.card,
  overflow: 'hidden',
  backgroundColor: color.card,
} as const;

const styles = StyleSheet.create({
  bottom: { justifyContent: 'flex-end' },
  centre: { justifyContent: 'center', alignItems: 'center' },
  // The window may have become lower than when the app started.
  sheet: {
    maxHeight: '100%',
    backgroundColor: color.card,
    borderTopLeftRadius: corner.card,
    borderTopRightRadius: corner.card,
    overflow: 'hidden',
  },
});
