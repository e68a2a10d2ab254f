/*
 * Shows a member's commission and withdrawals under the addresses of several pages, which name the
 * same amounts differently. Totals come from figuresOf and rows from accountOf, which figuresOf
 * uses too, so a page's sums and its list rest on the same account. The one request that moves
 * money is memberBonusListRollout, which puts free commission into the balance.
 */
import {
  ApplyRecordUrl,
  bunusDocument,
  getSaleBonusSumUrl,
  MemberBonusCash,
  MemberBonusCashList,
  memberBonusList,
  memberBonusListDetails,
  memberBonusListOccuoied,
  memberBonusListRollout,
  MemberBonusOutLine,
  MyWeShop,
} from '../../src/core/api/mainPaths';
import { missionGet, missionGetList } from '../../src/core/api/shopPaths';
import { yuan } from '../../src/core/util/money';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { ok } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Member } from '../people/member';
import type { Operator } from '../operator';
import { accountOf, figuresOf, moveOut, type Income, type Withdrawal } from './account';
import { rules } from './rules';

/**
 * One entry for each kind of income, since the pages want a number, a tag, a name or a content
 * text for the same thing. Mind that type in the replies is the number in entries but the tag in
 * incomeRow.
 */
const kinds: Record<Income['kind'], { type: number; tag: string; name: string; content: string }> = {
  card: { type: 1, tag: '会员', name: '开通会员返佣', content: '开通会员' },
  goods: { type: 2, tag: '商城', name: '购物返佣', content: '购买商品' },
  tour: { type: 3, tag: '线路', name: '线路预订返佣', content: '预订线路' },
  hotel: { type: 4, tag: '酒店', name: '酒店预订返佣', content: '预订酒店' },
};

const outcomes: Record<Withdrawal['state'], { status: number; statusName: string }> = {
  paid: { status: 1, statusName: '已到账' },
  refused: { status: 2, statusName: '已驳回' },
  pending: { status: 3, statusName: '处理中' },
};

