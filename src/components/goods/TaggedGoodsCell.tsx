import { StyleSheet, View } from 'react-native';

import { useNavigator } from '../../core/screen/contexts';
import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { fixPx } from '../kit/sizes';
import { color } from '../kit/theme';

type Value = string | number;

/** A row of the mall's lists, in which some fields go by two names. */
export type TaggedGoods = {
  goodId?: Value;
  goodsId?: Value;
  productSkuId?: Value;
  skuId?: Value;
  goodCover?: string;
  tag?: readonly (string | { label_name?: string })[];
  goodName?: string;
  goodVipPrice?: Value;
  priceName?: string;
  goodPrice?: Value;
  deduc?: Value;
  shareMoney?: Value;
};

/** The goods card of two-column grids. */
export function TaggedGoodsCell({ width, data }: { width: number; data: TaggedGoods }) {
  const navigator = useNavigator();
  const { tag = [], deduc = 0, shareMoney = 0 } = data;
  const open = () =>
    navigator.push('NewGoodsDetail', {
      id: data.goodId || data.goodsId,
      skuId: data.productSkuId || data.skuId,
    });
  return (
    <Touch activeOpacity={0.9} style={[styles.card, { width }]} onPress={open}>
      <Picture source={data.goodCover} style={[styles.cover, { width, height: width }]} />
      <View style={styles.texts}>
        {tag.length > 0 ? (
          <View style={styles.tags}>
            {tag.map((label, index) => (
              <AppText key={index} style={styles.tag}>
                {typeof label === 'string' ? label : label.label_name}
              </AppText>
            ))}
          </View>
        ) : null}
        <AppText numberOfLines={2} style={styles.name}>
          {data.goodName}
        </AppText>
        <View style={styles.prices}>
          <AppText style={styles.member}>
            会员价 ¥<AppText style={styles.price}>{data.goodVipPrice}</AppText>
          </AppText>
          <AppText numberOfLines={1} style={styles.listPrice}>{`${data.priceName ?? ''}¥${data.goodPrice ?? ''}`}</AppText>
        </View>
        <View style={styles.badges}>
          {Number(deduc) > 0 ? <AppText style={[styles.badge, styles.less]}>{`会员减${deduc}元`}</AppText> : null}
          {Number(shareMoney) > 0 ? (
            <AppText style={[styles.badge, styles.earn]}>{`分享赚${shareMoney}元`}</AppText>
          ) : null}
        </View>
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 5, backgroundColor: color.card, boxShadow: '0 1px 6px rgba(0,0,0,0.07)' },
  cover: { borderTopLeftRadius: 5, borderTopRightRadius: 5 },
  texts: { padding: 8 },
  tags: { height: 15, flexDirection: 'row', flexWrap: 'wrap', gap: 4, overflow: 'hidden', marginBottom: 4 },
  tag: {
    height: 15,
    lineHeight: 15,
    paddingHorizontal: 4,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 10,
    color: color.white,
    backgroundColor: color.buy,
  },
  name: { fontSize: fixPx(26), lineHeight: 18, color: color.text },
  prices: { marginTop: 6, flexDirection: 'row', alignItems: 'baseline', gap: 5 },
  member: { fontSize: 11, color: color.accentText },
  price: { fontSize: 17, fontWeight: '700' },
  listPrice: { flexShrink: 1, fontSize: 11, color: color.hint, textDecorationLine: 'line-through' },
  badges: { height: 17, marginTop: 6, flexDirection: 'row', gap: 4, overflow: 'hidden' },
  badge: { height: 17, lineHeight: 17, paddingHorizontal: 5, borderRadius: 3, overflow: 'hidden', fontSize: 10 },
  less: { color: color.accentText, backgroundColor: color.page },
  earn: { color: color.warning, backgroundColor: color.page },
});
