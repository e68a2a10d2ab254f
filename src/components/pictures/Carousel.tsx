import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useNavigator } from '../../core/screen/contexts';
import { useLatest } from '../../core/screen/useLatest';
import { every } from '../../core/screen/viewTimers';
import { color } from '../kit/theme';
import { outOfSight } from '../kit/outOfSight';
import { itemAt, slidesWindow, useSlides } from '../slides/useSlides';

type Props<Item> = {
  data: readonly Item[];
  width: number;
  height: number;
  renderItem: (item: Item, index: number) => ReactNode;
  /** Narrower items let their neighbours look in at the sides. */
  itemWidth?: number;
  initialIndex?: number;
  /** Another item that the screen wants in the middle. */
  page?: number;
  /** How long an item rests before the next comes, in milliseconds; 0 leaves the turning to the user. */
  autoplay?: number;
  loop?: boolean;
  dots?: boolean;
  /** False: it turns by itself only. */
  swipe?: boolean;
  /** The item that has come to the middle. */
  onSnap?: (index: number) => void;
  /** How far the row has moved, in items, while it moves. */
  onOffset?: (items: number) => void;
  style?: StyleProp<ViewStyle>;
};

/** Pictures or cards that turn by themselves while their screen is in front, and by finger or mouse. */
export function Carousel<Item>({
  data,
  width,
  height,
  renderItem,
  itemWidth = width,
  initialIndex = 0,
  page,
  autoplay = 4000,
  loop = true,
  dots = true,
  swipe = true,
  onSnap,
  onOffset,
  style,
}: Props<Item>) {
  const navigator = useNavigator();
  const count = data.length;
  const endless = loop && count > 1;
  const [held, setHeld] = useState(false);
  const { position, x, goTo, panHandlers } = useSlides({
    count,
    width: itemWidth,
    initialPage: initialIndex,
    loop: endless,
    onDrag: setHeld,
  });
  const current = count > 0 ? itemAt(position, count) : 0;

  const turnTo = useLatest(goTo);
  useEffect(() => {
    if (page !== undefined) turnTo.current(page);
  }, [page, turnTo]);

  const next = useLatest(() => {
    if (navigator.isTop()) goTo(endless ? position + 1 : itemAt(position + 1, count));
  });
  useEffect(() => {
    if (!autoplay || held || count < 2) return;
    return every(autoplay, () => next.current());
  }, [autoplay, held, count, position, next]);

  const told = useRef(current);
  useEffect(() => {
    if (told.current === current) return;
    told.current = current;
    onSnap?.(current);
  }, [current, onSnap]);

  useEffect(() => {
    if (!onOffset) return;
    const listener = x.addListener(({ value }) => onOffset(-value / itemWidth));
    return () => x.removeListener(listener);
  }, [x, itemWidth, onOffset]);

  const reach = itemWidth < width ? 2 : 1;
  const near = Array.from({ length: 2 * reach + 1 }, (_, step) => position - reach + step);
  // Others wait for the user, who may have no finger to turn them with.
  const turnsAlone = endless && autoplay > 0 && itemWidth === width;
  const drawn = endless ? near : near.filter((place) => place >= 0 && place < count);

  return (
    <View style={[slidesWindow, { width, height }, style]} {...(swipe ? panHandlers : {})}>
      <Animated.View style={{ marginLeft: (width - itemWidth) / 2, height, transform: [{ translateX: x }] }}>
        {drawn.map((place) => {
          const index = itemAt(place, count);
          const item = data[index];
          return item === undefined ? null : (
            <View
              key={place}
              {...outOfSight(turnsAlone && place !== position)}
              style={[styles.item, { left: place * itemWidth, width: itemWidth, height }]}
            >
              {renderItem(item, index)}
            </View>
          );
        })}
      </Animated.View>
      {dots && count > 1 ? <Dots count={count} current={current} /> : null}
    </View>
  );
}

function Dots({ count, current }: { count: number; current: number }) {
  return (
    <View style={styles.dots} pointerEvents="none">
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.dot, index === current ? styles.currentDot : null]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { position: 'absolute', top: 0 },
  dots: { position: 'absolute', bottom: 8, left: 0, right: 0, flexDirection: 'row', justifyContent: 'center', gap: 5 },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: color.whiteSoft },
  currentDot: { width: 14, backgroundColor: color.card },
});
