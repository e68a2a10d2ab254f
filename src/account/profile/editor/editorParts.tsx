import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { width } from '../../../components/kit/sizes';
import { color, room, type } from '../../../components/kit/theme';

export function Hint({ children, strong = false }: { children: ReactNode; strong?: boolean }) {
  return <AppText style={[pageStyles.hint, strong && pageStyles.strong]}>{children}</AppText>;
}

/** On the narrowest phones the inputs begin right after their short labels, to show all their words. */
export const closer = width < 360 ? { marginLeft: -28 } : null;

export const pageStyles = StyleSheet.create({
  hint: { ...type.note, marginHorizontal: room.l, marginBottom: room.m, color: color.hint },
  strong: { color: color.accentText },
  button: { marginTop: room.s, marginHorizontal: room.m, marginBottom: room.m },
});
