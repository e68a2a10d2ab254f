import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { Picture } from '../../components/base/Picture';
import { color, corner, room } from '../../components/kit/theme';
import { ItemRow } from '../../components/orders/ItemRow';
import { OrderCard } from '../../components/orders/OrderCard';
import { activityOrderWords } from '../shared/activityOrderState';
import type { ActivityOrderItem } from './activityOrderItem';

type Props = {
  order: ActivityOrderItem;
  onPress: () => void;
  /** What the member can do with it now. */
  buttons?: ReactNode;
};

export function ActivityOrderCard({ order, onPress, buttons }: Props) {
  const { orderState, isPaid, payPrice, goodNum } = order;
  const { list, tone } = activityOrderWords(orderState);
  return (
    <OrderCard
      icon="receipt"
      state={list}
      tone={tone}
      summary={`共${goodNum}件商品 ${isPaid ? '已支付' : '应付款'}：`}
      amount={payPrice}
      onPress={onPress}
      buttons={buttons}
    >
      <Covers order={order} />
    </OrderCard>
  );
}

/** Several goods are shown by their pictures alone, one with its name. */
function Covers({ order: { goodCover, goodName } }: { order: ActivityOrderItem }) {
  if (goodCover.length < 2) return <ItemRow picture={goodCover[0] ?? ''} name={goodName} />;
  return (
    <Scroll horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {goodCover.map((cover, index) => (
        <Picture key={index} source={cover} style={styles.cover} />
      ))}
    </Scroll>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', gap: room.m },
  cover: { width: 88, height: 88, borderRadius: corner.inner, backgroundColor: color.fill },
});
