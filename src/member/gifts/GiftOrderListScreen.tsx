/*
 * Lists a member's gift orders and opens the details of one. `giftOrders` supplies the loader, and
 * `OrderList` draws a card for each row. The card and its button do the same thing.
 */
import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { OrderCard } from '../../components/orders/OrderCard';
import { OrderList } from '../../components/orders/OrderList';
import { defineScreen } from '../../core/screen/defineScreen';
import { giftName, giftOrders } from './giftOrder';

export const GiftOrderListScreen = defineScreen({
  model: (context) => {
    const orders = giftOrders(context);
    return {
      orders,
      load: orders.load,
      // The rows call the number `orderNo`, but the route's parameter is `orderSn`, the name under
      // which the detail screen declares it.
      open: (orderSn: string) => context.navigator.push('MemberGoodsOrderDetail', { orderSn }),
    };
  },
  view: ({ model }) => (
    <OrderList
      title={giftName}
      orders={model.orders}
      renderRow={({ orderNo, name, price, time }) => (
        <OrderCard
          name={giftName}
          icon="gift"
          state=""
          summary=""
          amount={price}
          onPress={() => model.open(orderNo)}
          buttons={<PrimaryButton small kind="second" title="查看详情" onPress={() => model.open(orderNo)} />}
        >
          <AppText size="body" numberOfLines={2}>
            {name}
          </AppText>
          <AppText size="note" tone="hint">
            {time}
          </AppText>
        </OrderCard>
      )}
    />
  ),
});
