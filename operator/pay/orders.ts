import { Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';

/**
 * A sort of order. Each part of the app declares its own:
 *   const cardOrder: OrderKind<CardDetail> = { name: 'card', paid(order, state) { ... } };
 */
export interface OrderKind<D> {
  name: string;
  /** What a payment changes besides the order. */
  paid?(order: Order<D>, state: State): void;
}

export interface Order<D = unknown> {
  number: string;
  kind: OrderKind<D>;
  /** Shown on the pay page. */
  title: string;
  /** In yuan. */
  amount: number;
  memberId: number;
  paid: boolean;
  /** A closed order can't be paid any more. */
  closed: boolean;
  createdAt: number;
  paidAt?: number;
  detail: D;
}

interface NewOrder<D> {
  title: string;
  amount: number;
  memberId: number;
  detail: D;
  /** For seeds: an own number, an earlier time, an order already paid. */
  number?: string;
  createdAt?: number;
  paidAt?: number;
}

/** The orders of every kind, so that one payment and one lookup know them all. */
export class Orders {
  private list: Order[] = [];

  constructor(private state: State) {}

  create<D>(kind: OrderKind<D>, fields: NewOrder<D>): Order<D> {
    const createdAt = fields.createdAt ?? this.state.clock.now();
    const order: Order<D> = {
      ...fields,
      number: fields.number ?? this.nextNumber(createdAt),
      kind,
      paid: fields.paidAt !== undefined,
      closed: false,
      createdAt,
    };
    this.list.unshift(order as Order);
    return order;
  }

  find(number: string): Order | undefined {
    return this.list.find((order) => order.number === number);
  }

  /** Everybody's orders of a kind. */
  all<D>(kind: OrderKind<D>): Order<D>[] {
    return this.list.filter((order) => order.kind === kind) as Order<D>[];
  }

  /** One member's orders of a kind, the newest first. */
  of<D>(kind: OrderKind<D>, memberId: number): Order<D>[] {
    const own = this.all(kind).filter((order) => order.memberId === memberId);
    return own.sort((a, b) => b.createdAt - a.createdAt);
  }

  /** What a member has paid, whatever it was, from a moment on. */
  paidSince(time: number, memberId: number): Order[] {
    return this.list.filter((order) => order.memberId === memberId && order.paid && (order.paidAt ?? 0) >= time);
  }

  /** One member's order of a kind; anybody else's is refused like a missing one. */
  get<D>(kind: OrderKind<D>, number: string, memberId: number): Order<D> {
    const order = this.of(kind, memberId).find((one) => one.number === number);
    if (!order) throw new Refusal('订单不存在');
    return order;
  }

  /** An order that still may be paid. Pay requests check it before they name a pay page. */
  payable(number: string): Order {
    const order = this.find(number);
    if (!order) throw new Refusal('订单不存在');
    if (order.paid) throw new Refusal('订单已支付，请勿重复支付');
    if (order.closed) throw new Refusal('订单已关闭');
    return order;
  }

  /** What the payment provider reports: the order is paid, once. */
  pay(number: string): Order {
    const order = this.payable(number);
    order.paid = true;
    order.paidAt = this.state.clock.now();
    order.kind.paid?.(order, this.state);
    return order;
  }

  /** For seeds: an order that was made like any other was made, and paid, earlier. Its number tells when. */
  moveBack<D>(order: Order<D>, by: number): void {
    order.createdAt -= by;
    if (order.paidAt) order.paidAt -= by;
    order.number = this.stamp(order.createdAt) + order.number.slice(-4);
  }

  private nextNumber(time: number): string {
    return `${this.stamp(time)}${String(this.list.length + 1).padStart(4, '0')}`;
  }

  private stamp(time: number): string {
    return this.state.clock.format(time).replace(/\D/g, '');
  }
}
