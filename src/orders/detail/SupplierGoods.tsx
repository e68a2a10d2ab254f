import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { colors } from '../../components/kit/colors';
import type { OrderGoods } from '../shared/orderDetail';
import { OrderedGoods } from '../shared/OrderedGoods';

/** One kind of goods under the name of who sells it. */
export function SupplierGoods({ goods }: { goods: OrderGoods }) {
  return (
    <View style={styles.card}>
      <View style={styles.supplier}>
        <Picture source={require('../../resource/imgs/checkout/store.png') as number} style={styles.icon} />
        <AppText numberOfLines={1} style={styles.name}>
          {goods.supplierName}
        </AppText>
      </View>
      <OrderedGoods goods={goods} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 14, paddingBottom: 4, borderRadius: 12, backgroundColor: colors.white },
  supplier: { flexDirection: 'row', alignItems: 'center', height: 42 },
  icon: { width: 16, height: 16 },
  name: { flex: 1, marginLeft: 8, fontSize: 14, fontWeight: '600', color: colors.text33 },
});
