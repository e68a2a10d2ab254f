/*
 * Lists the member's hotel orders page by page and opens one on a tap. The pager fetches and keeps
 * the rows, and readRow turns each server record into the text and tone that a card shows. The
 * route's type matters for going back alone: it decides how many screens are left behind.
 */
import { AppText } from '../../components/base/AppText';
import { OrderCard, type OrderTone } from '../../components/orders/OrderCard';
import { OrderList } from '../../components/orders/OrderList';
import { NoDataView } from '../../components/states/NoDataView';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { HotelOrderListUrl } from '../../core/api/shopPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Pager } from '../../core/screen/Pager';
import { pageEnd } from '../../core/screen/pages';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asRecords, asText, type Json } from '../../core/util/read';

/** How a payment that asks nothing more of the guest looks. */
const tones: Record<number, OrderTone> = { 1: 'done', 2: 'over' };

/**
 * A refund under way or finished outranks the payment: its text replaces the payment's and the
 * tone is 'act', even for payStatus 1. Without a refund, 1 gives 'done', 2 gives 'over' and any
 * other status 'act'.
 */
function readRow(row: Json) {
  const isRefund = asNumber(row.refundStatus) !== 0;
  // The room and its status are joined by a bar; if one is blank, the other stands alone without
  // it.
  return {
    orderSn: asText(row.ordersn),
    name: asText(row.name),
    room: [asText(row.roomName), asText(row.roomStatus)].filter(Boolean).join(' | '),
    createTime: asText(row.createTime),
    price: asText(row.price),
    discountPrice: asText(row.discountPrice),
    state: asText(isRefund ? row.refundText : row.payText),
    tone: (isRefund ? undefined : tones[asNumber(row.payStatus)]) ?? 'act',
  };
}

type HotelOrderRow = ReturnType<typeof readRow>;

/** How many screens lead from here back to the hotel: after an exchange, and after a discount room was paid. */
const screensToHotel: Record<number, number> = { 1: 2, 2: 3 };

export class HotelOrderListModel {
  readonly orders: Pager<HotelOrderRow>;

  constructor(
    private readonly needs: ScreenContext,
    private readonly type: number,
  ) {
    makeModel(this);
    this.orders = new Pager(needs, {
      ask: (api, page) => api.get(`${LunvikShopBaseUrl}${HotelOrderListUrl}${page}`),
      end: pageEnd.empty,
      // Rows are keyed by order number, which open also passes on, so it has to be unique within
      // the list.
      rows: ({ list }) => asRecords(list).map(readRow),
      keyOf: ({ orderSn }) => orderSn,
      member: true,
      renews: true,
    });
  }

  start(): void {
    void this.orders.load();
  }

  open(orderSn: string): void {
    this.needs.navigator.push('hotelOrderDetail', { orderSn });
  }

  onBackPress(): void {
    // Type 1 goes back two screens and type 2 three; any other type goes back one, like an
    // ordinary back button.
    this.needs.navigator.popN(screensToHotel[this.type] ?? 1);
  }
}

export const HotelOrderListScreen = defineScreen({
  params: { type: param.number() },
  model: (context, { type }) => new HotelOrderListModel(context, type),
  view: ({ model }) => (
    <OrderList
      title="酒店订单"
      orders={model.orders}
      empty={<NoDataView order={1} text="暂无数据" />}
      onBackPress={model.onBackPress}
      renderRow={({ orderSn, name, room, createTime, price, discountPrice, state, tone }) => (
        <OrderCard
          name={name}
          icon="hotel"
          state={state}
          tone={tone}
          summary={`总额:￥${price}  支付:`}
          amount={discountPrice}
          onPress={() => model.open(orderSn)}
        >
          <AppText size="body">{room}</AppText>
          <AppText size="note" tone="hint">{`订单号:${orderSn}\n${createTime}`}</AppText>
        </OrderCard>
      )}
    />
  ),
});
