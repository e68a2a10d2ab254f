import { PrimaryButton } from '../../components/base/PrimaryButton';
import { OrderList } from '../../components/orders/OrderList';
import { defineScreen } from '../../core/screen/defineScreen';
import { ActivityOrderCard } from '../activity/ActivityOrderCard';
import { ActivityOrderState } from '../shared/activityOrderState';
import { OrderButtons } from '../shared/OrderButtons';
import { AddressOrderListModel } from './AddressOrderListModel';

const { unpaid, shipped, completed } = ActivityOrderState;

export const AddressOrderListScreen = defineScreen({
  model: (context) => new AddressOrderListModel(context),
  view: ({ model }) => (
    <OrderList
      title="商城订单"
      orders={model.tabs}
      renderRow={(order) => {
        const { orderNo, orderState, canBuyAgain } = order;
        const open = () => model.open(order);
        return (
          <ActivityOrderCard
            order={order}
            onPress={open}
            buttons={
              orderState === unpaid ? (
                <PrimaryButton small title="去支付" onPress={open} />
              ) : orderState === shipped ? (
                <OrderButtons
                  actions={['confirmReceipt']}
                  payTitle=""
                  orderNo={orderNo}
                  receipt={model.receipt}
                  onPress={() => void model.receipt.confirm(orderNo)}
                />
              ) : orderState === completed && canBuyAgain ? (
                <PrimaryButton small kind="second" title="再次购买" onPress={() => model.buyAgain(order)} />
              ) : null
            }
          />
        );
      }}
    />
  ),
});
