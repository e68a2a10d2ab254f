/*
 * Sells coins through the common orders: createCoinOrder makes the order, and the paid step of
 * coinOrder puts the coins into the member's ledger. Reading goes through coinOrdersOf, which
 * first makes sure that the demo card holder's past orders exist.
 */
import { slice, type State } from '../kernel/state';
import type { Order, OrderKind } from '../pay/orders';
import { demo } from '../people/seeds';
import { moveCoins, pastPurchases } from './coins';

export const coinOrder: OrderKind<{ coins: number }> = {
  name: 'coins',
  paid({ memberId, detail }, state) {
    const member = state.members.byId(memberId);
    if (member) moveCoins(state, member, detail.coins, '购买Dovi币');
  },
};

export function createCoinOrder(state: State, memberId: number, coins: number, createdAt?: number, paidAt?: number) {
  const title = `购买${coins}Dovi币`;
  return state.orders.create(coinOrder, { title, amount: coins / 2, memberId, detail: { coins }, createdAt, paidAt });
}

/**
 * A slice used to run once per state: reading it creates the orders, and the value itself means
 * nothing.
 */
const seeds = slice((state) => {
  const time = (daysAgo: number) => state.clock.moment(-daysAgo, 8, 1).getTime();
  // pastPurchases starts with the latest, so a reversed copy creates the oldest order first and
  // leaves the shared list as it was.
  for (const [daysAgo, coins] of [...pastPurchases].reverse())
    createCoinOrder(state, demo.cardHolder.id, coins, time(daysAgo), time(daysAgo) + 60_000);
  createCoinOrder(state, demo.cardHolder.id, 100, time(2));
  return true;
});

export function coinOrdersOf(state: State, memberId: number): Order<{ coins: number }>[] {
  state.get(seeds);
  return state.orders.of(coinOrder, memberId);
}
