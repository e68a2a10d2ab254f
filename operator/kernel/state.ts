import { Members } from '../people/members';
import { Orders } from '../pay/orders';
import type { Clock } from './clock';

/**
 * What one folder keeps in the state. Declare it once, at the top of a file:
 *   const carts = slice(() => new Map<number, CartLine[]>());
 * and read it in a handler with `state.get(carts)`. It is seeded on first use and after a reset.
 */
export interface Slice<T> {
  seed(state: State): T;
}

export const slice = <T>(seed: (state: State) => T): Slice<T> => ({ seed });

export class State {
  readonly members: Members;
  readonly orders: Orders;
  /** Codes sent by SMS, by phone number. */
  readonly smsCodes = new Map<string, string>();
  private slices = new Map<Slice<unknown>, unknown>();

  constructor(readonly clock: Clock) {
    this.members = new Members();
    this.orders = new Orders(this);
  }

  get<T>(part: Slice<T>): T {
    if (!this.slices.has(part)) this.slices.set(part, part.seed(this));
    return this.slices.get(part) as T;
  }
}
