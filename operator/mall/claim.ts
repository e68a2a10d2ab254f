import { slice, type State } from '../kernel/state';
import type { Goods } from './goods';
import { showcase } from './showcase';

/** Who has had their free piece. */
export const claims = slice(() => new Set<number>());

/** What the lists of free goods show. */
export const isFree = ({ id }: Goods): boolean => [showcase.free, 1028, 1165].includes(id);

/** Card holders get one piece for its freight alone. */
export const mayClaim = (state: State, memberId: number, goods: Goods): boolean =>
  isFree(goods) && (state.members.byId(memberId)?.rank ?? 0) > 0 && !state.get(claims).has(memberId);
