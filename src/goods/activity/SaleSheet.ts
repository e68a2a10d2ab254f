import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import type { GoodsDetail } from '../shared/goodsRecord';
import { ActivitySpecModel, type ActivitySpecInput } from '../specSheet/ActivitySpecModel';

type Needs = Pick<ScreenContext, 'api' | 'appStore' | 'HUD' | 'life' | 'navigator' | 'requireLogin'>;

type Asked = 'action' | 'goodsId' | 'skuId' | 'price';
type Terms = Pick<ActivitySpecInput, Asked> & Partial<Omit<ActivitySpecInput, Asked | 'onClose'>>;

/** The sku sheet of a goods page. Each opening begins anew, with the sku of the page and one piece. */
export class SaleSheet {
  open: ActivitySpecModel | undefined = undefined;

  constructor(private readonly needs: Needs) {
    makeModel(this);
  }

  /** The terms say where the sale differs from ten pieces at a price without a name. */
  show({ saleList, banner, channelId }: GoodsDetail, terms: Terms): void {
    this.open = new ActivitySpecModel(this.needs, {
      priceName: '',
      was: '',
      wasName: '',
      rows: saleList,
      images: banner,
      maxCount: 10,
      channelId,
      ...terms,
      onClose: this.close,
    });
  }

  close(): void {
    this.open = undefined;
  }
}
