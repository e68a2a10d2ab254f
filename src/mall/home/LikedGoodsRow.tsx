import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { colors } from '../../components/kit/colors';
import { width } from '../../components/kit/sizes';
import type { GoodsListItem } from '../shared/goodsListItem';

type Props = {
  /** Two, or the last one alone. */
  goods: readonly GoodsListItem[];
  /** Members see what sharing earns. */
  isMember: boolean;
  onOpen: (goods: GoodsListItem) => void;
};

/** Two goods side by side. Every cell is equally high, whatever it says and before its picture has come. */
export function LikedGoodsRow({ goods, isMember, onOpen }: Props) {
  return (
    <View style={styles.row}>
      {goods.map((one, index) => (
        <Touch key={index} activeOpacity={0.9} style={styles.cell} onPress={() => onOpen(one)}>
          <Picture source={one.goodCover} style={styles.cover} />
          <View style={styles.texts}>
            <AppText numberOfLines={2} style={styles.name}>
              {one.goodName}
            </AppText>
            {isMember ? (
              <View style={styles.earn}>
                <AppText style={styles.earnText}>{`分享赚${one.shareMoney}`}</AppText>
              </View>
            ) : null}
            <View style={styles.prices}>
              <AppText style={styles.sign}>
                ￥<AppText style={styles.price}>{one.goodVipPrice}</AppText>
              </AppText>
              <AppText numberOfLines={1} style={styles.listPrice}>{`官网价￥${one.goodPrice}`}</AppText>
            </View>
          </View>
        </Touch>
      ))}
    </View>
  );
}

const cell = width / 2 - 15;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingLeft: 10, marginTop: 10 },
  cell: { width: cell, borderRadius: 10, backgroundColor: colors.white, boxShadow: '0 1px 5px rgba(0,0,0,0.05)' },
  cover: { width: cell, height: cell, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  texts: { padding: 9 },
  name: { height: 38, fontSize: 13, lineHeight: 19, color: colors.text33 },
  earn: {
    alignSelf: 'flex-start',
    height: 18,
    marginTop: 6,
    paddingHorizontal: 7,
    borderRadius: 9,
    justifyContent: 'center',
    backgroundColor: '#FFF0E6',
  },
  earnText: { fontSize: 11, color: colors.backgroundFF6032 },
  prices: { height: 24, marginTop: 5, flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  sign: { fontSize: 12, color: '#F8273C' },
  price: { fontSize: 18, fontWeight: '700' },
  listPrice: { flexShrink: 1, fontSize: 10, color: colors.text99 },
});
