import type { Api } from '../request/api';
import { isOk, type Outcome } from '../request/reply';
import { makeModel } from '../util/makeModel';
import type { Json } from '../util/read';
import { Source, type LoadNeeds, type MemberOption } from './Source';

type Options<T> = {
  ask: (api: Api) => Promise<Outcome>;
  read: (reply: Json) => T;
  member?: MemberOption;
  /** Some endpoints say yes in their own way. */
  accept?: (outcome: Outcome) => boolean;
  /** Asks again when the member looks at its screen again: elsewhere the member may have earned, spent or bought. */
  renews?: boolean;
};

/**
 * What a screen loads and shows. A first load ends in `ready` or `failed`; a later one that fails
 * leaves what is shown as it was.
 */
export class Loader<T> {
  value: T | undefined = undefined;
  state: 'loading' | 'ready' | 'failed' = 'loading';
  /** Why the server gave nothing, in its own words; empty when the network failed. */
  refusal = '';
  busy = false;
  /** Busy on its own account: nobody has to wait. */
  isRenewing = false;
  private readonly source: Source;

  constructor(
    needs: LoadNeeds,
    private readonly options: Options<T>,
  ) {
    makeModel(this);
    // Before the source, which asks again for what a bad line has cut off.
    if (options.renews) {
      const wasAsked = () => this.busy || this.state === 'ready' || (this.state === 'failed' && !this.isCutOff);
      needs.life.onLook(() => void ((needs.appStore.isLogin || !options.member) && wasAsked() && this.renew()));
    }
    this.source = new Source(needs, options.member, this);
  }

  /** There is nothing to show, and no word from the server why. */
  get isCutOff(): boolean {
    return this.state === 'failed' && !this.busy && this.refusal === '';
  }

  async load(): Promise<void> {
    this.busy = true;
    this.isRenewing = false;
    if (this.value === undefined) this.state = 'loading';
    const outcome = await this.source.ask(this.options.ask);
    if (outcome) this.settle(outcome);
  }

  /** Loads again while nobody waits for it. */
  renew(): void {
    const isAwaited = this.busy && !this.isRenewing;
    void this.load();
    this.isRenewing = !isAwaited;
  }

  /** Back to an empty first load, as for another member. */
  reset(): void {
    this.source.drop();
    this.value = undefined;
    this.state = 'loading';
    this.busy = false;
  }

  set(value: T): void {
    this.value = value;
    this.state = 'ready';
  }

  private settle(outcome: Outcome): void {
    this.busy = false;
    const { accept = isOk, read } = this.options;
    if (outcome.reply && accept(outcome)) {
      this.set(read(outcome.reply));
      return;
    }
    this.refusal = this.source.refusal(outcome, this.value !== undefined);
    if (this.value === undefined) this.state = 'failed';
  }
}
