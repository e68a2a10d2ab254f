import { firstNight, stayFrom, type Stay } from '../../components/stay/stayDays';
import { localDay, parseDay } from '../../core/util/date';
import { asText } from '../../core/util/read';

/** Links write days as they like, or leave them out. */
export function stayParam(from: unknown, to: unknown, otherwise: Stay = stayFrom(firstNight())): Stay {
  const [first, last] = [from, to].map((day) => parseDay(asText(day)));
  return first && last && first < last ? { from: localDay(first), to: localDay(last) } : otherwise;
}
