import type { Operator } from '../operator';
import { activityEndpoints } from './activityEndpoints';
import { cardEndpoints } from './cardEndpoints';
import { buyEndpoints } from './buyEndpoints';
import { rightEndpoints } from './rightEndpoints';

export function memberEndpoints(op: Operator): void {
  buyEndpoints(op);
  rightEndpoints(op);
  cardEndpoints(op);
  activityEndpoints(op);
}
