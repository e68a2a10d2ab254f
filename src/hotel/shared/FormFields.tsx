/*
 * Rows for a booking form, one that shows an answer and one that takes typed text. Both put the
 * same `Label` in front and share the row style, so they line up when mixed in one card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type TextInputProps } from 'react-native';

import { AppInput } from '../../components/base/AppInput';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { room, type, useColors } from '../../components/kit/theme';

type FieldProps = { label?: string; children: ReactNode; onPress?: () => void };

/** A row of a booking: what is asked, and the answer. Inside `<Card flush><Rows>`. */
export function Field({ label, children, onPress }: FieldProps) {
  // Without `onPress` the row is disabled, has no button role and shows no arrow. Only a string
  // gets wrapped in `AppText`; any other child is rendered as it is and has to bring its own text
  // element.
  return (
    <Touch disabled={!onPress} accessibilityRole={onPress ? 'button' : 'none'} style={styles.row} onPress={onPress}>
      <Label>{label}</Label>
      <View style={styles.value}>
        {typeof children === 'string' ? (
          <AppText size="body" numberOfLines={1}>
            {children}
          </AppText>
        ) : (
          children
        )}
      </View>
      {onPress ? <Icon name="chevron-right" size={16} tone="mark" /> : null}
    </Touch>
  );
}

/** The same, to type in. */
export function TypedField({ label, ...input }: { label?: string } & TextInputProps) {
  const colors = useColors();
  // The order of props matters. What the caller passes may replace the accessibility label and the
  // hint colour, but `style` comes after the spread, so a caller's style has no effect.
  return (
    <View style={styles.row}>
      <Label>{label}</Label>
      <AppInput
        accessibilityLabel={label}
        placeholderTextColor={colors.hint}
        {...input}
        style={[type.body, styles.input, { color: colors.text }]}
      />
    </View>
  );
}

/**
 * The fixed width makes the answers of all rows begin at the same edge, even where a label is left
 * out.
 */
const Label = ({ children }: { children?: string }) => (
  <AppText size="body" tone="soft" style={styles.label}>
    {children}
  </AppText>
);

const styles = StyleSheet.create({
  row: { minHeight: 52, paddingHorizontal: room.l, flexDirection: 'row', alignItems: 'center', gap: room.s },
  label: { width: 132 },
  value: { flex: 1, alignItems: 'flex-start' },
  input: { flex: 1, height: 52 },
});
