import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Icon } from '../../../components/base/Icon';
import { Picture } from '../../../components/base/Picture';
import { Touch, TouchIf } from '../../../components/base/Touch';
import { Card } from '../../../components/cards/Card';
import { color, corner, room } from '../../../components/kit/theme';
import { TagPills } from '../search/HotelRow';

type Props = {
  picture: string;
  name: string;
  desc: string;
  tags?: readonly string[];
  price: ReactNode;
  isOpen: boolean;
  /** Opens and closes the plans below. */
  onToggle: () => void;
  /** Tells all about the room; then only the price opens the plans. */
  onPress?: () => void;
  /** `PlanRow`s. */
  children: ReactNode;
};

/** A kind of room, with the ways to book it. */
export function RoomCard({ picture, name, desc, tags = [], price, isOpen, onToggle, onPress, children }: Props) {
  const toggle = { 'aria-expanded': isOpen, onPress: onToggle };
  return (
    <Card flush>
      <TouchIf style={styles.room} {...(onPress ? null : toggle)}>
        <TouchIf accessibilityLabel={name} onPress={onPress}>
          <Picture source={picture} style={styles.picture} />
        </TouchIf>
        <View style={styles.texts}>
          <TouchIf onPress={onPress}>
            <AppText size="body" bold numberOfLines={1}>
              {name}
            </AppText>
            <AppText size="note" tone="hint" numberOfLines={2}>
              {desc}
            </AppText>
          </TouchIf>
          <View style={styles.foot}>
            <View style={styles.tags}>
              <TagPills tags={tags} />
            </View>
            <TouchIf hitSlop={8} style={styles.price} {...(onPress ? toggle : null)}>
              {price}
              <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} tone="mark" />
            </TouchIf>
          </View>
        </View>
      </TouchIf>
      {isOpen ? children : null}
    </Card>
  );
}

type PlanProps = {
  picture?: string;
  name: string;
  note: ReactNode;
  tags?: readonly string[];
  price: ReactNode;
  /** The booking button. */
  button: ReactNode;
  onPress?: () => void;
};

/** One way to book a room: words left, price above its button right. A picture leaves less room, and the price stands with the words. */
export function PlanRow({ picture, name, note, tags = [], price, button, onPress }: PlanProps) {
  return (
    <View style={styles.plan}>
      {picture ? <Picture source={picture} style={styles.small} /> : null}
      <Touch disabled={!onPress} style={styles.words} onPress={onPress}>
        <AppText size="body" numberOfLines={2}>
          {name}
        </AppText>
        <AppText size="note" tone="hint" numberOfLines={3}>
          {note}
        </AppText>
        {tags.length ? <TagPills tags={tags} /> : null}
        {picture ? price : null}
      </Touch>
      <View style={styles.side}>
        {picture ? null : price}
        {button}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flexDirection: 'row', gap: room.m, padding: room.l },
  picture: { width: 88, height: 88, borderRadius: corner.inner, backgroundColor: color.fill },
  texts: { flex: 1, justifyContent: 'space-between' },
  foot: { flexDirection: 'row', alignItems: 'center', gap: room.s },
  tags: { flex: 1 },
  price: { flexDirection: 'row', alignItems: 'center', gap: room.xs },
  plan: {
    marginLeft: room.l,
    paddingRight: room.l,
    paddingVertical: room.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
    flexDirection: 'row',
    alignItems: 'center',
    gap: room.m,
  },
  small: { width: 64, height: 64, borderRadius: corner.inner, backgroundColor: color.fill },
  words: { flex: 1, gap: room.xs },
  side: { alignItems: 'flex-end', gap: room.xs },
});
