/*
 * Draws the cards for a room that is booked for one day or some hours: one with hotel, date, room
 * and bed, the other with fixed rules. `hoursOf` makes the text that the first card can take as
 * `hours`.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Card } from '../../../components/cards/Card';
import { room } from '../../../components/kit/theme';
import { unbroken } from '../search/HotelRow';
import type { Id } from '../../../core/util/read';

/** Between which hours of the day, and how many of them: "(10:00-18:00)，连住4小时" */
export const hoursOf = (period: string, hours: string): string => `(${period})，${unbroken(`连住${hours}小时`)}`;

/**
 * `hours` follows the day without a space, so it has to bring its own brackets, as `hoursOf` does:
 * "5月3日(10:00-18:00)，连住4小时". Left out, only the day is shown.
 */
type Props = { hotelName: string; month: Id; day: Id; hours?: string; roomName: string; bedType?: string };

/** A room for one day or some hours of it: what is being booked or paid. */
export function OneDayRoomCard({ hotelName, month, day, hours = '', roomName, bedType }: Props) {
  return (
    <Card>
      <AppText size="title">{hotelName}</AppText>
      <AppText size="body">{`入住：  ${month}月${day}日${hours}`}</AppText>
      <View style={styles.room}>
        <AppText size="body" tone="soft" numberOfLines={1} style={styles.name}>
          {roomName}
        </AppText>
        <AppText size="body" tone="soft" numberOfLines={1}>
          {bedType}
        </AppText>
      </View>
    </Card>
  );
}

/**
 * The titles serve as React keys below, so no two rules may share one.
 */
const rules = [
  ['预订须知', '本产品适用于持有中国身份证的居民预定'],
  ['退款须知', '本产品一旦预定成功不可退款'],
] as const;

export const OneDayRules = () => (
  <Card>
    {rules.map(([title, text]) => (
      <View key={title} style={styles.rule}>
        <AppText size="body" bold>
          {title}
        </AppText>
        <AppText size="note" tone="soft">
          {text}
        </AppText>
      </View>
    ))}
  </Card>
);

/**
 * `name` takes the width that is left, so a long room name is cut before the bed type is.
 */
const styles = StyleSheet.create({
  room: { flexDirection: 'row', gap: room.m, marginTop: room.xs },
  name: { flex: 1 },
  rule: { paddingVertical: room.xs },
});
