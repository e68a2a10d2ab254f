import { StyleSheet, View } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fixPt, width as screenWidth } from '../../components/kit/sizes';
import { color, corner, room } from '../../components/kit/theme';
import type { Entry } from '../shared/entry';
import { WeightedGridView } from './WeightedGridView';

type Props = { tiles: readonly Entry[][]; onOpen: (entry: Entry) => void };

/** Three tiles to a row; entries that share one stand side by side in it. */
export function ActivityTiles({ tiles, onOpen }: Props) {
  if (tiles.length === 0) return null;
  return (
    <View style={styles.area}>
      <WeightedGridView
        weights={tiles.map(() => 3)}
        width={gridWidth}
        wSpace={room.s}
        hSpace={room.s}
        renderItem={(width, index) => (
          <View style={[styles.tile, { width, height: width + fixPt(15) }]}>
            {tiles[index]!.map((entry, part) => (
              <Touch key={part} accessibilityLabel={entry.name || '广告'} style={styles.part} onPress={() => onOpen(entry)}>
                <Picture source={entry.picture} contentFit="contain" style={{ width, height: width * 1.3 }} />
              </Touch>
            ))}
          </View>
        )}
      />
    </View>
  );
}

/** The grid counts the space after its last cell, and one unit more. */
const gridWidth = screenWidth - 2 * room.m + room.s + 1;

const styles = StyleSheet.create({
  area: { marginLeft: room.m, marginBottom: -room.s },
  tile: { flexDirection: 'row', borderRadius: corner.card, overflow: 'hidden', backgroundColor: color.card },
  part: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
