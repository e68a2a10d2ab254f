import { useEffect, useMemo, useRef } from 'react';
import { ActivityIndicator, Animated, PanResponder, StyleSheet, View } from 'react-native';

import { useLatest } from '../../core/screen/useLatest';
import type { PullAreaProps } from './PullArea';
import { swallowClick } from '../../platform/pointer/swallowClick';
import { color } from '../kit/theme';

const restingAt = 52;
const longestPull = 110;

/** Pulling a list down at its top, by finger or mouse, which browsers do not know. */
export function PullArea({ children, refreshing = false, onRefresh, atTop }: PullAreaProps) {
  const offset = useRef(new Animated.Value(0)).current;
  const latest = useLatest({ refreshing, onRefresh, atTop });

  const settle = useMemo(
    () => (toValue: number) => Animated.timing(offset, { toValue, duration: 180, useNativeDriver: false }).start(),
    [offset],
  );
  useEffect(() => settle(refreshing ? restingAt : 0), [refreshing, settle]);

  const pan = useMemo(() => {
    const end = (pulled: number) => {
      const far = pulled / 2 > restingAt;
      if (far) latest.current.onRefresh?.();
      // A refresh that really began keeps the list down by its own flag.
      settle(latest.current.refreshing ? restingAt : 0);
    };
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
        dy > 8 &&
        dy > 2 * Math.abs(dx) &&
        Boolean(latest.current.onRefresh) &&
        !latest.current.refreshing &&
        latest.current.atTop(),
      onPanResponderMove: (_, { dy }) => offset.setValue(Math.min(Math.max(dy / 2, 0), longestPull)),
      onPanResponderRelease: (_, { dy }) => {
        swallowClick();
        end(dy);
      },
      onPanResponderTerminate: () => end(0),
    });
  }, [offset, settle, latest]);

  // Lists without a background of their own would show it at rest.
  const opacity = offset.interpolate({ inputRange: [0, restingAt], outputRange: [0, 1], extrapolate: 'clamp' });
  return (
    <View style={styles.area} {...pan.panHandlers}>
      <Animated.View style={[styles.spinner, { opacity }]} pointerEvents="none">
        <ActivityIndicator animating={refreshing} hidesWhenStopped={false} color={color.hint} />
      </Animated.View>
      <Animated.View style={[styles.content, { transform: [{ translateY: offset }] }]}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden', userSelect: 'none' },
  spinner: { position: 'absolute', top: 0, left: 0, right: 0, height: restingAt, justifyContent: 'center' },
  content: { flex: 1 },
});
