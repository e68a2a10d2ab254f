import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { Chips } from '../../components/forms/Chips';
import { room } from '../../components/kit/theme';
import type { DestinationModel } from './DestinationModel';

/** What a typed text may mean: a place, and wishes for it. */
export const Suggestions = observer(function Suggestions({ model }: { model: DestinationModel }) {
  const [suggestion] = model.search.rows;
  if (!suggestion) {
    return (
      <AppText size="body" tone="hint" style={styles.none}>
        暂无数据
      </AppText>
    );
  }
  const { place, groups } = suggestion;
  return (
    <Scroll keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
      <Touch style={styles.place} onPress={() => model.openPlace(place)}>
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
          <Chips
            options={items.map((item) => ({ value: item, name: item }))}
            onPress={(text) => model.openPlace(place, { id, text })}
          />
        </View>
      ))}
    </Scroll>
  );
});

const styles = StyleSheet.create({
  none: { marginTop: room.xxl, textAlign: 'center' },
  list: { padding: room.l, gap: room.xl },
  place: { flexDirection: 'row', alignItems: 'center', gap: room.s },
  name: { flex: 1 },
  group: { gap: room.s },
});
