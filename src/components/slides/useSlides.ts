import { useEffect, useMemo, useRef, useState } from 'react';
import { Animated, PanResponder, Platform, type ViewStyle, type PanResponderCallbacks } from 'react-native';

import { useLatest } from '../../core/screen/useLatest';
import { swallowClick } from '../../platform/pointer/swallowClick';
import { usePageHold } from '../base/PageHold';

/** Browsers would take a sideways finger for "back", and a dragging mouse for a selection. */
export const slidesWindow: ViewStyle = {
  overflow: 'hidden',
  ...Platform.select({ web: { touchAction: 'pan-y', userSelect: 'none' }, default: {} }),
};

/** A drag along the row, not one that scrolls the page. */
export const isSideways = ({ dx, dy }: { dx: number; dy: number }) => Math.abs(dx) > 8 && Math.abs(dx) > 1.5 * Math.abs(dy);

type Options = {
  count: number;
  width: number;
  initialPage?: number;
  /** After the last page comes the first. */
  loop?: boolean;
  onDrag?: (dragging: boolean) => void;
};

/** How a sideways drag ends: it is never given away, and its release is no tap. */
export function dragEnding(end: (dx: number, vx: number) => void): PanResponderCallbacks {
  return {
    onPanResponderTerminationRequest: () => false,
    onPanResponderRelease: (_, { dx, vx }) => {
      swallowClick();
      end(dx, vx);
    },
    onPanResponderTerminate: () => end(0, 0),
  };
}

/** The page a drag ends on: a flick or a third of the width turns one over. */
export function slideAfterDrag(page: number, dx: number, vx: number, width: number): number {
  const far = Math.abs(dx) > width / 3 || (Math.abs(vx) > 0.3 && Math.abs(dx) > 10);
  return far ? page - Math.sign(dx) : page;
}

/** The item at a position of an endless row. */
export const itemAt = (position: number, count: number) => ((position % count) + count) % count;

/**
 * Pages side by side, turned by finger or mouse. `position` counts on without end when they loop;
 * page number `position` lies `position × width` from the left of a row that is moved by `x`.
 */
export function useSlides({ count, width, initialPage = 0, loop = false, onDrag }: Options) {
  const [position, setPosition] = useState(initialPage);
  const x = useRef(new Animated.Value(-initialPage * width)).current;

  const goTo = (target: number, animated = true) => {
    const next = loop ? target : Math.min(Math.max(target, 0), Math.max(count - 1, 0));
    setPosition(next);
    if (!animated) x.setValue(-next * width);
    else Animated.timing(x, { toValue: -next * width, duration: 260, useNativeDriver: Platform.OS !== 'web' }).start();
  };

  const hold = usePageHold();
  const latest = useLatest({ position, count, width, loop, goTo, onDrag, hold });
  // Pages may have gone from under it.
  useEffect(() => {
    if (!loop && count > 0 && position >= count) goTo(count - 1, false);
  });

  const panHandlers = useMemo(() => {
    const end = (dx: number, vx: number) => {
      const { position: page, width: span, goTo: turn, onDrag: tell, hold: holdPage } = latest.current;
      turn(slideAfterDrag(page, dx, vx, span));
      tell?.(false);
      holdPage(false);
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, drag) => latest.current.count > 1 && isSideways(drag),
      onPanResponderGrant: () => {
        latest.current.onDrag?.(true);
        latest.current.hold(true);
      },
      onPanResponderMove: (_, { dx }) => {
        const { position: page, count: pages, width: span, loop: endless } = latest.current;
        const outside = !endless && ((page === 0 && dx > 0) || (page === pages - 1 && dx < 0));
        x.setValue(-page * span + (outside ? dx / 3 : dx));
      },
      ...dragEnding(end),
    }).panHandlers;
  }, [x, latest]);

  return { position, x, goTo, panHandlers };
}
