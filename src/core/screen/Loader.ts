import { isOk, messageOf, type Outcome } from '../request/reply';
import { makeModel } from '../util/makeModel';
import type { Json } from '../util/read';
import type { Latest, ScreenLife } from './ScreenLife';

type Options<T> = {
  ask: () => Promise<Outcome>;
  read: (reply: Json) => T;
  /** Some endpoints say yes in their own way. */
  accept?: (outcome: Outcome) => boolean;
  onRefused?: (message: string) => void;
};

/**
 * What a screen loads and shows. A first load ends in `ready` or `failed`; a later one that fails
 * leaves what is shown as it was.
 */
export class Loader<T> {
  value: T | undefined = undefined;
  state: 'loading' | 'ready' | 'failed' = 'loading';
  busy = false;
  private readonly latest: Latest;

  constructor(
    life: ScreenLife,
    private readonly options: Options<T>,
  ) {
    makeModel(this);
    this.latest = life.latest();
  }

  async load(): Promise<void> {
    this.busy = true;
    if (this.value === undefined) this.state = 'loading';
    const outcome = await this.latest(this.options.ask());
    if (outcome) this.settle(outcome);
  }

  /** Back to an empty first load, as for another member. */
  reset(): void {
    this.value = undefined;
    this.state = 'loading';
  }

  set(value: T): void {
    this.value = value;
    this.state = 'ready';
  }

  private settle(outcome: Outcome): void {
    this.busy = false;
    const { accept = isOk, read, onRefused } = this.options;
    if (outcome.reply && accept(outcome)) {
      this.set(read(outcome.reply));
      return;
    }
    if (this.value === undefined) this.state = 'failed';
    onRefused?.(messageOf(outcome));
  }
}
