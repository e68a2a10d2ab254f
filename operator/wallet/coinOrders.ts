import { slice, type State } from '../kernel/state';
import type { Order, OrderKind } from '../pay/orders';
import { demo } from '../people/seeds';
import { moveCoins } from './coins';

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

const seeds = slice((state) => {
  for (let index = 13; index >= 0; index--) {
    const time = state.clock.moment(-2 - index * 9, 15, 20 + index).getTime();
    createCoinOrder(state, demo.cardHolder.id, [100, 200, 50, 500][index % 4]!, time, index === 0 ? undefined : time + 60_000);
  }
  return true;
});

export function coinOrdersOf(state: State, memberId: number): Order<{ coins: number }>[] {
  state.get(seeds);
  return state.orders.of(coinOrder, memberId);
}
