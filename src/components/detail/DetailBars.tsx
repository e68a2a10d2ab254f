/*
 * Draws the two bars that a detail page swaps while it scrolls: clear with round buttons, then
 * white with a title or tabs. Both take the same actions and the same `onBack`, so the buttons do
 * the same in either. The page owns the selected tab; a tap is handed up as an index and comes
 * back as `selected`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useNavigator } from '../../core/screen/contexts';
import { BackButton, rowHeight } from '../bars/BarFrame';
import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';
import { color, room } from '../kit/theme';
import { BarButton, OnPicture } from './BarButton';

/** Round buttons on the picture, before the white bar comes. */
export function PictureBar({ actions, onBack }: Pick<Props, 'actions' | 'onBack'>) {
  // The inset is a margin here, as this bar has no background; the white bar takes it as padding,
  // so that its colour reaches the top of the screen.
  const { top } = useSafeAreaInsets();
  const navigator = useNavigator();
  // Sets the context to true for the back button and for the actions handed in, which makes their
  // icons white on dark discs. The same actions in `SectionBar` get the default, false.
  return (
    <OnPicture value>
      <View style={[styles.row, { marginTop: top }]} pointerEvents="box-none">
        <BarButton icon="chevron-left" label="返回" onPress={onBack ?? (() => navigator.pop())} />
        <View style={styles.actions}>{actions}</View>
      </View>
    </OnPicture>
  );
}

/**
 * `selected` and the index given to `onTab` both count within `tabs`, not within the sections of
 * the page.
 */
type Props = {
  title?: string;
  tabs?: readonly string[];
  selected?: number;
  onTab?: (index: number) => void;
  actions?: ReactNode;
  /** Takes the place of going back one screen. */
  onBack?: () => void;
};

/** The bar of a page that has scrolled on: its sections in place of a title, or below one. */
export function SectionBar({ title, tabs = [], selected, onTab, actions, onBack }: Props) {
  const { top } = useSafeAreaInsets();
  // A single tab would leave nothing to choose, so tabs are drawn from two on.
  const sections = tabs.length > 1 ? <SectionTabs tabs={tabs} selected={selected} onTab={onTab} /> : null;
  // An empty title still counts as one and sends the tabs to a second row. `DetailPage` adds one
  // `rowHeight` to its bar height under the same conditions, so the two must change together.
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <View style={styles.row}>
        <View style={styles.back}>
          <BackButton onPress={onBack} />
        </View>
        {title === undefined ? (
          sections
        ) : (
          <AppText size="title" accessibilityRole="header" numberOfLines={1} style={styles.title}>
            {title}
          </AppText>
        )}
        <View style={[styles.side, styles.actions]}>{actions}</View>
      </View>
      {title === undefined ? null : sections}
    </View>
  );
}

function SectionTabs({ tabs = [], selected, onTab }: Pick<Props, 'tabs' | 'selected' | 'onTab'>) {
  // Names serve as keys, so two tabs must not share one.
  return (
    <View style={styles.tabs} accessibilityRole="tablist">
      {tabs.map((tab, index) => {
        // Without `selected` no tab is marked.
        const chosen = index === selected;
        return (
          <Touch key={tab} accessibilityRole="tab" aria-selected={chosen} style={styles.tab} onPress={() => onTab?.(index)}>
            <AppText size="body" bold={chosen} tone={chosen ? 'active' : 'text'}>
              {tab}
            </AppText>
            <View style={[styles.line, chosen && styles.chosen]} />
          </Touch>
        );
      })}
    </View>
  );
}

/**
 * The negative margin of `back` undoes the padding of the row. `side` is at least as wide as one
 * button disc, so the right end keeps its room without actions.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: color.card, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: color.line },
  row: {
    height: rowHeight,
    paddingHorizontal: room.m,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  side: { minWidth: 34 },
  // Where all other bars have it.
  back: { width: 46, marginLeft: -room.m },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: room.s },
  title: { flex: 1, paddingHorizontal: room.s, textAlign: 'center', fontWeight: '500' },
  tabs: { height: rowHeight, flexDirection: 'row', justifyContent: 'space-evenly', columnGap: room.xl },
  tab: { height: '100%', alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', bottom: 4, width: 20, height: 3, borderRadius: 2 },
  chosen: { backgroundColor: color.active },
});
