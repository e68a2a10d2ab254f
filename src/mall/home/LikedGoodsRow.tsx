/*
 * Draws one row of liked goods as cards side by side and gives the tapped goods to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { tileGap } from '../../components/goods/GoodsTile';
import { room } from '../../components/kit/theme';
import { GoodsCard } from '../shared/GoodsCard';
import type { GoodsListItem } from '../shared/goodsListItem';

type Props = {
  /** Two, or the last one alone. */
  goods: readonly GoodsListItem[];
  onOpen: (goods: GoodsListItem) => void;
};

export function LikedGoodsRow({ goods, onOpen }: Props) {
  return (
    <View style={styles.row}>
      {goods.map((one, index) => (
        <GoodsCard key={index} goods={one} onOpen={onOpen} />
      ))}
    </View>
  );
}

/**
 * The same tileGap stands between the cards and above the row, so the spaces across and down are
 * equal.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: tileGap, paddingLeft: room.m, marginTop: tileGap },
});
