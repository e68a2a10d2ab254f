import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Avatar } from '../base/Avatar';
import { Icon } from '../base/Icon';
import { Touch } from '../base/Touch';
import { width } from '../kit/sizes';
import { room, useColors } from '../kit/theme';

export type SendState = 'sending' | 'sent' | 'failed';

type Props = {
  /** Written by who is looking: it stands at the right. */
  mine: boolean;
  avatar?: string | number | null;
  name: string;
  time?: string;
  state?: SendState;
  onRetry?: () => void;
  /** Words to be read and copied, or a card, which wants a white bubble. */
  children: string | ReactNode;
  isWhite?: boolean;
  onPress?: () => void;
};

export const whiteBubble = width - 140;

/** One message of a talk, in its bubble. */
export function TalkRow({ mine, avatar, name, time, state, onRetry, children, isWhite = false, onPress }: Props) {
  const colors = useColors();
  const isText = typeof children === 'string';
  const ground = isWhite ? colors.card : colors[mine ? 'talkMine' : 'talk'];
  return (
    <View style={[styles.row, mine && styles.mirrored]}>
      <Avatar source={avatar} size={40} />
      <View style={[styles.side, mine && styles.right]}>
        <View style={styles.head}>
          <AppText size="note" tone="hint" numberOfLines={1} style={styles.name}>
            {name}
          </AppText>
          {time ? (
            <AppText size="note" tone="hint" style={styles.time}>
              {time}
            </AppText>
          ) : null}
        </View>
        <View style={[styles.line, mine && styles.mirrored]}>
          <Touch
            disabled={!onPress}
            accessibilityRole={onPress ? 'button' : 'none'}
            style={[
              styles.bubble,
              isText && styles.text,
              mine ? styles.cornerRight : styles.cornerLeft,
              { backgroundColor: ground, maxWidth: isWhite ? whiteBubble : width * 0.7 },
            ]}
            onPress={onPress}
          >
            {isText ? (
              <AppText size="body" tone={isWhite ? 'text' : 'white'} selectable style={styles.words}>
                {children}
              </AppText>
            ) : (
              children
            )}
          </Touch>
          {state ? <StateSign state={state} onRetry={onRetry} /> : null}
        </View>
      </View>
    </View>
  );
}

function StateSign({ state, onRetry }: { state: SendState; onRetry?: () => void }) {
  if (state === 'sending') return <ActivityIndicator size="small" accessibilityLabel="发送中" />;
  if (state === 'sent') return <Icon name="check" size={16} tone="success" />;
  return (
    <Touch accessibilityLabel="发送失败，重新发送" disabled={!onRetry} hitSlop={12} onPress={onRetry}>
      <Icon name="circle-alert" size={20} tone="danger" />
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: room.s, marginHorizontal: room.m, marginBottom: room.l },
  mirrored: { flexDirection: 'row-reverse' },
  side: { flex: 1, alignItems: 'flex-start', gap: room.xs },
  right: { alignItems: 'flex-end' },
  head: { maxWidth: '100%', flexDirection: 'row', gap: room.s },
  name: { flexShrink: 1 },
  time: { flexShrink: 0 },
  line: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: room.s },
  bubble: { flexShrink: 1, borderRadius: 16, overflow: 'hidden' },
  text: { paddingHorizontal: 14, paddingVertical: 9 },
  cornerLeft: { borderTopLeftRadius: 4 },
  cornerRight: { borderTopRightRadius: 4 },
  words: { userSelect: 'text' },
});
