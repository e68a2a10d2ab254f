import { asId, asList, asNumber, asRecords, asText, type Id, type Json } from '../../core/util/read';

const titles = (rows: unknown): string[] => asRecords(rows).map(({ title }) => asText(title));

export type WordGroup = { title: string; words: string[] };
export type KeywordCategory = {
  icon: string;
  name: string;
  words: string[];
  /** All its words as the server sent them; none when those above are all. */
  more: unknown[];
  isMore: number;
};

/** Shape 0 is a flat list, which counts as one group without a name. */
export const readGroups = (rows: unknown, shape: number): WordGroup[] =>
  shape === 0
    ? [{ title: '', words: titles(rows) }]
    : asRecords(rows).map(({ title, subInfo }) => ({ title: asText(title), words: titles(subInfo) }));

export const readCategories = ({ data }: Json): KeywordCategory[] =>
  asRecords(data).map(({ iconUrl, tagTypeName, showData, more, isMore }) => ({
    icon: asText(iconUrl),
    name: asText(tagTypeName),
    words: titles(showData),
    more: asList(more),
    isMore: asNumber(isMore),
  }));

export type KeywordMatch = { isHotel: boolean; name: string; label: string; note: string; icon: string; hotelId: Id };

/** These kinds say all by their name. */
const plain = [3, 13];

export const readMatches = ({ data }: Json): KeywordMatch[] =>
  asRecords(data).map((row) => ({
    isHotel: asNumber(row.keyType, NaN) === 0,
    name: asText(row.tagName),
    label: asText(row.tagTypeName),
    note: plain.includes(asNumber(row.keyType)) ? '' : asText(row.subTagName),
    icon: asText(row.iconUrl),
    hotelId: asId(row.hotelId),
  }));
