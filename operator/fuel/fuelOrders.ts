/*
 * Keeps the fuel orders and tells their status, starting one demo member off with fourteen past
 * orders. Readers should come through fuelOrdersOf, which plants those seeds before it lists
 * anything.
 */
import { slice, type State } from '../kernel/state';
import type { Order, OrderKind } from '../pay/orders';
import { demo } from '../people/seeds';
import { grades } from './fuels';
import { stations } from './stations';

export interface FuelOrder {
  station: string;
  grade: string;
  litre: string;
  gun: number;
  refundAsked?: boolean;
}

export const fuelOrder: OrderKind<FuelOrder> = { name: 'fuel' };

const payable = 30 * 60_000;

/** 0 unpaid, 1 paid, 2 cancelled. Nobody waits at a pump for long, so an unpaid order soon ends. */
export function statusOf(order: Order<FuelOrder>, state: State): 0 | 1 | 2 {
  // Expiry is noticed only when somebody asks, and asking writes it into the order. At exactly 30
  // minutes the order is still open.
  if (!order.paid && state.clock.now() - order.createdAt > payable) order.closed = true;
  if (order.closed || order.detail.refundAsked) return 2;
  return order.paid ? 1 : 0;
}

/**
 * The value true is just a marker; the work is the orders created on the way. Orders 2, 7 and 12
 * get no paidAt and, being days old, read as cancelled.
 */
const seeds = slice((state) => {
  for (let index = 0; index < 14; index++) {
    const { name, grades: sold } = stations[(index * 5) % 18]!;
    const grade = sold[index % 2] ?? grades[0]!;
    const money = [300, 200, 260, 350][index % 4]!;
    const createdAt = state.clock.moment(-4 - index * 11, 8 + (index % 11), (index * 17) % 60).getTime();
    state.orders.create(fuelOrder, {
      title: `${name} ${grade.name}`,
      amount: Math.round(money * 92.5) / 100,
      memberId: demo.cardHolder.id,
      detail: { station: name, grade: grade.name, litre: (money / grade.price).toFixed(2), gun: grade.guns[0]! },
      createdAt,
      paidAt: index % 5 === 2 ? undefined : createdAt + 60_000,
    });
  }
  return true;
});

export function fuelOrdersOf(state: State, memberId: number): Order<FuelOrder>[] {
  state.get(seeds);
  return state.orders.of(fuelOrder, memberId);
}
