import { asNumber, asRecord, asRecords, asText, type Json } from '../../core/util/read';

/** The tabs of the ledger; their places are the server's filters. */
export const ledgerTabs = ['全部', '收入', '支出', '过期'] as const;

export const readMoves = ({ list }: Json) =>
  asRecords(list).map((row) => ({
    content: asText(row.content),
    time: asText(row.addTime),
    /** The server numbers the kinds of rows in another way than its filters. */
    isIncome: asNumber(row.type) === 2,
    number: asText(row.number),
  }));

export type CoinMove = ReturnType<typeof readMoves>[number];

/** What each answer says beside its rows. */
export function readCoins(reply: Json) {
  const { flag, total, text } = asRecord(reply.tips);
  return {
    available: asText(reply.available),
    today: asText(reply.todayTotal),
    earned: asText(reply.hisTotal),
    spent: asText(reply.consume),
    expired: asText(reply.expire),
    expiring: asNumber(flag) === 0 ? undefined : { total: asText(total), day: asText(text) },
  };
}
