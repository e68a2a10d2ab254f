import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { color } from '../../components/kit/theme';
import { NoDataView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { TabbedOrderList } from '../../orders/shared/TabbedOrderList';
import type { CardOrder } from './cardOrder';
import { CardOrderListModel } from './CardOrderListModel';

export const CardOrderListScreen = defineScreen({
  model: (context) => new CardOrderListModel(context),
  view: ({ model }) => (
    <TabbedOrderList
      title="会员卡订单"
      tabs={model.tabs}
      renderRow={(order) => <OrderRow order={order} onPress={() => model.onItemPress(order)} />}
      empty={<NoDataView order={1} />}
    />
  ),
});

function OrderRow({ order, onPress }: { order: CardOrder; onPress: () => void }) {
  return (
    <Touch style={styles.card} activeOpacity={0.9} onPress={onPress}>
      <View style={styles.head}>
        <Picture source={require('../../resource/imgs/member/cardOrder.png') as number} style={styles.icon} />
        <View style={styles.texts}>
          <AppText numberOfLines={1} style={styles.title}>
            {order.title}
          </AppText>
          <AppText style={styles.small}>订单号:{order.orderNo}</AppText>
          <AppText style={styles.small}>{order.addTime}</AppText>
        </View>
      </View>
      <View style={styles.foot}>
        <AppText style={styles.amount}>
          支付金额:<AppText style={styles.price}>￥{order.price}</AppText>
        </AppText>
        <AppText style={[styles.pill, order.isPaid ? styles.paid : styles.open]}>{order.isPaid ? '已支付' : '去支付'}</AppText>
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, borderRadius: 12, backgroundColor: color.card },
  head: { flexDirection: 'row' },
  icon: { width: 20, height: 20, marginTop: 1 },
  texts: { flex: 1, marginLeft: 10 },
  title: { marginBottom: 4, fontSize: 16, fontWeight: 'bold', color: color.text },
  small: { marginTop: 4, fontSize: 12, color: color.hint },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 12,
    paddingTop: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
  },
  amount: { fontSize: 13, color: color.soft },
  price: { fontSize: 17, fontWeight: '600', color: color.text },
  pill: { paddingHorizontal: 16, lineHeight: 28, borderRadius: 14, overflow: 'hidden', fontSize: 13 },
  open: { color: color.white, backgroundColor: color.buy },
  paid: { color: color.text, backgroundColor: color.line },
});
