/*
 * Two cards for a room taken for part of a day: one tells the hotel, the check-in and the bed, the
 * other the fixed terms of booking and refund. Neither holds state.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Card } from '../../components/cards/Card';
import { room } from '../../components/kit/theme';

/**
 * All of these are finished texts and go into the sentence unchanged: month 5, day 3, time 14:00
 * and 4 hours read "5月3日(14:00)，连住4小时".
 */
type Props = Record<'hotelName' | 'month' | 'day' | 'stayTime' | 'stayHour' | 'bedName' | 'bedType', string>;

/** A room for some hours of one day. */
export function HourlyRoomCard({ hotelName, month, day, stayTime, stayHour, bedName, bedType }: Props) {
  return (
    <Card>
      <AppText size="title">{hotelName}</AppText>
      <AppText size="body">{`入住：  ${month}月${day}日(${stayTime})，连住${stayHour}小时`}</AppText>
      <View style={styles.room}>
        <AppText size="body" tone="soft" numberOfLines={1} style={styles.name}>
          {bedName}
        </AppText>
        <AppText size="body" tone="soft" numberOfLines={1}>
          {bedType}
        </AppText>
      </View>
    </Card>
  );
}

/**
 * Pairs of title and text. The title also serves as the React key, so no two entries may share
 * one.
 */
const rules = [
  ['预订须知', '本产品适用于持有中国身份证的居民预定'],
  ['退款须知', '本产品一旦预定成功不可退款'],
] as const;

export const HourlyRules = () => (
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
 * `name` takes the width that the bed type leaves over, so a long bed name is cut to one line.
 */
const styles = StyleSheet.create({
  room: { flexDirection: 'row', gap: room.m, marginTop: room.xs },
  name: { flex: 1 },
  rule: { paddingVertical: room.xs },
});
