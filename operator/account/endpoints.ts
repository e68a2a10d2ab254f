import type { Operator } from '../operator';
import { helpEndpoints } from './helpEndpoints';

export function accountEndpoints(op: Operator): void {
  helpEndpoints(op);
}
