/*
 * Registers all routes for booking journeys on the operator: travellers, tour orders, vouchers and
 * journeys made to order.
 */
import type { Operator } from '../operator';
import { customEndpoints } from './customEndpoints';
import { orderEndpoints } from './orderEndpoints';
import { travellerEndpoints } from './travellerEndpoints';
import { voucherEndpoints } from './voucherEndpoints';

export function tourBookingEndpoints(op: Operator): void {
  travellerEndpoints(op);
  orderEndpoints(op);
  voucherEndpoints(op);
  customEndpoints(op);
}
