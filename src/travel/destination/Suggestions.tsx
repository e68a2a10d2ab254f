import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { Chips } from '../../components/forms/Chips';
import { room } from '../../components/kit/theme';
import type { DestinationModel } from './DestinationModel';
import type { Suggestion } from './destinationMenu';

type Props = { suggestion: Suggestion; onOpen: DestinationModel['openPlace'] };

/** What a typed text may mean: a place, and wishes for it. */
export function Suggestions({ suggestion: { place, groups }, onOpen }: Props) {
  return (
    <View style={styles.list}>
      <Touch style={styles.place} onPress={() => onOpen(place)}>
        <Icon name="map-pin" tone="accent" />
        <AppText size="body" bold style={styles.name}>
          {place.name}
          <AppText size="note" tone="hint">{`  ${place.parent}`}</AppText>
        </AppText>
        <Icon name="chevron-right" size={16} tone="mark" />
      </Touch>
      {groups.map(({ id, name, items }) => (
        <View key={id} style={styles.group}>
          <AppText size="note" tone="soft">
            {place.name + name}
          </AppText>
          <Chips options={items.map((item) => ({ value: item, name: item }))} onPress={(text) => onOpen(place, { id, text })} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: room.l, gap: room.xl },
  place: { flexDirection: 'row', alignItems: 'center', gap: room.s },
  name: { flex: 1 },
  group: { gap: room.s },
});
