import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';
import { useColors } from '../kit/theme';

type Props = { labels: readonly string[]; active: number; onPress: (index: number) => void };

/** Tabs at the top of a card, as wide as it is. */
export function CardTabs({ labels, active, onPress }: Props) {
  const colors = useColors();
  return (
    <View accessibilityRole="tablist" style={[styles.row, { borderBottomColor: colors.line }]}>
      {labels.map((label, index) => {
        const isActive = index === active;
        return (
          <Touch key={label} accessibilityRole="tab" aria-selected={isActive} style={styles.tab} onPress={() => onPress(index)}>
            <AppText size="body" tone={isActive ? 'accentText' : 'text'} bold={isActive} numberOfLines={1} style={styles.label}>
              {label}
            </AppText>
            <View style={[styles.line, isActive && { backgroundColor: colors.active }]} />
          </Touch>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderBottomWidth: StyleSheet.hairlineWidth },
  tab: { flex: 1, minWidth: 0, height: 46, alignItems: 'center', justifyContent: 'flex-end' },
  label: { fontSize: 14, marginBottom: 10 },
  line: { width: 24, height: 2, borderRadius: 1 },
});
