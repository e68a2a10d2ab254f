import type { Operator } from '../operator';
import { activityOrderEndpoints } from './activityOrderEndpoints';
import { addressEndpoints } from './addressEndpoints';
import { checkoutEndpoints } from './checkoutEndpoints';
import { mallPayEndpoints } from './mallPayEndpoints';
import { orderEndpoints } from './orderEndpoints';

export function mallOrderEndpoints(op: Operator): void {
  addressEndpoints(op);
  checkoutEndpoints(op);
  mallPayEndpoints(op);
  orderEndpoints(op);
  activityOrderEndpoints(op);
}
