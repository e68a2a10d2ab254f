import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { OrderList } from '../../components/orders/OrderList';
import { ActivityOrderCard } from './ActivityOrderCard';
import { ActivityOrderListModel } from './ActivityOrderListModel';

export const ActivityOrderListScreen = defineScreen({
  params: { orderType: param.number(3) },
  model: (context, { orderType }) => new ActivityOrderListModel(context, orderType),
  view: ({ model }) => (
    <OrderList
      title={model.title}
      orders={model.tabs}
      renderRow={(order) => <ActivityOrderCard model={model} order={order} />}
    />
  ),
});
