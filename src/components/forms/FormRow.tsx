import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextInputProps, type ViewStyle } from 'react-native';

import { AppInput } from '../base/AppInput';
import { AppText } from '../base/AppText';
import { Icon } from '../base/Icon';
import { Touch } from '../base/Touch';
import { color, type } from '../kit/theme';

type Common = { label?: string; /** At the right end: a button, a unit, a picture. */ trailing?: ReactNode; rowStyle?: StyleProp<ViewStyle> };

/** A row of a form: what is asked, the input, and what else belongs to it. */
export function FormRow({ label, trailing, rowStyle, ...input }: Common & TextInputProps) {
  return (
    <View style={[styles.row, rowStyle]}>
      {label ? <AppText style={styles.label}>{label}</AppText> : null}
      <AppInput accessibilityLabel={label} {...input} style={[styles.value, input.style]} />
      {trailing}
    </View>
  );
}

type ChoiceProps = Common & { value?: string; placeholder?: string; onPress: () => void };

/** A row that is chosen elsewhere instead of typed. */
export function ChoiceRow({ label, value, placeholder, trailing, rowStyle, onPress }: ChoiceProps) {
  return (
    <Touch style={[styles.row, rowStyle]} onPress={onPress}>
      {label ? <AppText style={styles.label}>{label}</AppText> : null}
      <AppText numberOfLines={1} style={[styles.value, value ? null : styles.placeholder]}>
        {value || placeholder}
      </AppText>
      {trailing ?? <Icon name="chevron-right" size={16} tone="mark" style={styles.arrow} />}
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    backgroundColor: color.card,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.line,
  },
  label: { width: 92, flexShrink: 0, ...type.body, color: color.text },
  value: { flex: 1, fontSize: type.body.fontSize, color: color.text },
  placeholder: { color: color.mark },
  arrow: { marginLeft: 8, marginRight: -4 },
});
