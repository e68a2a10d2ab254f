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
  /** A text for each line, which names goods and pieces, or who travels and when, but no price. */
  goods: readonly string[];
};

/** How one kind of order is found, made and shown. */
export type Cashier = {
  kind: string;
  /** The member's newest orders in every state, unless they were finished long ago; undefined without an answer. */
  recent: () => Promise<readonly KnownOrder[] | undefined>;
  read: (orderSn: string) => Promise<KnownOrder | undefined>;
  readOrderSn: (reply: Json) => string;
  /** Opens the order's own page, which shows it whole and takes its payment. */
  show: (order: Earlier) => void;
  /** How it names an amount that is not in yuan. */
  inWords?: (amount: string) => string;
  /** Nobody wants two of these within the hour. */
  isSingle?: boolean;
};

export type Wish = {
  goods: readonly string[];
  /** What makes it another purchase although orders do not tell it, such as the size or the plan. */
  variant?: string;
  /** What the page says that it costs; empty where it says nothing. */
  amount: string;
  /** What else it is ordered with, such as the address. */
  details?: string;
  create: () => Promise<Outcome>;
};

type Earlier = Pick<KnownOrder, 'orderSn' | 'state' | 'amount'>;

/** How an earlier order compares with what is wanted now. */
const likenesses = {
  same: { title: '您已提交过订单', what: '内容相同', more: '' },
  /** Made with another address, coupon, phone or price. */
  similar: { title: '您已提交过类似订单', what: '类似', more: '，部分信息与本次不同' },
  /** Found after a lost answer: orders do not tell all that they were made with. */
  maybe: { title: '订单可能已提交', what: '类似', more: '，可能是上次提交的' },
};

const same = (a: readonly string[], b: readonly string[]) => String([...a].sort()) === String([...b].sort());

/**
 * One purchase, one order. Who tries again after a lost answer, from another page or after a restart is
 * asked about the order that there is, and sees it on its own page:
 *
 * | the earlier order        | on the page that made it | anywhere else                   |
 * | ------------------------ | ------------------------ | ------------------------------- |
 * | none, or closed          | a new one                | a new one                       |
 * | unpaid, and as the form  | is paid                  | the member is asked             |
 * | unpaid, but changed      | the member is asked      | the member is asked             |
 * | paid                     | the member is asked      | asked, unless they know already |
 *
 * The page that lost the answer counts as "anywhere else". What nobody wants twice (`isSingle`) is paid wherever it
 * is as the form, and shown without a question once it is paid.
 */
export class OrderKeeper {
  /** What this page has sold, it does not sell again unasked. */
  private readonly soldHere = new Set<string>();

  constructor(
    private readonly needs: KeeperNeeds,
    private readonly cashier: Cashier,
  ) {}

  get hasOrder(): boolean {
    return this.soldHere.size > 0;
  }

  /** An order that is just as the form says. Undefined when there is none to pay here; the member knows why. */
  async order(wish: Wish): Promise<OrderToPay | undefined> {
    const { appStore, life, purchases } = this.needs;
    const { goods, variant } = wish;
    const purchase = PurchaseNotes.nameOf(appStore.id, this.cashier.kind, [...goods].sort(), ...(variant ? [variant] : []));
    const order = await purchases.inTurn(purchase, async () => {
      const note = await purchases.find(purchase);
      return note && !this.isOver(note) ? this.goOn(note, wish) : this.create(purchase, wish);
    });
    return life.inFront() ? order : undefined;
  }

  /** The member has seen that it was paid, and wants the same again. */
  private isOver(note: PurchaseNote): boolean {
    const isJustBought = this.cashier.isSingle === true && this.needs.purchases.isFresh(note);
    return note.paidAt > 0 && !isJustBought && !this.soldHere.has(note.orderSn);
  }

