import { asList, asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';

/** The query keys that make a search, and what the search is called. */
export type GoodsSearch = { keyword: string; params: Record<string, string | number> };

/** A brand with its categories, each of which can be searched for. */
export type SearchSuggestion = { brandId: Id; brandName: string; categories: SuggestedCategory[] };
export type SuggestedCategory = { key: string; id: Id; name: string };

const levels = ['First', 'Second', 'Three'];
const isId = (value: unknown): value is Id => typeof value === 'number' || typeof value === 'string';

/** Only plain values can stand in an address. */
export function readParams(record: unknown): GoodsSearch['params'] {
  const entries = Object.entries(asRecord(record)).filter((entry): entry is [string, Id] => isId(entry[1]));
  return Object.fromEntries(entries);
}

export function isSearch(value: unknown): value is GoodsSearch {
  const { keyword, params } = asRecord(value);
  return typeof keyword === 'string' && Object.values(asRecord(params)).every(isId) && params === asRecord(params);
}

/** Every group of suggestions speaks through its first document. */
export function readSuggestions({ data }: Json): SearchSuggestion[] {
  return asRecords(data).flatMap((group) => {
    const [first] = asList(asRecord(group.doclist).docs);
    if (!first) return [];
    const doc = asRecord(first);
    const categories = levels.map((level) => ({
      key: `category${level}Id`,
      id: (doc[`category${level}Id`] as Id | undefined) ?? '',
      name: asText(doc[`category${level}Name`]),
    }));
    return [
      {
        brandId: isId(doc.brandId) ? doc.brandId : '',
        brandName: asText(doc.brandName),
        categories: categories.filter(({ name }) => name !== ''),
      },
    ];
  });
}

export function readRecommendations({ data }: Json): GoodsSearch[] {
  return asRecords(data)
    .map((record) => ({ keyword: asText(record.keyword), params: readParams(record) }))
    .filter(({ keyword }) => keyword !== '');
}

export const keywordSearch = (keyword: string): GoodsSearch => ({ keyword, params: { keyword } });

export const brandSearch = ({ brandId, brandName }: SearchSuggestion): GoodsSearch => ({
  keyword: brandName,
  params: { brandId },
});

export function categorySearch({ brandId, brandName }: SearchSuggestion, { key, id, name }: SuggestedCategory): GoodsSearch {
  return brandId ? { keyword: `${brandName} ${name}`, params: { [key]: id, brandId } } : { keyword: name, params: { [key]: id } };
}
