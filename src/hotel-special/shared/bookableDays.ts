import { today } from '../../core/util/days';
import { daysAhead, staysAhead } from '../../hotel/shared/StayChoice';

/** From which day on each kind of room can be had, counted from today. */
export const bookableDays = {
  threeStar: staysAhead(3),
  /** An advertisement may open a hotel for this very night. */
  abroad: { ...staysAhead(1), earliest: () => today() },
  /** Begins with tomorrow, and can be had today. */
  hourly: daysAhead(0, 1),
  withCoupon: daysAhead(2),
  forMembers: daysAhead(4),
};
