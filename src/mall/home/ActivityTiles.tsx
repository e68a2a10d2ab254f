import { StyleSheet, View } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fixPt } from '../../components/kit/sizes';
import { color } from '../../components/kit/theme';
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
        width={fixPt(355)}
        wSpace={fixPt(3.5)}
        hSpace={fixPt(3.5)}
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

const styles = StyleSheet.create({
  area: { paddingLeft: fixPt(12.25) },
  tile: { flexDirection: 'row', borderRadius: 8, overflow: 'hidden', backgroundColor: color.card },
  part: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
