import { ScrollView, StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Picture } from '../../../components/base/Picture';
import { Touch } from '../../../components/base/Touch';
import { width } from '../../../components/kit/sizes';
import { color } from '../../../components/kit/theme';
import { useNavigator } from '../../../core/screen/contexts';
import { goodsTarget, type GoodsListItem } from '../../../mall/shared/goodsListItem';
import { SectionTitle } from './SectionTitle';

/** Goods like this one, in one row. */
export function Recommendations({ goods }: { goods: readonly GoodsListItem[] }) {
  const navigator = useNavigator();
  if (goods.length === 0) return null;
  return (
    <View style={styles.section}>
      <SectionTitle title="  为你推荐" />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {goods.map((one) => (
          <Touch
            key={one.goodId}
            style={styles.goods}
            onPress={() => navigator.push('NewGoodsDetail', { ...goodsTarget(one), goodsIsFlash: false })}
          >
            <Picture source={one.goodCover} style={styles.cover} />
            <AppText numberOfLines={2} style={styles.name}>
              {one.goodName}
            </AppText>
            <AppText style={styles.price}>{`￥${one.goodVipPrice}`}</AppText>
          </Touch>
        ))}
      </ScrollView>
    </View>
  );
}

const gap = 10;
const third = (width - 2 * 16 - 2 * gap) / 3;

const styles = StyleSheet.create({
  section: { marginTop: 10, paddingBottom: 16, backgroundColor: color.card },
  row: { paddingHorizontal: 16, gap },
  goods: { width: third },
  cover: { width: third, height: third, borderRadius: 8, backgroundColor: color.fill },
  name: { height: 36, marginTop: 8, fontSize: 12, lineHeight: 18, color: color.text },
  price: { marginTop: 4, fontSize: 15, fontWeight: '600', color: color.accentText },
});
