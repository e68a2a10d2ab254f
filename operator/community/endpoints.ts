import type { Operator } from '../operator';
import { messageEndpoints } from './messages/endpoints';

export function communityEndpoints(op: Operator): void {
  messageEndpoints(op);
}
