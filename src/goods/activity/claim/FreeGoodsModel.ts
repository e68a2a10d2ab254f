import type { ScreenContext } from '../../../core/screen/screenContext';
import { makeModel } from '../../../core/util/makeModel';
import { asFlag, asRecord, asText, type Json } from '../../../core/util/read';
import { askGoods } from '../../shared/askGoods';
import { readGoodsDetail, type GoodsDetail } from '../../shared/goodsRecord';
import { SaleModel } from '../SaleModel';
import type { SaleParams } from '../saleParams';
import { saleShare } from '../../share/saleShare';

type FreeOffer = {
  goods: GoodsDetail;
  /** When it can be had; empty at any time. */
  time: string;
  /** What is free, and how. */
  rules: string[];
  coupon: string;
  /** When a flash sale of the same goods begins; empty without one. */
  flashTime: string;
};

function readOffer({ data }: Json): FreeOffer {
  const { time, describe, coupon, isFlash, activityTime } = asRecord(data);
  const { title, content, example } = asRecord(describe);
  return {
    goods: readGoodsDetail(data),
    time: asText(time),
    rules: [title, content, example].map((rule) => asText(rule)).filter(Boolean),
    coupon: asText(coupon),
    flashTime: asFlag(isFlash) ? asText(activityTime) : '',
  };
}

/** A goods of which a member gets one piece free. The settle page knows whether this one does. */
export class FreeGoodsModel {
  readonly sale: SaleModel<FreeOffer>;

  constructor(
    private readonly needs: ScreenContext,
    private readonly params: SaleParams,
  ) {
    makeModel(this);
    const { appStore } = needs;
    const { id, skuId } = params;
    this.sale = new SaleModel(needs, params, {
      ask: () => askGoods(needs, params),
      read: readOffer,
      share: saleShare(needs, () => ({
        id,
        skuId,
        name: this.sale.page.value?.goods.goodName ?? '',
        price: this.sale.page.value?.goods.goodVipPrice ?? '',
        page: `details/details?reCode=${appStore.reCode}&goodsId=${id}&uid=${appStore.id}&skuid=${skuId}`,
      })),
    });
  }

  start(): void {
    void this.sale.start();
  }

  get isLogin(): boolean {
    return this.needs.appStore.isLogin;
  }

  get isMember(): boolean {
    return this.needs.appStore.isMember;
  }

  joinClub(): void {
    this.needs.navigator.open({ redirectType: 5 });
  }

  claim(): void {
    if (!this.needs.requireLogin({ delay: 500 })) return;
    const { sku } = this.sale;
    // Only the member's address is wanted of the sku: its stock is the settle page's matter.
    if (sku.place.address) this.settle();
    else sku.whenKnown(this.settle);
  }

  private settle(): void {
    const { page, sku } = this.sale;
    if (!page.value || !sku.place.require()) return;
    const { id: goodId, skuId } = this.params;
    const { address } = sku.place;
    this.needs.navigator.push('settleAccounts', {
      goodId,
      skuId,
      productNum: 1,
      address,
      channelId: page.value.goods.channelId,
      type: 1,
    });
  }
}
