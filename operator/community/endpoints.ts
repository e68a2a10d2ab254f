/*
 * Passes one operator in turn to the set-up functions of the community features, so that a caller
 * brings in the whole area with a single call. It keeps nothing and returns nothing itself.
 */
import type { Operator } from '../operator';
import { chatEndpoints } from './chat/endpoints';
import { feedEndpoints } from './experts/endpoints';
import { codeEndpoints } from './lottery/codeEndpoints';
import { prizeEndpoints } from './lottery/endpoints';
import { gridEndpoints } from './lottery/gridEndpoints';
import { messageEndpoints } from './messages/endpoints';
import { sharedPages } from './messages/sharedPage';
import { trainingEndpoints } from './training/endpoints';

export function communityEndpoints(op: Operator): void {
  messageEndpoints(op);
  sharedPages(op);
  chatEndpoints(op);
  feedEndpoints(op);
  trainingEndpoints(op);
  prizeEndpoints(op);
  gridEndpoints(op);
  codeEndpoints(op);
}
