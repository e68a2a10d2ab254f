/*
 * Provides the text input of the wish form and a head count built on it, which shows its unit
 * while it is not being edited.
 */
import { useState } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';

import { AppInput } from '../../components/base/AppInput';
import { type } from '../../components/kit/theme';
import type { TypedCount } from './CustomTripModel';

/**
 * The placeholder doubles as the accessibility label, unless the caller passes a label, which wins
 * by coming later in the spread.
 */
export const Input = ({ style, ...input }: TextInputProps) => (
  <AppInput accessibilityLabel={input.placeholder} {...input} style={[type.body, styles.input, style]} />
);

type CountProps = { unit: string; hint: string; count: TypedCount; onChange: (count: TypedCount) => void } & Pick<
  TextInputProps,
  'style'
>;

/** Begins anew with each visit; the unit stands behind the number once it is left. */
export function Count({ unit, hint, count, onChange, style }: CountProps) {
  const [isTyping, setTyping] = useState(false);
  const typed = count === 0 ? '' : count;
  // A count of '2' reads 2成人 after the field is left. Number('') is 0, so an empty field gets no
  // unit and its placeholder stays visible.
  return (
    <Input
      placeholder={hint}
      keyboardType="numeric"
      value={!isTyping && Number(typed) !== 0 ? typed + unit : typed}
      style={style}
      onFocus={() => {
        setTyping(true);
        // Clears the former number for good: leaving without typing keeps the 0.
        onChange(0);
      }}
      onChangeText={onChange}
      onBlur={() => setTyping(false)}
    />
  );
}

const styles = StyleSheet.create({ input: { flex: 1, height: 52 } });
