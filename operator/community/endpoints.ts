import type { Operator } from '../operator';
import { chatEndpoints } from './chat/endpoints';
import { feedEndpoints } from './experts/endpoints';
import { messageEndpoints } from './messages/endpoints';

export function communityEndpoints(op: Operator): void {
  messageEndpoints(op);
  chatEndpoints(op);
  feedEndpoints(op);
}
