import { isOk, type Outcome } from '../../../core/request/reply';
import { retryCutOff } from '../../../core/screen/retryCutOff';
import type { ScreenContext } from '../../../core/screen/screenContext';
import type { Latest } from '../../../core/screen/ScreenLife';
import { makeModel } from '../../../core/util/makeModel';
import type { Json } from '../../../core/util/read';
import { beginPage, endPage } from '../../../platform/analytics/analytics';

type Needs = Pick<ScreenContext, 'HUD' | 'life'>;
type Options<T> = {
  /** The goods id that the page was opened with. */
  id: () => string;
  ask: () => Promise<Outcome>;
  read: (reply: Json) => T;
  /** Empty: the goods is off the shelf. */
  nameOf: (value: T) => string;
};

const opener = '商城首页';

/** What a goods page shows. Once the goods is there it stays, whatever a later answer says. */
export class DetailLoader<T> {
  value: T | undefined = undefined;
  state: 'loading' | 'failed' | 'ready' = 'loading';
  /** Failed, because the mall does not sell it. */
  isOffShelf = false;
  readonly refusal = '';
  /** The page is being loaded again under the user's eyes. */
  busy = false;
  /** An answer is on its way, seen or unseen. */
  isAsked = false;
  private readonly latest: Latest;

  constructor(
    private readonly needs: Needs,
    private readonly options: Options<T>,
  ) {
    makeModel(this);
    this.latest = needs.life.latest();
    endPage(opener);
    needs.life.onEnd(() => this.value && endPage(options.nameOf(this.value)));
    retryCutOff(needs.life, this);
    // What is left, the cart's badge and what the member may claim change elsewhere.
    needs.life.onLook(() => void (this.state === 'ready' && this.load(false)));
  }

  get isCutOff(): boolean {
    return this.state === 'failed' && !this.isOffShelf;
  }

  /** The page opens in one step, with what comes `beside` the goods. */
  async load(visibly = true, beside?: Promise<void>): Promise<void> {
    if (!(Number(this.options.id()) > 0)) {
      this.needs.HUD.show('商品id不能为空');
      return this.fail(true);
    }
    if (this.state !== 'ready') this.state = 'loading';
    this.busy = visibly;
    this.isAsked = true;
    const answers = await this.latest(Promise.all([this.options.ask(), beside]));
    if (!answers) return;
    const [outcome] = answers;
    this.busy = false;
    this.isAsked = false;
    if (outcome.kind !== 'reply') {
      this.fail(false);
    } else if (isOk(outcome)) {
      this.take(this.options.read(outcome.reply));
    } else {
      // Over a page that stays, the words of what was refused there are truer: its sale may just be over.
      if (this.state !== 'ready') this.needs.HUD.show('商品已下架!');
      this.fail(true);
    }
  }

  private fail(isOffShelf: boolean): void {
    if (this.state === 'ready') return;
    this.state = 'failed';
    this.isOffShelf = isOffShelf;
  }

  private take(value: T): void {
    const name = this.options.nameOf(value);
    if (name) {
      this.value = value;
      this.state = 'ready';
      beginPage(name);
    } else {
      this.fail(true);
    }
  }
}
