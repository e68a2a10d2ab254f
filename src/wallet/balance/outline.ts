import { asNumber, asRecord, asText, type Json } from '../../core/util/read';
import { readIncomes } from '../shared/income';

/** A member's commission as the main server keeps it. */
export function readOutline({ data }: Json) {
  const outline = asRecord(data);
  return {
    /** Goes back to the server as it came. */
    balance: outline.balance,
    able: asText(outline.balance, '0'),
    drawn: asText(outline.cash),
    earned: asText(outline.money),
    week: asText(outline.dayTotal),
    isVerified: asNumber(outline.isIdentifyCheck) !== 0,
    incomes: readIncomes(data),
  };
}
