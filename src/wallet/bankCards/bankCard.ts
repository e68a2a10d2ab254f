import { asId, asText, type Id, type Json } from '../../core/util/read';

export type BankCard = { id: Id; bankLogo: string; bankName: string; bankNum: string };

/** The list of cards and the withdrawal call the same two fields differently. */
export function readBankCard({ id, bankId, bankLogo, bankName, bankNum, bankCard }: Json): BankCard {
  return {
    id: asId(id ?? bankId),
    bankLogo: asText(bankLogo),
    bankName: asText(bankName),
    bankNum: asText(bankNum ?? bankCard),
  };
}
