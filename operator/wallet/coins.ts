import { Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';
import { pastSignIns } from '../member/pastSignIns';
import type { Member } from '../people/member';
import { demo } from '../people/seeds';

/** Coins that came, were spent, or ran out. */
export interface CoinMove {
  content: string;
  at: number;
  kind: 'earned' | 'spent' | 'expired';
  number: number;
}

const ledgers = slice(() => new Map<number, CoinMove[]>());

const recent: [string, CoinMove['kind'], number, number][] = [
  ['购物返还 栖木 手绘陶瓷马克杯 带盖带勺 情侣对杯礼盒装', 'earned', 30, 0],
  ['西湖与乌镇两日慢游 抵扣', 'spent', 200, 3],
  ['过期', 'expired', 40, 5],
  ['下级会员消费返还', 'earned', 18, 6],
];

/** The moves of the past, so that they add up to what the member has. */
function seedMoves(state: State, member: Member): CoinMove[] {
  if (member.coins <= 0) return [];
  const move = ([content, kind, number, day]: (typeof recent)[number], index: number): CoinMove => ({
    content,
    kind,
    number,
    at: Math.min(state.clock.moment(-day, 8 + (index % 12), 2).getTime(), state.clock.now() - index * 60_000),
  });
  const bought =
    member.coins < 500
      ? []
      : [0, 10, 20, 30].flatMap((day) => recent.map(([name, kind, number, ago]) => move([name, kind, number, day + ago], ago)));
  const signedIn = member.id === demo.cardHolder.id ? pastSignIns : [];
  const moves = [...bought, ...signedIn.map(([ago, number]) => move(['每日签到', 'earned', number, ago], 0))];
  moves.sort((one, other) => other.at - one.at);
  const left = moves.reduce((sum, { kind, number }) => sum + (kind === 'earned' ? -number : number), member.coins);
  return [...moves, move(member.isCard ? ['购买精英卡 赠送', 'earned', left, 60] : ['新人礼', 'earned', left, 60], 0)];
}

export function coinMoves(state: State, member: Member): CoinMove[] {
  const known = state.get(ledgers).get(member.id);
  if (known) return known;
  const moves = seedMoves(state, member);
  state.get(ledgers).set(member.id, moves);
  return moves;
}

/** The one way to change what a member has, so that the ledger knows: more than 0 comes, less goes. */
export function moveCoins(state: State, member: Member, number: number, content: string): void {
  if (member.coins + number < 0) throw new Refusal('Dovi币不足');
  const moves = coinMoves(state, member);
  moves.unshift({ content, at: state.clock.now(), kind: number < 0 ? 'spent' : 'earned', number: Math.abs(number) });
  member.coins += number;
}

/** A fifth runs out within the month. */
export const expiringCoins = (member: Member) => Math.floor(member.coins / 5);
