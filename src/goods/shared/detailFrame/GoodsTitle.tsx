import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { color } from '../../../components/kit/theme';
import type { GoodsDetail } from '../goodsRecord';

/** Name, subtitle and supplier. */
export function GoodsTitle({ goods }: { goods: Pick<GoodsDetail, 'goodName' | 'goodsInfo' | 'goodSupplier'> }) {
  return (
    <View style={styles.card}>
      <AppText style={styles.name}>{goods.goodName}</AppText>
      {goods.goodsInfo ? <AppText style={styles.info}>{goods.goodsInfo}</AppText> : null}
      <View style={styles.supplier}>
        <AppText style={styles.supplierText}>{`供应商：${goods.goodSupplier}`}</AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingTop: 10, paddingBottom: 16, backgroundColor: color.card },
  name: { fontSize: 17, lineHeight: 25, fontWeight: '600', color: color.text },
  info: { marginTop: 6, fontSize: 13, lineHeight: 20, color: color.hint },
  supplier: {
    alignSelf: 'flex-start',
    marginTop: 12,
    paddingHorizontal: 10,
    height: 22,
    borderRadius: 11,
    justifyContent: 'center',
    backgroundColor: color.page,
  },
  supplierText: { fontSize: 11, color: color.accentText },
});
