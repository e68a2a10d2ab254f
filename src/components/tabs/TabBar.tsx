import { useEffect, useRef } from 'react';
import { StyleSheet, View, type TextStyle, type ViewStyle } from 'react-native';

import { Scroll, type ScrollHandle } from '../base/Scroll';
import { gScreen } from '../../core/env/device';
import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { color, type } from '../kit/theme';
import type { TabBarGift } from './TabView';

/** What one of the tab bars looks like; the rest is the same for all. */
export type TabLook = {
  height: number;
  /** Kept free at both sides together. */
  margin?: number;
  /** A row that may be wider than the screen: up to four tabs share it, more take a fifth each. */
  scrolls?: boolean;
  text: TextStyle;
  activeText: TextStyle;
  /** The line under the active label: a fifth of the screen wide, or as wide as the label. */
  underline?: 'fifth' | 'label';
  dividers?: boolean;
  /** A rule under the row, shorter than it. */
  rule?: boolean;
  row?: ViewStyle;
  pressedOpacity?: number;
};

/** Tabs whose line is as wide as their word. */
export const tabLook = {
  height: 44,
  text: { ...type.note, color: color.text },
  activeText: { ...type.note, fontWeight: '600', color: color.active },
  underline: 'label',
  row: { backgroundColor: color.card },
} satisfies TabLook;

export type TabBarProps = Omit<TabBarGift, 'tabs'> & {
  labels: readonly string[];
  /** The number of tabs, as the screen gives it. */
  counted?: number;
  icons?: readonly (number | string | undefined)[];
  look: TabLook;
};

function tabWidth(look: Pick<TabLook, 'scrolls' | 'margin'>, tabs: number, counted?: number): number {
  if (!look.scrolls) return (gScreen.width - (look.margin ?? 0)) / tabs;
  return gScreen.width / (counted && counted < 5 ? counted : 5);
}

export function TabBar({ activeTab, goToPage, labels, counted, icons, look }: TabBarProps) {
  const width = tabWidth(look, labels.length, counted);
  const scroller = useRef<ScrollHandle>(null);
  useEffect(() => {
    scroller.current?.scrollTo({ x: (activeTab + 0.5) * width - gScreen.width / 2, animated: true });
  }, [activeTab, width]);

  const row = (
    <View style={[styles.row, { height: look.height }, look.row]} accessibilityRole="tablist">
      {labels.map((label, index) => {
        const active = index === activeTab;
        return (
          <Touch
            key={index}
            accessibilityRole="tab"
            aria-selected={active}
            activeOpacity={look.pressedOpacity}
            style={[styles.tab, { width }]}
            onPress={() => goToPage(index)}
          >
            <View style={[styles.label, active && look.underline ? underlines[look.underline] : null]}>
              {icons ? <Picture source={icons[index]} placeholder={null} contentFit="contain" style={styles.icon} /> : null}
              <AppText numberOfLines={1} style={active ? look.activeText : look.text}>
                {label}
              </AppText>
            </View>
            {look.dividers ? <View style={styles.divider} /> : null}
          </Touch>
        );
      })}
    </View>
  );
  if (look.scrolls) {
    return (
      <View style={{ height: look.height }}>
        <Scroll ref={scroller} horizontal showsHorizontalScrollIndicator={false}>
          {row}
        </Scroll>
      </View>
    );
  }
  return (
    <View style={look.rule ? { backgroundColor: look.row?.backgroundColor } : null}>
      {row}
      {look.rule ? <View style={styles.rule} /> : null}
    </View>
  );
}

// The room above keeps the chosen word level with its neighbours.
const line = { height: '100%', paddingTop: 2, borderBottomWidth: 2, borderBottomColor: color.active } as const;
const underlines = { fifth: { ...line, minWidth: gScreen.width / 5 }, label: line };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center' },
  tab: { height: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { maxWidth: '100%', alignItems: 'center', justifyContent: 'center' },
  icon: { width: 24, height: 22, marginBottom: 2 },
  divider: { position: 'absolute', right: 0, width: 1, height: 13, backgroundColor: color.line },
  rule: { alignSelf: 'center', width: gScreen.width - 54, height: 1, backgroundColor: color.line },
});
