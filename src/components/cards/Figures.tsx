import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { room, useColors } from '../kit/theme';

type Figure = readonly [label: string, value: string | number | undefined];

/** Two to four figures side by side, each with what it counts. */
export function Figures({ figures, labelFirst = false }: { figures: readonly Figure[]; labelFirst?: boolean }) {
  const colors = useColors();
  return (
    <View style={styles.row}>
      {figures.map(([label, value], index) => (
        <View
          key={label}
          style={[styles.figure, labelFirst && styles.turned, index > 0 && { borderLeftWidth: 1, borderLeftColor: colors.line }]}
        >
          <AppText size="title" numberOfLines={1} adjustsFontSizeToFit style={sizeFor(value, figures.length)}>
            {value === undefined || value === '' ? ' ' : value}
          </AppText>
          <AppText size="note" tone="soft" numberOfLines={1}>
            {label}
          </AppText>
        </View>
      ))}
    </View>
  );
}

/** Browsers do not shrink words by themselves. */
const sizeFor = (value: Figure[1], columns: number) => {
  const fits = Math.floor(300 / columns / (String(value ?? '').length * 0.6 || 1));
  return fits < 18 ? { fontSize: fits } : null;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  figure: { flex: 1, minWidth: 0, alignItems: 'center', paddingHorizontal: room.xs },
  turned: { flexDirection: 'column-reverse' },
});
