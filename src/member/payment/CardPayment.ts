import { NativePayWay, payNatively } from '../../components/pay/payNatively';
import { requireWeChat } from '../../components/pay/requireWeChat';
import { BaseUrl } from '../../core/api/hosts';
import { PayOrder } from '../../core/api/mainPaths';
import { PAY_KEY } from '../../core/env/editions';
import { isOk, messageOf, type Outcome } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, type Json } from '../../core/util/read';
import { askCardOrder, readCardOrder } from '../orders/cardOrder';

export type PaymentNeeds = Pick<ScreenContext, 'alerts' | 'api' | 'appStore' | 'events' | 'HUD' | 'life' | 'records'>;

/** Undefined when it did not come to a payment; the member has been told why. */
type Paid = boolean | undefined;

/** Has a request for a payment prepared, given how the server calls the chosen way. */
type Prepare = (payType: number) => Promise<Outcome>;

/** How long a payment may take to reach the server, at the most. */
export const settlingTime = 3_600_000;
const paidOrder = 'paidCardOrder';

/** The pay step of the card screens, from the tap to what became of the order. */
export class CardPayment {
  currentPayWay: NativePayWay = NativePayWay.weChat;
  isRequesting = false;
  private readonly paying = new Latch();

  constructor(private readonly needs: PaymentNeeds) {
    makeModel(this);
  }

  get busy(): boolean {
    return this.paying.busy;
  }

  changePayWay(way: NativePayWay): void {
    this.currentPayWay = way;
  }

  /** One tap at a time. Nothing is sent for a payment that this phone can't make. */
  run(pay: () => Promise<void>): Promise<void> {
    return this.paying.run(async () => {
      if (this.currentPayWay === NativePayWay.weChat && !(await requireWeChat(this.needs.alerts))) return;
      await pay();
    });
  }

  /** Whether the order was paid on this phone a while ago: the server may book that later. */
  async wasPaid(orderNo: string): Promise<boolean> {
    return orderNo !== '' && (await this.needs.records.load(paidOrder)) === orderNo;
  }

  /** Pays an order that was made before, unless it has been paid since, here or elsewhere. */
  async repay(orderNo: string, onRefused?: () => void): Promise<Paid> {
    const { api } = this.needs;
    if (await this.wasPaid(orderNo)) return this.finish(orderNo, true);
    const order = await this.request(() => askCardOrder(api, orderNo));
    if (!order) return undefined;
    if (readCardOrder(order).isPaid) return this.finish(orderNo, true);
    return this.pay(
      async (payType) => {
        const outcome = await api.post(BaseUrl + PayOrder, { orderNo, payType }, { as: 'member' });
        if (outcome.kind === 'reply' && !isOk(outcome)) onRefused?.();
        return outcome;
      },
      () => orderNo,
    );
  }

  async pay(prepare: Prepare, orderNo: () => string): Promise<Paid> {
    const way = this.currentPayWay;
    const reply = await this.request(() => prepare(way === NativePayWay.weChat ? PAY_KEY : way));
    if (!reply) return undefined;
    const outcome = await payNatively(way, asRecord(reply.pay).getwayBody);
    if (outcome === 'paid' || outcome === 'cancelled') return this.finish(orderNo(), outcome === 'paid');
    // The pay app is not sure; the order knows.
    const order = await this.wait(() => askCardOrder(this.needs.api, orderNo()));
    return this.finish(orderNo(), isOk(order) && readCardOrder(order.reply).isPaid);
  }

  /** Who has paid is a card holder now, even if this screen was closed on the way. */
  private finish(orderNo: string, paid: boolean): boolean {
    const { appStore, events, records } = this.needs;
    if (!paid) return false;
    records.save(paidOrder, orderNo, settlingTime).catch(() => undefined);
    if (appStore.isLogin) {
      events.emit('setLogin', { isLogin: true, appStore });
      void appStore.refreshData();
    }
    return true;
  }

  /** The reply, if it says yes and the member is still here to pay. */
  private async request(ask: () => Promise<Outcome>): Promise<Json | undefined> {
    const { HUD, life } = this.needs;
    const outcome = await this.wait(ask);
    if (!life.inFront()) return undefined;
    if (isOk(outcome)) return outcome.reply;
    if (outcome.kind !== 'none') HUD.show(messageOf(outcome) || '支付失败');
    return undefined;
  }

  private async wait(ask: () => Promise<Outcome>): Promise<Outcome> {
    this.isRequesting = true;
    const outcome = await ask();
    this.isRequesting = false;
    return outcome;
  }
}
