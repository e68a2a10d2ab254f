/*
 * Lays out tour pictures by their place in the list: two in the first row, then one high picture
 * beside two columns of two. It keeps no state and hands the pressed tile back through onOpen.
 */
import { StyleSheet, View } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { SectionHead } from '../../components/cards/Card';
import { fixPt } from '../../components/kit/sizes';
import { corner, room } from '../../components/kit/theme';
import type { TourTile } from './tourHome';

/**
 * The order of the tiles decides their places and sizes.
 */
type Props = { tiles: TourTile[]; onOpen: (tile: TourTile) => void };

/** The tours that each member level may join for free, as a mosaic of up to seven pictures. */
export function FreeTravel({ tiles, onOpen }: Props) {
  // A missing tile leaves an empty view of the same style, so its neighbours keep their widths;
  // with one tile the wide picture does not grow over the whole row.
  const tile = (index: number, style: object) => {
    const entry = tiles[index];
    return entry ? (
      <Touch accessibilityLabel={entry.name} style={style} onPress={() => onOpen(entry)}>
        <Picture source={entry.picture} style={styles.picture} />
      </Touch>
    ) : (
      <View style={style} />
    );
  };
  // The columns take 3 and 5, then 4 and 6, so the tiles read row by row. With two tiles or fewer
  // the second block is left out.
  return (
    <View style={styles.area}>
      <SectionHead title="会员免费游全球" />
      <View style={styles.row}>
        {tile(0, styles.wide)}
        {tile(1, styles.small)}
      </View>
      {tiles.length > 2 ? (
        <View style={styles.row}>
          {tile(2, styles.high)}
          <View style={styles.column}>
            {tile(3, styles.half)}
            {tile(5, styles.half)}
          </View>
          <View style={styles.column}>
            {tile(4, styles.half)}
            {tile(6, styles.half)}
          </View>
        </View>
      ) : null}
    </View>
  );
}

/** The pictures carry words, so they keep their proportions. */
const height = fixPt(110);
/**
 * Also part of the high picture's height: two halves and the gap between them, so that its lower
 * edge meets that of the columns.
 */
const gap = 10;

const styles = StyleSheet.create({
  area: { paddingHorizontal: room.m, gap },
  row: { flexDirection: 'row', gap },
  wide: { flex: 210, height },
  small: { flex: 125, height },
  high: { flex: 85, height: height * 2 + gap },
  column: { flex: 125, gap },
  half: { height },
  picture: { width: '100%', height: '100%', borderRadius: corner.inner },
});
