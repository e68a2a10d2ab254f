/*
 * Draws the frame of a goods page: pictures and sections in one scroll view, a bar at the foot and
 * two bars over the top that change places as the page scrolls. Layout records where each section
 * begins. From these positions come the scroll targets of the tabs, which serve both ways: a
 * pressed tab scrolls to its target, and the scroll position selects a tab. Tabs and targets are
 * matched by index, so both have to follow the order of the sections.
 */
import { useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useBarHeight } from '../../../components/bars/BarFrame';
import { DetailTabNavBar } from '../../../components/bars/DetailTabNavBar';
import { Picture } from '../../../components/base/Picture';
import { Touch } from '../../../components/base/Touch';
import { ScrollFadeView, type ScrollFadeHandle } from '../../../components/goods/ScrollFadeView';
import { FloatingBar } from './FloatingBar';
import { PictureRow } from './PictureRow';
import { sectionAt } from './sections';

export type DetailSection = {
  /** Has a tab of its own, which scrolls here. */
  tab?: string;
  content: ReactNode;
};

type Props = {
  pictures: readonly string[];
  /** Lies over the lower edge of the pictures, such as a countdown. */
  pictureBand?: ReactNode;
  /** Below the pictures. The first one belongs to the tab "宝贝". */
  sections: readonly DetailSection[];
  /**
   * The light one goes into the bar over the pictures, the dark one into the bar with the tabs.
   */
  share?: { light: ReactNode; dark: ReactNode };
  bottomBar: ReactNode;
  hasTopButton?: boolean;
};

/**
 * Both bars fade over this same stretch of scrolling, in opposite directions.
 */
const fadeLength = 300;

/** A goods with its sections below each other, under two bars of which one fades into the other. */
export function DetailPage({ pictures, pictureBand, sections, share, bottomBar, hasTopButton = false }: Props) {
  const barHeight = useBarHeight();
  const scroll = useRef<ScrollView>(null);
  const tabBar = useRef<ScrollFadeHandle>(null);
  const floatingBar = useRef<ScrollFadeHandle>(null);
  // The top of each section within the scrolled content, by section index. It is a ref because a
  // new measurement needs no new drawing.
  const tops = useRef<number[]>([]);
  const [selected, setSelected] = useState(0);
  const [isShowUpward, setShowUpward] = useState(false);

  const tabs = ['宝贝', ...sections.flatMap(({ tab }) => tab ?? [])];
  const scrollTo = (y: number) => scroll.current?.scrollTo({ y, animated: true });
  // Worked out at each use, since sections move when something above them grows. The bar's height
  // is taken off so that a section does not begin beneath it: tops of 375, 600 and 900 with tabs
  // on the last two and a bar of 88 give 0, 512 and 812.
  const targets = () => [0, ...tops.current.filter((_, index) => sections[index]?.tab).map((y) => y - barHeight)];

  // The bars are moved through their refs at each scroll event. The two states mostly get the
  // value they already have, and React then does not draw the page again.
  const onScroll = (y: number) => {
    tabBar.current?.updateScrollY(y);
    floatingBar.current?.updateScrollY(y);
    setShowUpward(y > 150);
    setSelected(sectionAt(y, targets()));
  };

  // The bars come last so that they lie over the scroll view. The top button sits in the inner
  // view, which ends where the bottom bar begins, so it is not covered by that bar.
  return (
    <View style={styles.page}>
      <View style={styles.page}>
        <ScrollView
          ref={scroll}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
        >
          <PictureRow pictures={pictures}>{pictureBand}</PictureRow>
          {sections.map(({ content }, index) => (
            <View
              key={index}
              onLayout={({ nativeEvent }) => {
                tops.current[index] = nativeEvent.layout.y;
              }}
            >
              {content}
            </View>
          ))}
        </ScrollView>
        {hasTopButton && isShowUpward ? (
          <Touch accessibilityLabel="回到顶部" style={styles.upward} onPress={() => scrollTo(0)}>
            <Picture source={require('../../../resource/imgs/mall/toTop.png') as number} style={styles.upwardIcon} />
          </Touch>
        ) : null}
      </View>
      {bottomBar}
      <ScrollFadeView ref={floatingBar} startLocation={0} endLocation={fadeLength} reversal style={styles.bar}>
        <FloatingBar share={share?.light} />
      </ScrollFadeView>
      <ScrollFadeView ref={tabBar} startLocation={0} endLocation={fadeLength} style={styles.bar}>
        <DetailTabNavBar
          options={tabs}
          selectedIndex={selected}
          rightElment={share?.dark}
          onPressOption={(_, index) => scrollTo(targets()[index] ?? 0)}
        />
      </ScrollFadeView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  upward: { position: 'absolute', right: 12, bottom: 16 },
  upwardIcon: { width: 40, height: 40 },
});
