/*
 * Lists the member's bargains under tabs and offers the actions that each state allows.
 * bargainList builds the tabs, which ask for a type and a page and shape the rows with
 * readBargain. The view turns a row's state into the card's price tone, stamp and buttons, and the
 * presses push the matching screen with ids taken from that row.
 */
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { OrderList } from '../../components/orders/OrderList';
import { OrderTabs } from '../../components/orders/OrderTabs';
import { defineScreen } from '../../core/screen/defineScreen';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asNumber, asRecords, asText, type Json } from '../../core/util/read';
import { askBargains } from '../shared/askJointOrders';
import { JointOrderCard } from './JointOrderCard';

/**
 * The comparison line joins a caption from the server with the first price: a remind of "原价" and
 * an originPrice of 99 give "原价：¥99".
 */
const readBargain = (row: Json) => ({
  foundId: asText(row.foundId),
  bargainId: asText(row.activityId),
  ordersn: asText(row.ordersn),
  state: asNumber(row.state),
  picture: asText(row.goodsImg),
  name: asText(row.goodsName),
  listPrice: `${asText(row.remind)}：¥${asText(row.originPrice)}`,
  price: asText(row.arrivePrice),
});
type Bargain = ReturnType<typeof readBargain>;

/**
 * A row in any other state gets no stamp and keeps only the details button.
 */
const BargainState = { running: 1, ended: 2 } as const;
/**
 * A function, so the image is required when an ended row is drawn and not on import.
 */
const over = () => ({ picture: require('../../resource/imgs/ActivityOver.png') as number, name: '已结束' });

export function bargainList(context: ScreenContext) {
  const { appStore, navigator } = context;
  const tabs = new OrderTabs(context, {
    labels: ['全部', '进行中', '结束'],
    ask: (api, type, page) => askBargains(api, { uid: appStore.id, type, page }),
    rows: ({ data }) => asRecords(data).map(readBargain),
    keyOf: ({ foundId }) => foundId,
  });
  return {
    tabs,
    load: tabs.orders.load,
    openBargain: ({ foundId }: Bargain) => navigator.push('BargainDetailPage', { id: foundId }),
    openOrder: ({ ordersn }: Bargain) => navigator.push('PartnerOrderDetail', { ordersn }),
    // Paying needs both ids, the activity's and that of the member's own bargain, and is for one
    // piece.
    pay: ({ bargainId, foundId }: Bargain) =>
      navigator.push('BargainSettleAccount', { bargainId, foundId, productNum: 1, type: 1 }),
  };
}

export const BargainListScreen = defineScreen({
  model: bargainList,
  // An ended bargain may have no order number. Its order button is then left out, as there would
  // be nothing to open.
  view: ({ model: { tabs, openBargain, openOrder, pay } }) => (
    <OrderList
      title="我的助力"
      orders={tabs}
      renderRow={(bargain) => (
        <JointOrderCard
          picture={bargain.picture}
          name={bargain.name}
          note={bargain.listPrice}
          label="已砍至："
          price={bargain.price}
          isOpen={bargain.state === BargainState.running}
          stamp={bargain.state === BargainState.ended ? over() : undefined}
          onPress={() => openBargain(bargain)}
        >
          <PrimaryButton small kind="quiet" title="砍价详情" onPress={() => openBargain(bargain)} />
          {bargain.state === BargainState.ended && bargain.ordersn ? (
            <PrimaryButton small kind="second" title="订单详情" onPress={() => openOrder(bargain)} />
          ) : null}
          {bargain.state === BargainState.running ? <PrimaryButton small title="去支付" onPress={() => pay(bargain)} /> : null}
        </JointOrderCard>
      )}
    />
  ),
});
