import { isOk, type Outcome } from '../../../core/request/reply';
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
  state: 'loading' | 'failed' | 'offShelf' | 'ready' = 'loading';
  /** The page is being loaded again under the user's eyes. */
  busy = false;
  private readonly latest: Latest;

  constructor(
    private readonly needs: Needs,
    private readonly options: Options<T>,
  ) {
    makeModel(this);
    this.latest = needs.life.latest();
    endPage(opener);
    needs.life.onEnd(() => this.value && endPage(options.nameOf(this.value)));
  }

  async load(visibly = true): Promise<void> {
    if (!(Number(this.options.id()) > 0)) {
      this.needs.HUD.show('商品id不能为空');
      return;
    }
    if (this.state !== 'ready') this.state = 'loading';
    this.busy = visibly;
    const outcome = await this.latest(this.options.ask());
    if (!outcome) return;
    this.busy = false;
    if (outcome.kind !== 'reply') {
      if (this.state !== 'ready') this.state = 'failed';
    } else if (isOk(outcome)) {
      this.take(this.options.read(outcome.reply));
    } else {
      this.needs.HUD.show('商品已下架!');
      if (this.state !== 'ready') this.state = 'offShelf';
    }
  }

  private take(value: T): void {
    const name = this.options.nameOf(value);
    if (name) {
      this.value = value;
      this.state = 'ready';
      beginPage(name);
    } else if (this.state !== 'ready') {
      this.state = 'offShelf';
    }
  }
}
