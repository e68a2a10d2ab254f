/*
 * Puts the traveller routes and the order routes on one operator's server.
 */
import type { Operator } from '../operator';
import { orderEndpoints } from './orderEndpoints';
import { travellerEndpoints } from './travellerEndpoints';

export function tourBookingEndpoints(op: Operator): void {
  travellerEndpoints(op);
  orderEndpoints(op);
}
