import { isOk, messageOf, type Outcome } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { PAY_KEY } from '../../core/env/editions';
import { PurchaseNotes } from '../../core/session/PurchaseNotes';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, type Json } from '../../core/util/read';
import type { OrderToPay } from './OrderToPay';
import { NativePayWay, payNatively, type PayOutcome } from './payNatively';
import { isWeChatInstalled } from '../../platform/wechat/wechat';
import { requireWeChat } from './requireWeChat';

export type NativePaymentNeeds = Pick<ScreenContext, 'alerts' | 'api' | 'appStore' | 'HUD' | 'life' | 'purchases'>;

/** What became of an order. `paidBefore` tells that nothing was paid now. */
export type PayEnd = { orderSn: string; outcome: PayOutcome; paidBefore: boolean };

type Settings = {
  /** Asks the server for the parameters of the payment. */
  prepare: (orderSn: string, way: NativePayWay) => Promise<Outcome>;
  /** Names what is paid where no order can be asked. */
  purchase?: () => string;
  /** The order itself, and whether it is paid. Only payments without an order have none. */
  ask?: (orderSn: string) => Promise<Outcome>;
  isPaid?: (order: Json) => boolean;
  /** Some servers settle an order that costs nothing while they prepare its payment. */
  isSettled?: (reply: Json) => boolean;
  /** Otherwise a toast tells why the server refused. */
  onRefused?: (message: string) => void;
  /** Also runs when the screen was left during the payment. */
  onEnd: (end: PayEnd) => unknown;
};

/** WeChat pays through the edition's own channel. */
export const channelOf = (way: NativePayWay): number => (way === NativePayWay.weChat ? PAY_KEY : way);

/**
 * Pays an order in WeChat or Alipay, from the tap to what became of it. An order that was paid before,
 * here or elsewhere, is never offered again.
 */
export class NativePayment {
  currentPayWay: NativePayWay = NativePayWay.weChat;
  /** Only pages that ask for it leave a missing WeChat out. */
  hasWeChat = true;
  /** The server is being asked. */
  isRequesting = false;
  private readonly paying = new Latch();

  constructor(
    private readonly needs: NativePaymentNeeds,
    private readonly settings: Settings,
  ) {
    makeModel(this);
  }

  get busy(): boolean {
    return this.paying.busy;
  }

  /** Without WeChat, Alipay is the way. */
  async findWeChat(): Promise<void> {
    this.hasWeChat = await isWeChatInstalled();
    if (!this.hasWeChat) this.currentPayWay = NativePayWay.alipay;
  }

  changePayWay(way: NativePayWay): void {
    this.currentPayWay = way;
  }

  /** The order to pay: its number, or the way to get one. Without WeChat, or without an order, nothing is paid. */
  pay(order: string | (() => Promise<OrderToPay | undefined>)): Promise<void> {
    return this.paying.run(async () => {
      const { alerts, life } = this.needs;
      if (this.currentPayWay === NativePayWay.weChat && !(await requireWeChat(alerts))) return;
      if (!(await this.mayPay())) return;
      const found = typeof order === 'string' ? { orderSn: order } : await this.wait(order);
      if (!found || !life.inFront()) return;
      const end = await this.payOrder(found);
      if (!end) return;
      if (end.outcome === 'paid') await this.needs.purchases.paid(end.orderSn);
      await this.settings.onEnd(end);
    });
  }

  private async payOrder({ orderSn, prepared }: OrderToPay): Promise<PayEnd | undefined> {
    const wasPaid = !prepared && (await this.wasPaid(orderSn));
    if (wasPaid === undefined) return undefined;
    if (wasPaid) return this.paidBefore(orderSn);

    const way = this.currentPayWay;
    const { isSettled, prepare } = this.settings;
    const reply = prepared ?? (await this.request(() => prepare(orderSn, way), orderSn));
    if (!reply) return undefined;
    if (isSettled?.(reply)) return { orderSn, outcome: 'paid', paidBefore: false };
    const body = asRecord(reply.pay).getwayBody ?? asRecord(reply.data).getwayBody;
    // Without an order, only this note knows of a payment whose end the app never hears of.
    const { doubt } = this;
    if (doubt) await this.needs.purchases.begin(doubt, '');
    const outcome = await payNatively(way, body);
    if (doubt && outcome !== 'unknown') await this.needs.purchases.drop(doubt);
    const isSure = outcome === 'paid' || outcome === 'cancelled';
    return { orderSn, outcome: isSure ? outcome : await this.outcomeOf(orderSn, outcome), paidBefore: false };
  }

  /** Undefined when the order could not be read: that is not "unpaid". */
  private async wasPaid(orderSn: string): Promise<boolean | undefined> {
    const { ask, isPaid } = this.settings;
    if (await this.needs.purchases.wasPaid(orderSn)) return true;
    if (!ask) return false;
    const order = await this.request(() => ask(orderSn));
    return order && (isPaid?.(order) ?? false);
  }

  private paidBefore(orderSn: string): PayEnd {
    this.needs.HUD.show('该订单已支付，无需重复支付', 1.5);
    return { orderSn, outcome: 'paid', paidBefore: true };
  }

  /** The pay app is not sure; the order knows. */
  private async outcomeOf(orderSn: string, outcome: PayOutcome): Promise<PayOutcome> {
    const { ask, isPaid } = this.settings;
    const order = ask && (await this.wait(() => ask(orderSn)));
    return order && isOk(order) && isPaid?.(order.reply) ? 'paid' : outcome;
  }

  private get doubt(): string | undefined {
    const { purchase } = this.settings;
    return purchase && PurchaseNotes.nameOf(this.needs.appStore.id, 'payment', purchase());
  }

  /** Whether it is known how the last payment for the same ended, or the member wants to pay all the same. */
  private async mayPay(): Promise<boolean> {
    const { doubt } = this;
    if (!doubt || !(await this.needs.purchases.find(doubt))) return true;
    const answer = await this.needs.alerts.ask({
      title: '上次支付结果待确认',
      message: '请先在微信或支付宝中查看是否已扣款，以免重复支付。',
      buttons: [{ text: '取消', style: 'cancel' }, { text: '继续支付' }],
    });
    return answer === 1;
  }

  /** The reply, if it says yes and the member is still here to pay. */
  private async request(ask: () => Promise<Outcome>, toPay = ''): Promise<Json | undefined> {
    const { HUD, life, purchases } = this.needs;
    const { isSettled, onRefused = HUD.show } = this.settings;
    const outcome = await this.wait(ask);
    const reply = outcome.kind === 'reply' ? outcome.reply : undefined;
    const isYes = reply !== undefined && (isOk(outcome) || (toPay !== '' && isSettled?.(reply) === true));
    if (reply && !isYes) await purchases.refused(toPay);
    if (!life.inFront()) return undefined;
    if (isYes) return reply;
    const why = messageOf(outcome) || (outcome.kind === 'none' ? '' : '支付失败');
    if (why) onRefused(why);
    return undefined;
  }

  private async wait<T>(ask: () => Promise<T>): Promise<T> {
    this.isRequesting = true;
    const answer = await ask();
    this.isRequesting = false;
    return answer;
  }
}
