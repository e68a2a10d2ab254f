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

interface Deadline {
  isDue(): boolean;
  act(): void;
}

export class State {
  readonly members: Members;
  readonly orders: Orders;
  /** Codes sent by SMS, by phone number. */
  readonly smsCodes = new Map<string, string>();
  private deadlines: Deadline[] = [];
  private slices = new Map<Slice<unknown>, unknown>();

  constructor(readonly clock: Clock) {
    this.members = new Members(clock);
    this.orders = new Orders(this);
  }

  /** Something that time alone brings about: it happens once, before the next request is answered. */
  when(isDue: () => boolean, act: () => void): void {
    this.deadlines.push({ isDue, act });
  }

  catchUp(): void {
    const due = this.deadlines.filter(({ isDue }) => isDue());
    this.deadlines = this.deadlines.filter((one) => !due.includes(one));
    for (const { act } of due) act();
  }

  get<T>(part: Slice<T>): T {
    if (!this.slices.has(part)) this.slices.set(part, part.seed(this));
    return this.slices.get(part) as T;
  }
}
