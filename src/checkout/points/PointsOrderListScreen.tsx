import { AppText } from '../../components/base/AppText';
import { ItemRow } from '../../components/orders/ItemRow';
import { OrderCard } from '../../components/orders/OrderCard';
import { OrderList } from '../../components/orders/OrderList';
import { defineScreen } from '../../core/screen/defineScreen';
import { pageEnd } from '../../core/screen/pages';
import { Pager } from '../../core/screen/Pager';
import { askPointsOrders, readPointsOrders } from './pointsCashier';
import { coinName } from './pointsGoods';

/** What the member has had for coins. */
export const PointsOrderListScreen = defineScreen({
  model: (context) => {
    const orders = new Pager(context, {
      ask: askPointsOrders,
      end: pageEnd.empty,
      rows: readPointsOrders,
      keyOf: ({ orderId }) => orderId,
      member: true,
      renews: true,
    });
    const open = (orderId: string) => context.navigator.push('integralMallOrderDetail', { orderId });
    return { orders, load: orders.load, open };
  },
  view: ({ model: { orders, open } }) => (
    <OrderList
      title="积分商城订单"
      orders={orders}
      renderRow={({ orderId, picture, name, number, coins, state }) => (
        <OrderCard
          icon="coins"
          state={state}
          tone="done"
          summary={`共${number}件商品 ${coinName}：`}
          amount={
            <AppText size="body" bold>
              {coins}
            </AppText>
          }
          onPress={() => open(orderId)}
        >
          <ItemRow picture={picture} name={name} number={`${number}片`} />
        </OrderCard>
      )}
    />
  ),
});
