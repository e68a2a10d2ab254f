import { useRef, useState, type ReactNode } from 'react';
import { RefreshControl, StyleSheet, View, type NativeScrollEvent } from 'react-native';

import { Scroll, type ScrollHandle } from '../base/Scroll';
import { rowHeight, useBarHeight } from '../bars/BarFrame';
import { Icon } from '../base/Icon';
import { Touch } from '../base/Touch';
import { color, corner, room, shadow } from '../kit/theme';
import { PictureBar, SectionBar } from './DetailBars';
import { ScrollFadeView, type ScrollFadeHandle } from './ScrollFadeView';
import { sectionAt } from './sections';

export type DetailSection = {
  /** Has a tab in the bar, which scrolls here. */
  tab?: string;
  content: ReactNode;
};

type Props = {
  /** Lies below the bar: a `Gallery`, mostly. */
  top: ReactNode;
  sections: readonly DetailSection[];
  /** Name of what is shown. Without it the tabs stand in the bar itself, which has room for three. */
  title?: string;
  /** `BarButton`s at the right of the bar. */
  actions?: ReactNode;
  /** Takes the place of going back one screen. */
  onBack?: () => void;
  /** A `PageFoot`. */
  foot?: ReactNode;
  /** Pulling the page down loads it again. */
  onRefresh?: () => void;
  hasTopButton?: boolean;
};

const longestFade = 300;

/** One goods, hotel or tour: pictures, then sections, under a bar that turns white as the page scrolls. */
export function DetailPage({ top, sections, title, actions, onBack, foot, onRefresh, hasTopButton = false }: Props) {
  const scroll = useRef<ScrollHandle>(null);
  const pictureBar = useRef<ScrollFadeHandle>(null);
  const sectionBar = useRef<ScrollFadeHandle>(null);
  /** Of the top and each section. In a browser a view that is only pushed down does not tell its new place. */
  const heights = useRef<number[]>([]);
  const tapped = useRef<number | undefined>(undefined);
  const [fadeLength, setFadeLength] = useState(longestFade);
  const [selected, setSelected] = useState(0);
  const [isShowUpward, setShowUpward] = useState(false);

  const tabs = sections.flatMap(({ tab }) => tab ?? []);
  const barHeight = useBarHeight() + (title !== undefined && tabs.length > 1 ? rowHeight : 0);
  const scrollTo = (y: number) => scroll.current?.scrollTo({ y, animated: true });
  const topOf = (index: number) => heights.current.slice(0, index + 1).reduce((sum, height) => sum + height, 0);
  const targets = () => sections.flatMap(({ tab }, index) => (tab ? (index === 0 ? 0 : topOf(index) - barHeight) : []));

  const onScroll = ({ contentOffset: { y }, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    pictureBar.current?.updateScrollY(y);
    sectionBar.current?.updateScrollY(y);
    setShowUpward(y > 150);
    const reached = sectionAt(y, targets());
    // The last sections may be too short to reach the bar: the tapped one counts then, or the very last.
    const isEnd = y + layoutMeasurement.height >= contentSize.height - 1;
    setSelected(isEnd ? Math.max(reached, tapped.current ?? tabs.length - 1) : reached);
  };

  const onTab = (index: number) => {
    tapped.current = index;
    setSelected(index);
    scrollTo(targets()[index] ?? 0);
  };

  return (
    <View style={styles.page}>
      {/* The buttons of both lie close together: one set goes before the other comes. */}
      <ScrollFadeView ref={pictureBar} startLocation={0} endLocation={fadeLength * 0.6} reversal style={styles.bar}>
        <PictureBar actions={actions} onBack={onBack} />
      </ScrollFadeView>
      <ScrollFadeView ref={sectionBar} startLocation={fadeLength * 0.4} endLocation={fadeLength} style={styles.bar}>
        <SectionBar title={title} tabs={tabs} selected={selected} actions={actions} onBack={onBack} onTab={onTab} />
      </ScrollFadeView>
      <View style={styles.page}>
        <Scroll
          flush
          ref={scroll}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          refreshControl={onRefresh ? <RefreshControl refreshing={false} onRefresh={onRefresh} /> : undefined}
          onScroll={({ nativeEvent }) => onScroll(nativeEvent)}
        >
          <View
            onLayout={({ nativeEvent: { layout } }) => {
              heights.current[0] = layout.height;
              setFadeLength(Math.max(1, Math.min(longestFade, layout.height - barHeight)));
            }}
          >
            {top}
          </View>
          {sections.map(({ content }, index) => (
            <View
              key={index}
              onLayout={({ nativeEvent }) => {
                heights.current[index + 1] = nativeEvent.layout.height;
              }}
            >
              {content}
            </View>
          ))}
        </Scroll>
        {hasTopButton && isShowUpward ? (
          <Touch accessibilityLabel="回到顶部" style={[styles.upward, shadow.float]} onPress={() => scrollTo(0)}>
            <Icon name="arrow-up-to-line" tone="soft" />
          </Touch>
        ) : null}
      </View>
      {foot}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // Above what follows them: the way back comes first for keyboards and screen readers.
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  upward: {
    position: 'absolute',
    right: room.m,
    bottom: room.l,
    width: 44,
    height: 44,
    borderRadius: corner.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.card,
  },
});
