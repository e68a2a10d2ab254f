/*
 * Gives the seeded member a history of mall orders in every phase and offers the lookups that make
 * sure it is there. The table describes each order by phase, age and goods; the slice turns these
 * into real orders through the same line, total and freight functions that it imports from the
 * mall. `ordersOf` and `findOrder` touch the slice before they search.
 */
import { slice, type State } from '../kernel/state';
import { seedSales } from '../activities/seeds';
import { freightOf } from '../mall/availability';
import { cents } from '../mall/goods';
import { showcase } from '../mall/showcase';
import type { Order } from '../pay/orders';
import { homeAddress } from './addresses';
import { orderLine, totalOf, type Item } from './checkout';
import { mallOrder, type MallOrder, type Phase } from './mallOrder';

interface Seed {
  phase: Phase;
  daysAgo: number;
  items: Item[];
  type?: MallOrder['type'];
}

/**
 * A goods' first SKU: 1131 becomes 113101.
 */
const one = (goodsId: number, number = 1): Item => ({ skuId: goodsId * 100 + 1, number });

/**
 * The mapped block spreads twelve completed orders five days apart, from 9 to 64 days ago.
 */
const seeds: Seed[] = [
  { phase: 'unpaid', daysAgo: 0, items: [one(showcase.mug, 2)] },
  { phase: 'paid', daysAgo: 1, items: [one(1131), one(1106)] },
  { phase: 'shipped', daysAgo: 3, items: [one(1047)] },
  { phase: 'shipped', daysAgo: 4, items: [one(showcase.onlyAtOnce, 2)], type: 6 },
  { phase: 'cancelled', daysAgo: 6, items: [one(1081)] },
  ...[1152, 1157, 1001, 1026, 1071, 1111, 1126, 1172, 1182, 1192, 1197, 1061].map((goodsId, index): Seed => ({
    phase: 'completed',
    daysAgo: 9 + index * 5,
    items: [one(goodsId)],
  })),
  { phase: 'unpaid', daysAgo: 0, items: [one(1092)], type: 3 },
  { phase: 'shipped', daysAgo: 2, items: [one(1102), one(1032)], type: 3 },
  { phase: 'completed', daysAgo: 12, items: [one(1007)], type: 3 },
  { phase: 'paid', daysAgo: 1, items: [one(1122)], type: 4 },
  { phase: 'completed', daysAgo: 20, items: [one(1142)], type: 4 },
];

/** The card holder has bought before. Made on first use, like all seeds. */
const seeded = slice((state) => {
  const memberId = 10_001;
  const hour = 3_600_000;
  for (const { phase, daysAgo, items, type = 1 } of seeds) {
    const lines = items.map((item) => orderLine(state, item));
    const total = totalOf(lines);
    const freight = freightOf(total);
    // The extra half hour puts even an order of 0 days ago in the past, thirty minutes back.
    const createdAt = state.clock.now() - daysAgo * 24 * hour - hour / 2;
    const paid = phase !== 'unpaid' && phase !== 'cancelled';
    const sent = phase === 'shipped' || phase === 'completed';
    // Giving `paidAt` marks the order as paid without running the kind's `paid` hook, so no
    // commission or gift card follows. `shipsAt` has to be set here for the same reason; left
    // undefined, a paid order stays in the paid phase until it is shipped by hand.
    const order = state.orders.create(mallOrder, {
      title: lines[0]!.name,
      amount: cents(total + freight),
      memberId,
      createdAt,
      paidAt: paid ? createdAt + 60_000 : undefined,
      detail: {
        type,
        lines,
        address: { ...homeAddress },
        total,
        freight,
        shipsAt: sent ? createdAt + 5 * hour : undefined,
        received: phase === 'completed',
      },
    });
    // `create` makes every order open, so closing is a step of its own.
    order.closed = phase === 'cancelled';
  }
  seedSales(state, memberId);
  return true;
});

export function ordersOf(state: State, memberId: number): Order<MallOrder>[] {
  // Called for its effect alone; the value is of no use.
  state.get(seeded);
  return state.orders.of(mallOrder, memberId);
}

export function findOrder(state: State, number: string, memberId: number): Order<MallOrder> {
  state.get(seeded);
  return state.orders.get(mallOrder, number, memberId);
}
