import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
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
      <Covers order={order} onPress={onPress} />
    </OrderCard>
  );
}

/** Several goods are shown by their pictures alone, one with its name. */
function Covers({ order: { goodCover, goodName }, onPress }: Pick<Props, 'order' | 'onPress'>) {
  if (goodCover.length < 2) return <ItemRow picture={goodCover[0] ?? ''} name={goodName} />;
  return (
    <Scroll horizontal showsHorizontalScrollIndicator={false}>
      {/* On phones a button keeps the finger from a strip inside it, unless the strip has a button of its own. */}
      <Touch aria-hidden tabIndex={-1} style={styles.strip} onPress={onPress}>
        {goodCover.map((cover, index) => (
          <Picture key={index} source={cover} style={styles.cover} />
        ))}
      </Touch>
    </Scroll>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', gap: room.m },
  cover: { width: 88, height: 88, borderRadius: corner.inner, backgroundColor: color.fill },
});
