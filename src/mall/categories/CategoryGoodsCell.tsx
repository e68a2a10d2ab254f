import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { colors } from '../../components/kit/colors';
import { width } from '../../components/kit/sizes';
import type { GoodsListItem } from '../shared/goodsListItem';
import type { CategoriesModel } from './CategoriesModel';

type Props = { goods: GoodsListItem; model: CategoriesModel };

export const CategoryGoodsCell = observer(function CategoryGoodsCell({ goods, model }: Props) {
  const earns = model.isMember && goods.shareMoney > 0;
  return (
    <Touch activeOpacity={0.9} style={styles.card} onPress={() => model.onJump(goods)}>
      <Picture source={goods.goodCover} style={styles.cover} />
      <View style={styles.texts}>
        <AppText numberOfLines={2} style={styles.name}>
          {goods.goodName}
        </AppText>
        {/* The line keeps its height, so that neighbours stay level. */}
        <View style={styles.badges}>
          {earns ? <AppText style={styles.badge}>{`分享赚${goods.shareMoney}`}</AppText> : null}
        </View>
        <View style={styles.prices}>
          <AppText style={styles.sign}>
            ￥<AppText style={styles.price}>{goods.goodVipPrice}</AppText>
          </AppText>
          <AppText numberOfLines={1} style={styles.listPrice}>{`官网价￥${goods.goodPrice}`}</AppText>
        </View>
      </View>
    </Touch>
  );
});

export const gap = 10;
const side = (width - gap * 3) / 2;

const styles = StyleSheet.create({
  card: { width: side, borderRadius: 10, backgroundColor: colors.white, overflow: 'hidden' },
  cover: { width: side, height: side },
  texts: { padding: 9 },
  name: { height: 38, fontSize: 13, lineHeight: 19, color: colors.text33 },
  badges: { height: 18, marginTop: 5, flexDirection: 'row' },
  badge: {
    paddingHorizontal: 7,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    color: colors.backgroundFF6032,
    backgroundColor: '#FFF0E6',
  },
  prices: { marginTop: 4, flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  sign: { fontSize: 12, fontWeight: '600', color: '#F8273C' },
  price: { fontSize: 18, fontWeight: '700' },
  listPrice: { flexShrink: 1, fontSize: 10, color: colors.text99 },
});
