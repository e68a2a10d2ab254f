import { makeAutoObservable } from 'mobx';

import { Loader } from '../../core/screen/loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { CardPayment } from '../payment/CardPayment';
import { askCardOrder, readCardOrder, type CardOrder } from './cardOrder';

type Needs = Pick<ScreenContext, 'alerts' | 'api' | 'appStore' | 'events' | 'HUD' | 'life'>;

/** One card order, which can be paid while it is open. */
export class CardOrderModel {
  readonly order: Loader<CardOrder>;
  readonly payment: CardPayment;
  /** The server may book a payment later than the member sees it done. */
  private paidHere = false;

  constructor(
    private readonly needs: Needs,
    private readonly orderId: string,
  ) {
    this.order = new Loader(needs.life, { ask: () => askCardOrder(needs.api, orderId), read: readCardOrder });
    this.payment = new CardPayment(needs);
    makeAutoObservable<this, 'needs' | 'orderId'>(
      this,
      { needs: false, orderId: false, order: false, payment: false },
      { autoBind: true },
    );
  }

  get isPaid(): boolean {
    return this.paidHere || this.order.value?.isPaid === true;
  }

  get statusDesc(): string {
    const { value } = this.order;
    return value && this.isPaid && !value.isPaid ? '已支付' : (value?.statusDesc ?? '');
  }

  start(): void {
    void this.order.load();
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
