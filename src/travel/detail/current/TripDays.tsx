import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Picture } from '../../../components/base/Picture';
import { Card } from '../../../components/cards/Card';
import { color, room } from '../../../components/kit/theme';
import { PictureGroup } from './PictureGroup';
import type { DayEntry, TripDay } from './tripText';

/** The journey day by day, each a line through what happens on it. */
export function TripDays({ days }: { days: TripDay[] }) {
  return (
    <Card title="行程概况">
      {days.map((day, index) => (
        <View key={index} style={[styles.day, index > 0 && styles.next]}>
          <AppText size="body" bold>
            <AppText size="body" bold tone="accentText">{`${day.day}  `}</AppText>
            {day.title}
          </AppText>
          {day.entries.map((entry, place) => (
            <Entry key={place} entry={entry} isLast={place === day.entries.length - 1} />
          ))}
        </View>
      ))}
    </Card>
  );
}

function Entry({ entry: { icon, title, lines, pictures }, isLast }: { entry: DayEntry; isLast: boolean }) {
  return (
    <View style={styles.entry}>
      <View style={styles.side}>
        <Picture source={icon} placeholder={null} style={styles.icon} />
        {isLast ? null : <View style={styles.line} />}
      </View>
      <View style={styles.words}>
        <AppText size="body">{title}</AppText>
        {lines.map((line, index) => (
          <AppText key={index} size="note" tone="soft">
            {line}
          </AppText>
        ))}
        <PictureGroup pictures={pictures} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  day: { gap: room.m },
  next: { marginTop: room.xl },
  entry: { flexDirection: 'row', gap: room.s },
  side: { alignItems: 'center', gap: room.xs },
  icon: { width: 18, height: 18, marginTop: 2 },
  line: { flex: 1, width: 1, backgroundColor: color.line },
  words: { flex: 1, gap: room.xs, paddingBottom: room.xs },
});
