import { ScrollView, StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { color } from '../../components/kit/theme';
import { ActivityOrderState, activityOrderText } from '../shared/activityOrderState';
import { OrderButton } from '../shared/OrderButton';
import { OrderCard } from '../shared/OrderCard';
import type { ActivityOrderItem } from './activityOrderItem';
import type { ActivityOrderListModel } from './ActivityOrderListModel';

type Props = { model: ActivityOrderListModel; order: ActivityOrderItem };

export function ActivityOrderCard({ model, order }: Props) {
  const { orderState, isPaid, payPrice, goodNum, isCanComment } = order;
  const { unpaid, cancelled, completed } = ActivityOrderState;
  return (
    <OrderCard
      stateText={activityOrderText(orderState)}
      isQuiet={orderState === cancelled || orderState === completed}
      summary={`共${goodNum}件商品 ${isPaid ? '已支付' : '应付款'}：`}
      amount={payPrice}
      onPress={() => model.open(order)}
      buttons={
        orderState === unpaid ? (
          <OrderButton title="去支付" onPress={() => model.open(order)} />
        ) : orderState === completed && isCanComment ? (
          <OrderButton title="去评价" outline onPress={() => model.comment(order)} />
        ) : null
      }
    >
      <Covers order={order} />
    </OrderCard>
  );
}

/** Several goods are shown by their pictures alone, one with its name. */
function Covers({ order: { goodCover, goodName } }: { order: ActivityOrderItem }) {
  if (goodCover.length > 1) {
    return (
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {goodCover.map((cover, index) => (
          <Picture key={index} source={cover} style={styles.cover} />
        ))}
      </ScrollView>
    );
  }
  return (
    <View style={styles.strip}>
      <Picture source={goodCover[0]} style={styles.cover} />
      <AppText numberOfLines={3} style={styles.name}>
        {goodName}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', gap: 10, paddingVertical: 6 },
  cover: { width: 80, height: 80, borderRadius: 8, backgroundColor: color.fill },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: color.text },
});
