import type { Operator } from '../operator';
import { flashEndpoints } from './flashEndpoints';

export function activityEndpoints(op: Operator): void {
  flashEndpoints(op);
}
