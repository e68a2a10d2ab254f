/*
 * Runs the cashier for one tour order: it loads the order, starts the payment and settles when and
 * where the member leaves. `start` has to be called first, as it loads the order and routes the
 * back key through `leave`. A payment that ends arrives in showEnd, which notes the outcome,
 * settles an open question and opens the result page. `leave` looks at both the loaded status and
 * that note.
 */
import type { NativePayment, PayEnd } from '../../components/pay/NativePayment';
import type { ParamsOf } from '../../core/navigation/routeParams';
import { Loader } from '../../core/screen/Loader';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { readOrder, type TourOrder } from '../orders/orderRecords';
import { askTourOrder, OrderStatus } from '../shared/tourOrders';
import { tourPayment } from '../shared/tourPayment';

type Params = Required<ParamsOf<'travelOrderPay'>>;

/** Opened from the booking; otherwise from the order. */
const fromBooking = 1;

export class TourPayModel {
  /** What is to be paid, whatever the opener said. */
  readonly order: Loader<TourOrder>;
  readonly payment: NativePayment;
  /**
   * Busy for as long as a leave is under way, the wait for an answer included, so a second press
   * asks nothing new.
   */
  readonly leaving = new Latch();
  /** The server may book it later. */
  private isPaid = false;
  /** Withdraws the question whether to leave. */
  private stay: (() => void) | undefined = undefined;

  constructor(
    private readonly needs: ScreenContext,
    readonly params: Params,
  ) {
    makeModel(this);
    this.order = new Loader(needs, {
      ask: (api) => askTourOrder(api, params.orderSn),
      read: readOrder,
      member: true,
      renews: true,
    });
    // The payment also gets the order's `load`, so it can bring the status up to date by itself.
    this.payment = tourPayment(needs, this.showEnd, this.order.load);
  }

  start(): void {
    const { life } = this.needs;
    life.onBack(() => {
      this.leave();
      return true;
    });
    void this.order.load();
    void this.payment.findWeChat();
  }

  pay(): void {
    void this.payment.pay(this.params.orderSn);
  }

  leave(): void {
    void this.leaving.run(async () => {
      const { navigator } = this.needs;
      // An order that has not loaded has no status and is left without a question. isPaid covers
      // the time in which the server still calls a paid order unpaid.
      const isUnpaid = this.order.value?.status === OrderStatus.unpaid && !this.isPaid;
      if (isUnpaid && !(await this.mayCancel())) return;
      // Type 1 goes back to the shell, out of the booking; any other type, such as 11, goes back
      // one page.
      if (this.params.type === fromBooking) navigator.backToShell();
      else navigator.pop();
    });
  }

  private showEnd({ orderSn, outcome }: PayEnd): void {
    const { appStore, events, navigator } = this.needs;
    this.isPaid = outcome === 'paid';
    // Must come before the push: the waiting `leave` gets answer 0 and stops, and does not go on
    // to pop the result page.
    this.stay?.();
    // The member's coins are counted anew.
    if (this.params.isUseCoin && appStore.isLogin) events.emit('setLogin', { isLogin: true, appStore });
    navigator.push('payStatusCallback', { openType: 2, orderSn, payStatus: outcome === 'paid' ? 1 : 0 });
  }

  /** A payment that runs may end before the member has answered. */
  private async mayCancel(): Promise<boolean> {
    const { alerts } = this.needs;
    const answer = alerts.ask({
      message: '您的支付尚未完成，是否取消？',
      buttons: [{ text: '取消', style: 'cancel' }, { text: '确认' }],
    });
    // The question just asked is the last in the queue. It is kept so that showEnd can answer 0,
    // just as the 取消 button would.
    const question = alerts.queue.at(-1);
    this.stay = () => question?.answer(0);
    return (await answer) === 1;
  }
}
