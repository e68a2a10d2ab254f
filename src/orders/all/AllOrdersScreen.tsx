/*
 * Shows the orders of AllOrdersModel as a list of cards and chooses the buttons under each one.
 * The card and its buttons only report taps; the model carries them out.
 */
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { OrderList } from '../../components/orders/OrderList';
import { defineScreen } from '../../core/screen/defineScreen';
import { ActivityOrderCard } from '../activity/ActivityOrderCard';
import { ActivityOrderState } from '../shared/activityOrderState';
import type { OrderAction } from '../shared/mallOrderState';
import { OrderButtons } from '../shared/OrderButtons';
import { AllOrdersModel } from './AllOrdersModel';

const { unpaid, shipped, completed } = ActivityOrderState;
/**
 * A state missing from this table yields undefined, which the row takes as having no actions to
 * offer.
 */
const actions: Record<number, OrderAction[] | undefined> = { [unpaid]: ['pay'], [shipped]: ['confirmReceipt'] };

export const AllOrdersScreen = defineScreen({
  model: (context) => new AllOrdersModel(context),
  view: ({ model }) => (
    <OrderList
      title="商城订单"
      orders={model.tabs}
      renderRow={(order) => {
        const { orderNo, orderState, canBuyAgain } = order;
        // Actions from the table come first. Without them, a completed order that can be bought
        // again gets the repeat button, and anything else gets none. A shipped order therefore
        // never shows the repeat button, even if canBuyAgain is true.
        const offered = actions[orderState];
        return (
          <ActivityOrderCard
            order={order}
            onPress={() => model.open(order)}
            buttons={
              offered ? (
                <OrderButtons
                  actions={offered}
                  orderNo={orderNo}
                  receipt={model.receipt}
                  onPress={(action) => model.act(action, order)}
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
