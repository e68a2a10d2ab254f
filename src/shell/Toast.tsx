import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '../components/base/AppText';
import { Icon } from '../components/base/Icon';
import { fill } from '../components/kit/fill';
import { color, room } from '../components/kit/theme';
import { useServices } from '../core/screen/contexts';

const fade = 150;
const places = { top: 'flex-start', center: 'center', bottom: 'flex-end' } as const;
/** At the top it lies over the screen's bar, not over its first rows. */
const margins = { top: 3, center: 0, bottom: 100 };

export const Toast = observer(function Toast() {
  const { HUD, stack } = useServices();
  const { serial, text, duration, isDone } = HUD;
  // The login has its button at the foot, and is opened with a word why.
  const position = stack.top.id === 'login' && HUD.position === 'bottom' ? 'center' : HUD.position;
  const { top } = useSafeAreaInsets();
  const opacity = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    // Lists wait with further rows for an interaction, and none is as long as a toast.
    const options = { duration: fade, isInteraction: false, useNativeDriver: false };
    const run = Animated.sequence([
      Animated.timing(opacity, { ...options, toValue: 1 }),
      Animated.timing(opacity, { ...options, toValue: 0, delay: duration }),
    ]);
    run.start();
    return () => run.stop();
  }, [serial, duration, opacity]);

  return (
    <View style={[styles.area, { justifyContent: places[position], paddingTop: top }]} pointerEvents="none">
      <Animated.View style={[styles.box, { opacity, marginVertical: margins[position] }]}>
        {isDone ? <Icon name="check" tone="white" size={18} /> : null}
        <AppText size="body" tone="white" accessibilityLiveRegion="polite" style={styles.text}>
          {text}
        </AppText>
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  area: { ...fill, alignItems: 'center', paddingHorizontal: 40 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: room.s,
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderRadius: 22,
    backgroundColor: color.toast,
  },
  text: { flexShrink: 1, textAlign: 'center' },
});
