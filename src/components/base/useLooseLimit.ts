import { useState } from 'react';
import { Platform, type TextInputProps } from 'react-native';

/** No half of an emoji stays at the end. */
const cut = (text: string, length: number) => text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '');

/**
 * iPhones count the letters of a word that is still being put together, and would cut 李xiaoming before it is 李小明.
 * So what is too long stands until the field is left; the form itself never gets more than its limit.
 */
export function useLooseLimit(props: TextInputProps): TextInputProps {
  const { maxLength, value, keyboardType = 'default', secureTextEntry, onChangeText, onBlur } = props;
  const [typed, setTyped] = useState('');
  const hasWords = keyboardType === 'default' && !secureTextEntry;
  if (Platform.OS !== 'ios' || maxLength === undefined || value === undefined || !hasWords) return props;
  return {
    ...props,
    maxLength: undefined,
    // A form that holds another text by now is right.
    value: typed.length > maxLength && cut(typed, maxLength) === value ? typed : value,
    onChangeText: (text) => {
      setTyped(text);
      onChangeText?.(cut(text, maxLength));
    },
    onBlur: (event) => {
      setTyped('');
      onBlur?.(event);
    },
  };
}
