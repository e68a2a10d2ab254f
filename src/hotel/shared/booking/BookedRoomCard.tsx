/*
 * A card that sums up a booking: the hotel, the days of the stay, the room with its plan and, if
 * given, a notice. It only draws its props, so the form and the pay page can share it.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Card } from '../../../components/cards/Card';
import { color, room } from '../../../components/kit/theme';
import type { Stay } from '../../../components/stay/stayDays';
import { StayRow } from '../../../components/stay/StayRow';

type Props = { hotelName: string; stay: Stay; roomName: string; planName: string; notice?: string };

/** What is being booked, at the top of the form and of the pay page. */
export function BookedRoomCard({ hotelName, stay, roomName, planName, notice }: Props) {
  // A missing or empty `notice` leaves no gap, as its text element is not rendered at all. The pay
  // page passes none.
  return (
    <Card>
      <AppText size="title" style={styles.hotel}>
        {hotelName}
      </AppText>
      <StayRow stay={stay} heads={['入住：', '离店：']} />
      <View style={styles.room}>
        <AppText size="body" numberOfLines={1} style={styles.name}>
          {roomName}
        </AppText>
        <AppText size="body" tone="soft" numberOfLines={1} style={styles.plan}>
          {planName}
        </AppText>
      </View>
      {notice ? (
        <AppText size="note" tone="hint">
          {notice}
        </AppText>
      ) : null}
    </Card>
  );
}

/**
 * Room and plan share one line. The plan may shrink and takes at most 60% of the width, so a long
 * plan name still leaves space for the room, which fills the rest.
 */
const styles = StyleSheet.create({
  hotel: { marginBottom: room.s },
  room: {
    marginTop: room.m,
    paddingTop: room.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
    flexDirection: 'row',
    gap: room.m,
  },
  name: { flex: 1 },
  plan: { flexShrink: 1, maxWidth: '60%' },
});
