/*
 * Holds the member's orders, split into tabs, and decides what a tap on an order or on one of its
 * buttons leads to. Calling start first listens for confirmed receipts and then loads the orders.
 * Confirming is left to the receipt object; when a ConfirmGoods event names an order, its loaded
 * row is turned to completed in place.
 */
import { OrderTabs } from '../../components/orders/OrderTabs';
import { BaseUrl } from '../../core/api/hosts';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asRecords, type Json } from '../../core/util/read';
import { readActivityOrder, type ActivityOrderItem } from '../activity/activityOrderItem';
import { ActivityOrderState, activityOrderTabs } from '../shared/activityOrderState';
import { askAllOrders } from '../shared/askMallOrders';
import { MallOrderState, type OrderAction } from '../shared/mallOrderState';
import { ReceiptConfirmation } from '../shared/ReceiptConfirmation';

type AnyOrder = ActivityOrderItem & { canBuyAgain: boolean };

/**
 * Only version 2 gives a row that can be bought again; a row with another version is still listed,
 * but without that offer.
 */
const readOrder = (row: Json): AnyOrder => ({ ...readActivityOrder(row), canBuyAgain: asNumber(row.version) === 2 });

const { unpaid, shipped, cancelled, completed } = ActivityOrderState;

/** The page of an order numbers two of the states the other way round. */
const pageStates: Record<number, number> = {
  [shipped]: MallOrderState.shipped,
  [cancelled]: MallOrderState.cancelled,
};

/** The member's orders of every kind, whatever sale they come from. */
export class AllOrdersModel {
  readonly tabs: OrderTabs<AnyOrder>;
  readonly receipt: ReceiptConfirmation;

  constructor(private readonly needs: ScreenContext) {
    makeModel(this);
    this.tabs = new OrderTabs(needs, {
      labels: activityOrderTabs,
      ask: askAllOrders,
      rows: ({ list }) => asRecords(list).map(readOrder),
      // The order number identifies a row here and in showReceived, so both must keep using the
      // same field.
      keyOf: ({ orderNo }) => orderNo,
    });
    this.receipt = new ReceiptConfirmation(needs, { toastAt: 'top', host: BaseUrl, tellsSuccess: true });
  }

  start(): void {
    this.needs.life.on('ConfirmGoods', ({ orderNo }) => this.showReceived(orderNo));
    void this.tabs.orders.load();
  }

  /**
   * An unpaid order goes to the page where it can be paid, the others to the detail page, which
   * takes the number as orderSn. Shipped and cancelled are translated through pageStates; a state
   * without an entry, such as completed, is passed on unchanged.
   */
  open({ orderNo, orderState }: AnyOrder): void {
    const { navigator } = this.needs;
    if (orderState === unpaid) navigator.push('ShopOrderConfirm', { orderNo });
    else navigator.push('shopOrderDetail', { orderSn: orderNo, orderState: pageStates[orderState] ?? orderState });
  }

  /**
   * Only the receipt is handled on the spot. Other actions open the order, so 'pay' on an unpaid
   * order ends at ShopOrderConfirm.
   */
  act(action: OrderAction, order: AnyOrder): void {
    if (action === 'confirmReceipt') void this.receipt.confirm(order.orderNo);
    else this.open(order);
  }

  /**
   * Leads to the product with the same variant chosen; no order is placed here.
   */
  buyAgain({ goodId, productSkuId }: AnyOrder): void {
    this.needs.navigator.push('NewGoodsDetail', { id: goodId, skuId: productSkuId });
  }

  /**
   * Replaces the matching order with a changed copy and returns the others as they are. An event
   * without a number matches no order.
   */
  private showReceived(orderNo: string | undefined): void {
    const { orders } = this.tabs;
    orders.change((order) => (order.orderNo === orderNo ? { ...order, orderState: completed } : order));
  }
}
