/*
 * Heads a page with a title, a cross that pops the navigator, and optional content below. It does
 * not build on BarFrame, so it has to make room for the status bar itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useNavigator } from '../../core/screen/contexts';
import { AppText } from '../base/AppText';
import { Icon } from '../base/Icon';
import { Touch } from '../base/Touch';
import { color, room, type } from '../kit/theme';

/** The head of a page that came from below: its name, large, and a cross to close it. */
export function LargeBar({ title, children }: { title: string; children?: ReactNode }) {
  // With a top inset of 47 the title line starts at 47 plus room.l; with no inset, room.l alone
  // remains.
  const { top } = useSafeAreaInsets();
  const navigator = useNavigator();
  return (
    <View style={[styles.bar, { paddingTop: top + room.l }]}>
      <View style={styles.line}>
        <AppText accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </AppText>
        <Touch accessibilityLabel="关闭" hitSlop={12} onPress={() => navigator.pop()}>
          <Icon name="x" size={24} />
        </Touch>
      </View>
      {children}
    </View>
  );
}

/**
 * The title's flex takes the width the cross leaves, so a long name is cut and cannot push the
 * cross out.
 */
const styles = StyleSheet.create({
  bar: { paddingHorizontal: room.l, paddingBottom: room.l, backgroundColor: color.card },
  line: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: room.l },
  title: { flex: 1, ...type.large, color: color.text },
});
