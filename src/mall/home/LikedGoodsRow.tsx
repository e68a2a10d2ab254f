import { StyleSheet, View } from 'react-native';

import { cardGap, GoodsCard } from '../shared/GoodsCard';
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: cardGap, paddingLeft: cardGap, marginTop: cardGap },
});
