import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import type { NativePayment, PayEnd } from '../../components/pay/NativePayment';
import { cardPayment, type CardPaymentNeeds } from '../payment/cardPayment';
import { askCardOrder, readCardOrder, type CardOrder } from './cardOrder';

type Needs = CardPaymentNeeds & Pick<ScreenContext, 'requireLogin'>;

/** One card order, which can be paid while it is open. */
export class CardOrderModel {
  readonly order: Loader<CardOrder>;
  readonly payment: NativePayment;
  private paidHere = false;

  constructor(
    private readonly needs: Needs,
    private readonly orderId: string,
  ) {
    makeModel(this);
    this.order = new Loader(needs, {
      ask: (api) => askCardOrder(api, orderId),
      read: readCardOrder,
      member: true,
      renews: true,
    });
    this.payment = cardPayment(needs, this.onPayEnd, this.onRefused);
  }

  get isPaid(): boolean {
    return this.paidHere || this.order.value?.isPaid === true;
  }

  get canPay(): boolean {
    return !this.isPaid && this.order.value?.isClosed === false;
  }

  get statusDesc(): string {
    const { value } = this.order;
    return value && this.isPaid && !value.isPaid ? '已支付' : (value?.statusDesc ?? '');
  }

  async start(): Promise<void> {
    void this.order.load();
    if (await this.needs.purchases.wasPaid(this.orderId)) this.paidHere = true;
  }

  prePay(): Promise<void> {
    return this.payment.pay(this.orderId);
  }

  /** The server may have closed the order since it was read. */
  private onRefused(message: string): void {
    this.needs.HUD.show(message);
    void this.order.load();
  }

  private async onPayEnd({ outcome }: PayEnd): Promise<void> {
    if (outcome !== 'paid') return this.needs.alerts.tell('', '支付失败');
    this.paidHere = true;
    await this.order.load();
  }
}
