import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fitPx, width } from '../../components/kit/sizes';
import { color } from '../../components/kit/theme';
import { useServices } from '../../core/screen/contexts';
import type { GoodsListItem } from './goodsListItem';

type Props = { goods: GoodsListItem; onOpen: (goods: GoodsListItem) => void };

export const cardGap = 10;
const side = (width - cardGap * 3) / 2;

/** A goods in two columns. It is as high before its picture has come as it is afterwards. */
export const GoodsCard = observer(function GoodsCard({ goods, onOpen }: Props) {
  const { isLogin, memberState } = useServices().appStore;
  return (
    <Touch activeOpacity={0.9} style={styles.card} onPress={() => onOpen(goods)}>
      <Picture source={goods.goodCover} style={styles.cover} />
      <View style={styles.texts}>
        <AppText numberOfLines={2} style={styles.name}>
          {goods.goodName}
        </AppText>
        {/* Members see what sharing earns. Where it earns nothing the line keeps its place, so that neighbours stay level. */}
        {isLogin && memberState > 0 ? (
          <View style={styles.badges}>
            {goods.shareMoney > 0 ? <AppText style={styles.badge}>{`分享赚${goods.shareMoney}`}</AppText> : null}
          </View>
        ) : null}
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

const styles = StyleSheet.create({
  card: { width: side, borderRadius: 10, backgroundColor: color.card, boxShadow: '0 1px 5px rgba(0,0,0,0.05)' },
  cover: { width: side, height: side, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  texts: { padding: 9 },
  name: { height: 38, fontSize: 13, lineHeight: 19, color: color.text },
  badges: { height: 18, marginTop: 6, flexDirection: 'row' },
  badge: {
    paddingHorizontal: 7,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    color: color.accentText,
    backgroundColor: color.tint,
  },
  // On narrow phones both prices still fit side by side.
  prices: { height: 24, marginTop: 5, flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  sign: { fontSize: fitPx(24), fontWeight: '600', color: color.accentText },
  price: { fontSize: fitPx(36), fontWeight: '700' },
  listPrice: { flexShrink: 1, fontSize: fitPx(20), color: color.hint },
});
