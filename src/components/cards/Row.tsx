import { Children, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Icon } from '../base/Icon';
import { TouchIf } from '../base/Touch';
import type { IconName } from '../kit/iconPaths';
import { room, useColors } from '../kit/theme';

type Props = {
  title: string;
  /** A second line below the title. */
  note?: string;
  icon?: IconName;
  /** At the right end: words, or a view such as a switch. */
  value?: ReactNode;
  /** With it the row leads somewhere, and has an arrow. */
  onPress?: () => void;
};

/** A row of a card without inner room: `<Card flush><Rows>…</Rows></Card>`. */
export function Row({ title, note, icon, value, onPress }: Props) {
  return (
    <TouchIf style={styles.row} onPress={onPress}>
      {icon ? <Icon name={icon} tone="accent" /> : null}
      <View style={note || value === undefined ? styles.words : styles.title}>
        <AppText size="body">{title}</AppText>
        {note ? (
          <AppText size="note" tone="hint">
            {note}
          </AppText>
        ) : null}
      </View>
      {value === undefined ? null : (
        <View style={note && typeof value === 'object' ? null : styles.value}>
          {typeof value === 'string' || typeof value === 'number' ? (
            <AppText size="body" tone="hint" numberOfLines={2} style={styles.valueText}>
              {value}
            </AppText>
          ) : (
            value
          )}
        </View>
      )}
      {onPress ? <Icon name="chevron-right" size={16} tone="mark" style={styles.arrow} /> : null}
    </TouchIf>
  );
}

/** Parts rows by a line that starts at the words. */
export function Rows({ children }: { children: ReactNode }) {
  const colors = useColors();
  return Children.toArray(children)
    .filter(isValidElement)
    .map((row, index) => (
      <View key={row.key}>
        {index > 0 ? <View style={[styles.line, { backgroundColor: colors.line }]} /> : null}
        {row}
      </View>
    ));
}

const styles = StyleSheet.create({
  row: { minHeight: 52, paddingHorizontal: room.l, paddingVertical: 14, flexDirection: 'row', alignItems: 'center', gap: room.m },
  words: { flex: 1 },
  title: { maxWidth: '75%' },
  value: { flex: 1, alignItems: 'flex-end' },
  valueText: { textAlign: 'right' },
  arrow: { marginLeft: -6, marginRight: -5 },
  line: { height: StyleSheet.hairlineWidth, marginLeft: room.l },
});
