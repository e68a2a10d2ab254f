import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Touch } from '../../components/base/Touch';
import { color } from '../../components/kit/theme';
import type { Region } from '../shared/hotelCity';

const tabs: readonly [Region, string][] = [
  [0, '国内酒店'],
  [1, '港澳台'],
  [2, '国际酒店'],
];

export function RegionTabs({ selected, onSelect }: { selected: Region; onSelect: (region: Region) => void }) {
  return (
    <View style={styles.tabs} accessibilityRole="tablist">
      {tabs.map(([region, name]) => {
        const chosen = region === selected;
        return (
          <Touch key={region} accessibilityRole="tab" aria-selected={chosen} style={styles.tab} onPress={() => onSelect(region)}>
            <AppText size="body" bold={chosen} tone={chosen ? 'accentText' : 'text'}>
              {name}
            </AppText>
            <View style={[styles.line, chosen && styles.chosen]} />
          </Touch>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { height: 48, flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', bottom: 2, width: 60, height: 3, borderRadius: 2 },
  chosen: { backgroundColor: color.active },
});
