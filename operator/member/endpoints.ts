import type { Operator } from '../operator';
import { buyEndpoints } from './buyEndpoints';
import { cardEndpoints } from './cardEndpoints';
import { creditCardEndpoints } from './creditCardEndpoints';
import { freeTravelEndpoints } from './freeTravelEndpoints';
import { giftEndpoints } from './giftEndpoints';
import { rightEndpoints } from './rightEndpoints';
import { signEndpoints } from './signEndpoints';
import { travelCardEndpoints } from './travelCardEndpoints';

export function memberEndpoints(op: Operator): void {
  buyEndpoints(op);
  cardEndpoints(op);
  creditCardEndpoints(op);
  freeTravelEndpoints(op);
  giftEndpoints(op);
  rightEndpoints(op);
  signEndpoints(op);
  travelCardEndpoints(op);
}
