import { addDays, addMonths, nightsBetween, today, weekdayName, type Day } from '../../core/util/days';
import { present } from '../../core/util/present';

/** Check-in and check-out. */
export type Stay = { from: Day; to: Day };

/** Until six in the morning a room can still be had for the night that is ending. */
const isStillNight = (now = present()): boolean => now.getHours() < 6;

/** The first day on which a stay may begin. */
export const firstNight = (now = present()): Day => addDays(today(now), isStillNight(now) ? -1 : 0);

export function stayFrom(from: Day, nights = 1): Stay {
  return { from, to: addDays(from, nights) };
}

export const nightsOf = ({ from, to }: Stay): number => nightsBetween(from, to);

/** The last day that can be chosen. */
export const lastDay = (months: number, now = present()): Day => addMonths(today(now), months);

/** What a day is called today: "今天", "明天", or its weekday. */
export function dayWord(day: Day, end: 'from' | 'to', now = present(), week?: string): string {
  const ahead = nightsBetween(today(now), day);
  if (ahead < 0 || (ahead === 0 && end === 'from' && isStillNight(now))) return '今天凌晨';
  return ['今天', '明天', '后天'][ahead] ?? weekdayName(day, week);
}
