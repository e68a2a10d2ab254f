import { asRecord, asRecords, asText, type Json } from '../../core/util/read';

/** What somebody's purchase has brought; figures stay as they were sent. */
export function readIncomes(data: unknown) {
  return asRecords(asRecord(data).list).map((row: Json) => ({
    avatar: asText(row.avatar),
    name: asText(row.name),
    kind: asText(row.type),
    amount: asText(row.amount),
    intro: asText(row.intro),
    time: asText(row.time),
  }));
}

export type Income = ReturnType<typeof readIncomes>[number];
