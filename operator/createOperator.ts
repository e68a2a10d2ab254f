import { allEndpoints } from './endpoints';
import { Operator } from './operator';

/** The whole server, with fresh seeds. `now` sets the clock that seeds and deadlines are told by. */
export function createOperator({ now }: { now?: () => number } = {}): Operator {
  const op = new Operator(now);
  for (const addEndpoints of allEndpoints) addEndpoints(op);
  return op;
}
