import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '../../components/base/AppText';
import { Badge } from '../../components/base/Badge';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { color } from '../../components/kit/theme';
import { useServices } from '../../core/screen/contexts';
import { mineTab, tabs, type Tab } from './tabs';
import type { TabsModel } from './TabsModel';

type ButtonProps = { tab: Tab; selected: boolean; badge: number; onPress: () => void };

function TabButton({ tab, selected, badge, onPress }: ButtonProps) {
  return (
    <Touch
      role="tab"
      aria-selected={selected}
      accessibilityLabel={tab.title}
      activeOpacity={1}
      style={styles.tab}
      onPress={onPress}
    >
      <View style={styles.icon}>
        {selected ? (
          <Icon name={tab.icon} size={30} tone="accentText" within="tint" strokeWidth={1.8} />
        ) : (
          <Icon name={tab.icon} size={24} tone="soft" strokeWidth={1.7} />
        )}
        <Badge count={badge} style={styles.badge} />
      </View>
      <AppText style={[styles.title, selected && styles.selected]}>{tab.title}</AppText>
    </Touch>
  );
}

export const TabBar = observer(function TabBar({ model }: { model: TabsModel }) {
  const { appStore } = useServices();
  const { bottom } = useSafeAreaInsets();
  return (
    <View role="tablist" style={[styles.bar, { height: 55 + bottom, paddingBottom: bottom }]}>
      {tabs.map((tab) => (
        <TabButton
          key={tab.mainTab}
          tab={tab}
          selected={tab.mainTab === model.selectedTab}
          badge={tab.mainTab === mineTab ? appStore.stewardMessageNum : 0}
          onPress={() => model.press(tab.mainTab)}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: color.card,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { height: 30, justifyContent: 'center' },
  title: { marginTop: 1, fontSize: 12, lineHeight: 16, color: color.text },
  selected: { color: color.accentText, fontWeight: '500' },
  badge: { position: 'absolute', top: -2, left: 18 },
});
