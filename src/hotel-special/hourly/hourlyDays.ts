import { daysAhead } from '../../hotel/shared/StayChoice';

/** Rooms by the hour can be had today; a page begins with tomorrow. */
export const hourlyDays = daysAhead(0, 1);