  private async goOn(note: PurchaseNote, wish: Wish): Promise<OrderToPay | undefined> {
    const { purchases } = this.needs;
    const { orderSn, purchase } = note;
    const known = orderSn ? await this.cashier.read(orderSn) : await this.findLost(purchase, wish);
    if (known === null || known?.state === 'closed') return this.create(purchase, wish);
    if (!known && !orderSn) return this.notKnown();

    const order: Earlier = known ?? { orderSn, state: 'unpaid', amount: '' };
    // One that only looks the same may go to another address, so it never counts as made with these details.
    if (!orderSn) await purchases.made(purchase, '', order.orderSn);
    const isPaid = order.state === 'paid' || (await purchases.wasPaid(order.orderSn));
    const hasPrice = isAsShown(order, wish);
    const isSame = hasPrice && note.details === detailsOf(wish);
    const isMeant = this.cashier.isSingle ? hasPrice : isSame && this.soldHere.has(order.orderSn);
    if (!isPaid && isMeant && !note.isRefused) return { orderSn: order.orderSn };
    const likeness = !orderSn || !note.details ? 'maybe' : isSame ? 'same' : 'similar';
    return this.offer({ ...order, state: isPaid ? 'paid' : 'unpaid' }, likeness, () => this.create(purchase, wish));
  }

  /** The answer to the creation never came; null when the order was not made. */
  private async findLost(purchase: string, { goods }: Wish): Promise<KnownOrder | null | undefined> {
    const orders = await this.cashier.recent();
    const others = await this.needs.purchases.ordersBut(purchase);
    const isLost = ({ goods: ordered, orderSn, state }: KnownOrder) =>
      state !== 'closed' && same(ordered, goods) && !others.has(orderSn);
    return orders && (orders.find(isLost) ?? null);
  }

  private async create(purchase: string, wish: Wish): Promise<OrderToPay | undefined> {
    const { HUD, life, purchases } = this.needs;
    if (!life.inFront()) return undefined;
    const details = detailsOf(wish);
    await purchases.begin(purchase, details);
    const outcome = await wish.create();
    if (outcome.kind === 'none') {
      HUD.show(messageOf(outcome));
      return undefined;
    }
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
    this.soldHere.add(orderSn);
    // It was made: that it cannot be compared now is no reason to keep the member from paying.
    const order = await this.cashier.read(orderSn);
    return order && !isAsShown(order, wish) ? this.tellPrice(order, wish) : { orderSn, prepared: outcome.reply };
  }

  private notKnown(): undefined {
    this.needs.HUD.show('暂时无法查询订单，请稍后再试', 1.5);
  }

  /** The back key answers neither: nothing is ordered, and the page stays as it is. */
  private async offer(
    order: Earlier,
    likeness: keyof typeof likenesses,
    orderAnew: () => Promise<OrderToPay | undefined>,
  ): Promise<OrderToPay | undefined> {
    const { amount } = order;
    const isPaid = order.state === 'paid';
    if (isPaid && this.cashier.isSingle) {
      this.needs.HUD.show('该订单已支付，无需重复支付', 1.5);
      return this.show(order);
    }
    const sum = amount && (this.cashier.inWords?.(amount) ?? `￥${amount}`);
    const { title, what, more } = likenesses[likeness];
    const answer = await this.ask({
      title,
      message: `您有一笔${what}的订单，${isPaid ? '已支付' : '待支付'}${sum}${more}。`,
      buttons: [{ text: '重新下单', style: 'destructive' }, { text: isPaid ? '查看订单' : '支付该订单' }],
    });
    return answer === 0 ? orderAnew() : answer === 1 ? this.show(order) : undefined;
  }

  private async tellPrice(order: KnownOrder, wish: Wish): Promise<undefined> {
    const answer = await this.ask({
      title: '订单金额有变化',
      message: `页面显示￥${wish.amount}，订单应付￥${order.amount}。`,
      buttons: [{ text: '暂不支付', style: 'cancel' }, { text: '查看订单' }],
    });
    return answer === 1 ? this.show(order) : undefined;
  }

  private async ask(question: Parameters<KeeperNeeds['alerts']['ask']>[0]): Promise<number | undefined> {
    const { alerts, life } = this.needs;
    return life.inFront() ? alerts.ask(question) : undefined;
  }

  private async show(order: Earlier): Promise<undefined> {
    this.soldHere.add(order.orderSn);
    if (order.state === 'paid') await this.needs.purchases.paid(order.orderSn);
    if (this.needs.life.inFront()) this.cashier.show(order);
  }
}

const isAsShown = (order: Pick<KnownOrder, 'amount'>, { amount }: Wish) =>
  !amount || !order.amount || cents(order.amount) === cents(amount);

const detailsOf = ({ details = '' }: Wish) => PurchaseNotes.nameOf(details);
