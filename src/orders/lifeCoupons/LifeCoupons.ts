import { ShopBaseUrl } from '../../core/api/hosts';
import { GetSecooCouponList, ReceiveSiKuCouponUrl } from '../../core/api/shopPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import { Pager } from '../../core/screen/Pager';
import type { LoadNeeds } from '../../core/screen/Source';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecords, asText, type Json } from '../../core/util/read';
import { readLifeCoupon, type LifeCoupon } from './lifeCoupon';

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;

export class LifeCoupons {
  /** How long they can be used. */
  time = '';
  readonly receiving = new Latch();
  readonly coupons: Pager<LifeCoupon>;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    this.coupons = new Pager(needs, {
      ask: (api, page) =>
        api.post(ShopBaseUrl + GetSecooCouponList, { uid: needs.appStore.id || 0, page, pageSize: 10 }, { as: 'system' }),
      rows: ({ data }) => asRecords(data).map(readLifeCoupon),
      keyOf: ({ typeId }) => typeId,
      onReply: this.readTime,
      member: 'orVisitor',
      renews: true,
    });
  }

  load(): void {
    void this.coupons.load();
  }

  async press({ typeId, action }: LifeCoupon): Promise<void> {
    const { navigator, requireLogin } = this.needs;
    if (action === 'code') navigator.push('CouponsDetailPage', { id: typeId });
    else if (action === 'receive' && requireLogin({ toast: false })) await this.receiving.run(() => this.receive(typeId));
  }

  private async receive(typeId: LifeCoupon['typeId']): Promise<void> {
    const { api, appStore, HUD } = this.needs;
    const uid = appStore.id;
    const outcome = await api.post(ShopBaseUrl + ReceiveSiKuCouponUrl, { uid, typeId });
    if (appStore.id !== uid) return;
    if (isOk(outcome)) this.markHeld(typeId);
    // Without an answer only the list knows.
    else if (outcome.kind === 'none') await this.coupons.refresh();
    else HUD.show(messageOf(outcome));
  }

  private markHeld(typeId: LifeCoupon['typeId']): void {
    const { coupons } = this;
    coupons.change((coupon) => (coupon.typeId === typeId ? { ...coupon, action: 'code' } : coupon));
  }

  private readTime({ data }: Json): void {
    const [first] = asRecords(data);
    if (first) this.time = asText(first.time);
  }
}
