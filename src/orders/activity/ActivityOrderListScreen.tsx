import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { OrderList } from '../../components/orders/OrderList';
import { ActivityOrderState } from '../shared/activityOrderState';
import { ActivityOrderCard } from './ActivityOrderCard';
import { ActivityOrderListModel } from './ActivityOrderListModel';

export const ActivityOrderListScreen = defineScreen({
  params: { orderType: param.number(3) },
  model: (context, { orderType }) => new ActivityOrderListModel(context, orderType),
  view: ({ model }) => (
    <OrderList
      title={model.title}
      orders={model.tabs}
      renderRow={(order) => {
        const { orderState, isCanComment } = order;
        const open = () => model.open(order);
        return (
          <ActivityOrderCard
            order={order}
            onPress={open}
            buttons={
              orderState === ActivityOrderState.unpaid ? (
                <PrimaryButton small title="去支付" onPress={open} />
              ) : orderState === ActivityOrderState.completed && isCanComment ? (
                <PrimaryButton small title="去评价" kind="second" onPress={() => model.comment(order)} />
              ) : null
            }
          />
        );
      }}
    />
  ),
});
