/*
 * Registers the mall's order endpoints on one operator by handing it to each of eight functions in
 * turn. No request is handled here: each function adds its own handlers, and this one merely
 * gathers them.
 */
import type { Operator } from '../operator';
import { activityOrderEndpoints } from './activityOrderEndpoints';
import { addressEndpoints } from './addressEndpoints';
import { checkoutEndpoints } from './checkoutEndpoints';
import { commentEndpoints } from './comments';
import { invoiceEndpoints } from './invoices';
import { lifeCouponEndpoints } from './lifeCoupons';
import { mallPayEndpoints } from './mallPayEndpoints';
import { orderEndpoints } from './orderEndpoints';

export function mallOrderEndpoints(op: Operator): void {
  addressEndpoints(op);
  checkoutEndpoints(op);
  mallPayEndpoints(op);
  orderEndpoints(op);
  activityOrderEndpoints(op);
  commentEndpoints(op);
  invoiceEndpoints(op);
  lifeCouponEndpoints(op);
}
