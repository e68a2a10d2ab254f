import { PurchaseNotes, type PurchaseNote } from '../../core/session/PurchaseNotes';
import { isOk, messageOf, type Outcome } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { cents } from '../../core/util/money';
import type { Json } from '../../core/util/read';
import type { OrderToPay } from './OrderToPay';

export type KeeperNeeds = Pick<ScreenContext, 'alerts' | 'appStore' | 'HUD' | 'life' | 'purchases'>;

export type KnownOrder = {
  orderSn: string;
  state: 'unpaid' | 'paid' | 'closed';
  amount: string;
  /** A text for each line, which names goods and pieces but no price. */
  goods: readonly string[];
};

/** How one kind of order is found and made. */
export type Cashier = {
  kind: string;
  /** The member's newest orders in every state, unless they were finished long ago; undefined without an answer. */
  recent: () => Promise<readonly KnownOrder[] | undefined>;
  read: (orderSn: string) => Promise<KnownOrder | undefined>;
  readOrderSn: (reply: Json) => string;
  /** How it names an amount that is not in yuan. */
  inWords?: (amount: string) => string;
  /** Nobody wants two of these within the hour. */
  isSingle?: boolean;
};

export type Wish = {
  goods: readonly string[];
  /** What the page says that it costs; empty where it says nothing. */
  amount: string;
  /** What else makes it another order, such as the address. */
  details?: string;
  create: () => Promise<Outcome>;
};

const same = (a: readonly string[], b: readonly string[]) => String([...a].sort()) === String([...b].sort());

/**
 * One purchase, one order. Who tries again, from whatever page, after a lost answer or a restart, comes
 * to the order that there is; another one is made only on purpose.
 */
export class OrderKeeper {
  /** What this page has sold, it does not sell again. */
  private readonly handedOut = new Set<string>();

  constructor(
    private readonly needs: KeeperNeeds,
    private readonly cashier: Cashier,
  ) {}

  get hasOrder(): boolean {
    return this.handedOut.size > 0;
  }

  /** Undefined when there is nothing to pay; the member knows why. */
  async order(wish: Wish): Promise<OrderToPay | undefined> {
    const { appStore, life, purchases } = this.needs;
    const purchase = PurchaseNotes.nameOf(appStore.id, this.cashier.kind, [...wish.goods].sort());
    const order = await purchases.inTurn(purchase, async () => {
      const note = await purchases.find(purchase);
      const isOver = note && note.paidAt > 0 && !this.isSold(note);
      return note && !isOver ? this.goOn(note, wish) : this.create(purchase, wish);
    });
    if (order) this.handedOut.add(order.orderSn);
    return life.inFront() ? order : undefined;
  }

  private isSold(note: PurchaseNote): boolean {
    return this.handedOut.has(note.orderSn) || (this.cashier.isSingle === true && this.needs.purchases.isFresh(note));
  }

  private async goOn(note: PurchaseNote, wish: Wish): Promise<OrderToPay | undefined> {
    const { purchase, orderSn, paidAt } = note;
    const { purchases } = this.needs;
    if (paidAt) return { orderSn, isPaid: true };
    const order = orderSn ? await this.cashier.read(orderSn) : await this.findLost(wish);
    if (!order) return order === null ? this.create(purchase, wish) : this.notKnown();
    if (order.state === 'closed') return this.create(purchase, wish);

    const wasPaidHere = await purchases.wasPaid(order.orderSn);
    const isPaid = wasPaidHere || order.state === 'paid';
    const mayGoOn = isPaid || (!note.isRefused && isAgreed(note, order, wish));
    // One that only looks the same may go to another address.
    const isMeant = wasPaidHere || (orderSn !== '' && mayGoOn);
    const answer = isMeant ? 'this' : await this.ask(order, isPaid);
    if (answer === 'another') return this.create(purchase, wish);
    if (answer === undefined) return undefined;
    await purchases.made(purchase, detailsOf(wish, order), order.orderSn);
    if (isPaid) await purchases.paid(order.orderSn);
    return { orderSn: order.orderSn, isPaid };
  }

  /** The answer to the creation never came; null when the order was not made. */
  private async findLost({ goods }: Wish): Promise<KnownOrder | null | undefined> {
    const orders = await this.cashier.recent();
    return orders && (orders.find((order) => order.state !== 'closed' && same(order.goods, goods)) ?? null);
  }

  private async create(purchase: string, wish: Wish): Promise<OrderToPay | undefined> {
    const { HUD, life, purchases } = this.needs;
    if (!life.inFront()) return undefined;
    const details = detailsOf(wish);
    await purchases.begin(purchase, details);
    const outcome = await wish.create();
    if (outcome.kind === 'none') return undefined;
    if (!isOk(outcome)) {
      await purchases.drop(purchase);
      HUD.show(messageOf(outcome) || '支付失败');
      return undefined;
    }
    const orderSn = this.cashier.readOrderSn(outcome.reply);
    if (!orderSn) {
      HUD.show('获取订单编号失败');
      return undefined;
    }
    await purchases.made(purchase, details, orderSn);
    const order = await this.cashier.read(orderSn);
    if (!order) return this.notKnown();
    if (!isAsShown(order, wish)) {
      if (!(await this.mayCost(order, wish))) return undefined;
      await purchases.made(purchase, detailsOf(wish, order), orderSn);
    }
    return { orderSn, prepared: outcome.reply };
  }

  private notKnown(): undefined {
    this.needs.HUD.show('暂时无法查询订单，请稍后再试', 1.5);
  }

  /** Neither is the way out of the back key, which would then order or lead away. */
  private async ask({ amount }: KnownOrder, isPaid: boolean): Promise<'this' | 'another' | undefined> {
    const { alerts, life } = this.needs;
    if (!life.inFront()) return undefined;
    const sum = this.cashier.inWords?.(amount) ?? `￥${amount}`;
    const answer = await alerts.ask({
      title: '订单可能已提交',
      message: `您有一笔相同商品的订单，${isPaid ? '已支付' : '待支付'}${sum}。`,
      buttons: [{ text: '重新下单', style: 'destructive' }, { text: isPaid ? '查看订单' : '支付该订单' }],
    });
    return answer === 1 ? 'this' : answer === 0 ? 'another' : undefined;
  }

  private async mayCost({ amount }: KnownOrder, wish: Wish): Promise<boolean> {
    const { alerts, life } = this.needs;
    if (!life.inFront()) return false;
    const answer = await alerts.ask({
      title: '订单金额有变化',
      message: `页面显示￥${wish.amount}，订单应付￥${amount}。`,
      buttons: [{ text: '暂不支付', style: 'cancel' }, { text: '继续支付' }],
    });
    return answer === 1;
  }
}

const isAsShown = (order: KnownOrder, { amount }: Wish) => !amount || !order.amount || cents(order.amount) === cents(amount);

/** With an order, whose amount the member has agreed to. */
const detailsOf = ({ details = '', amount }: Wish, order?: KnownOrder) =>
  order ? PurchaseNotes.nameOf(details, amount, order.amount) : PurchaseNotes.nameOf(details);

const isAgreed = (note: PurchaseNote, order: KnownOrder, wish: Wish) =>
  note.details === detailsOf(wish, order) || (note.details === detailsOf(wish) && isAsShown(order, wish));
