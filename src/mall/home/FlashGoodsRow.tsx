import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fitPx } from '../../components/kit/sizes';
import { color } from '../../components/kit/theme';
import type { FlashGoods } from './FlashSale';

/** A goods of the selected sale. */
export function FlashGoodsRow({ goods, onOpen }: { goods: FlashGoods; onOpen: (goods: FlashGoods) => void }) {
  const sold = Math.min(Math.max(goods.goodsRate, 0), 100);
  return (
    <Touch activeOpacity={0.9} style={styles.card} onPress={() => onOpen(goods)}>
      <Picture source={goods.goodCover} style={styles.cover} />
      <View style={styles.texts}>
        <AppText numberOfLines={2} style={styles.name}>
          {goods.goodName}
        </AppText>
        <View style={styles.sold}>
          <View style={styles.track}>
            <View style={[styles.share, { width: `${sold}%` }]} />
          </View>
          <AppText style={styles.percent}>{` 已售${goods.goodsRate}%`}</AppText>
        </View>
        <View style={styles.bottom}>
          <View style={styles.prices}>
            <AppText style={styles.sign}>
              ￥<AppText style={styles.price}>{goods.goodKillPrice}</AppText>
            </AppText>
            <AppText style={styles.listPrice}>{`￥${goods.goodPrice}`}</AppText>
          </View>
          <View style={[styles.button, goods.isBuy === 1 && styles.open]}>
            <AppText style={styles.buy}>立即购买</AppText>
          </View>
        </View>
      </View>
    </Touch>
  );
}

/** Stands where a goods of the newly chosen sale will be. */
export function FlashGoodsWait() {
  return (
    <View style={styles.card}>
      <View style={[styles.cover, styles.soft]} />
      <View style={styles.texts}>
        <View style={[styles.line, styles.soft]} />
        <View style={[styles.line, styles.half, styles.soft]} />
      </View>
    </View>
  );
}

const coverHeight = fitPx(234);

const styles = StyleSheet.create({
  card: {
    height: coverHeight + 20,
    marginHorizontal: 10,
    marginTop: 10,
    padding: 10,
    flexDirection: 'row',
    gap: 12,
    borderRadius: 12,
    backgroundColor: color.card,
  },
  cover: { width: fitPx(226), height: coverHeight, borderRadius: 8 },
  texts: { flex: 1 },
  name: { height: 40, fontSize: 14, lineHeight: 20, color: color.text },
  sold: { flexDirection: 'row', alignItems: 'center', marginTop: 6 },
  track: {
    width: fitPx(200),
    height: fitPx(12),
    borderRadius: fitPx(6),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: color.accentText,
    overflow: 'hidden',
  },
  share: { height: '100%', backgroundColor: color.buy },
  percent: { fontSize: 11, color: color.hint },
  bottom: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  prices: { flexShrink: 1 },
  sign: { fontSize: 12, color: color.accentText },
  price: { fontSize: 20, fontWeight: '700' },
  listPrice: { fontSize: 11, color: color.hint, textDecorationLine: 'line-through' },
  button: { height: 30, paddingHorizontal: 14, borderRadius: 15, justifyContent: 'center', backgroundColor: color.off },
  open: { backgroundColor: color.buy },
  buy: { fontSize: 13, fontWeight: '500', color: color.white },
  soft: { backgroundColor: color.page },
  line: { height: 14, borderRadius: 4, marginTop: 6 },
  half: { width: '60%' },
});
