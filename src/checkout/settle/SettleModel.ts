import { isOk, messageOf } from '../../core/request/reply';
import type { Latest } from '../../core/screen/ScreenLife';
import { onMemberChange } from '../../core/screen/onMemberChange';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { fromWire, hasRegion, type DeliveryAddress } from '../../orders/shared/deliveryAddress';
import { MallPayment } from '../shared/MallPayment';
import { OrderMaker, type Wish } from './OrderMaker';
import type { Purchase } from './Purchase';
import { amountToPay, type CheckoutCoupon, type SettlePreview } from './settlePreview';

type Needs = Pick<ScreenContext, 'alerts' | 'api' | 'appStore' | 'HUD' | 'life' | 'navigator' | 'requireLogin' | 'storage'>;
type MemberId = ScreenContext['appStore']['id'];

/** From a purchase to its launched payment. Address, coupon and amounts always belong to one preview. */
export class SettleModel {
  address = fromWire(undefined);
  preview: SettlePreview | undefined = undefined;
  selectedCoupon: CheckoutCoupon | undefined = undefined;
  isRequesting = false;
  /** There is nothing to show: the first preview did not come, or nobody is logged in. */
  isUnreachable = false;
  isShowCouponDialog = false;
  isConfirmModeShow = false;
  isConfirmAddressShow = false;
  readonly payment: MallPayment;
  private readonly orders: OrderMaker;
  private readonly kept = new Map<MemberId, Pick<SettleModel, 'address' | 'preview' | 'selectedCoupon'>>();
  private readonly latest: Latest;

  constructor(
    private readonly needs: Needs,
    private readonly purchase: Purchase,
    address?: Partial<DeliveryAddress>,
  ) {
    makeModel(this);
    this.address = fromWire(hasRegion(address) ? address : undefined);
    this.orders = new OrderMaker(needs, purchase);
    this.latest = needs.life.latest();
    this.payment = new MallPayment(needs, { form: 'pay', onLaunched: (orderSn) => this.onPaySuccess(orderSn) });
  }

  get payPrice(): string {
    return this.preview ? amountToPay(this.preview, this.selectedCoupon) : '0.00';
  }

  get dfcouponName(): string {
    return this.preview?.couponList.length ? `-${this.selectedCoupon?.amount ?? 0}` : '暂无可用';
  }

  get isBusy(): boolean {
    return (this.isRequesting && this.preview !== undefined) || this.payment.paying.busy;
  }

  start(): void {
    onMemberChange(this.needs, this.changeMember);
    void this.reload();
  }

  /** A new address counts once the mall has priced it; without an answer all stays as it was. */
  async reload(address = this.address): Promise<void> {
    const { api, HUD, navigator, requireLogin } = this.needs;
    const { previewUrl, previewBody, readPreview } = this.purchase;
    this.isUnreachable = !requireLogin();
    if (this.isUnreachable) return;
    this.isRequesting = true;
    const outcome = await this.latest(api.post(previewUrl, previewBody(address), { as: 'member' }));
    if (!outcome) return;
    this.isRequesting = false;
    if (isOk(outcome)) {
      const preview = readPreview(outcome.reply);
      this.address = (!this.preview && preview.address) || address;
      this.preview = preview;
      this.selectedCoupon = preview.couponList[0];
    } else if (outcome.kind === 'none' || !navigator.isTop()) {
      this.isUnreachable = !this.preview;
    } else {
      HUD.show(messageOf(outcome), 2, 'center');
      navigator.pop();
    }
  }

  openCoupons(): void {
    this.isShowCouponDialog = Boolean(this.preview?.couponList.length);
  }

  closeCoupons(): void {
    this.isShowCouponDialog = false;
  }

  couponSelect(coupon: CheckoutCoupon): void {
    this.selectedCoupon = coupon === this.selectedCoupon ? undefined : coupon;
  }

  submit(): void {
    const { address, isBusy, orders, payment, payPrice, purchase, wish } = this;
    if (isBusy || !wish) return;
    if (!address.mobile) {
      this.isConfirmAddressShow = true;
      return;
    }
    const launched = orders.launched(wish);
    if (launched) purchase.onLaunched(launched);
    else payment.offer(payPrice, this.createOrdersn);
  }

  addressJump(): void {
    this.isConfirmAddressShow = false;
    this.needs.navigator.push('addressAdmin', { refresh: this.onRefresh, address: this.address });
  }

  /** The order made here has used its coupon up: priced again, the same purchase would look like another. */
  onRefresh(chosen: DeliveryAddress): void {
    const address = fromWire(chosen);
    if (this.orders.hasOrder && JSON.stringify(address) === JSON.stringify(this.address)) return;
    void this.reload(address);
  }

  onBackPress(): void {
    this.isConfirmModeShow = true;
  }

  stay(): void {
    this.isConfirmModeShow = false;
    this.isConfirmAddressShow = false;
  }

  leave(): void {
    this.isConfirmModeShow = false;
    this.needs.navigator.pop();
  }

  private get wish(): Wish | undefined {
    const { address, payPrice: price, preview, selectedCoupon } = this;
    return preview && { address, preview, price, couponId: selectedCoupon?.couponId ?? '' };
  }

  private async createOrdersn(): Promise<string | undefined> {
    if (hasRegion(this.address)) return this.wish && this.orders.order(this.wish);
    this.needs.HUD.show('请选择收货地址');
    return undefined;
  }

  private onPaySuccess(orderSn: string): void {
    this.orders.noteLaunch(orderSn);
    this.purchase.onLaunched(orderSn);
  }

  /**
   * Addresses and coupons are the member's own. After an expired login the same member finds the page,
   * and the order that was made, as they were; anybody else finds the purchase priced anew.
   */
  private changeMember(former: MemberId): void {
    const { address, preview, selectedCoupon } = this;
    if (preview) this.kept.set(former, { address, preview, selectedCoupon });
    this.preview = undefined;
    const own = this.kept.get(this.needs.appStore.id);
    if (own) Object.assign(this, own);
    else void this.reload(fromWire(undefined));
  }
}
