import { reaction, when } from 'mobx';

import { Latch } from '../../core/screen/Latch';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import type { DeliveryAddress } from '../../orders/shared/deliveryAddress';
import { DeliveryPlace } from './DeliveryPlace';
import { askSku, readSku, type SkuDetail } from './skuRecord';

type Needs = Pick<ScreenContext, 'api' | 'appStore' | 'HUD' | 'life' | 'navigator' | 'requireLogin'>;
type Options = { skuId: () => string; onRecord?: () => void; onLogin?: () => void };

/** How long a page waits to open in one step with its sku. */
const patience = 400;
const unknown = '获取商品库存信息错误';

/** The sku of a goods page at its delivery place; asked for anew whenever one of the two changes. */
export class DeliveredSku {
  readonly place: DeliveryPlace;
  /** A tap that came before the sku. */
  readonly waiting = new Latch();
  private readonly loader: Loader<SkuDetail>;
  /** The address that the record speaks of. */
  private stockedFor: DeliveryAddress | undefined = undefined;

  constructor(
    private readonly needs: Needs,
    { skuId, onRecord, onLogin }: Options,
  ) {
    makeModel(this);
    this.loader = new Loader(needs, {
      ask: () => askSku(needs, skuId(), this.place.address),
      read: ({ data }) => readSku(data),
    });
    this.place = new DeliveryPlace(needs, {
      isMissing: () => this.loader.busy || this.isMissing,
      onChosen: this.load,
      onLogin: () => {
        void this.load();
        onLogin?.();
      },
    });
    const take = (record: SkuDetail | undefined) => {
      if (!record) return;
      this.place.propose(record.address);
      this.setStocked(this.place.address);
      onRecord?.();
    };
    needs.life.onEnd(reaction(() => this.record, take));
  }

  get record(): SkuDetail | undefined {
    return this.loader.value;
  }

  /** Neither price nor stock are known, and no answer is on its way. */
  get isMissing(): boolean {
    return this.loader.state === 'failed';
  }

  /** What was chosen, in words. */
  get text(): string {
    return this.isFirstAsked ? '' : this.record?.skuSale || '请选择规格 数量';
  }

  /** Whether it can be had at the delivery place; keeps its line until this is known. */
  get stockNote(): string | undefined {
    const isKnown = !this.isFirstAsked && this.stockedFor === this.place.address;
    return isKnown ? this.record?.isSale?.saleDetail : ' ';
  }

  private get isFirstAsked(): boolean {
    return this.loader.state === 'loading';
  }

  async load(): Promise<void> {
    await this.loader.load();
    if (this.isMissing && this.loader.refusal) this.needs.HUD.show(this.loader.refusal);
  }

  /** The first load, for a page that opens with it; a slow answer follows. */
  async open(): Promise<void> {
    await Promise.race([this.load(), this.needs.life.pause(patience)]);
  }

  set(record: SkuDetail): void {
    this.loader.set(record);
  }

  /** Whoever taps before the sku is known, and with it the member's address, waits for it. */
  whenKnown(action: () => void): void {
    if (this.record?.isSale) action();
    else void this.waiting.run(() => this.waitFor(action));
  }

  /** Whether a spec sheet may open. */
  canBeBought(): boolean {
    if (!this.place.require()) return false;
    if (!this.record?.isSale) this.needs.HUD.show(unknown);
    return Boolean(this.record?.isSale);
  }

  private setStocked(address: DeliveryAddress | undefined): void {
    this.stockedFor = address;
  }

  private async waitFor(action: () => void): Promise<void> {
    const { HUD, life } = this.needs;
    if (!this.loader.busy) void this.load();
    await when(() => !this.loader.busy);
    if (!life.inFront()) return;
    if (this.record) action();
    else HUD.show(this.loader.refusal || unknown);
  }
}
