import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { GoodsRow } from '../../components/goods/GoodsRow';
import { RowAction } from '../../components/goods/RowAction';
import { color, corner, room } from '../../components/kit/theme';
import type { FlashGoods } from './FlashSale';

/** A goods of the selected sale. */
export const FlashGoodsRow = observer(function FlashGoodsRow({
  goods,
  onOpen,
}: {
  goods: FlashGoods;
  onOpen: (goods: FlashGoods) => void;
}) {
  const sold = Math.min(Math.max(goods.soldPercent, 0), 100);
  return (
    <GoodsRow
      picture={goods.picture}
      name={goods.name}
      amount={goods.salePrice}
      was={goods.was}
      action={<RowAction title="立即购买" off={goods.isBuy !== 1} />}
      onPress={() => onOpen(goods)}
    >
      <View style={styles.sold}>
        <View style={styles.track}>
          <View style={[styles.share, { width: `${sold}%` }]} />
        </View>
        <AppText size="mini" tone="hint" style={styles.percent}>{`已售${goods.soldPercent}%`}</AppText>
      </View>
    </GoodsRow>
  );
});

const styles = StyleSheet.create({
  sold: { flexDirection: 'row', alignItems: 'center', gap: room.s },
  track: { width: 96, flexShrink: 1, height: 6, borderRadius: corner.round, backgroundColor: color.tint, overflow: 'hidden' },
  percent: { flexShrink: 0 },
  share: { height: '100%', borderRadius: corner.round, backgroundColor: color.accent },
});
