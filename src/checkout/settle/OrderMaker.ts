import { isOk, messageOf } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { DeliveryAddress } from '../../orders/shared/deliveryAddress';
import type { Purchase } from './Purchase';
import type { SettlePreview } from './settlePreview';

type Needs = Pick<ScreenContext, 'alerts' | 'api' | 'HUD' | 'life'>;
export type Wish = { preview: SettlePreview; address: DeliveryAddress; couponId: string; price: string };
type Made = { wish: string; orderSn: string; isLaunched: boolean };

/**
 * Makes the order of a settle page, one for each wish: who pays again, after a payment that failed or
 * was left, pays the same order. Only another address or coupon makes another one.
 */
export class OrderMaker {
  private made: Made | undefined;
  /** An order was asked for, and whether it was made is not known. */
  private isInDoubt = false;

  constructor(
    private readonly needs: Needs,
    private readonly purchase: Purchase,
  ) {}

  /** The order of this wish whose payment has begun. */
  launched(wish: Wish): string | undefined {
    return this.made?.isLaunched && this.made.wish === this.keyOf(wish) ? this.made.orderSn : undefined;
  }

  noteLaunch(): void {
    if (this.made) this.made.isLaunched = true;
  }

  get hasOrder(): boolean {
    return this.made !== undefined;
  }

  forget(): void {
    this.made = undefined;
    this.isInDoubt = false;
  }

  async order(wish: Wish): Promise<string | undefined> {
    const key = this.keyOf(wish);
    if (this.made?.wish === key) return this.made.orderSn;
    if (this.isInDoubt && !(await this.mayOrderAgain(wish))) return undefined;

    const { api, HUD } = this.needs;
    const { createUrl, createBody, readOrderNumber } = this.purchase;
    const outcome = await api.post(createUrl, createBody(wish.address, wish.couponId), { as: 'member' });
    const orderSn = isOk(outcome) ? readOrderNumber(outcome.reply) : '';
    this.isInDoubt = outcome.kind === 'none' || (isOk(outcome) && !orderSn);
    if (orderSn) this.made = { wish: key, orderSn, isLaunched: false };
    else if (!isOk(outcome)) HUD.show(messageOf(outcome));
    return isOk(outcome) ? orderSn : undefined;
  }

  /** After a lost answer the unpaid orders are read first; if one looks the same, the member decides. */
  private async mayOrderAgain({ preview, price }: Wish): Promise<boolean> {
    const { alerts, life } = this.needs;
    const isThere = await this.purchase.isAlreadyOrdered(preview, price);
    if (isThere === undefined || !life.inFront()) return false;
    if (!isThere) return true;
    const answer = await alerts.ask({
      title: '订单可能已提交',
      message: '待支付订单中有一笔相同的订单，请先查看，以免重复下单。',
      buttons: [{ text: '重新下单', style: 'cancel' }, { text: '查看订单' }],
    });
    if (answer === 1) this.purchase.showUnpaidOrders();
    return answer === 0 && life.inFront();
  }

  /** The same address of the book may have been edited meanwhile, so all of it counts. */
  private keyOf({ address, couponId }: Wish): string {
    return JSON.stringify([this.purchase.createBody(address, couponId), address]);
  }
}
