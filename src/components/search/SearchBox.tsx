/*
 * Renders a controlled search input: the caller owns the text, and both typing and the cross hand
 * the new value to onChangeText. The cross sends an empty string, so clearing takes the same path
 * as typing.
 */
import { StyleSheet, View, type StyleProp, type TextInputProps, type ViewStyle } from 'react-native';

import { AppInput } from '../base/AppInput';
import { Icon } from '../base/Icon';
import { Touch } from '../base/Touch';
import { SearchField } from '../forms/SearchField';
import { type, useColors } from '../kit/theme';

type Props = Pick<TextInputProps, 'value' | 'placeholder' | 'autoFocus' | 'onSubmitEditing' | 'returnKeyType'> & {
  onChangeText: (text: string) => void;
  style?: StyleProp<ViewStyle>;
};

/** A field to search in, with a cross while there is text. */
export function SearchBox({ value, onChangeText, style, ...input }: Props) {
  const colors = useColors();
  // The default returnKeyType stands before the spread of input, so a caller's own choice replaces
  // it. The placeholder also serves as the accessibility label.
  return (
    <View style={[styles.row, style]}>
      <SearchField>
        <AppInput
          returnKeyType="done"
          placeholderTextColor={colors.hint}
          accessibilityLabel={input.placeholder}
          {...input}
          value={value}
          onChangeText={onChangeText}
          style={[type.body, styles.input, { color: colors.text }]}
        />
        {value ? (
          <Touch accessibilityLabel="清空" hitSlop={10} onPress={() => onChangeText('')}>
            <Icon name="circle-x" size={16} tone="mark" />
          </Touch>
        ) : null}
      </SearchField>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  input: { flex: 1, height: '100%' },
});
