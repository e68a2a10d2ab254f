import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { color } from '../kit/theme';
import { progressFill } from './progress';

type Props = { width: number; height: number; progress?: number; maxProgress?: number };

/** Grows once, when it is first shown, to the share reached. */
export function AnimatedProgressBar({ width, height, progress = 0, maxProgress = 0 }: Props) {
  const [fill] = useState(() => progressFill({ width, height, progress, maxProgress }));
  const grown = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const run = Animated.timing(grown, {
      toValue: fill.width,
      duration: 500,
      easing: Easing.linear,
      useNativeDriver: false,
    });
    run.start();
    return () => run.stop();
  }, [grown, fill]);

  return (
    <View style={[styles.track, { width, height }]}>
      <Animated.View style={[styles.fill, { width: grown, height: fill.height }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: color.card,
    boxShadow: '0 1px 4px rgba(0,0,0,0.12)',
  },
  fill: { borderRadius: 10, backgroundColor: color.buy },
});
