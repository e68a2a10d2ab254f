import { Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';
import type { Member } from '../people/member';
import { cents, yuan } from '../../src/core/util/money';
import { seedIncomes } from './incomes';

/** Commission for what somebody of the network bought; money in whole cents. */
export interface Income {
  id: number;
  name: string;
  avatar: string;
  level: string;
  /** Invited by the member, or by one of those. */
  depth: 1 | 2;
  kind: 'goods' | 'card' | 'hotel' | 'tour';
  product: string;
  amount: number;
  at: number;
  /** Held back until the order is final, then free to be moved out, then part of the balance. */
  state: 'held' | 'free' | 'credited';
  /** When the member moved it into the balance by hand. */
  movedAt?: number;
  /** The order was given back, so that nobody earns by it. */
  isOff?(): boolean;
}

export interface Withdrawal {
  id: number;
  amount: number;
  at: number;
  way: string;
  state: 'pending' | 'refused' | 'paid';
}

interface Account {
  incomes: Income[];
  withdrawals: Withdrawal[];
}

/**
 * A member's commission. What can be drawn is the member's own `balance`, which the rest of the server knows as
 * well; everything else is counted from the rows, so that no two pages can disagree.
 */
const accounts = slice(() => new Map<number, Account>());

export function accountOf(state: State, member: Member): Account {
  const known = state.get(accounts).get(member.id);
  if (known) {
    known.incomes = known.incomes.filter(({ isOff }) => !isOff?.());
    return known;
  }
  const withdrawals = cents(member.balance) > 0 ? seedWithdrawals(state) : [];
  const drawn = sum(withdrawals);
  const account = { withdrawals, incomes: seedIncomes(state, member, cents(member.balance) + drawn) };
  state.get(accounts).set(member.id, account);
  return account;
}

function seedWithdrawals(state: State): Withdrawal[] {
  const row = (id: number, amount: number, day: number, way: string, outcome: Withdrawal['state']): Withdrawal => ({
    id,
    amount,
    at: state.clock.moment(day, 10, 12 + id).getTime(),
    way,
    state: outcome,
  });
  return [
    row(4, 86_000, -32, '云栖银行(0218)', 'paid'),
    row(3, 30_000, -61, '云栖银行(0218)', 'refused'),
    row(2, 91_430, -63, '微信零钱', 'paid'),
    row(1, 60_000, -95, '微信零钱', 'paid'),
  ];
}

/** What a refused withdrawal took has come back. */
const sum = (rows: { amount: number; state?: string }[]) =>
  rows.reduce((total, { amount, state }) => total + (state === 'refused' ? 0 : amount), 0);

const day = 86_400_000;

/** Every figure that a page shows of the account, as the server writes amounts. */
export function figuresOf(state: State, member: Member) {
  const { incomes, withdrawals } = accountOf(state, member);
  const total = (wanted: (income: Income) => boolean) => yuan(sum(incomes.filter(wanted)));
  const credited = ({ state: now }: Income) => now === 'credited';
  const since = (days: number) => (income: Income) => credited(income) && income.at >= state.clock.now() - days * day;
  return {
    able: member.balance,
    drawn: yuan(sum(withdrawals)),
    earned: total(credited),
    waiting: total((income) => !credited(income)),
    free: total((income) => income.state === 'free'),
    moved: total((income) => income.movedAt !== undefined),
    everWaiting: total((income) => !credited(income) || income.movedAt !== undefined),
    today: total((income) => credited(income) && income.at >= state.clock.moment(0).getTime()),
    week: total(since(7)),
    month: total(since(30)),
    year: total(since(365)),
  };
}

/** Why nothing can be drawn now. */
export function checkWithdrawal(state: State, member: Member): void {
  if (accountOf(state, member).withdrawals.some(({ state: now }) => now === 'pending'))
    throw new Refusal('您有一笔提现正在处理中，请到账后再申请');
  if (cents(member.balance) < 10_000) throw new Refusal('可用佣金满100元才能提现');
}

/** All that there is, at once. */
export function withdraw(state: State, member: Member, way: string): Withdrawal {
  checkWithdrawal(state, member);
  const { withdrawals } = accountOf(state, member);
  const row: Withdrawal = {
    id: withdrawals.length + 1,
    amount: cents(member.balance),
    at: state.clock.now(),
    way,
    state: 'pending',
  };
  withdrawals.unshift(row);
  member.balance = yuan(0);
  return row;
}

/** What the staff decides about a withdrawal that waits. */
export function settleWithdrawal(state: State, member: Member, outcome: 'paid' | 'refused'): void {
  const row = accountOf(state, member).withdrawals.find(({ state: now }) => now === 'pending');
  if (!row) throw new Refusal('没有处理中的提现');
  row.state = outcome;
  if (outcome === 'refused') member.balance = yuan(cents(member.balance) + row.amount);
}

/** Moves what is free into the balance. */
export function moveOut(state: State, member: Member): string {
  const free = accountOf(state, member).incomes.filter((income) => income.state === 'free');
  if (free.length === 0) throw new Refusal('可转出余额不足');
  for (const income of free) Object.assign(income, { state: 'credited', movedAt: state.clock.now() });
  const amount = sum(free);
  member.balance = yuan(cents(member.balance) + amount);
  return yuan(amount);
}
