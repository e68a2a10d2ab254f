import { Platform, StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { color } from '../kit/theme';
import { useLooseLimit } from './useLooseLimit';

/** An input that keeps its designed size, like the texts around it. */
export function AppInput(input: TextInputProps) {
  const { style, ...props } = useLooseLimit(input);
  return (
    <TextInput
      allowFontScaling={false}
      placeholderTextColor={color.hint}
      underlineColorAndroid="transparent"
      {...props}
      style={[styles.input, style]}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    padding: 0,
    minWidth: 0,
    color: color.text,
    ...Platform.select({ web: { outlineWidth: 0, outlineStyle: 'solid' }, default: {} }),
  },
});
