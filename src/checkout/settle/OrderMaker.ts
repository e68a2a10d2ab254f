import { isOk, messageOf } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { DeliveryAddress } from '../../orders/shared/deliveryAddress';
import type { Purchase } from './Purchase';
import type { CheckoutCoupon, SettlePreview } from './settlePreview';

type Needs = Pick<ScreenContext, 'alerts' | 'api' | 'HUD' | 'life' | 'storage'>;
export type Wish = { preview: SettlePreview; address: DeliveryAddress; couponId: CheckoutCoupon['couponId']; price: string };

/** Stands on the device from the question for an order to its answer. */
const doubt = 'orderInDoubt';

/**
 * Makes the order of a settle page, one for each wish: who pays again, after a payment that failed or
 * was left, pays the same order. Only another address or coupon makes another one.
 */
export class OrderMaker {
  /** Order numbers by wish, which names its member. */
  private readonly made = new Map<string, string>();
  private readonly launchedOrders = new Set<string>();

  constructor(
    private readonly needs: Needs,
    private readonly purchase: Purchase,
  ) {}

  /** The order of this wish whose payment has begun. */
  launched(wish: Wish): string | undefined {
    const orderSn = this.made.get(this.keyOf(wish));
    return orderSn !== undefined && this.launchedOrders.has(orderSn) ? orderSn : undefined;
  }

  noteLaunch(orderSn: string): void {
    this.launchedOrders.add(orderSn);
  }

  get hasOrder(): boolean {
    return this.made.size > 0;
  }

  async order(wish: Wish): Promise<string | undefined> {
    const key = this.keyOf(wish);
    const known = this.made.get(key);
    if (known) return known;
    const { api, HUD, storage } = this.needs;
    const isInDoubt = await storage.getString(doubt).catch(() => '');
    if (isInDoubt && !(await this.mayOrderAgain(wish))) return undefined;

    const { createUrl, createBody, readOrderNumber } = this.purchase;
    await storage.saveString(doubt, '1').catch(() => undefined);
    const outcome = await api.post(createUrl, createBody(wish.address, wish.couponId), { as: 'member' });
    const orderSn = isOk(outcome) ? readOrderNumber(outcome.reply) : '';
    if (orderSn) this.made.set(key, orderSn);
    if (orderSn || (outcome.kind !== 'none' && !isOk(outcome))) await storage.remove(doubt).catch(() => undefined);
    if (!isOk(outcome)) HUD.show(messageOf(outcome));
    return isOk(outcome) ? orderSn : undefined;
  }

  /**
   * An answer was lost, even if the app was closed over it: the unpaid orders are read first, and if
   * one looks the same, the member decides.
   */
  private async mayOrderAgain({ preview, price }: Wish): Promise<boolean> {
    const { alerts, HUD, life } = this.needs;
    const isThere = await this.purchase.isAlreadyOrdered(preview, price);
    if (isThere === undefined) HUD.show('获取订单编号失败');
    if (isThere === undefined || !life.inFront()) return false;
    if (!isThere) return true;
    // Neither is the way out of the back key, which would then order or lead away.
    const answer = await alerts.ask({
      title: '订单可能已提交',
      message: '待支付订单中有一笔相同的订单，请先查看，以免重复下单。',
      buttons: [{ text: '重新下单', style: 'destructive' }, { text: '查看订单' }],
    });
    if (answer === 1) this.purchase.showUnpaidOrders();
    return answer === 0 && life.inFront();
  }

  /** The same address of the book may have been edited meanwhile, so all of it counts. */
  private keyOf({ address, couponId }: Wish): string {
    return JSON.stringify([this.purchase.createBody(address, couponId), address]);
  }
}
