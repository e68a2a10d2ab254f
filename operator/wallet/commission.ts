import { cents } from '../../src/core/util/money';
import type { State } from '../kernel/state';
import type { Order } from '../pay/orders';
import { levelName } from '../people/levels';
import { accountOf, type Income } from './account';

/** Of what a friend pays, in percent. */
const shares: Record<Income['kind'], number> = { goods: 5, card: 20, hotel: 3, tour: 3 };

/** Tells the inviter's account of a paid order. The money waits there, and goes again if the order comes to nothing. */
export function payCommission(state: State, order: Order, kind: Income['kind'], isOff?: () => boolean): void {
  const buyer = state.members.byId(order.memberId);
  const inviter = state.members.byId(buyer?.parentId ?? 0);
  const amount = Math.round((cents(order.amount) * shares[kind]) / 100);
  if (!buyer || !inviter || amount === 0) return;
  const { incomes } = accountOf(state, inviter);
  incomes.unshift({
    id: Math.max(0, ...incomes.map(({ id }) => id)) + 1,
    name: buyer.nickName,
    avatar: buyer.avatar,
    level: levelName(buyer.rank),
    depth: 1,
    kind,
    product: order.title,
    amount,
    at: state.clock.now(),
    state: 'held',
    isOff,
  });
}
