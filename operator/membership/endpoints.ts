import type { Operator } from '../operator';
import { activityEndpoints } from './activityEndpoints';
import { cardEndpoints } from './cardEndpoints';
import { rightEndpoints } from './rightEndpoints';

export function membershipEndpoints(op: Operator): void {
  rightEndpoints(op);
  cardEndpoints(op);
  activityEndpoints(op);
}
