import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Picture } from '../../../components/base/Picture';
import { Card } from '../../../components/cards/Card';
import { ServerHtml } from '../../../components/html/ServerHtml';
import { corner, room } from '../../../components/kit/theme';
import type { OlderSection } from './olderTour';

export function OlderDays({ section: { title, days, pictures } }: { section: OlderSection }) {
  return (
    <Card title={title}>
      {pictures.length > 0 ? (
        <View style={styles.above}>
          <Pictures pictures={pictures} />
        </View>
      ) : null}
      {days.map((day, index) => (
        <View key={index} style={[styles.day, index > 0 && styles.next]}>
          <AppText size="body" bold>
            <AppText size="body" bold tone="accentText">{`DAY${day.number}  `}</AppText>
            {day.title}
          </AppText>
          <AppText size="note" tone="soft">
            {day.places}
          </AppText>
          {day.html ? <ServerHtml html={day.html} /> : null}
          <Pictures pictures={day.pictures} />
        </View>
      ))}
    </Card>
  );
}

const Pictures = ({ pictures }: { pictures: string[] }) =>
  pictures.map((picture, index) => <Picture key={index} source={picture} style={styles.picture} />);

const styles = StyleSheet.create({
  above: { marginBottom: room.l, gap: room.s },
  day: { gap: room.s },
  next: { marginTop: room.xl },
  picture: { width: '100%', height: 140, borderRadius: corner.inner },
});
