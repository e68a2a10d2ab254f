import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Avatar } from '../base/Avatar';
import { Badge } from '../base/Badge';
import { TouchIf } from '../base/Touch';
import { room } from '../kit/theme';

type Props = {
  name: string;
  /** Their picture, or another view in its place. */
  avatar?: string | null | ReactNode;
  /** Right after the name: tags. */
  tags?: ReactNode;
  /** At the right end of the name: a time, an amount. */
  aside?: ReactNode;
  /** At the right end of the row, in its middle: a button, an arrow. */
  end?: ReactNode;
  /** Below the name, one line each: words, or a view. */
  notes?: readonly ReactNode[];
  /** News from them, at the corner of the picture. */
  badge?: number;
  /** Set where the row as a whole is a choice. */
  checked?: boolean;
  onPress?: () => void;
};

/** A person, or a message from one: picture, name, and a few words. Inside `Rows` like any other row. */
export function PersonRow({ name, avatar, tags, aside, end, notes = [], badge, checked, onPress }: Props) {
  const choice = checked === undefined ? null : ({ accessibilityRole: 'checkbox', 'aria-checked': checked } as const);
  return (
    <TouchIf {...choice} style={styles.row} onPress={onPress}>
      <View>
        {avatar && typeof avatar === 'object' ? avatar : <Avatar source={avatar as string} size={40} />}
        <Badge count={badge} style={styles.badge} />
      </View>
      <View style={styles.words}>
        <View style={styles.head}>
          <AppText size="body" bold numberOfLines={1} style={styles.name}>
            {name}
          </AppText>
          {tags ? <View style={styles.tags}>{tags}</View> : null}
          <View style={styles.aside}>
            {typeof aside === 'string' ? (
              <AppText size="note" tone="hint">
                {aside}
              </AppText>
            ) : (
              aside
            )}
          </View>
        </View>
        {notes.filter(Boolean).map((note, index) =>
          typeof note === 'string' ? (
            <AppText key={index} size="note" tone="hint" numberOfLines={1}>
              {note}
            </AppText>
          ) : (
            <Fragment key={index}>{note}</Fragment>
          ),
        )}
      </View>
      {end}
    </TouchIf>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    paddingHorizontal: room.l,
    paddingVertical: room.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: room.m,
  },
  badge: { position: 'absolute', top: -4, right: -4 },
  words: { flex: 1, gap: 2 },
  head: { flexDirection: 'row', alignItems: 'center', gap: room.s },
  name: { flexShrink: 1 },
  tags: { flexShrink: 0, maxWidth: '50%' },
  aside: { flexGrow: 1, flexShrink: 0, alignItems: 'flex-end' },
});
