/*
 * Draws the lines of an information list and the blocks that group them. A row becomes a button
 * only when it gets `onPress`, and its right side shows either a text or whatever the caller nests
 * in it. The block hides the last row's border, so rows need not know their place.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { pictures } from '../../components/kit/pictures';
import { color } from '../../components/kit/theme';

/**
 * `children` wins over `value` unless it is null or undefined. A child of `false` therefore leaves
 * the right side blank instead of showing `value`.
 */
type Props = { title: string; icon?: number; value?: string; children?: ReactNode; onPress?: () => void };

/** One line about the member or the app; some lead on. */
export function InfoRow({ title, icon, value, children, onPress }: Props) {
  // Without `onPress` the row ignores taps and is announced as text, though the arrow is drawn all
  // the same. The two spaces before the title keep it off the icon.
  return (
    <Touch disabled={!onPress} accessibilityRole={onPress ? 'button' : 'text'} style={styles.row} onPress={onPress}>
      {icon ? <Picture source={icon} style={styles.icon} /> : null}
      <AppText style={styles.title}>{icon ? `  ${title}` : title}</AppText>
      <View style={styles.value}>
        {children ?? (
          <AppText numberOfLines={1} style={styles.text}>
            {value}
          </AppText>
        )}
      </View>
      <Picture source={pictures.arrowRight} style={styles.arrow} contentFit="contain" />
    </Touch>
  );
}

/** Rows that belong together. */
export function InfoBlock({ children }: { children: ReactNode }) {
  // Two views are needed: the inner one reaches a hairline past the outer one, which clips it.
  return (
    <View style={styles.block}>
      <View style={styles.rows}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 10, backgroundColor: color.card, overflow: 'hidden' },
  // Cuts off the line under the last row.
  rows: { marginBottom: -StyleSheet.hairlineWidth },
  row: {
    minHeight: 50,
    marginLeft: 16,
    paddingRight: 16,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  icon: { width: 20, height: 20 },
  title: { fontSize: 15, color: color.text },
  value: { flex: 1, alignItems: 'flex-end', marginLeft: 20 },
  text: { fontSize: 15, color: color.hint },
  arrow: { width: 7, height: 12, marginLeft: 10 },
});
