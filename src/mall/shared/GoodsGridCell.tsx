import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fitPx } from '../../components/kit/sizes';
import { color } from '../../components/kit/theme';
import { useNavigator } from '../../core/screen/contexts';
import { goodsTarget, type GoodsListItem } from './goodsListItem';

/** The goods card of lists with one goods a line. */
export function GoodsGridCell({ data }: { data: GoodsListItem }) {
  const navigator = useNavigator();
  return (
    <Touch activeOpacity={0.9} style={styles.card} onPress={() => navigator.push('NewGoodsDetail', goodsTarget(data))}>
      <Picture source={data.goodCover} style={styles.cover} />
      <View style={styles.texts}>
        <AppText numberOfLines={2} style={styles.name}>
          {data.goodName}
        </AppText>
        <View>
          <AppText numberOfLines={1} style={styles.member}>
            会员价¥<AppText style={styles.price}>{data.goodVipPrice}</AppText>
            {'  '}
            <AppText style={styles.listPrice}>{`${data.priceName}¥${data.goodPrice}`}</AppText>
          </AppText>
          <View style={styles.badges}>
            {data.deduc > 0 ? <AppText style={[styles.badge, styles.less]}>{`会员减${data.deduc}元`}</AppText> : null}
            {data.shareMoney > 0 ? (
              <AppText style={[styles.badge, styles.earn]}>{`分享赚${data.shareMoney}元`}</AppText>
            ) : null}
          </View>
        </View>
      </View>
    </Touch>
  );
}

const coverSize = fitPx(240);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 15,
    marginBottom: 15,
    padding: 10,
    flexDirection: 'row',
    gap: 12,
    borderRadius: 10,
    backgroundColor: color.card,
    boxShadow: '0 1px 6px rgba(0,0,0,0.06)',
  },
  cover: { width: coverSize, height: coverSize, borderRadius: 8 },
  texts: { flex: 1, height: coverSize, justifyContent: 'space-between' },
  name: { fontSize: 14, lineHeight: 20, color: color.text },
  member: { fontSize: 11, color: color.accentText },
  price: { fontSize: 19, fontWeight: '700' },
  listPrice: { fontSize: 11, color: color.hint, textDecorationLine: 'line-through' },
  // As high without badges as with them, so that all cards line up.
  badges: { height: fitPx(32), marginTop: 6, flexDirection: 'row', gap: 6, overflow: 'hidden' },
  badge: {
    height: fitPx(32),
    lineHeight: fitPx(32) - 2,
    paddingHorizontal: 5,
    borderWidth: 1,
    borderRadius: 3,
    fontSize: 10,
  },
  less: { color: color.accentText, borderColor: color.tint },
  earn: { color: color.warning, borderColor: color.tint },
});
