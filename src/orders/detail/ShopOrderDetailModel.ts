import { UnpaidOrderPayment } from '../../checkout/shared/UnpaidOrderPayment';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { NewShopOrderDetailUrl, shopOrderDetailUrl } from '../../core/api/shopPaths';
import type { Api } from '../../core/request/api';
import { isOk, type Outcome } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { openRedeemCodes } from '../redeem/redeemCodes';
import { listedState } from '../shared/askMallOrders';
import { MallOrderState, offeredActions, redeemable, type OrderAction } from '../shared/mallOrderState';
import { readOrderDetail, type OrderDetail } from '../shared/orderDetail';
import { ReceiptConfirmation } from '../shared/ReceiptConfirmation';

type Needs = Pick<ScreenContext, 'api' | 'appStore' | 'events' | 'HUD' | 'life' | 'navigator' | 'purchases' | 'requireLogin'>;
type Params = { orderSn: string; orderState: number; orderType: number; isNew: boolean };

/** Links and messages open an order without its state. */
export const stateNotGiven = -1;

/** One mall order. The opener tells its state; without one, or when it is outdated, the list and the record say how far it has come. */
export class ShopOrderDetailModel {
  readonly order: Loader<OrderDetail>;
  readonly unpaid: UnpaidOrderPayment;
  readonly receipt: ReceiptConfirmation;
  isAsking = false;
  private givenState = 0;

  constructor(
    private readonly needs: Needs,
    private readonly params: Params,
  ) {
    makeModel(this);
    this.givenState = params.orderState;
    this.order = new Loader(needs, { ask: this.ask, read: readOrderDetail, member: true });
    this.unpaid = new UnpaidOrderPayment(needs, () => this.show(MallOrderState.cancelled));
    this.receipt = new ReceiptConfirmation(needs);
  }

  start(): void {
    const { life } = this.needs;
    life.on('ConfirmGoods', ({ orderNo = this.orderSn }) => {
      if (orderNo === this.orderSn) this.show(MallOrderState.completed);
    });
    life.onLook(() => {
      // Elsewhere it may have been paid, cancelled or received.
      if ([MallOrderState.cancelled, MallOrderState.completed].some((end) => end === this.orderState)) return;
      this.givenState = stateNotGiven;
      void this.order.load();
    });
    void this.order.load();
  }

  get orderSn(): string {
    return this.params.orderSn;
  }

  get orderState(): number {
    const { unpaid, paid, shipped } = MallOrderState;
    const order = this.order.value;
    const { givenState } = this;
    if (!order || ![stateNotGiven, unpaid, paid].includes(givenState)) return givenState;
    if (order.isPaid) return order.isShipped ? shipped : paid;
    return givenState === paid ? paid : unpaid;
  }

  get actions(): OrderAction[] {
    const orderType = this.order.value?.redeemCodes?.length ? redeemable : this.params.orderType;
    return offeredActions({ orderState: this.orderState, orderType });
  }

  act(action: OrderAction): void {
    const order = this.order.value;
    if (!order) return;
    const { orderNo, amounts, redeemCodes, redeemPicture } = order;
    if (action === 'redeemCodes') openRedeemCodes(this.needs, redeemCodes, redeemPicture);
    if (action === 'pay') void this.unpaid.start({ orderSn: orderNo, money: amounts.actualPrice || amounts.totalMoney });
    if (action === 'confirmReceipt') this.isAsking = true;
  }

  stopAsking(): void {
    this.isAsking = false;
  }

  async confirmReceipt(): Promise<void> {
    this.stopAsking();
    await this.receipt.confirm(this.orderSn);
  }

  private async ask(api: Api): Promise<Outcome> {
    const { isNew, orderSn } = this.params;
    const url = LunvikShopBaseUrl + (isNew ? NewShopOrderDetailUrl : shopOrderDetailUrl);
    const outcome = await api.post(url, { orderNo: orderSn });
    if (this.givenState === stateNotGiven && isOk(outcome)) {
      const listed = await listedState(api, orderSn);
      if (this.givenState === stateNotGiven) this.givenState = listed ?? stateNotGiven;
    }
    return outcome;
  }

  private show(state: number): void {
    this.givenState = state;
    void this.order.load();
  }
}
