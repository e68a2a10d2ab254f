import { isOk, type Outcome } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';

type Needs = Pick<ScreenContext, 'api' | 'HUD' | 'life' | 'navigator'>;
type Manner = {
  /** What the member reads, nothing for no words. */
  say: (outcome: Outcome) => string;
  /** How long the page stays after it was saved, in milliseconds. */
  stay?: number;
};

/**
 * Saves what a page has edited. Once it is saved, the opener reloads and the page closes.
 */
export class SavedExit {
  isRequesting = false;
  private readonly latch = new Latch();

  constructor(
    private readonly needs: Needs,
    private readonly refreshData: (() => void) | undefined,
  ) {
    makeModel(this);
  }

  /** From the tap to the closing of the page. */
  get busy(): boolean {
    return this.latch.busy;
  }

  save(url: string, body: object, { say, stay = 0 }: Manner): Promise<void> {
    const { api, HUD, life, navigator } = this.needs;
    return this.latch.run(async () => {
      this.isRequesting = true;
      const outcome = await api.post(url, body, { as: 'member' });
      this.isRequesting = false;
      HUD.showOnTop(say(outcome));
      if (!isOk(outcome)) return;
      if (stay > 0) await life.pause(stay);
      this.refreshData?.();
      navigator.pop();
    });
  }
}
