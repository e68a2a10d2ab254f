import { Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';
import type { Member } from '../people/member';
import { demo } from '../people/seeds';
import { moveCoins } from '../wallet/coins';
import { pastSignIns, rewardAfter } from './pastSignIns';

/** What signing in has brought, by day. */
type Signed = Map<string, number>;

const signIns = slice(({ clock }) => {
  const first: Signed = new Map(pastSignIns.map(([ago, coins]) => [clock.day(-ago), coins]));
  return new Map<number, Signed>([[demo.cardHolder.id, first]]);
});

/** Days in a row, counted back from one of them. */
function streak(state: State, signed: Signed, last: number): number {
  let days = 0;
  while (signed.has(state.clock.day(last - days))) days++;
  return days;
}

function signedDays(state: State, memberId: number): Signed {
  const all = state.get(signIns);
  if (!all.has(memberId)) all.set(memberId, new Map());
  return all.get(memberId)!;
}

/** Once a day. Gives the coins that it brought. */
export function signIn(state: State, member: Member): number {
  const signed = signedDays(state, member.id);
  const today = state.clock.day();
  if (signed.has(today)) throw new Refusal('您今天已经签到过了');
  const coins = rewardAfter(streak(state, signed, -1));
  signed.set(today, coins);
  moveCoins(state, member, coins, '每日签到');
  return coins;
}

/** The week from Monday on, the days in a row, and the month. */
export function signInRecord(state: State, member: Member) {
  const { clock } = state;
  const signed = signedDays(state, member.id);
  const isSign = signed.has(clock.day());
  const days = streak(state, signed, isSign ? 0 : -1);
  const now = clock.moment(0);
  const date = now.getDate();
  const length = new Date(now.getFullYear(), now.getMonth() + 1, 0).getDate();
  const week = Array.from({ length: 7 }, (_, place) => place - ((now.getDay() + 6) % 7));
  return {
    isSign: isSign ? 1 : 0,
    day: week.map((offset) => signed.get(clock.day(offset)) ?? (offset < 0 ? -1 : 0)),
    sign: { day: days, score: rewardAfter(isSign ? days : days + 1) },
    month: Array.from({ length }, (_, index) => {
      const offset = index + 1 - date;
      return { day: index + 1, sign: signed.has(clock.day(offset)) ? 1 : offset < 0 ? 0 : 2 };
    }),
  };
}

const earned = (state: State, memberId: number) =>
  [...signedDays(state, memberId).values()].reduce((sum, coins) => sum + coins, 0);

const names = [
  '苏禾',
  '陈屿安',
  '爱吃桂花糕的小鹿同学在路上',
  '沈知夏',
  '许一诺',
  '何川',
  '周思远',
  '吴雨桐',
  '郑子墨',
  '王安然',
];

/** Everybody who signs in, most coins first. */
export function ranking(state: State, member: Member) {
  const others = Array.from({ length: 60 }, (_, index) => ({
    id: 30_001 + index,
    name: names[index % names.length]!,
    headImg: `/pictures/avatar/${30_001 + index}.svg`,
    mobile: `139${String(10_000_000 + index * 1_371_313).slice(0, 8)}`,
    score: 486 - index * 7,
  }));
  const members = state.members.all().map(({ id, nickName, avatar, mobile }) => ({
    id,
    name: nickName,
    headImg: avatar,
    mobile,
    score: earned(state, id),
  }));
  const rows = [...others, ...members].sort((a, b) => b.score - a.score).map((row, index) => ({ ...row, rank: index + 1 }));
  const own = rows.find(({ id }) => id === member.id)!;
  return {
    myRank: own.score > 0 ? { ...own, rate: `${Math.floor((1 - own.rank / rows.length) * 100)}%` } : { ...own, rank: 0 },
    topTen: rows.slice(0, 10),
  };
}
