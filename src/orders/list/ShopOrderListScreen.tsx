import { LoadingView } from '../../components/states/LoadingView';
import { NoDataView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { PayWaySelector } from '../../checkout/shared/PayWaySelector';
import { OrderList } from '../../components/orders/OrderList';
import { MallOrderCard } from './MallOrderCard';
import { ShopOrderListModel } from './ShopOrderListModel';

export const ShopOrderListScreen = defineScreen({
  params: { index: param.number(0) },
  model: (context, { index }) => new ShopOrderListModel(context, index),
  view: ({ model }) => (
    <>
      <OrderList
        title="订单列表"
        orders={model.tabs}
        renderRow={(order) => <MallOrderCard model={model} order={order} />}
        empty={<NoDataView order={1} text="目前没有任何订单奥" />}
      />
      <PayWaySelector payment={model.unpaid.payment} />
      <LoadingView isShow={model.unpaid.payment.paying.busy} />
    </>
  ),
});
