import { ShopBaseUrl } from '../../core/api/hosts';
import { IntegralShopGoodsDetail } from '../../core/api/shopPaths';
import { pathSegment } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { coinName, readPointsGoods, type PointsGoods } from './pointsGoods';
import { pointsShare } from './pointsShare';

export class PointsGoodsModel {
  readonly goods: Loader<PointsGoods>;
  readonly share;

  constructor(
    private readonly needs: ScreenContext,
    goodId: string,
  ) {
    makeModel(this);
    const url = ShopBaseUrl + IntegralShopGoodsDetail + pathSegment(goodId);
    this.goods = new Loader(needs, {
      ask: (api) => api.get(`${url}/${pathSegment(needs.appStore.id || 0)}`, {}, { as: 'system' }),
      read: readPointsGoods,
      member: 'orVisitor',
      renews: true,
    });
    this.share = pointsShare(needs, {
      page: 'IntegralMallDatail',
      query: `&goodsId=${goodId}`,
      title: () => this.goods.value?.shareTitle ?? '',
    });
  }

  load(): void {
    void this.goods.load();
  }

  exchange(): void {
    const goods = this.goods.value;
    const { HUD, navigator, requireLogin } = this.needs;
    if (!goods || !requireLogin({ delay: 500 })) return;
    const { goodId, inventory, limit, available, price } = goods;
    if (inventory === 0) HUD.showOnTop('库存不足');
    else if (limit === 0) HUD.showOnTop('您已达到最高限购数量');
    else if (available < price) HUD.showOnTop(`${coinName}余额不足!!!`);
    else navigator.push('integralMallOrderConfirm', { goodId, inventory, limt: limit, reduceCoin: this.reduceCoin });
  }

  /** After an exchange, until the mall tells the balance anew. */
  private reduceCoin(coins: number): void {
    const goods = this.goods.value;
    if (goods) this.goods.set({ ...goods, available: goods.available - coins });
  }
}
