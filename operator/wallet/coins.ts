import { Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';
import { pastSignIns } from '../member/pastSignIns';
import type { Member } from '../people/member';
import { demo, firstMembersJoined } from '../people/seeds';

/** Coins that came, were spent, or ran out. */
export interface CoinMove {
  content: string;
  at: number;
  kind: 'earned' | 'spent' | 'expired';
  number: number;
}

type Past = [content: string, kind: CoinMove['kind'], number: number, daysAgo: number];

const ledgers = slice(() => new Map<number, CoinMove[]>());

/** What the card holder has bought, by days ago; their orders tell the same. */
export const pastPurchases = Array.from({ length: 13 }, (_, index): [daysAgo: number, coins: number] => [
  11 + index * 9,
  [50, 20, 100, 30][index % 4]!,
]);

/** Each has its order as well. */
const pastOfHolder: Past[] = [
  ['上海亲子乐园 3 日 抵扣', 'spent', 160, 2],
  ['购物返还 田野 冰糖心苹果 脆甜多汁', 'earned', 4, 5],
  ['购物返还 牧语 高钙纯牛奶 全脂', 'earned', 5, 10],
  ['过期', 'expired', 9, 20],
  ['西双版纳亲子 6 日 抵扣', 'spent', 300, 34],
  ...pastPurchases.map(([daysAgo, coins]): Past => ['购买Dovi币', 'earned', coins, daysAgo]),
  ...pastSignIns.map(([daysAgo, coins]): Past => ['每日签到', 'earned', coins, daysAgo]),
];

/** How many days the demo members have held their cards, which last a year: their monthly gifts fill more than a page. */
export const cardAge = 360;

/** The moves of the past, so that they add up to what the member has: the rest came from friends, a little each week. */
function seedMoves({ clock }: State, member: Member): CoinMove[] {
  if (member.coins <= 0) return [];
  const known: Past[] = [
    ...(member.id === demo.cardHolder.id ? pastOfHolder : []),
    ...(member.isCard ? [['开卡赠送', 'earned', 600, cardAge] as Past] : []),
  ];
  const rest = known.reduce((sum, [, kind, number]) => sum + (kind === 'earned' ? -number : number), member.coins);
  const weeks = member.isCard ? 12 : 1;
  const share = Math.floor(rest / weeks);
  const friends = Array.from({ length: weeks }, (_, week): Past => {
    const number = week === 0 ? rest - share * (weeks - 1) : share;
    return member.isCard
      ? ['下级会员消费返还', 'earned', number, 6 + week * 7]
      : ['新人礼', 'earned', number, firstMembersJoined];
  });
  return [...known, ...friends]
    .map(([content, kind, number, daysAgo]) => ({
      content,
      kind,
      number,
      at: clock.moment(-daysAgo, kind === 'earned' ? 8 : 15, 2).getTime(),
    }))
    .sort((one, other) => other.at - one.at);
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
