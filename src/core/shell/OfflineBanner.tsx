/*
 * Plays one run per mount: 200 ms in, 2000 ms at rest and 200 ms out, 2400 ms in all. The bar then
 * stays mounted above the edge.
 */
import { useEffect, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '../../components/base/AppText';
import { color } from '../../components/kit/theme';

/** Slides in, stays for two seconds and slides out. */
export function OfflineBanner() {
  const { top: shownAt } = useSafeAreaInsets();
  // Minus 30 is the height of the bar, so it starts just out of sight; change both together.
  const top = useRef(new Animated.Value(-30)).current;
  // A changed inset stops the run and starts it again towards the new place. The native driver
  // cannot animate `top`, a layout property.
  useEffect(() => {
    const slide = (toValue: number) => Animated.timing(top, { toValue, duration: 200, useNativeDriver: false });
    const run = Animated.sequence([slide(shownAt), Animated.delay(2000), slide(-30)]);
    run.start();
    return () => run.stop();
  }, [top, shownAt]);

  return (
    <Animated.View style={[styles.bar, { top }]} pointerEvents="none">
      <AppText style={styles.text}>网络异常，请检查网络稍后重试~</AppText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgb(217,51,58)',
  },
  text: { color: color.white, fontWeight: 'bold', fontSize: 13 },
});
