import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { colors } from '../../../components/kit/colors';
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
  card: { paddingHorizontal: 16, paddingTop: 10, paddingBottom: 16, backgroundColor: colors.white },
  name: { fontSize: 17, lineHeight: 25, fontWeight: '600', color: colors.text33 },
  info: { marginTop: 6, fontSize: 13, lineHeight: 20, color: colors.text99 },
  supplier: {
    alignSelf: 'flex-start',
    marginTop: 12,
    paddingHorizontal: 10,
    height: 22,
    borderRadius: 11,
    justifyContent: 'center',
    backgroundColor: colors.backgroundFCEFEE,
  },
  supplierText: { fontSize: 11, color: colors.backgroundFC5633 },
});
