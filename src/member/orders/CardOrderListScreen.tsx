import { PrimaryButton } from '../../components/base/PrimaryButton';
import { AppText } from '../../components/base/AppText';
import { OrderCard } from '../../components/orders/OrderCard';
import { OrderList } from '../../components/orders/OrderList';
import { defineScreen } from '../../core/screen/defineScreen';
import { CardOrderListModel } from './CardOrderListModel';

export const CardOrderListScreen = defineScreen({
  model: (context) => new CardOrderListModel(context),
  view: ({ model }) => (
    <OrderList
      title="会员卡订单"
      orders={model.tabs}
      renderRow={(order) => (
        <OrderCard
          name={order.title}
          icon="crown"
          state={order.isPaid ? '已支付' : order.statusDesc}
          tone={order.isPaid ? 'done' : order.isClosed ? 'over' : 'act'}
          summary="支付金额:"
          amount={order.price}
          onPress={() => model.onItemPress(order)}
          buttons={
            order.isPaid || order.isClosed ? null : (
              <PrimaryButton small title="去支付" onPress={() => model.onItemPress(order)} />
            )
          }
        >
          <AppText size="note" tone="hint">{`订单号:${order.orderNo}\n${order.addTime}`}</AppText>
        </OrderCard>
      )}
    />
  ),
});
