/*
 * Gives editors of single profile items a common frame, a small hint text and shared styles.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { KeyboardScroll } from '../../../components/base/KeyboardScroll';
import { color } from '../../../components/kit/theme';

export function EditorPage({ children }: { children: ReactNode }) {
  return <KeyboardScroll contentContainerStyle={pageStyles.page}>{children}</KeyboardScroll>;
}

/**
 * `strong` changes only the colour: its style comes later in the array and overrides that of
 * `hint`.
 */
export function Hint({ children, strong = false }: { children: ReactNode; strong?: boolean }) {
  return <AppText style={[pageStyles.hint, strong && pageStyles.strong]}>{children}</AppText>;
}

/**
 * Exported so that pages can place their own buttons and texts alike.
 */
export const pageStyles = StyleSheet.create({
  page: { paddingTop: 10, paddingBottom: 30 },
  hint: { marginHorizontal: 16, marginVertical: 10, fontSize: 12, lineHeight: 18, color: color.hint },
  strong: { color: color.accentText },
  button: { marginTop: 26, marginHorizontal: 16 },
});
