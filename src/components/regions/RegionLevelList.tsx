/*
 * Loads and lists the places of one level, and passes a press on an unmarked row up to its owner.
 * The outer component only sets the identity of the inner one, which follows its loader's state: a
 * spinner, a touchable retry, or the rows. An empty level below the provinces reaches the owner
 * through noData, which regionList calls when it reads the answer.
 */
import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useModel } from '../../core/screen/useModel';
import { AppText } from '../base/AppText';
import { List } from '../base/List';
import { Icon } from '../base/Icon';
import { Touch } from '../base/Touch';
import { color, type } from '../kit/theme';
import type { LevelNumber, Region } from './regionLevels';
import { regionList } from './regionList';

type Props = {
  type: LevelNumber;
  /** The choice one level up; provinces have none. */
  id?: number;
  /** The choice at this level. */
  data?: Region;
  onPress: (region: Region) => void;
  noData: () => void;
};

/**
 * The row style and getItemLayout share this height; if they differed, computed offsets would miss
 * the rows. Row 7 starts at 280.
 */
const rowHeight = 40;

/** The entries of one level, below one parent. */
export function RegionLevelList(props: Props) {
  // A new parent id mounts Entries afresh, so entries loaded for the former parent are not carried
  // over.
  return <Entries key={props.id} {...props} />;
}

const Entries = observer(function Entries({ type, id, data, onPress, noData }: Props) {
  const { state, value: regions = [], refusal, load } = useModel((context) => regionList(context, { type, id, noData }));

  if (state === 'loading') {
    return (
      <View style={styles.middle}>
        <ActivityIndicator color={color.accentText} />
      </View>
    );
  }
  // Having no provinces counts as a failure and can be retried; at lower levels an empty answer
  // renders an empty list.
  if (state === 'failed' || (type === 0 && regions.length === 0)) {
    return (
      <Touch style={styles.middle} onPress={() => void load()}>
        {refusal ? <AppText style={styles.refusal}>{refusal}</AppText> : null}
        <AppText style={styles.retry}>点击刷新</AppText>
      </Touch>
    );
  }
  // Without a choice this is -1, since regionList keeps only entries with an id, and no start
  // index is set. With the mark at 10 the list starts at 7.
  const marked = regions.findIndex((region) => region.id === data?.id);
  return (
    <List
      data={regions}
      extraData={data?.id}
      keyExtractor={(region) => String(region.id)}
      getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
      // A choice made earlier is in sight, with a few entries above it.
      initialScrollIndex={marked > 4 ? marked - 3 : undefined}
      renderItem={({ item, index }) => (
        <Touch style={styles.row} aria-selected={index === marked} onPress={() => index !== marked && onPress(item)}>
          <AppText style={[styles.name, index === marked && styles.marked]}>{item.name}</AppText>
          {index === marked ? <Icon name="check" size={16} tone="accent" style={styles.tick} /> : null}
        </Touch>
      )}
    />
  );
});

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  retry: { padding: 12, ...type.body, color: color.accentText },
  refusal: { paddingHorizontal: 24, ...type.body, color: color.soft, textAlign: 'center' },
  row: { height: rowHeight, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center' },
  name: { ...type.body, color: color.text },
  marked: { color: color.accentText, fontWeight: '600' },
  tick: { marginLeft: 8 },
});
