import { isOk, messageOf } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { Latest } from '../../core/screen/ScreenLife';
import { makeModel } from '../../core/util/makeModel';
import { DeliveryPlace } from './DeliveryPlace';
import { askSku, readSku, type SkuDetail } from './skuRecord';

type Needs = Pick<ScreenContext, 'api' | 'appStore' | 'HUD' | 'life' | 'navigator' | 'requireLogin'>;
type Options = { skuId: () => string; onRecord?: (record: SkuDetail) => void; onLogin?: () => void };

/** The sku of a goods page at its delivery place; asked for anew whenever one of the two changes. */
export class DeliveredSku {
  record: SkuDetail | undefined = undefined;
  readonly place: DeliveryPlace;
  private readonly latest: Latest;

  constructor(
    private readonly needs: Needs,
    private readonly options: Options,
  ) {
    makeModel(this);
    this.latest = needs.life.latest();
    this.place = new DeliveryPlace(needs, {
      onChosen: this.load,
      onLogin: () => {
        void this.load();
        options.onLogin?.();
      },
    });
  }

  async load(): Promise<void> {
    const outcome = await this.latest(askSku(this.needs, this.options.skuId(), this.place.address));
    if (!outcome) return;
    if (!isOk(outcome)) {
      this.needs.HUD.show(messageOf(outcome));
      return;
    }
    this.record = readSku(outcome.reply.data);
    this.place.propose(this.record.address);
    this.options.onRecord?.(this.record);
  }

  /** Whether a spec sheet may open. */
  canBeBought(): boolean {
    if (!this.requirePlace()) return false;
    if (this.record?.isSale) return true;
    this.needs.HUD.show('获取商品库存信息错误');
    return false;
  }

  /** The record brings the place along; one that failed to come is asked for again, for the next tap. */
  requirePlace(toast?: string): boolean {
    if (!this.record?.isSale) void this.load();
    return this.place.require(toast);
  }
}
