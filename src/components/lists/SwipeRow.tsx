import { useEffect, useMemo, useRef, type ReactNode } from 'react';
import { Animated, PanResponder, Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useLatest } from '../../core/screen/useLatest';
import { usePageHold } from '../base/PageHold';
import { dragEnding, isSideways, slidesWindow } from '../slides/useSlides';

type Props = {
  isOpen: boolean;
  onOpen: (isOpen: boolean) => void;
  /** Comes in behind the right end of the row. */
  action: ReactNode;
  actionWidth?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A row that uncovers an action when it is drawn to the left, by finger or by mouse. */
export function SwipeRow({ isOpen, onOpen, action, actionWidth = 75, style, children }: Props) {
  const x = useRef(new Animated.Value(0)).current;
  const rest = isOpen ? -actionWidth : 0;

  const settle = (target: number) =>
    Animated.timing(x, { toValue: target, duration: 180, useNativeDriver: Platform.OS !== 'web' }).start();
  const hold = usePageHold();
  const latest = useLatest({ rest, actionWidth, onOpen, settle, hold });
  useEffect(() => latest.current.settle(rest), [rest, latest]);

  const panHandlers = useMemo(() => {
    const end = (dx: number, vx: number) => {
      const { rest: from, actionWidth: width, onOpen: tell, settle: moveTo } = latest.current;
      const opens = Math.abs(vx) > 0.3 ? vx < 0 : from + dx < -width / 2;
      moveTo(opens ? -width : 0);
      tell(opens);
      latest.current.hold(false);
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, drag) => isSideways(drag) && (drag.dx < 0 || latest.current.rest < 0),
      onPanResponderGrant: () => latest.current.hold(true),
      onPanResponderMove: (_, { dx }) => {
        const { rest: from, actionWidth: width } = latest.current;
        x.setValue(Math.min(0, Math.max(-width, from + dx)));
      },
      ...dragEnding(end),
    }).panHandlers;
  }, [x, latest]);

  return (
    <View style={[slidesWindow, style]}>
      <Animated.View
        {...panHandlers}
        style={{ marginRight: -actionWidth, paddingRight: actionWidth, transform: [{ translateX: x }] }}
      >
        {children}
        <View style={[styles.action, { width: actionWidth }]}>{action}</View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  action: { position: 'absolute', top: 0, bottom: 0, right: 0 },
});
