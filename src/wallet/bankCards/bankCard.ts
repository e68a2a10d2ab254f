import { asId, asText, type Id, type Json } from '../../core/util/read';

export type BankCard = { id: Id; bankLogo: string; bankName: string; bankNum: string };

export const readBankCard = ({ id, bankLogo, bankName, bankNum }: Json): BankCard => ({
  id: asId(id),
  bankLogo: asText(bankLogo),
  bankName: asText(bankName),
  bankNum: asText(bankNum),
});

/** The list of cards calls number and card differently. */
export const readListedCard = ({ bankId, bankCard, ...card }: Json): BankCard =>
  readBankCard({ ...card, id: bankId, bankNum: bankCard });

/** Of a stored card's number a server shows little more than its last digits. */
export function isNumberOf({ bankNum }: BankCard, typed: string): boolean {
  const [end] = /\d+$/.exec(bankNum.replace(/\s/g, '')) ?? [];
  return end !== undefined && typed.replace(/\s/g, '').endsWith(end);
}
