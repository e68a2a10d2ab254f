/*
 * Draws a title with a cross, then a caption and a tab bar where they are given. The page owns the
 * chosen tab: labels, active index and press handler pass straight on to TabBar, and nothing is
 * kept here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useNavigator } from '../../core/screen/contexts';
import { AppText } from '../base/AppText';
import { Icon } from '../base/Icon';
import { Touch } from '../base/Touch';
import { color, room } from '../kit/theme';
import { TabBar, tabLook } from '../tabs/TabBar';

type Props = {
  title: string;
  /** Below the title. */
  caption?: ReactNode;
  tabs?: { labels: readonly string[]; active: number; onPress: (index: number) => void };
  /** Takes the place of going back one screen. */
  onClose?: () => void;
};

/** In place of a bar, on pages that are closed rather than left by an arrow. */
export function LargeHeader({ title, caption, tabs, onClose }: Props) {
  const { top } = useSafeAreaInsets();
  // An onClose runs instead of the pop, not before it, so a page that passes one must do its own
  // leaving.
  const navigator = useNavigator();
  // Without tabs the header closes with room.l of padding; with them that is left out, and the tab
  // bar forms the lower edge. A long title shrinks to fit its single line.
  return (
    <View style={[styles.header, { paddingTop: top + room.l }, tabs ? null : styles.closed]}>
      <View style={styles.row}>
        <AppText size="large" accessibilityRole="header" numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
          {title}
        </AppText>
        <Touch accessibilityLabel="关闭" hitSlop={12} onPress={onClose ?? (() => navigator.pop())}>
          <Icon name="x" size={24} />
        </Touch>
      </View>
      {caption ? (
        <AppText size="note" tone="accentText" style={styles.caption}>
          {caption}
        </AppText>
      ) : null}
      {tabs ? <TabBar labels={tabs.labels} activeTab={tabs.active} goToPage={tabs.onPress} look={tabLook} /> : null}
    </View>
  );
}

/**
 * The zIndex lifts the header over what follows it, so its shadow falls on the content and is not
 * painted over.
 */
const styles = StyleSheet.create({
  header: { zIndex: 1, backgroundColor: color.card, boxShadow: '0 2px 12px rgba(51,36,28,0.07)' },
  closed: { paddingBottom: room.l },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: room.l, paddingHorizontal: room.l },
  title: { flex: 1 },
  caption: { paddingHorizontal: room.l },
});
