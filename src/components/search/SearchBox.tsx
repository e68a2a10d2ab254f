import { StyleSheet, View, type TextInputProps } from 'react-native';

import { AppInput } from '../base/AppInput';
import { Icon } from '../base/Icon';
import { Touch } from '../base/Touch';
import { corner, room, type, useColors } from '../kit/theme';

type Props = Pick<TextInputProps, 'value' | 'placeholder' | 'autoFocus' | 'onSubmitEditing' | 'style'> & {
  onChangeText: (text: string) => void;
};

/** A rounded field with a lens, and a cross while there is text. */
export function SearchBox({ value, onChangeText, style, ...input }: Props) {
  const colors = useColors();
  return (
    <View style={[styles.box, { backgroundColor: colors.page }, style]}>
      <Icon name="search" size={16} tone="hint" />
      <AppInput
        returnKeyType="done"
        placeholderTextColor={colors.hint}
        accessibilityLabel={input.placeholder}
        {...input}
        value={value}
        onChangeText={onChangeText}
        style={[type.note, styles.input, { color: colors.text }]}
      />
      {value ? (
        <Touch accessibilityLabel="清空" hitSlop={10} onPress={() => onChangeText('')}>
          <Icon name="circle-x" size={16} tone="mark" />
        </Touch>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: 36, paddingHorizontal: room.m, borderRadius: corner.round, flexDirection: 'row', alignItems: 'center', gap: room.s },
  input: { flex: 1, height: '100%' },
});
