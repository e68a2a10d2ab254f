/*
 * Puts the hotel routes on an operator by handing the same op to one registering function after
 * another. It keeps nothing itself and returns nothing.
 */
import type { Operator } from '../operator';
import { bookingEndpoints } from './bookingEndpoints';
import { cityEndpoints } from './cityEndpoints';
import { keywordEndpoints } from './keywordEndpoints';
import { memberEndpoints } from './memberEndpoints';
import { orderEndpoints } from './orderEndpoints';
import { searchEndpoints } from './searchEndpoints';

export function hotelEndpoints(op: Operator): void {
  searchEndpoints(op);
  cityEndpoints(op);
  keywordEndpoints(op);
  memberEndpoints(op);
  bookingEndpoints(op);
  orderEndpoints(op);
}
