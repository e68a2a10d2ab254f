/*
 * Checks the calendar arithmetic where it is easiest to get wrong: ends of years, leap days, short
 * months and days before 1970. The rows of the first table are computed while the file loads.
 */
import { addDays, addMonths, monthsBetween, nightsBetween, today, weekdayName, weekdayOf, weeksOf } from './days';

it.each([
  ['a day over the end of a year', addDays('2026-12-31', 1), '2027-01-01'],
  ['a day back into February', addDays('2028-03-01', -1), '2028-02-29'],
  ['two months on', addMonths('2026-11-30', 2), '2027-01-30'],
  ['two months on, into a month too short', addMonths('2026-12-31', 2), '2027-03-03'],
  ['the same in a leap year', addMonths('2027-12-31', 2), '2028-03-02'],
  ['nights over a change of clocks', nightsBetween('2027-03-13', '2027-03-15'), 2],
  ['nights backwards', nightsBetween('2027-01-02', '2026-12-31'), -2],
  ['a weekday', weekdayName('2027-01-12'), '星期二'],
  ['a weekday long ago', weekdayOf('1969-12-28'), 0],
  ['months over a year', monthsBetween('2026-12-25', '2027-02-01'), ['2026-12', '2027-01', '2027-02']],
  ['the last moment of a day', today(new Date(2026, 11, 31, 23, 59, 59)), '2026-12-31'],
  ['the first moment of a day', today(new Date(2027, 0, 1)), '2027-01-01'],
])('%s', (_name, found, expected) => expect(found).toEqual(expected));

// Rows follow from gaps plus days: January 2027 has 5 + 31 = 36 places, hence 6 weeks, while
// February 2026 fills exactly 4. The year 2100 is no leap year.
it.each([
  ['2027-01', 5, 31, 6],
  ['2026-08', 6, 31, 6],
  ['2026-02', 0, 28, 4],
  ['2100-02', 1, 28, 5],
  ['2024-02', 4, 29, 5],
])('the month %s begins after %i gaps and has %i days in %i weeks', (month, gaps, length, rows) => {
  const weeks = weeksOf(month);
  expect(weeks).toHaveLength(rows);
  // Gaps are entries too, so the index of the first day equals the number of gaps before it.
  expect(weeks.flat().indexOf(`${month}-01`)).toBe(gaps);
  expect(weeks.flat().filter(Boolean)).toHaveLength(length);
});
