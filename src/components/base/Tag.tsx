import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { corner, gradients, useColors, type ColorName } from '../kit/theme';
import { AppText } from './AppText';

type Look = { ground: ColorName; words: ColorName; line?: true };

const looks = {
  orange: { ground: 'tint', words: 'accentText' },
  line: { ground: 'clear', words: 'accentText', line: true },
  grey: { ground: 'page', words: 'soft' },
  green: { ground: 'successTint', words: 'success' },
  amber: { ground: 'warningTint', words: 'warning' },
  gold: { ground: 'clear', words: 'onGold' },
} satisfies Record<string, Look>;

export type TagLook = keyof typeof looks;

/** A word or two about a thing on sale. Without words there is none. */
export function Tag({ children, look = 'orange' }: { children?: string | number; look?: TagLook }) {
  const colors = useColors();
  if (children === undefined || children === '') return null;
  const { ground, words, line }: Look = looks[look];
  return (
    <View style={[styles.tag, { backgroundColor: colors[ground] }, line ? { borderWidth: 1, borderColor: colors[words] } : null]}>
      {look === 'gold' ? (
        <LinearGradient colors={gradients.gold} start={[0, 0]} end={[1, 0]} style={StyleSheet.absoluteFill} />
      ) : null}
      <AppText size="mini" tone={words} numberOfLines={1}>
        {children}
      </AppText>
    </View>
  );
}

/** Tags side by side; those that do not fit in the line are left out. */
export function Tags({ children }: { children: React.ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

const styles = StyleSheet.create({
  tag: {
    height: 18,
    maxWidth: '100%',
    paddingHorizontal: 6,
    justifyContent: 'center',
    alignSelf: 'flex-start',
    borderRadius: corner.tag,
    overflow: 'hidden',
  },
  row: { height: 18, flexDirection: 'row', flexWrap: 'wrap', gap: 4, overflow: 'hidden' },
});
