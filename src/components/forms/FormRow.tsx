import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextInputProps, type ViewStyle } from 'react-native';

import { AppInput } from '../base/AppInput';
import { AppText } from '../base/AppText';
import { Icon } from '../base/Icon';
import { TouchIf } from '../base/Touch';
import { color, room, type } from '../kit/theme';

type Common = {
  label?: string;
  /** Room for long labels. */
  wide?: boolean;
  /** At the right end: a button, a unit, a picture. */
  trailing?: ReactNode;
};

const Label = ({ label, wide }: Common) =>
  label === undefined ? null : <AppText style={[styles.label, wide && styles.wide]}>{label}</AppText>;

type FormProps = Common & TextInputProps & { rowStyle?: StyleProp<ViewStyle> };

/** A row of a form: what is asked, the input, and what else belongs to it. */
export function FormRow({ label, wide, trailing, rowStyle, ...input }: FormProps) {
  return (
    <View style={[styles.row, rowStyle]}>
      <Label label={label} wide={wide} />
      <AppInput accessibilityLabel={label} {...input} style={[styles.value, styles.input, input.style]} />
      {trailing}
      <View style={styles.line} />
    </View>
  );
}

type ChoiceProps = Common & {
  value?: ReactNode;
  placeholder?: string;
  /** Absent where there is nothing to choose. */
  onPress?: () => void;
};

/** A row that is chosen elsewhere instead of typed. */
export function ChoiceRow({ label, wide, value, placeholder, trailing, onPress }: ChoiceProps) {
  return (
    <TouchIf style={styles.row} onPress={onPress}>
      <Label label={label} wide={wide} />
      {typeof value === 'object' ? (
        <View style={styles.view}>{value}</View>
      ) : (
        <AppText numberOfLines={2} style={[styles.value, value ? null : styles.placeholder]}>
          {value || placeholder}
        </AppText>
      )}
      {trailing ?? (onPress ? <Icon name="chevron-right" size={16} tone="mark" style={styles.arrow} /> : null)}
      <View style={styles.line} />
    </TouchIf>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: room.l,
    paddingBottom: StyleSheet.hairlineWidth,
  },
  /** Starts at the words. Below the last row the card's edge hides it. */
  line: {
    position: 'absolute',
    left: room.l,
    right: 0,
    bottom: -StyleSheet.hairlineWidth,
    height: StyleSheet.hairlineWidth,
    backgroundColor: color.line,
  },
  label: { width: 96, flexShrink: 0, ...type.body, color: color.text },
  wide: { width: 132 },
  view: { flex: 1, alignItems: 'flex-start' },
  value: { flex: 1, fontSize: type.body.fontSize, color: color.text },
  /** A tap anywhere in the row begins to type. */
  input: { alignSelf: 'stretch' },
  placeholder: { color: color.hint },
  arrow: { marginLeft: 8, marginRight: -4 },
});
