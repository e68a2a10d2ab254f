import type { Day } from '../../core/util/days';

/** Yuan per person; the highest has no end, and is sent by its label. */
export const budgets = [
  { label: '不限', from: '', to: '' },
  { label: '0-0.5k', from: '0', to: '500' },
  { label: '0.5-1k', from: '500', to: '1000' },
  { label: '1-5k', from: '1000', to: '5000' },
  { label: '5-10k', from: '5000', to: '10000' },
  { label: '10k+', from: '10k+', to: '' },
];

/** The servers know only the first day of a span. */
export const tripLengths = [
  { label: '不限', days: '' },
  { label: '1', days: '1' },
  { label: '2', days: '2' },
  { label: '3', days: '3' },
  { label: '4', days: '4' },
  { label: '5-6', days: '5' },
  { label: '7-8', days: '7' },
  { label: '9-10', days: '9' },
  { label: '10+', days: '' },
];

export type TourWishes = {
  keyword: string;
  city: string;
  from: Day;
  to: Day;
  /** A place in `budgets`. */
  budget: number;
  /** A place in `tripLengths`; undefined until it is first touched. */
  length: number | undefined;
};

/** One text for all wishes. "aim" is the city that the tour starts from. */
export function filterQuery({ keyword, city, from, to, budget, length }: TourWishes): string {
  const band = budgets[budget]!;
  const days = length === undefined ? '0' : tripLengths[length]!.days;
  return `${keyword}&aim=${city}&st=${from}&et=${to}&sp=${band.from}&ep=${band.to}&days=${days}`;
}

/** The same text as part of an address: its own signs stay as they are. */
export const queryPath = (text: string) => encodeURIComponent(text).replace(/%(26|3D|7C)/g, (sign) => decodeURIComponent(sign));
