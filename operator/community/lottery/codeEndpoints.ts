/*
 * Lists a member's draw codes, worked out anew on each call from today's paid orders and, for the
 * demo card holder, a made-up past. Nothing is stored, so a code stays the same only because it is
 * computed from fixed numbers.
 */
import { lotteryPrizeResultList } from '../../../src/core/api/mainPaths';
import { at } from '../../kernel/addresses';
import { ok } from '../../kernel/replies';
import type { State } from '../../kernel/state';
import type { Operator } from '../../operator';
import { demo } from '../../people/seeds';

const CodeState = { open: 1, missed: 2, won: 3, expired: 4 } as const;
const pageSize = 10;

const contents = ['栖木 手绘陶瓷马克杯', '西湖与乌镇两日慢游', '西湖湖滨云舍酒店', '声屿 Hi-Fi 监听耳机', '汽油 92# 300 元'];

/** Every paid order brings a code for the draw of its day and one for that of its week. */
function codesOf(state: State, memberId: number, type: number) {
  const { clock, orders } = state;
  // The remainder plus ten million always has eight digits. Seed 41 with type 1 gives 324679 +
  // 104729 = 429408, hence 10429408. The type shifts the result, so one order has different codes
  // in the two draws.
  const code = (seed: number) => String(10_000_000 + ((seed * 7919 + type * 104_729) % 89_999_999));
  const fresh = orders.paidSince(clock.moment(0).getTime(), memberId).map(({ number, title }) => ({
    code: code(Number(number.slice(-9))),
    content: title,
    type,
    end_date: clock.day(),
    status: CodeState.open as number,
  }));
  const past = memberId === demo.cardHolder.id ? 26 : 0;
  // Two codes share each day, so index 25 lies 12 days back. The first three are open, and indexes
  // 4, 13 and 22 have won.
  const old = Array.from({ length: past }, (_, index) => ({
    code: code(index + 41),
    content: contents[index % contents.length]!,
    type,
    end_date: clock.day(-Math.floor(index / 2)),
    status: index < 3 ? CodeState.open : index % 9 === 4 ? CodeState.won : index % 5 === 0 ? CodeState.expired : CodeState.missed,
  }));
  return [...fresh, ...old];
}

/** The members' own codes: `type` names their state, `status` the draw. */
export function codeEndpoints(op: Operator): void {
  op.onMember('GET', at.main + lotteryPrizeResultList, (call, state) => {
    // 0 stands for no filter and keeps codes in every state.
    const wanted = call.number('type');
    const codes = codesOf(state, call.member.id, call.number('status') === 1 ? 1 : 2).filter(
      ({ status }) => !wanted || status === wanted,
    );
    // The total counts pages, not codes: 26 codes give 3.
    return ok({ data: { total: Math.ceil(codes.length / pageSize), item: call.page(codes, pageSize) } });
  });
}
