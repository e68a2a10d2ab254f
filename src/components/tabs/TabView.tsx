import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { gScreen } from '../../core/env/device';
import { outOfSight } from '../kit/outOfSight';
import { slidesWindow, useSlides } from '../slides/useSlides';

export type TabBarGift = {
  activeTab: number;
  goToPage: (index: number) => void;
  tabs: readonly string[];
};

type Props = {
  tabs: readonly string[];
  renderBar: (bar: TabBarGift) => ReactNode;
  renderPage: (index: number) => ReactNode;
  /** Lies over the pages: a list of all tabs, mostly. */
  renderOver?: (bar: TabBarGift) => ReactNode;
  initialPage?: number;
  onChangePage?: (index: number) => void;
};

/** Pages under a row of tabs, swiped or chosen. A page opens on its first visit and then stays as it is. */
export function TabView({ tabs, renderBar, renderPage, renderOver, initialPage = 0, onChangePage }: Props) {
  const { position, x, goTo, panHandlers } = useSlides({ count: tabs.length, width: gScreen.width, initialPage });
  const [visited, setVisited] = useState<readonly number[]>([initialPage]);
  if (!visited.includes(position)) setVisited([...visited, position]);

  const told = useRef(position);
  useEffect(() => {
    if (told.current === position) return;
    told.current = position;
    onChangePage?.(position);
  }, [position, onChangePage]);

  const bar = { activeTab: position, goToPage: goTo, tabs };
  return (
    <View style={styles.view}>
      {renderBar(bar)}
      <View style={styles.window} {...panHandlers}>
        {/* As wide as all pages: Android scrolls only what lies within the views around it. */}
        <Animated.View style={[styles.row, { width: tabs.length * gScreen.width, transform: [{ translateX: x }] }]}>
          {tabs.map((tab, index) => (
            <View
              key={`${index} ${tab}`}
              // Else phones leave it out while it is in front, and move all that is in it at each change.
              collapsable={false}
              {...outOfSight(index !== position)}
              style={[styles.page, { left: index * gScreen.width }]}
            >
              {visited.includes(index) ? renderPage(index) : null}
            </View>
          ))}
        </Animated.View>
        {renderOver?.(bar)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  window: { ...slidesWindow, flex: 1 },
  row: { flex: 1 },
  page: { position: 'absolute', top: 0, bottom: 0, width: gScreen.width },
});
