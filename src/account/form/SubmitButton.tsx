/*
 * Renders PrimaryButton with a top margin of 20; the caller's style comes last in the array, so it
 * wins.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { PrimaryButton } from '../../components/base/PrimaryButton';

/** Ends a form. */
export function SubmitButton({ style, ...props }: ComponentProps<typeof PrimaryButton>) {
  return <PrimaryButton {...props} style={[styles.button, style]} />;
}

const styles = StyleSheet.create({ button: { marginTop: 20 } });
