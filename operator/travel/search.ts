/*
 * Narrows and orders tours for a search. The keyword test looks in one long text made from each
 * tour, the wish test in lists that the attribute groups draw from its trip, and the comparators
 * then sort what is left. An empty keyword or wish lets every tour pass.
 */
import type { Category } from './stock/region';
import { place } from './records';
import type { Tour } from './Tours';

/** The tabs of the search results; the first holds everything. */
export const tabs: { id: number; name: string; category?: Category }[] = [
  { id: 9, name: '旅游' },
  { id: 1, name: '跟团游', category: '跟团游' },
  { id: 2, name: '自由行', category: '自由行' },
  { id: 3, name: '亲子游', category: '亲子游' },
  { id: 4, name: '定制小团', category: '定制小团' },
];

/**
 * The spaces keep fields apart. Keywords are split at white space, so none can match across the
 * end of one field and the start of the next.
 */
const words = (tour: Tour) =>
  [
    tour.trip.name,
    tour.trip.caption,
    tour.region.name,
    tour.code,
    ...tour.trip.route,
    ...tour.trip.route.map((city) => place(tour, city).province),
    ...tour.trip.themes,
    ...tour.trip.tags,
  ].join(' ');

/** Every word has to occur in what a traveller reads about the tour. */
export const matches = (tour: Tour, keyword: string) =>
  keyword
    .split(/\s+/)
    .filter(Boolean)
    .every((word) => words(tour).includes(word));

/** Groups of further wishes, offered for a place. */
export const attributes: { id: number; name: string; of: (tour: Tour) => string[] }[] = [
  { id: 1, name: '主题', of: ({ trip }) => trip.themes },
  { id: 2, name: '玩法', of: ({ trip }) => [trip.category] },
  { id: 3, name: '天数', of: ({ trip }) => [`${trip.days}天`] },
];

/**
 * Without a number or a text there is no wish, so the tour passes; an unknown number fails. The
 * text must equal a whole value: "5天" does not find "15天".
 */
export const hasAttribute = (tour: Tour, id: number, text: string) =>
  !id ||
  !text ||
  !!attributes
    .find((group) => group.id === id)
    ?.of(tour)
    .includes(text);

/**
 * Equal popularity falls back to the lower id, which keeps the order the same from page to page.
 */
export const byPopularity = (a: Tour, b: Tour) => b.popularity - a.popularity || a.id - b.id;

/**
 * Takes the order first and returns the comparator. Anything but "asc" or "desc" sorts by
 * popularity.
 */
export const byPrice = (order: string | undefined) => (a: Tour, b: Tour) =>
  order === 'asc' ? a.price - b.price : order === 'desc' ? b.price - a.price : byPopularity(a, b);
