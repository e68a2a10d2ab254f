import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { CardPayment, type PaymentNeeds } from '../payment/CardPayment';
import { askCardOrder, readCardOrder, type CardOrder } from './cardOrder';

type Needs = PaymentNeeds & Pick<ScreenContext, 'requireLogin'>;

/** One card order, which can be paid while it is open. */
export class CardOrderModel {
  readonly order: Loader<CardOrder>;
  readonly payment: CardPayment;
  private paidHere = false;

  constructor(
    private readonly needs: Needs,
    private readonly orderId: string,
  ) {
    makeModel(this);
    this.order = new Loader(needs, { ask: (api) => askCardOrder(api, orderId), read: readCardOrder, member: true });
    this.payment = new CardPayment(needs);
  }

  get isPaid(): boolean {
    return this.paidHere || this.order.value?.isPaid === true;
  }

  get statusDesc(): string {
    const { value } = this.order;
    return value && this.isPaid && !value.isPaid ? '已支付' : (value?.statusDesc ?? '');
  }

  async start(): Promise<void> {
    void this.order.load();
    if (await this.payment.wasPaid(this.orderId)) this.paidHere = true;
  }

  prePay(): Promise<void> {
    return this.payment.run(async () => {
      const paid = await this.payment.repay(this.orderId);
      if (paid) await this.onPaySuccess();
      else if (paid === false) await this.needs.alerts.tell('', '支付失败');
    });
  }

  private onPaySuccess(): Promise<void> {
    this.paidHere = true;
    return this.order.load();
  }
}
