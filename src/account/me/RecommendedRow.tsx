import { StyleSheet, View } from 'react-native';

import { GoodsRow } from '../../components/goods/GoodsRow';
import { color, room } from '../../components/kit/theme';
import type { GoodsListItem } from '../../mall/shared/goodsListItem';

export function RecommendedRow({ goods, onPress }: { goods: GoodsListItem; onPress: () => void }) {
  return (
    <View style={styles.row}>
      <GoodsRow bare picture={goods.picture} name={goods.name} amount={goods.price} was={goods.was} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { marginHorizontal: room.m, backgroundColor: color.card } });
