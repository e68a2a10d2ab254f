/*
 * Keeps the bank cards of members in one shared list, newest first. Cards come in through addCard,
 * which checks them before anything is stored, and cardsOf picks out one member's.
 */
import { Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';
import type { Member } from '../people/member';

export const banks = ['海棠银行', '云栖银行', '青禾农村商业银行', '北辰城市商业银行股份有限公司'].map((name, index) => ({
  id: index + 1,
  name,
  logo: `/pictures/bank/${index + 1}.svg`,
}));

interface BankCard {
  id: number;
  memberId: number;
  bank: (typeof banks)[number];
  number: string;
}

/** The card that was added last comes first, and money goes there unless another one is chosen. */
const cards = slice((): BankCard[] => []);

export const cardsOf = (state: State, memberId: number) => state.get(cards).filter((card) => card.memberId === memberId);

/**
 * Keeps the first and last four digits, so 1234567890123456 reads 1234 **** **** 3456.
 */
export const cardText = (number: string) => `${number.slice(0, 4)} **** **** ${number.slice(-4)}`;

export function addCard(state: State, member: Member, given: { bankId: number; number: string; holder: string }): void {
  const bank = banks.find(({ id }) => id === given.bankId);
  // Spaces go first, so that a number typed in groups passes the length check and matches a stored
  // duplicate.
  const number = given.number.replace(/\s/g, '');
  if (!bank) throw new Refusal('请选择银行卡类型');
  if (!/^\d{16,19}$/.test(number)) throw new Refusal('请输入正确的银行卡号');
  if (member.identity.checked && member.identity.trueName !== given.holder.trim())
    throw new Refusal('持卡人姓名须与实名认证一致');
  const all = state.get(cards);
  // Looks through the cards of all members, so a number can be added once in total, not once per
  // member.
  if (all.some((card) => card.number === number)) throw new Refusal('该银行卡已添加');
  all.unshift({ id: all.length + 1, memberId: member.id, bank, number });
}
