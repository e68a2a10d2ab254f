import type { PayResult } from '../../components/pay/PayResultView';
import { apiFromNow } from '../../core/request/quietly';
import { isOk, messageOf } from '../../core/request/reply';
import { retryCutOff } from '../../core/screen/retryCutOff';
import type { Latest } from '../../core/screen/ScreenLife';
import { onMemberChange } from '../../core/screen/onMemberChange';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecord } from '../../core/util/read';
import { MallOrderState } from '../../orders/shared/mallOrderState';
import { askTourOrder, stateOf } from '../../travel-booking/shared/tourOrders';
import { MallPayment } from '../shared/MallPayment';
import { askOrder, readOrder, type OrderPayment } from '../shared/orderLookup';

type Needs = Pick<ScreenContext, 'api' | 'appStore' | 'events' | 'HUD' | 'life' | 'navigator' | 'purchases' | 'requireLogin'>;
type Params = { orderSn: string; openType: number; payStatus: number; isHotel?: boolean };

const tourOrder = 2;
const cardOrder = 3;

/**
 * Where every payment ends. The order itself tells how it went, and is read again whenever the member
 * may have paid elsewhere: in the browser, in WeChat, on a screen above this one.
 */
export class PayStatusModel {
  result: PayResult = 'unknown';
  isRequesting = true;
  orderSn = '';
  money = '';
  orderTime = '';
  /** The mall has closed the order: it cannot be paid any more. */
  isClosed = false;
  readonly payment: MallPayment;
  /** What the payment itself said; it counts only where the mall does not know the order. */
  private reported = 0;
  /** Until the member looks at the app again, the payment may still be going on elsewhere. */
  private isAway = false;
  private readonly latest: Latest;

  constructor(
    private readonly needs: Needs,
    private readonly params: Params,
  ) {
    makeModel(this);
    this.orderSn = params.orderSn;
    this.reported = params.payStatus;
    this.isAway = needs.purchases.isBeingPaid(params.orderSn);
    this.latest = needs.life.latest();
    this.payment = new MallPayment(needs, {
      form: 'repay',
      onLaunched: () => this.onLaunched(),
      onClosed: () => {
        // The mall itself does not know the orders of cards.
        this.isClosed = params.openType !== cardOrder;
      },
    });
  }

  start(): void {
    const { life } = this.needs;
    life.onLook(this.readAgain);
    retryCutOff(life, this);
    onMemberChange(this.needs, this.forget);
    void this.load();
  }

  async load(): Promise<void> {
    this.isRequesting = true;
    const found = await this.latest(
      this.orderSn ? this.find() : Promise.resolve({ order: undefined, result: 'unknown' as const }),
    );
    if (!found) return;
    this.isRequesting = false;
    if (found.order) this.take(found.order);
    else if (this.result !== 'paid') this.result = found.result;
    if (this.result === 'paid') void this.needs.purchases.paid(this.orderSn);
  }

  /** Without a login, asking again would only lead back to it. */
  get isCutOff(): boolean {
    return this.result === 'unknown' && !this.isRequesting && this.needs.appStore.isLogin;
  }

  get isOver(): boolean {
    return this.result === 'paid' || this.isClosed;
  }

  /** The second button: pay again, home, or another look. */
  goOn(): void {
    if (this.isOver || !this.orderSn) this.goHome();
    else if (this.result === 'unpaid') this.payAgain();
    else if (this.needs.requireLogin()) this.readAgain();
  }

  openOrder(): void {
    if (!this.orderSn) return this.goHome();
    if (this.params.isHotel) return this.needs.navigator.push('hotelOrderDetail', { orderSn: this.orderSn });
    if (this.params.openType === tourOrder) return this.needs.navigator.push('travelOrderList', { type: 10 });
    if (this.params.openType === cardOrder) return this.needs.navigator.push('orderDetail', { orderId: this.orderSn });
    const { cancelled, paid, unpaid } = MallOrderState;
    const orderState = this.result === 'paid' ? paid : this.isClosed ? cancelled : unpaid;
    this.needs.navigator.push('shopOrderDetail', { orderSn: this.orderSn, orderState, isNew: true });
  }

  goHome(): void {
    this.needs.events.emit('switchNavBar_0');
    this.needs.navigator.backToShell();
  }

  private async find(): Promise<{ order?: OrderPayment; result: PayResult }> {
    const api = apiFromNow(this.needs.api);
    const outcome = await askOrder(api, this.orderSn);
    const order = readOrder(outcome);
    if (order) return { order, result: 'unknown' };
    if (this.params.openType === tourOrder) {
      const tour = await askTourOrder(api, this.orderSn);
      if (isOk(tour)) return { result: this.resultOf(stateOf(asRecord(tour.reply.data)) === 'paid') };
    }
    if (this.reported === 1) return { result: 'paid' };
    return { result: this.reported === 0 && outcome.kind === 'reply' ? 'unpaid' : 'unknown' };
  }

  /** Answers cross each other, and a paid order stays paid. */
  private take({ orderSn, money, orderTime, isPaid }: OrderPayment): void {
    this.orderSn = orderSn || this.orderSn;
    this.money = money;
    this.orderTime = orderTime;
    if (this.result === 'paid') return;
    this.result = this.resultOf(isPaid);
    if (isPaid) this.welcome();
  }

  /** Right after a payment the servers may not have heard of it yet. */
  private resultOf(isPaid: boolean): PayResult {
    return isPaid ? 'paid' : this.isAway || this.reported === 1 ? 'unknown' : 'unpaid';
  }

  /** A card or a gift pack makes a member of its buyer, and the whole app shows it. */
  private welcome(): void {
    const { appStore, events } = this.needs;
    this.payment.close();
    if (appStore.isMember) return;
    events.emit('setLogin', { isLogin: true, appStore });
    void appStore.refreshData();
  }

  /** Only the order's own member may see it. */
  private forget(): void {
    this.result = 'unknown';
    this.money = '';
    this.orderTime = '';
    void this.load();
  }

  /** Hotels and tours are paid from their own orders. */
  private payAgain(): void {
    const { openType, isHotel } = this.params;
    if (isHotel) this.openOrder();
    else if (openType === tourOrder) this.needs.navigator.push('travelOrderDetail', { orderSn: this.orderSn });
    else void this.repay();
  }

  private readAgain(): void {
    this.isAway = false;
    if (this.result !== 'paid') void this.load();
  }

  private repay(): Promise<void> {
    const { api, HUD, life } = this.needs;
    return this.payment.paying.run(async () => {
      const outcome = await askOrder(api, this.orderSn);
      const order = readOrder(outcome);
      if (!order) {
        HUD.show(messageOf(outcome));
        return;
      }
      this.take(order);
      if (this.result === 'unpaid' && life.inFront()) this.payment.offer(order.money, this.orderSn);
    });
  }

  private onLaunched(): void {
    this.reported = NaN;
    this.isAway = this.needs.purchases.isBeingPaid(this.orderSn);
    this.result = 'unknown';
    void this.load();
  }
}
