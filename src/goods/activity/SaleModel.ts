import type { PageShare } from '../../components/share/PageShare';
import type { Outcome } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import type { Json } from '../../core/util/read';
import { GoodsShare } from '../share/GoodsShare';
import { DeliveredSku } from '../shared/DeliveredSku';
import { DetailLoader } from '../shared/detailFrame/DetailLoader';
import { fetchSignStatic } from '../shared/signStatic';
import type { ActivitySpecInput } from '../specSheet/ActivitySpecModel';
import type { Offer } from './SalePage';
import type { SaleParams } from './saleParams';
import { SaleSheet } from './SaleSheet';

type Sale<T> = {
  ask: () => Promise<Outcome>;
  read: (reply: Json) => T;
  /** What a shared picture says that it costs. */
  price?: (offer: T) => string;
  /** In place of pictures. */
  share?: PageShare;
};

/** How it is had, and where that differs from ten pieces at the goods' usual price. */
export type SaleTerms = Pick<ActivitySpecInput, 'action'> & Partial<ActivitySpecInput>;

/** A goods in a sale that asks for its sku and place: for `SalePage`. */
export class SaleModel<T extends Offer> {
  readonly id: string;
  readonly page: DetailLoader<T>;
  readonly sku: DeliveredSku;
  readonly sheet: SaleSheet;
  readonly share: PageShare;
  private readonly pictures: GoodsShare | undefined;

  constructor(
    private readonly needs: ScreenContext,
    private readonly params: SaleParams,
    { ask, read, price, share }: Sale<T>,
  ) {
    makeModel(this);
    const { id, skuId } = params;
    this.id = id;
    this.page = new DetailLoader(needs, { id: () => id, ask, read, nameOf: ({ goods }) => goods.goodName });
    this.sku = new DeliveredSku(needs, { skuId: () => skuId, onLogin: this.askBeside });
    this.sheet = new SaleSheet(needs);
    const shared = () => {
      const { value } = this.page;
      return { id, skuId, name: value?.goods.goodName ?? '', price: (value && price?.(value)) ?? '' };
    };
    this.pictures = share ? undefined : new GoodsShare(needs, shared);
    this.share = share ?? this.pictures!.page;
  }

  async start(): Promise<void> {
    this.askBeside();
    await this.page.load(true, this.sku.open());
    if (this.page.value) void this.pictures?.fetchUseImage();
  }

  /** Opens the sku sheet. */
  buy(terms: SaleTerms): void {
    if (this.needs.requireLogin({ delay: 500 })) this.sku.whenKnown(() => this.openSheet(terms));
  }

  private openSheet(terms: SaleTerms): void {
    const goods = this.page.value?.goods;
    if (!goods || !this.sku.canBeBought()) return;
    const { skuId, activityId } = this.params;
    const { address } = this.sku.place;
    this.sheet.show(goods, { goodsId: this.id, skuId, activityId, address, price: goods.goodVipPrice, ...terms });
  }

  /** The relatives of the mall's own goods page count visits as it does. */
  private askBeside(): void {
    if (this.pictures) fetchSignStatic(this.needs);
  }
}
