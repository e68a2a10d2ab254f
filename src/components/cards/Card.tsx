/*
 * Frames content as a card, with an optional title line that can also stand alone. `flush` and
 * `bare` each take away one kind of room: the one inside the card and the one around it. A flush
 * card still pads its title, since nothing else would keep it off the edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppText } from '../base/AppText';
import { Icon } from '../base/Icon';
import { Touch, TouchIf } from '../base/Touch';
import { corner, room, useColors } from '../kit/theme';

type Props = {
  children: ReactNode;
  title?: string;
  /** At the right end of the title. */
  more?: string;
  onMore?: () => void;
  /** For rows and pictures that reach the edge. */
  flush?: boolean;
  /** Stands where its parent puts it, without room around. */
  bare?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** What belongs together on a page. */
export function Card({ children, title, more, onMore, flush = false, bare = false, onPress, style }: Props) {
  const colors = useColors();
  // `style` comes last, so a caller can override the colour, the padding and the margins.
  const look = [styles.card, { backgroundColor: colors.card }, !flush && styles.padded, !bare && styles.apart, style];
  const content = (
    <>
      {title ? (
        <View style={flush && styles.flushHead}>
          <SectionHead title={title} more={more} onMore={onMore} />
        </View>
      ) : null}
      {children}
    </>
  );
  // With `onPress` the whole card is one button, and dims less than the 0.75 that `Touch` has by
  // default.
  return onPress ? (
    <Touch activeOpacity={0.9} style={look} onPress={onPress}>
      {content}
    </Touch>
  ) : (
    <View style={look}>{content}</View>
  );
}

/**
 * Without `onMore`, `more` is plain words: `TouchIf` becomes a `View` and the arrow is left out.
 * Without `more` an `onMore` has no effect.
 */
export function SectionHead({ title, more, onMore }: Pick<Props, 'title' | 'more' | 'onMore'>) {
  return (
    <View style={styles.head}>
      <AppText size="title" accessibilityRole="header" numberOfLines={2} style={styles.title}>
        {title}
      </AppText>
      {more ? (
        <TouchIf hitSlop={12} style={styles.more} onPress={onMore}>
          <AppText size="note" tone="hint">
            {more}
          </AppText>
          {onMore ? <Icon name="chevron-right" size={16} tone="mark" /> : null}
        </TouchIf>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: corner.card, overflow: 'hidden' },
  padded: { padding: room.l },
  apart: { marginHorizontal: room.m, marginBottom: room.m },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: room.m },
  flushHead: { paddingHorizontal: room.l, paddingTop: room.l },
  title: { flexShrink: 1 },
  more: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
