import { asRecords, asText, type Json } from '../../core/util/read';

/** A parcel's way to the member, the newest event first. */
export type Parcel = { number: string; events: ParcelEvent[] };
export type ParcelEvent = { content: string; date: string; time: string };

export function readParcel({ logisticeNumber, logisticeInfo }: Json): Parcel {
  return {
    number: asText(logisticeNumber),
    events: asRecords(logisticeInfo).map(({ content, msgTime }) => ({ content: asText(content), ...readMoment(msgTime) })),
  };
}

/** "2026-08-15 07:15:00" as 08-15 and 07:15. */
function readMoment(value: unknown): Pick<ParcelEvent, 'date' | 'time'> {
  const text = asText(value);
  const [, date, time] = /^\d{4}-(\d{2}-\d{2})[ T](\d{2}:\d{2})/.exec(text) ?? [];
  return date && time ? { date, time } : { date: text, time: '' };
}
