import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { PrimaryButton } from '../../components/base/PrimaryButton';

/** Ends a form, as high as the form's inputs look. */
export function SubmitButton({ style, ...props }: ComponentProps<typeof PrimaryButton>) {
  return <PrimaryButton {...props} style={[styles.button, style]} />;
}

const styles = StyleSheet.create({ button: { height: 50, borderRadius: 25, marginTop: 20 } });
