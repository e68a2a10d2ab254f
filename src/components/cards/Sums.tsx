/*
 * Draws the rows of a bill, a label at the left and its amount at the right. The closing row takes
 * over the layout of the plain ones and adds a hairline and some room above.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Price } from '../base/Price';
import { room, useColors, type ColorName } from '../kit/theme';

/** What an amount is made of: `SumLine`s, then a `SumTotal`. */
export function SumLine({ label, value, tone = 'text' }: { label: string; value: ReactNode; tone?: ColorName }) {
  // Elements, and null too, count as objects and are put in as they are, so `tone` has no effect
  // on them. A string or a number is wrapped in selectable text of that tone.
  return (
    <View style={styles.line}>
      <AppText size="body" tone="soft" style={styles.label}>
        {label}
      </AppText>
      {typeof value === 'object' ? (
        value
      ) : (
        <AppText size="body" tone={tone} selectable style={styles.value}>
          {value}
        </AppText>
      )}
    </View>
  );
}

export function SumTotal({ label, amount, tone }: { label: string; amount: string | number | undefined; tone?: ColorName }) {
  const colors = useColors();
  return (
    <View style={[styles.line, styles.total, { borderTopColor: colors.line }]}>
      <AppText size="body">{label}</AppText>
      <Price amount={amount} tone={tone} />
    </View>
  );
}

/**
 * The label never shrinks but wraps at 60% of the row, and the amount gives way in what is left.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: room.l, paddingVertical: 5 },
  label: { flexShrink: 0, maxWidth: '60%' },
  value: { flexShrink: 1, textAlign: 'right' },
  total: { marginTop: room.s, paddingTop: room.m, paddingBottom: 0, borderTopWidth: StyleSheet.hairlineWidth },
});
