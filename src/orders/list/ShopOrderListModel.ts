import { UnpaidOrderPayment } from '../../checkout/shared/UnpaidOrderPayment';
import { OrderTabs } from '../../components/orders/OrderTabs';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecords, type Json } from '../../core/util/read';
import { openRedeemCodes, readRedeemPicture, type RedeemPicture } from '../redeem/redeemCodes';
import { askMallOrders, completedTab, mallOrderTabs } from '../shared/askMallOrders';
import { MallOrderState, type OrderAction } from '../shared/mallOrderState';
import { ReceiptConfirmation } from '../shared/ReceiptConfirmation';
import { readMallOrder, type MallOrderItem } from './mallOrderItem';

type Needs = Pick<ScreenContext, 'api' | 'appStore' | 'events' | 'HUD' | 'life' | 'navigator' | 'purchases' | 'requireLogin'>;

/** The member's mall orders, and what can be done with each. */
export class ShopOrderListModel {
  readonly tabs: OrderTabs<MallOrderItem>;
  readonly unpaid: UnpaidOrderPayment;
  readonly receipt: ReceiptConfirmation;
  /** Explains the codes of goods that are used without a delivery. */
  private redeemPicture: RedeemPicture | undefined = undefined;

  constructor(
    private readonly needs: Needs,
    index: number,
  ) {
    makeModel(this);
    this.tabs = new OrderTabs(needs, {
      labels: mallOrderTabs,
      initial: index,
      ask: askMallOrders,
      rows: (reply) => asRecords(reply.list).map(readMallOrder),
      keyOf: (order) => order.orderNo,
      onReply: this.keepPicture,
    });
    this.unpaid = new UnpaidOrderPayment(needs, this.showClosed);
    this.receipt = new ReceiptConfirmation(needs, { toastAt: 'top' });
  }

  start(): void {
    const { life } = this.needs;
    life.on('ConfirmGoods', () => void this.tabs.onTabPress(completedTab));
    void this.tabs.orders.load();
  }

  open(order: MallOrderItem): void {
    const { orderNo, orderState, orderType } = order;
    this.needs.navigator.push('shopOrderDetail', { orderSn: orderNo, orderState, orderType, isNew: true });
  }

  act(action: OrderAction, order: MallOrderItem): void {
    const { orderNo, payPrice, redeemCodes } = order;
    if (action === 'redeemCodes') openRedeemCodes(this.needs, redeemCodes, this.redeemPicture);
    if (action === 'confirmReceipt') void this.receipt.confirm(orderNo);
    if (action === 'pay') void this.unpaid.start({ orderSn: orderNo, money: payPrice });
  }

  private showClosed(orderSn: string): void {
    const { orders } = this.tabs;
    const orderState = MallOrderState.cancelled;
    orders.change((order) => (order.orderNo === orderSn ? { ...order, orderState } : order));
  }

  private keepPicture({ redeemCode }: Json): void {
    if (redeemCode) this.redeemPicture = readRedeemPicture(redeemCode);
  }
}
