import { firstNight, stayFrom, type Stay } from '../../../components/stay/stayDays';
import { localDay, parseDay } from '../../../core/util/date';
import type { Day } from '../../../core/util/days';
import { asNumber, asText } from '../../../core/util/read';

/** Links write days as they like, or leave them out. */
export function stayParam(from: unknown, to: unknown, otherwise: Stay = stayFrom(firstNight())): Stay {
  const [first, last] = [from, to].map((day) => parseDay(asText(day)));
  return first && last && first < last ? { from: localDay(first), to: localDay(last) } : otherwise;
}

/** Where a search is centred; empty for nowhere. */
export const coordinate = (value: unknown): number | '' => (value === '' || value === undefined ? '' : asNumber(value));

/** A single day; undefined when it is none. */
export function dayParam(value: unknown): Day | undefined {
  const day = parseDay(asText(value));
  return day && localDay(day);
}
