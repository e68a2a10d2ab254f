import { slice, type State } from '../kernel/state';
import type { Goods } from './goods';
import { showcase } from './showcase';

/** Who has had their free piece. */
export const claims = slice(() => new Set<number>());

/** Card holders get one piece for its freight alone. */
export const mayClaim = (state: State, memberId: number, goods: Goods): boolean =>
  goods.id === showcase.free && (state.members.byId(memberId)?.rank ?? 0) > 0 && !state.get(claims).has(memberId);
