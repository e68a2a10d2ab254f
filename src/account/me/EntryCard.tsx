import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { color, room, type } from '../../components/kit/theme';
import type { Destination } from '../../core/navigation/routeParams';
import type { Entry } from './entries';
import type { PersonalCenterModel } from './PersonalCenterModel';

type Props = {
  title: string;
  entries: Entry[];
  model: PersonalCenterModel;
  columns?: number;
  /** Makes the title line a way to everything that the card is about. */
  all?: Destination & { title: string };
};

export const EntryCard = observer(function EntryCard({ title, entries, model, columns = 3, all }: Props) {
  return (
    <View style={cardStyles.card}>
      {all ? (
        <Touch style={styles.line} onPress={() => model.open(all)}>
          <AppText style={cardStyles.title}>{title}</AppText>
          <View style={styles.all}>
            <AppText style={styles.allText}>{all.title}</AppText>
            <Icon name="chevron-right" size={14} tone="mark" />
          </View>
        </Touch>
      ) : (
        <View style={styles.line}>
          <AppText style={cardStyles.title}>{title}</AppText>
        </View>
      )}
      <View style={styles.entries}>
        {entries.map((entry) => (
          <Touch key={entry.title} style={[styles.entry, { width: `${100 / columns}%` }]} onPress={() => model.open(entry)}>
            <Picture source={entry.icon()} style={styles.icon} />
            <AppText numberOfLines={1} style={styles.name}>
              {entry.title}
            </AppText>
          </Touch>
        ))}
      </View>
    </View>
  );
});

export const cardStyles = StyleSheet.create({
  card: { marginTop: room.m, marginHorizontal: room.m, borderRadius: 12, backgroundColor: color.card, overflow: 'hidden' },
  title: { ...type.title, color: color.text },
});

const styles = StyleSheet.create({
  line: {
    height: 46,
    paddingTop: 4,
    paddingHorizontal: room.l,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  all: { flexDirection: 'row', alignItems: 'center' },
  allText: { ...type.note, color: color.hint },
  entries: { flexDirection: 'row', flexWrap: 'wrap', paddingBottom: 8 },
  entry: { alignItems: 'center', paddingTop: 6, paddingBottom: 10 },
  icon: { width: 32, height: 32 },
  name: { marginTop: 8, ...type.note, color: color.text },
});
