import { StyleSheet, View } from 'react-native';

import { cardGap, GoodsCard } from '../shared/GoodsCard';
import type { GoodsListItem } from '../shared/goodsListItem';

type Props = {
  /** Two, or the last one alone. */
  goods: readonly GoodsListItem[];
  /** Members see what sharing earns. */
  isMember: boolean;
  onOpen: (goods: GoodsListItem) => void;
};

export function LikedGoodsRow({ goods, isMember, onOpen }: Props) {
  return (
    <View style={styles.row}>
      {goods.map((one, index) => (
        <GoodsCard key={index} goods={one} badge={isMember ? `分享赚${one.shareMoney}` : undefined} onOpen={onOpen} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: cardGap, paddingLeft: cardGap, marginTop: cardGap },
});
