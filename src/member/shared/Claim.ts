import type { Api } from '../../core/request/api';
import { isOk, messageOf, type Outcome } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import type { Json } from '../../core/util/read';

export type ClaimNeeds = Pick<ScreenContext, 'api' | 'appStore' | 'HUD' | 'life'>;

type Options = {
  /** What the server says of it; asked again after a lost answer. */
  right: Pick<Loader<unknown>, 'value' | 'load'>;
  /** Read off `right`. */
  isTaken: () => boolean;
  send: (api: Api) => Promise<Outcome>;
  /**
   * Without a reply when its answer got lost, and the server says that it went through. Nothing more can be sent
   * until what it returns has settled.
   */
  onTaken: (reply?: Json) => unknown;
  accept?: (outcome: Outcome) => boolean;
  /** Only a refusal is told. */
  isQuiet?: boolean;
};

/**
 * What a member may have, or send, once: a right, the coins of a day, an application. After a lost answer the
 * server is asked what has become of it, before anything is sent again.
 */
export class Claim {
  private readonly latch = new Latch();
  /** Who sent one whose answer got lost. */
  private unsure: unknown = undefined;

  constructor(
    private readonly needs: ClaimNeeds,
    private readonly options: Options,
  ) {
    makeModel(this);
  }

  get busy(): boolean {
    return this.latch.busy;
  }

  take(): Promise<void> {
    return this.latch.run(this.send);
  }

  private async send(): Promise<void> {
    const { api, appStore, HUD, life } = this.needs;
    const member = appStore.id;
    const isOver = () => life.ended || appStore.id !== member;
    if (this.unsure === member && (await this.settle(isOver)) !== false) return;

    const outcome = await this.options.send(api);
    if (isOver()) return;
    if (outcome.kind === 'none') {
      this.unsure = member;
      await this.settle(isOver);
      return;
    }
    const { accept = isOk, isQuiet, onTaken } = this.options;
    const isTaken = accept(outcome);
    if (!isTaken || !isQuiet) HUD.showOnTop(messageOf(outcome));
    if (isTaken) await onTaken(outcome.reply);
  }

  /** False when it may be sent again; undefined while nobody knows. */
  private async settle(isOver: () => boolean): Promise<boolean | undefined> {
    const { right, isTaken, onTaken } = this.options;
    const before = right.value;
    await right.load();
    if (isOver() || right.value === undefined || right.value === before) return undefined;
    this.unsure = undefined;
    const taken = isTaken();
    if (taken) {
      // It went through: the word on the lost line would have it sent again.
      this.needs.appStore.netErrorVisible = false;
      onTaken();
    }
    return taken;
  }
}
