import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { QuiloCouponList } from '../../core/api/shopPaths';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { asNumber, asRecords, asText, type Json } from '../../core/util/read';

export type MemberCoupon = {
  /** In yuan. */
  amount: string;
  /** From which total on it counts. */
  threshold: string;
  name: string;
  startTime: string;
  endTime: string;
  isUsable: boolean;
  /** Set for a coupon that is bound to one goods. */
  goods?: { id: number; skuId: number };
};

function readCoupon(row: Json): MemberCoupon {
  const amount = asText(row.amount);
  return {
    amount,
    threshold: asText(row.samount) || amount,
    name: asText(row.name),
    startTime: asText(row.startTime),
    endTime: asText(row.endTime),
    isUsable: asNumber(row.status) === 1,
    goods: asNumber(row.typeid) === 1 ? { id: asNumber(row.goodId), skuId: asNumber(row.productSkuId) } : undefined,
  };
}

type Needs = LoadNeeds & Pick<ScreenContext, 'events' | 'navigator'>;

/** The member's coupons, and where each of them is spent. */
export class CouponWallet {
  readonly coupons: Loader<MemberCoupon[]>;

  constructor(
    private readonly needs: Needs,
    /** Opened by the purchase of a tour voucher, whose screens are over. */
    private readonly endsPurchase: boolean,
  ) {
    this.coupons = new Loader(needs, {
      ask: (api) => api.get(LunvikShopBaseUrl + QuiloCouponList),
      read: ({ data }) => asRecords(data).map(readCoupon),
      member: true,
      renews: true,
    });
  }

  start(): void {
    void this.coupons.load();
  }

  use({ isUsable, goods }: MemberCoupon): void {
    const { events, HUD, navigator } = this.needs;
    if (!isUsable) HUD.showOnTop('该优惠券已被使用!');
    else if (goods) navigator.push('NewGoodsDetail', goods);
    else {
      navigator.backToShell();
      events.emit('switchLineHome');
    }
  }

  readonly back = (): void => {
    const { navigator } = this.needs;
    if (this.endsPurchase) navigator.popToRouteId('memberFreePage').catch(navigator.pop);
    else navigator.pop();
  };
}
