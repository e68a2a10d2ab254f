import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '../components/base/AppText';
import { color } from '../components/kit/theme';

/** Slides in over the title, stays for two seconds and slides out. What it covers can be pressed all the while. */
export function OfflineBanner() {
  const { top: shownAt } = useSafeAreaInsets();
  const top = useRef(new Animated.Value(-30)).current;
  useEffect(() => {
    // Lists wait with further rows for an interaction, and none is as long as this.
    const slide = (toValue: number, delay = 0) =>
      Animated.timing(top, { toValue, delay, duration: 200, isInteraction: false, useNativeDriver: false });
    const run = Animated.sequence([slide(shownAt), slide(-30, 2000)]);
    run.start();
    return () => run.stop();
  }, [top, shownAt]);

  return (
    <View style={[styles.area, { height: shownAt + 30 }]} pointerEvents="none">
      <Animated.View style={[styles.bar, { top }]}>
        <AppText style={styles.text}>网络异常，请检查网络稍后重试~</AppText>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden' },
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
