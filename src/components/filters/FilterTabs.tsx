import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Icon } from '../base/Icon';
import { Touch } from '../base/Touch';
import { useColors } from '../kit/theme';
import type { OpenMenu } from './MenuLayer';

export type FilterTab = {
  /** The menu that it opens. */
  menu: string;
  /** What is chosen there, or what the menu is about. */
  title: string;
  chosen?: boolean;
  /** Leads to a screen instead. */
  onPress?: () => void;
};

/** The bar above a list: each tab opens a menu of the `MenuLayer` below. */
export const FilterTabs = observer(function FilterTabs({ filters, tabs }: { filters: OpenMenu; tabs: readonly FilterTab[] }) {
  const colors = useColors();
  return (
    <View style={[styles.bar, { backgroundColor: colors.card, borderColor: colors.line }]}>
      {tabs.map(({ menu, title, chosen = false, onPress }) => {
        const open = filters.open === menu;
        const lit = open || chosen;
        return (
          <Touch
            key={menu}
            aria-expanded={open}
            // Where room is short, long choices give way and not the short names beside them.
            style={[styles.tab, { flexShrink: title.length > 4 ? 1 : 0 }]}
            onPress={() => {
              if (!onPress) return filters.toggle(menu);
              filters.close();
              onPress();
            }}
          >
            <AppText size="note" tone={lit ? 'accentText' : 'text'} bold={lit} numberOfLines={1} style={styles.title}>
              {title}
            </AppText>
            <Icon name={open ? 'chevron-up' : 'chevron-down'} size={14} tone={lit ? 'accentText' : 'mark'} />
          </Touch>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { height: 44, paddingHorizontal: 4, flexDirection: 'row', borderBottomWidth: StyleSheet.hairlineWidth },
  tab: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2, paddingHorizontal: 2 },
  title: { flexShrink: 1, maxWidth: 92 },
});
