import { staysAhead } from '../../hotel/shared/StayChoice';

/** High-class rooms are booked three days ahead. */
export const threeStarStays = staysAhead(3);
