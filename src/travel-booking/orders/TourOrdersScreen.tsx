/*
 * Shows the member's tour orders page by page and opens one when its card is pressed. The pager
 * asks the server, readOrderRow turns each raw row into an OrderRow, and the view draws those rows
 * as cards. The `type` that the screen was opened with decides only what the back button does.
 */
import { AppText } from '../../components/base/AppText';
import { OrderCard, type OrderTone } from '../../components/orders/OrderCard';
import { OrderList } from '../../components/orders/OrderList';
import { NewBaseUrl } from '../../core/api/hosts';
import { OrderListLine } from '../../core/api/tourPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { pageEnd } from '../../core/screen/pages';
import { Pager } from '../../core/screen/Pager';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asRecord, asRecords } from '../../core/util/read';
import { OrderStatus } from '../shared/tourOrders';
import { readOrderRow, type OrderRow } from './orderRecords';
import { Stamps } from './Stamps';

/** Opened from the result of a payment. */
const fromPayment = 10;

export const tourOrders = (context: ScreenContext): Pager<OrderRow> =>
  new Pager(context, {
    // Only the page changes from call to call; the 10 at the end is fixed.
    ask: (api, page) => api.get(`${NewBaseUrl + OrderListLine + page}/10`),
    end: pageEnd.empty,
    rows: ({ data }) => asRecords(asRecord(data).orderList).map(readOrderRow),
    keyOf: ({ orderSn }) => orderSn,
    member: true,
    renews: true,
  });

/**
 * Closed and paid have tones of their own; any other status, unpaid among them, falls through to
 * 'act'.
 */
const toneOf = (status: number): OrderTone =>
  status === OrderStatus.closed ? 'over' : status === OrderStatus.paid ? 'done' : 'act';

export const TourOrdersScreen = defineScreen({
  params: { type: param.number() },
  // With type 10, `back` resets to the main page, so the member does not return into the payment.
  // With any other type it is undefined, and OrderList gets no handler from here.
  model: (context, { type }) => {
    const { navigator } = context;
    const orders = tourOrders(context);
    return {
      orders,
      open: ({ orderSn }: OrderRow) => navigator.push('travelOrderDetail', { orderSn }),
      back: type === fromPayment ? () => navigator.resetTo('mainPage', { personalCenterNum: 1 }) : undefined,
      start: orders.load,
    };
  },
  // An order paid with stamps shows their count and no money. Otherwise a total of 100 with 80
  // payable gives '总额:￥100    支付金额:' and then 80.
  view: ({ model: { orders, open, back } }) => (
    <OrderList
      title="线路订单"
      orders={orders}
      onBackPress={back}
      renderRow={(order) => (
        <OrderCard
          icon="map"
          name={order.name}
          state={order.statusName}
          tone={toneOf(order.status)}
          summary={order.stamps ? '总额:' : `总额:￥${order.total}    支付金额:`}
          amount={order.stamps ? <Stamps count={order.stamps.whole} /> : order.payable}
          onPress={() => open(order)}
        >
          <AppText size="note" tone="soft">{`订单号:${order.orderSn}\n${order.createdAt}`}</AppText>
        </OrderCard>
      )}
    />
  ),
});