/** The same account, in the words of three generations of the server. */
export function commissionEndpoints(op: Operator): void {
  op.onMember('GET', at.shop + missionGet, ({ member }, state) => {
    // The waiting sum covers both held and free commission: whatever is not credited yet counts.
    const { able, drawn, earned, waiting } = figuresOf(state, member);
    return ok({
      data: {
        member: { litpic: member.avatar, nickName: member.nickName, isIdentifyCheck: member.identity.checked ? 1 : 0 },
        announcement: '节假日提现顺延，节后首个工作日恢复到账',
        memberBonus: { ableMoney: able, standMoney: waiting, bonus: earned, draw: drawn },
        tip: '说明：待入账佣金将在确认收货后7天到账',
      },
    });
  });

  op.onMember('GET', at.shop + missionGetList, (call, state) => {
    const account = accountOf(state, call.member);
    const time = (moment: number) => state.clock.minute(moment);
    // Type 1 lists incomes and any other number withdrawals; both shapes share the paging below.
    const rows: object[] =
      call.number('type', 1) === 1
        ? account.incomes.map((income) => ({
            litpic: income.avatar,
            nickname: income.name,
            typeName: kinds[income.kind].name,
            amount: yuan(income.amount),
            accounting: income.state === 'credited' ? '已入账' : '待入账',
            createTime: time(income.at),
          }))
        : account.withdrawals.map(({ amount, at: moment, state: now }) => ({
            ...outcomes[now],
            amount: yuan(amount),
            createTime: time(moment),
          }));
    const size = call.number('pageSize', 20);
    // The page counts from 0 in this request, while call.page counts from 1. With 45 rows at 20
    // each, totalPage is 3.
    return ok({ data: call.page(rows, size, call.number('page') + 1), totalPage: Math.ceil(rows.length / size) });
  });

  op.onMember('GET', at.main + MemberBonusOutLine, ({ member }, state) => {
    const { able, drawn, earned, week } = figuresOf(state, member);
    // Chosen by the time at which the commission was earned, not by movedAt, as the week's total
    // is too.
    const recent = credited(state, member).filter(({ at: moment }) => state.clock.daysSince(moment) < 7);
    const list = recent.map((income) => incomeRow(income, state));
    const isIdentifyCheck = member.identity.checked ? 1 : 0;
    return ok({ data: { balance: able, cash: drawn, money: earned, dayTotal: week, isIdentifyCheck, list } });
  });

  op.onMember('GET', at.main + MemberBonusCashList, (call, state) => {
    const list = credited(state, call.member).map((income) => incomeRow(income, state));
    // Covers all credited income, whichever page is asked for.
    const total = figuresOf(state, call.member).earned;
    return ok({ data: { total, list: call.page(list, 20, Number(call.segments[0])) } });
  });

  op.onMember('GET', at.main + MemberBonusCash, (call, state) => {
    const list = accountOf(state, call.member).withdrawals.map((row) => ({
      createTime: state.clock.format(row.at),
      descript: `提现到${row.way} ${outcomes[row.state].statusName}`,
      amount: yuan(row.amount),
    }));
    // The total leaves out refused withdrawals, though the list still shows them: 860 paid and 300
    // refused give 860. A pending one counts as drawn.
    return ok({ data: { total: figuresOf(state, call.member).drawn, list: call.page(list, 20) } });
  });

  // Sends the withdrawals all at once, without pages.
  op.onMember('POST', at.main + ApplyRecordUrl, ({ member }, state) =>
    ok({
      list: accountOf(state, member).withdrawals.map((row) => ({
        image: member.avatar,
        name: row.way,
        amount: yuan(row.amount),
        date: state.clock.dayOf(row.at),
      })),
    }),
  );

  op.onMember('POST', at.main + MyWeShop, ({ member }, state) => {
    const { today, earned } = figuresOf(state, member);
    return ok({ today, total: earned });
  });

  op.onMember('GET', at.main + memberBonusList, (call, state) => {
    // The totals cover the whole account; the sort in the path narrows only the rows.
    const { earned, waiting, able } = figuresOf(state, call.member);
    const list = entries(call, state, () => true);
    return ok({ data: { totalBonus: earned, occupiedBonus: waiting, availableBonus: able, tip: '', list } });
  });

  op.onMember('GET', at.main + getSaleBonusSumUrl, ({ member }, state) => {
    // Spans of 7, 30 and 365 days counted back from this moment, so monthSum12 is a rolling year,
    // not a calendar one.
    const { week, month, year } = figuresOf(state, member);
    return ok({ data: { daySum7: week, daySum30: month, monthSum12: year } });
  });

  op.onMember('GET', at.main + memberBonusListOccuoied, (call, state) => {
    const { everWaiting, waiting, free } = figuresOf(state, call.member);
    // The same test as everWaiting in figuresOf; change both together, or the total no longer
    // matches the rows. Income that was moved by hand stays listed here, whereas income credited
    // without movedAt is left out.
    const list = entries(call, state, ({ state: now, movedAt }) => now !== 'credited' || movedAt !== undefined);
    return ok({
      data: { totalOccupiedBonus: everWaiting, currentOccupiedBonus: waiting, availableRollOutBonus: free, list },
    });
  });

  // moveOut throws a Refusal when nothing is free; otherwise the reply carries the sum moved,
  // already written as an amount.
  op.onMember('POST', at.main + memberBonusListRollout, ({ member }, state) =>
    ok({ data: { rollOutAmount: moveOut(state, member) } }),
  );

  op.onMember('GET', at.main + memberBonusListDetails, (call, state) => {
    const list = entries(call, state, ({ movedAt }) => movedAt !== undefined);
    return ok({ data: { totalRollOutBonus: figuresOf(state, call.member).moved, list } });
  });

  op.onMember('GET', at.main + bunusDocument, () => ok({ document: rules }));
}

/**
 * Asks accountOf anew, so that income of orders given back has already been dropped.
 */
const credited = (state: State, member: Member) =>
  accountOf(state, member).incomes.filter(({ state: now }) => now === 'credited');

const incomeRow = (income: Income, state: State) => ({
  avatar: income.avatar,
  name: income.name,
  type: kinds[income.kind].tag,
  amount: yuan(income.amount),
  intro: income.product,
  time: state.clock.minute(income.at),
});

/** Of the path's sort: all, direct, indirect, or purchases; then the page and its size. */
function entries(call: Call<Member>, state: State, wanted: (income: Income) => boolean) {
  const [sort = 1, page = 1, size = 10] = call.segments.map(Number);
  // Sort 2 gives depth 1 and sort 3 gives depth 2, hence the minus one; sort 4 takes every kind
  // but card at either depth, and a sort above 4 matches nothing.
  const ofSort = ({ depth, kind }: Income) => sort === 1 || (sort === 4 ? kind !== 'card' : depth === sort - 1);
  // Filtered before paging, so that a page is full as long as enough rows match.
  const found = accountOf(state, call.member).incomes.filter((income) => ofSort(income) && wanted(income));
  return call.page(found, size, page).map((income) => ({
    headerUrl: income.avatar,
    trueName: income.name,
    levelName: income.level,
    createTime: state.clock.minute(income.at),
    content: kinds[income.kind].content,
    type: kinds[income.kind].type,
    productName: income.product,
    action: income.movedAt === undefined ? 1 : 2,
    action2: income.state === 'credited' ? 2 : 1,
    amount: yuan(income.amount),
  }));
}
