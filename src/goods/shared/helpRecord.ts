/*
 * Turns one row of the mall's answer into a helper's entry; `commission` becomes a number, the
 * rest stay texts.
 */
import { asNumber, asText, type Json } from '../../core/util/read';

/** One friend's cut of a price. */
export type HelpRecord = { avatar: string; name: string; amount: string; commission: number };

export const readHelp = (row: Json): HelpRecord => ({
  avatar: asText(row.head_pic),
  name: asText(row.nickname),
  amount: asText(row.help_price),
  commission: asNumber(row.commission_price),
});
