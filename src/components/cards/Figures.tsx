/*
 * Lays figures out in equal columns, with a line before each but the first. The number's size is
 * fitted to its share of the width, so that share shrinks as figures are added: on a screen 375
 * wide, three get (375 − 80) / 3, about 98 each.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { fittedSize } from '../kit/fittedSize';
import { width } from '../kit/sizes';
import { room, type, useColors } from '../kit/theme';

/**
 * The label is also the React key, so it must differ within one row. An undefined or empty value
 * leaves a blank that keeps the line's height, while 0 is shown.
 */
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
          <AppText
            size="title"
            numberOfLines={1}
            style={{ fontSize: fittedSize(value, widest / figures.length, type.title.fontSize) }}
          >
            {value === undefined || value === '' ? '\u00a0' : value}
          </AppText>
          <AppText size="note" tone="soft" numberOfLines={1}>
            {label}
          </AppText>
        </View>
      ))}
    </View>
  );
}

/** What the cards around leave, shared by the figures. */
const widest = width - 80;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  figure: { flex: 1, minWidth: 0, alignItems: 'center', paddingHorizontal: room.xs },
  turned: { flexDirection: 'column-reverse' },
});
