import { ScrollView, StyleSheet } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { color, corner, room } from '../../components/kit/theme';
import { ItemRow } from '../../components/orders/ItemRow';
import { OrderCard } from '../../components/orders/OrderCard';
import { ActivityOrderState, activityOrderText } from '../shared/activityOrderState';
import type { ActivityOrderItem } from './activityOrderItem';
import type { ActivityOrderListModel } from './ActivityOrderListModel';

type Props = { model: ActivityOrderListModel; order: ActivityOrderItem };

export function ActivityOrderCard({ model, order }: Props) {
  const { orderState, isPaid, payPrice, goodNum, isCanComment } = order;
  const { unpaid, cancelled, completed } = ActivityOrderState;
  return (
    <OrderCard
      icon="receipt"
      state={activityOrderText(orderState)}
      tone={orderState === unpaid ? 'act' : orderState === cancelled ? 'over' : 'done'}
      summary={`共${goodNum}件商品 ${isPaid ? '已支付' : '应付款'}：`}
      amount={payPrice}
      onPress={() => model.open(order)}
      buttons={
        orderState === unpaid ? (
          <PrimaryButton small title="去支付" onPress={() => model.open(order)} />
        ) : orderState === completed && isCanComment ? (
          <PrimaryButton small title="去评价" kind="second" onPress={() => model.comment(order)} />
        ) : null
      }
    >
      <Covers order={order} />
    </OrderCard>
  );
}

/** Several goods are shown by their pictures alone, one with its name. */
function Covers({ order: { goodCover, goodName } }: { order: ActivityOrderItem }) {
  if (goodCover.length < 2) return <ItemRow picture={goodCover[0] ?? ''} name={goodName} />;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {goodCover.map((cover, index) => (
        <Picture key={index} source={cover} style={styles.cover} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', gap: room.m },
  cover: { width: 88, height: 88, borderRadius: corner.inner, backgroundColor: color.fill },
});
