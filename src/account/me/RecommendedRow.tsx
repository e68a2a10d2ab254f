import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { width } from '../../components/kit/sizes';
import { color } from '../../components/kit/theme';
import type { GoodsListItem } from '../../mall/shared/goodsListItem';

export function RecommendedRow({ goods, onPress }: { goods: GoodsListItem; onPress: () => void }) {
  return (
    <Touch activeOpacity={0.9} style={styles.row} onPress={onPress}>
      <Picture source={goods.goodCover} style={styles.cover} />
      <View style={styles.texts}>
        <AppText numberOfLines={2} style={styles.name}>
          {goods.goodName}
        </AppText>
        <View style={styles.prices}>
          <AppText style={styles.unit}>
            ¥<AppText style={styles.price}>{goods.goodVipPrice}</AppText>
          </AppText>
          <AppText style={styles.listPrice}>￥{goods.goodPrice}</AppText>
        </View>
      </View>
    </Touch>
  );
}

const coverSize = (width - 20) / 3;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: 10, paddingHorizontal: 14, paddingBottom: 14, backgroundColor: color.card },
  cover: { width: coverSize, height: coverSize, borderRadius: 8 },
  texts: { flex: 1, marginLeft: 12, paddingVertical: 4, justifyContent: 'space-between' },
  name: { fontSize: 14, lineHeight: 21, color: color.text },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  unit: { fontSize: 13, fontWeight: '600', color: color.accentText },
  price: { fontSize: 22, fontWeight: '700' },
  listPrice: { fontSize: 12, color: color.hint, textDecorationLine: 'line-through' },
});
