import { Platform, StyleSheet, TextInput, type StyleProp, type TextInputProps, type TextStyle } from 'react-native';

import { color } from '../kit/theme';
import { useLooseLimit } from './useLooseLimit';

/** The caret and what is marked; each phone would bring a colour of its own. */
const marks = Platform.select({
  ios: { selectionColor: color.buy },
  android: { selectionColor: color.cart, cursorColor: color.buy, selectionHandleColor: color.buy },
});

/** iPhones push the words of a single line down to the end of their line height. */
function withoutLineHeight(style: StyleProp<TextStyle>): TextStyle {
  const { lineHeight: _, ...others } = StyleSheet.flatten(style) ?? {};
  return others;
}

/** An input that keeps its designed size, like the texts around it. */
export function AppInput(input: TextInputProps) {
  const { style, ...props } = useLooseLimit(input);
  return (
    <TextInput
      allowFontScaling={false}
      placeholderTextColor={color.hint}
      underlineColorAndroid="transparent"
      {...marks}
      {...props}
      style={[styles.input, Platform.OS === 'ios' && !props.multiline ? withoutLineHeight(style) : style]}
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
