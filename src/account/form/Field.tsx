import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type TextInputProps } from 'react-native';

import { AppInput } from '../../components/base/AppInput';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import type { IconName } from '../../components/kit/iconPaths';
import { color, corner, room, type } from '../../components/kit/theme';

type Props = TextInputProps & {
  icon?: IconName;
  label?: string;
  /** Before the input, such as a dialling code. */
  leading?: ReactNode;
  trailing?: ReactNode;
};

/** One big input of a login form. */
export function Field({ icon, label, leading, trailing, onFocus, onBlur, ...input }: Props) {
  const [focused, setFocused] = useState(false);
  return (
    <View style={[styles.field, focused && styles.focused]}>
      {icon ? <Icon name={icon} tone="hint" style={styles.icon} /> : null}
      {label ? (
        <AppText size="body" style={styles.label}>
          {label}
        </AppText>
      ) : null}
      {leading}
      <AppInput
        accessibilityLabel={label ?? input.placeholder}
        returnKeyType="done"
        autoCapitalize="none"
        autoCorrect={false}
        {...input}
        style={styles.input}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
      />
      {trailing}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    marginBottom: room.m,
    paddingHorizontal: room.l,
    borderRadius: corner.card,
    borderWidth: 1,
    borderColor: color.line,
    backgroundColor: color.fill,
  },
  focused: { borderColor: color.accentText, backgroundColor: color.card },
  icon: { marginRight: 10 },
  label: { marginRight: room.m },
  input: { flex: 1, height: '100%', fontSize: type.body.fontSize },
});
