/*
 * Takes an existing coin order through payment. `pay` checks the order and the login, then hands
 * the order number to `NativePayment`, which gets its payment data through `prepare` and reports
 * the end to `finish`. A paid order is announced as an event and closes the screen.
 */
import { NativePayment, type NativePaymentNeeds, type PayEnd } from '../../components/pay/NativePayment';
import { BaseUrl } from '../../core/api/hosts';
import { RechargePayUrl } from '../../core/api/mainPaths';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';

type Needs = NativePaymentNeeds & Pick<ScreenContext, 'events' | 'navigator' | 'requireLogin'>;

/** Pays for coins that were ordered elsewhere, such as on the operator's site. */
export class RechargeModel {
  readonly payment: NativePayment;

  constructor(
    private readonly needs: Needs,
    readonly coin: number,
    private readonly orderNo: string,
  ) {
    // Has to come before `finish` is handed over as a bare function below, since `finish` reads
    // `this.needs` and must be bound to the model by then.
    makeModel(this);
    this.payment = new NativePayment(needs, {
      purchase: () => `coins ${orderNo}`,
      prepare: (orderSn, payType) => needs.api.post(BaseUrl + RechargePayUrl, { payType, orderNo: orderSn }, { as: 'member' }),
      onEnd: this.finish,
    });
  }

  /** Two coins a yuan. */
  get price(): string {
    // 100 coins give "50" and 15 give "7.5"; the result is not rounded or padded to two decimals.
    return String(this.coin / 2);
  }

  async pay(): Promise<void> {
    const { HUD, requireLogin } = this.needs;
    // A missing order is turned down before the login is asked for, so nobody signs in for an
    // order that cannot be paid.
    if (this.coin <= 0 || !this.orderNo) HUD.show('订单信息有误，请重新打开');
    else if (requireLogin()) await this.payment.pay(this.orderNo);
  }

  /**
   * The event goes out even if the member has moved on, but the pop happens only while this screen
   * is in front; otherwise it would close another one. An `unknown` outcome is passed over in
   * silence, because neither success nor failure could be claimed.
   */
  private async finish({ orderSn, outcome }: PayEnd): Promise<void> {
    const { alerts, events, life, navigator } = this.needs;
    if (outcome === 'paid') {
      events.emit('setChargeSuccess', { orderNo: orderSn });
      if (life.inFront()) navigator.pop();
    } else if (outcome !== 'unknown') await alerts.tell(outcome === 'cancelled' ? '支付取消' : '支付失败');
  }
}
