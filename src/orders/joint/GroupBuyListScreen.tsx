/*
 * Lists the member's group buys under tabs. groupBuyList builds the tabs, whose rows readGroupBuy
 * shapes for the card, and supplies the functions that open an order or its group. The view looks
 * up the stamp by status and adds a second button to groups that succeeded.
 */
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { OrderList } from '../../components/orders/OrderList';
import { OrderTabs } from '../../components/orders/OrderTabs';
import { defineScreen } from '../../core/screen/defineScreen';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asNumber, asRecords, asText, type Json } from '../../core/util/read';
import { askGroupBuys } from '../shared/askJointOrders';
import { JointOrderCard, type Stamp } from './JointOrderCard';

/**
 * The group size is kept as text because it is only shown: a needer of 3 gives the label "3人团：".
 */
const readGroupBuy = (row: Json) => ({
  ordersn: asText(row.ordersn),
  type: asText(row.type),
  status: asNumber(row.status),
  picture: asText(row.goodImg),
  name: asText(row.goodsName),
  people: asText(row.needer),
  price: asText(row.teamPrice),
});
type GroupBuy = ReturnType<typeof readGroupBuy>;

const succeeded = 2;
/**
 * Status 2 and 3 have a stamp. For any other, such as 1, the lookup gives undefined and the
 * optional call in the view passes that on, so the card has none.
 */
const stamps: Record<number, () => Stamp> = {
  [succeeded]: () => ({ picture: require('../../resource/imgs/ActivitySuccess.png') as number, name: '拼团成功' }),
  3: () => ({ picture: require('../../resource/imgs/ActivityFailed.png') as number, name: '拼团失败' }),
};

export function groupBuyList(context: ScreenContext) {
  const { appStore, navigator } = context;
  const tabs = new OrderTabs(context, {
    labels: ['全部', '进行中', '成功', '失败'],
    // The rows are then read from list at the top of this reply, where the bargains' reply has
    // them in data.
    ask: (api, type, page) => askGroupBuys(api, { uid: appStore.id, type, page }),
    rows: ({ list }) => asRecords(list).map(readGroupBuy),
    keyOf: ({ ordersn }) => ordersn,
  });
  return {
    tabs,
    load: tabs.orders.load,
    openOrder: ({ ordersn }: GroupBuy) => navigator.push('PartnerOrderDetail', { ordersn }),
    // The group is opened with the order number and the row's type, while the order needs only the
    // number.
    openGroup: ({ ordersn, type }: GroupBuy) => navigator.push('InitiateGroup', { ordersn, type }),
  };
}

export const GroupBuyListScreen = defineScreen({
  model: groupBuyList,
  view: ({ model: { tabs, openGroup, openOrder } }) => (
    <OrderList
      title="我的拼团"
      orders={tabs}
      renderRow={(order) => (
        <JointOrderCard
          picture={order.picture}
          name={order.name}
          label={`${order.people}人团：`}
          price={order.price}
          stamp={stamps[order.status]?.()}
          onPress={() => openOrder(order)}
        >
          <PrimaryButton small kind="quiet" title="拼购详情" onPress={() => openGroup(order)} />
          {order.status === succeeded ? (
            <PrimaryButton small kind="quiet" title="订单详情" onPress={() => openOrder(order)} />
          ) : null}
        </JointOrderCard>
      )}
    />
  ),
});
