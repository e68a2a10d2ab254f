import { dayWord, firstNight, lastDay, nightsOf, stayFrom } from './stayDays';

it.each([
  [new Date(2027, 0, 1, 5, 59), { from: '2026-12-31', to: '2027-01-01' }, '今天凌晨', '今天'],
  [new Date(2027, 0, 1, 6, 0), { from: '2027-01-01', to: '2027-01-02' }, '今天', '明天'],
])('at %s the next stay is %j', (now, expected, checkIn, checkOut) => {
  const stay = stayFrom(firstNight(now));
  expect(stay).toEqual(expected);
  expect(nightsOf(stay)).toBe(1);
  expect([dayWord(stay.from, 'from', now), dayWord(stay.to, 'to', now)]).toEqual([checkIn, checkOut]);
});

it('calls later days by their weekday', () => {
  const now = new Date(2026, 11, 31, 12);
  expect(['2027-01-02', '2027-01-03'].map((day) => dayWord(day, 'from', now))).toEqual(['后天', '星期日']);
  expect(lastDay(2, now)).toBe('2027-03-03');
});
