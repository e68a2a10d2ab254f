/*
 * Registers the three-star, hourly, discount and overseas hotel endpoints on one operator, so that
 * the server's list needs a single entry for them.
 */
import type { Operator } from '../operator';
import { discountEndpoints } from './discountEndpoints';
import { hourlyEndpoints } from './hourlyEndpoints';
import { overseasEndpoints } from './overseasEndpoints';
import { threeStarEndpoints } from './threeStarEndpoints';

export function specialHotelEndpoints(op: Operator): void {
  threeStarEndpoints(op);
  hourlyEndpoints(op);
  discountEndpoints(op);
  overseasEndpoints(op);
}
