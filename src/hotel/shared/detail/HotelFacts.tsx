/*
 * Two rows of facts about a hotel: its score with a button to call, and its address beside a small
 * map. Both only display what they are given and hand presses to the caller. The map is a single
 * picture tile with a pin and a label laid over it, so no live map view is needed in the row.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Icon } from '../../../components/base/Icon';
import { Picture } from '../../../components/base/Picture';
import { Touch } from '../../../components/base/Touch';
import { color, corner, room } from '../../../components/kit/theme';
import { settings } from '../../../core/env/settings';
import { tilesAround, toWorld } from '../../../platform/mapView/projection';

/**
 * A score of 0 is falsy and reads as not rated yet, and then the recommendation is left out too,
 * even if `isRecommend` is set. Without `onCall` there is no phone button.
 */
export function ScoreRow({ score, isRecommend, onCall }: { score: number; isRecommend?: boolean; onCall?: () => void }) {
  return (
    <View style={styles.row}>
      {score ? (
        <AppText size="body" style={styles.words}>
          <AppText size="figure" tone="accent">
            {score}
          </AppText>
          <AppText size="body" tone="accentText" bold>
            分
          </AppText>
          {isRecommend ? '  值得推荐' : ''}
        </AppText>
      ) : (
        <AppText size="body" tone="hint" style={styles.words}>
          暂无评分
        </AppText>
      )}
      {onCall ? (
        <Touch style={styles.call} hitSlop={12} onPress={onCall}>
          <Icon name="phone" size={16} tone="accentText" />
          <AppText size="body" tone="accentText">
            酒店电话
          </AppText>
        </Touch>
      ) : null}
    </View>
  );
}

type PlaceProps = { address: string; lat: string; lon: string; onPress: () => void };

/** The address, with the map of where it is. */
export function AddressRow({ address, lat, lon, onPress }: PlaceProps) {
  // The coordinates come as text and are turned into numbers before they are projected. Only the
  // first tile is taken, and the code below allows for there being none.
  const [tile] = tilesAround(toWorld({ latitude: Number(lat), longitude: Number(lon) }), 14, 1, 1);
  // Each placeholder in the address template is replaced by the tile's number of the same name:
  // "{z}/{x}/{y}" with z 14, x 3 and y 5 becomes "14/3/5". Without a tile the picture has no
  // source.
  const picture =
    tile && settings.mapTiles.replace(/\{([zxy])\}/g, (_place: string, axis: 'z' | 'x' | 'y') => String(tile[axis]));
  return (
    <Touch style={styles.row} onPress={onPress}>
      <AppText size="body" numberOfLines={2} style={styles.words}>
        {address}
      </AppText>
      <View style={styles.map}>
        <Picture source={picture} style={styles.tile} />
        <View style={styles.pin}>
          <Icon name="map-pin" size={18} tone="accent" filled />
        </View>
        <AppText size="mini" style={styles.label}>
          地图
        </AppText>
      </View>
    </Touch>
  );
}

/**
 * `map` and `tile` must keep the same size, or the picture no longer fills its frame. Pin and
 * label are placed absolutely over it: an 18 point pin starting at 6 ends at 24, near the middle
 * of the 44.
 */
const styles = StyleSheet.create({
  row: { minHeight: 52, paddingHorizontal: room.l, paddingVertical: 10, flexDirection: 'row', alignItems: 'center', gap: room.m },
  words: { flex: 1 },
  call: { flexDirection: 'row', alignItems: 'center', gap: room.xs },
  map: { width: 64, height: 44, borderRadius: corner.inner, overflow: 'hidden', backgroundColor: color.fill },
  tile: { width: 64, height: 44 },
  pin: { position: 'absolute', top: 6, left: 0, right: 0, alignItems: 'center' },
  label: { position: 'absolute', left: 0, right: 0, bottom: 0, textAlign: 'center', backgroundColor: color.whiteSoft },
});
