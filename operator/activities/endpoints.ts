import type { Operator } from '../operator';
import { bargainEndpoints } from './bargainEndpoints';
import { flashEndpoints } from './flashEndpoints';
import { friendControls } from './friendControls';
import { saleOrderEndpoints } from './orderEndpoints';
import { pointsEndpoints } from './pointsEndpoints';
import { teamEndpoints } from './teamEndpoints';

/** What is sold in flash sales, in groups, by bargains and for points, down to its orders. */
export function activityEndpoints(op: Operator): void {
  flashEndpoints(op);
  teamEndpoints(op);
  bargainEndpoints(op);
  saleOrderEndpoints(op);
  pointsEndpoints(op);
  friendControls(op);
}
