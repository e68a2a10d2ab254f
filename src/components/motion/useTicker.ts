import { useEffect, useRef } from 'react';
import { Animated, Easing } from 'react-native';

import { after } from '../../core/screen/viewTimers';

type Options = {
  count: number;
  rowHeight: number;
  delay: number;
  duration: number;
  enabled: boolean;
  onChange?: (index: number) => void;
};

/**
 * Moves a column up row by row, without end: after the last row comes a copy of the first, from which
 * the column jumps back unseen. Returns the column's offset.
 */
export function useTicker(options: Options): Animated.Value {
  const offset = useRef(new Animated.Value(0)).current;
  const latest = useRef(options);
  const arm = useRef(() => {});

  useEffect(() => {
    let row = 0;
    let waiting: (() => void) | undefined;
    let sliding = false;

    const step = () => {
      const { count, rowHeight, duration, onChange } = latest.current;
      waiting = undefined;
      sliding = true;
      row++;
      onChange?.(row < count ? row : 0);
      Animated.timing(offset, {
        toValue: -row * rowHeight,
        duration,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: false,
      }).start(({ finished }) => {
        sliding = false;
        if (!finished) return;
        if (row === count) {
          row = 0;
          offset.setValue(0);
        }
        arm.current();
      });
    };
    arm.current = () => {
      const { count, enabled, delay } = latest.current;
      if (enabled && count > 0 && !waiting && !sliding) waiting = after(delay, step);
    };
    return () => {
      arm.current = () => {};
      waiting?.();
      offset.stopAnimation();
    };
  }, [offset]);

  // A redraw arms only a ticker at rest, so it never makes a running one faster.
  useEffect(() => {
    latest.current = options;
    arm.current();
  });
  return offset;
}
