import { localDay } from './date';
import { present } from './present';

/**
 * A day of the calendar, "yyyy-MM-dd". Days compare as text. They are counted without hours, so neither
 * the time zone nor the night on which the clocks change can move them.
 */
export type Day = string;

const milliseconds = 86_400_000;

export const weekdays = ['日', '一', '二', '三', '四', '五', '六'] as const;

export const today = (now = present()): Day => localDay(now);

export function dayParts(day: Day): { year: number; month: number; date: number } {
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number);
  return { year, month, date };
}

/** Days before and after the month's own run over into its neighbours. */
export function dayOf(year: number, month: number, date: number): Day {
  return new Date(Date.UTC(year, month - 1, date)).toISOString().slice(0, 10);
}

function count(day: Day): number {
  const { year, month, date } = dayParts(day);
  return Date.UTC(year, month - 1, date) / milliseconds;
}

export function addDays(day: Day, days: number): Day {
  const { year, month, date } = dayParts(day);
  return dayOf(year, month, date + days);
}

/** The same date some months on. Where that month is too short the rest runs over: 31 December gives 3 March. */
export function addMonths(day: Day, months: number): Day {
  const { year, month, date } = dayParts(day);
  return dayOf(year, month + months, date);
}

/** Nights between two days; negative when `to` is the earlier one. */
export const nightsBetween = (from: Day, to: Day): number => count(to) - count(from);

/** 0 for Sunday. */
export const weekdayOf = (day: Day): number => (((count(day) + 4) % 7) + 7) % 7;

/** "星期二", or "周二" */
export const weekdayName = (day: Day, week = '星期'): string => `${week}${weekdays[weekdayOf(day)]}`;

/** "01月12日" */
export const monthAndDay = (day: Day): string => `${day.slice(5, 7)}月${day.slice(8, 10)}日`;

/** The weeks of a month ("yyyy-MM"), from Sunday on, with gaps where its neighbours' days would stand. */
export function weeksOf(month: string): (Day | undefined)[][] {
  const first = `${month}-01`;
  const length = nightsBetween(first, addMonths(first, 1));
  const before = weekdayOf(first);
  return Array.from({ length: Math.ceil((before + length) / 7) }, (_, week) =>
    weekdays.map((_name, place) => {
      const date = week * 7 + place - before;
      return date >= 0 && date < length ? addDays(first, date) : undefined;
    }),
  );
}

/** Every month from one day's to another's, as "yyyy-MM". */
export function monthsBetween(first: Day, last: Day): string[] {
  const from = dayParts(first);
  const to = dayParts(last);
  const months = (to.year - from.year) * 12 + to.month - from.month + 1;
  return Array.from({ length: Math.max(months, 0) }, (_, index) => dayOf(from.year, from.month + index, 1).slice(0, 7));
}
