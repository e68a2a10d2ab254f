import { daysAhead, staysAhead } from '../../hotel/shared/StayChoice';

/** From which day on each kind of room can be had, counted from today. */
export const bookableDays = {
  threeStar: staysAhead(3),
  abroad: staysAhead(1),
  /** Begins with tomorrow, and can be had today. */
  hourly: daysAhead(0, 1),
  withCoupon: daysAhead(2),
  forMembers: daysAhead(4),
};
