import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { gColor } from '../../core/env/device';
import { useServices } from '../../core/screen/contexts';
import { AppText } from '../base/AppText';
import { List } from '../base/List';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { RegionList } from './RegionList';
import type { LevelNumber, Region } from './regionLevels';

type Props = {
  type: LevelNumber;
  /** The choice one level up; provinces have none. */
  id?: number;
  /** The choice at this level. */
  data?: Region;
  onPress: (region: Region) => void;
  noData: () => void;
};

const rowHeight = 40;

/** The entries of one level, below one parent. */
export function RegionLevelList(props: Props) {
  return <Entries key={props.id} {...props} />;
}

const Entries = observer(function Entries({ type, id, data, onPress, noData }: Props) {
  const services = useServices();
  const [list] = useState(() => new RegionList(services, { type, id, noData }));
  useEffect(() => {
    void list.load();
    return list.close;
  }, [list]);

  if (list.state === 'loading') {
    return (
      <View style={styles.middle}>
        <ActivityIndicator color={gColor.mainColor} />
      </View>
    );
  }
  if (list.state === 'failed') {
    return (
      <Touch style={styles.middle} onPress={() => void list.load()}>
        <AppText style={styles.retry}>点击刷新</AppText>
      </Touch>
    );
  }
  const marked = list.regions.findIndex((region) => region.id === data?.id);
  return (
    <List
      data={list.regions}
      extraData={data?.id}
      keyExtractor={(region) => String(region.id)}
      getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
      // A choice made earlier is in sight, with a few entries above it.
      initialScrollIndex={marked > 4 ? marked - 3 : undefined}
      renderItem={({ item, index }) => (
        <Touch
          style={styles.row}
          accessibilityState={{ selected: index === marked }}
          onPress={() => index !== marked && onPress(item)}
        >
          <AppText style={[styles.name, index === marked && styles.marked]}>{item.name}</AppText>
          {index === marked ? <Picture source={require('../../resource/imgs/tick.png') as number} style={styles.tick} /> : null}
        </Touch>
      )}
    />
  );
});

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  retry: { padding: 12, fontSize: 14, color: gColor.mainColor },
  row: { height: rowHeight, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center' },
  name: { fontSize: 14, color: '#333333' },
  marked: { color: gColor.mainColor, fontWeight: '600' },
  tick: { width: 16, height: 16, marginLeft: 8 },
});
