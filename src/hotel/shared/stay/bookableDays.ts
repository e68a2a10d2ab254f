import { firstNight, stayFrom } from '../../../components/stay/stayDays';
import { addDays, today } from '../../../core/util/days';
import type { StayRule } from './StayChoice';

const staysAhead = (days: number, months = 2): StayRule => {
  const first = () => addDays(today(), days);
  return { first, months, usual: () => stayFrom(first()) };
};

/** For rooms that are had for one day. */
const oneDayAhead = (days: number, usually = days): StayRule => ({
  ...staysAhead(days, 4),
  usual: () => stayFrom(addDays(today(), usually)),
  isOneDay: true,
});

/** From which day on each kind of room can be had. */
export const bookableDays = {
  ordinary: { first: firstNight, months: 2, usual: () => stayFrom(firstNight()) },
  threeStar: staysAhead(3),
  withVoucher: staysAhead(3),
  /** An advertisement may open a hotel for this very night. */
  abroad: { ...staysAhead(1), earliest: () => today() },
  /** Begins with tomorrow, and can be had today. */
  hourly: oneDayAhead(0, 1),
  withCoupon: oneDayAhead(2),
  forMembers: oneDayAhead(4),
};
