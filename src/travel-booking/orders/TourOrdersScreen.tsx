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
    ask: (api, page) => api.get(`${NewBaseUrl + OrderListLine + page}/10`),
    end: pageEnd.empty,
    rows: ({ data }) => asRecords(asRecord(data).orderList).map(readOrderRow),
    keyOf: ({ orderSn }) => orderSn,
    member: true,
  });

export const toneOf = (status: number): OrderTone =>
  status === OrderStatus.closed ? 'over' : status === OrderStatus.paid ? 'done' : 'act';

export const TourOrdersScreen = defineScreen({
  params: { type: param.number() },
  model: (context, { type }) => {
    const { life, navigator } = context;
    const orders = tourOrders(context);
    return {
      orders,
      open: (orderSn: string) => navigator.push('travelOrderDetail', { orderSn }),
      back: type === fromPayment ? () => navigator.resetTo('mainPage', { personalCenterNum: 1 }) : undefined,
      start: () => {
        void orders.load();
        life.onReturn(() => void orders.refresh());
      },
    };
  },
  view: ({ model: { orders, open, back } }) => (
    <OrderList
      title="线路订单"
      orders={orders}
      onBackPress={back}
      renderRow={({ orderSn, name, createdAt, total, payable, stamps, status, statusName }) => (
        <OrderCard
          icon="map"
          name={name}
          state={statusName}
          tone={toneOf(status)}
          summary={stamps ? '总额:' : `总额:￥${total}    支付金额:`}
          amount={stamps ? <Stamps count={stamps.whole} /> : payable}
          onPress={() => open(orderSn)}
        >
          <AppText size="note" tone="soft">{`订单号:${orderSn}\n${createdAt}`}</AppText>
        </OrderCard>
      )}
    />
  ),
});
