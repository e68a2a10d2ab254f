import { OrderKeeper, type Wish } from '../../components/pay/OrderKeeper';
import type { OrderToPay } from '../../components/pay/OrderToPay';
import { isOk, messageOf, refusalOf } from '../../core/request/reply';
import type { Latest } from '../../core/screen/ScreenLife';
import { onMemberChange } from '../../core/screen/onMemberChange';
import { retryCutOff } from '../../core/screen/retryCutOff';
import type { ScreenContext } from '../../core/screen/screenContext';
import { loginFirst } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { fromWire, hasRegion, type DeliveryAddress } from '../../orders/shared/deliveryAddress';
import { MallPayment } from '../shared/MallPayment';
import type { Purchase } from './Purchase';
import { amountToPay, type CheckoutCoupon, type SettlePreview } from './settlePreview';

type Needs = Pick<ScreenContext, 'alerts' | 'api' | 'appStore' | 'HUD' | 'life' | 'navigator' | 'purchases' | 'requireLogin'>;

/** From a purchase to its launched payment. Address, coupon and amounts always belong to one preview. */
export class SettleModel {
  address = fromWire(undefined);
  selectedCoupon: CheckoutCoupon | undefined = undefined;
  isRequesting = false;
  /** Why there is no preview; empty when the network failed. */
  refusal: string | undefined = undefined;
  /** What lies over the page: the coupons, or the question whether to leave, or for an address. */
  dialog: 'coupon' | 'leave' | 'address' | undefined = undefined;
  readonly payment: MallPayment;
  private readonly orders: OrderKeeper;
  /** The order whose payment has begun, and what it was made for. */
  private launched = { orderSn: '', choice: '' };
  private priced: SettlePreview | undefined = undefined;
  /** Until then the mall proposes one. */
  private hasChosenAddress = false;
  private readonly latest: Latest;

  constructor(
    private readonly needs: Needs,
    private readonly purchase: Purchase,
    address?: Partial<DeliveryAddress>,
  ) {
    makeModel(this);
    this.address = fromWire(hasRegion(address) ? address : undefined);
    this.orders = new OrderKeeper(needs, purchase.cashier);
    this.latest = needs.life.latest();
    this.payment = new MallPayment(needs, { form: 'pay', onLaunched: (orderSn) => this.onLaunched(orderSn) });
  }

  /** Nobody but the member sees it; after an expired login they find it as it was. */
  get preview(): SettlePreview | undefined {
    return this.needs.appStore.isLogin ? this.priced : undefined;
  }

  get payPrice(): string {
    return this.preview ? amountToPay(this.preview, this.selectedCoupon) : '0.00';
  }

  get couponText(): string {
    return this.preview?.couponList.length ? `-${this.selectedCoupon?.amount ?? 0}` : '暂无可用';
  }

  /** The region and street that it goes to. */
  get place(): string {
    const { proviceName, cityName, zoneName, address } = this.address;
    return [proviceName, cityName, zoneName, address].join(' ');
  }

  get isBusy(): boolean {
    return (this.isRequesting && this.preview !== undefined) || this.payment.paying.busy;
  }

  get isCutOff(): boolean {
    return !this.preview && this.refusal === '';
  }

  start(): void {
    retryCutOff(this.needs.life, this);
    onMemberChange(this.needs, () => void (this.preview ?? this.load()));
    void this.load();
  }

  /** Another address counts once the mall has priced it; without an answer all stays as it was. */
  async load(chosen?: DeliveryAddress): Promise<void> {
    const address = chosen ?? this.address;
    this.hasChosenAddress ||= chosen !== undefined;
    const { api, appStore, HUD, navigator, requireLogin } = this.needs;
    const { previewUrl, previewBody, readPreview } = this.purchase;
    this.refusal = requireLogin() ? undefined : loginFirst;
    if (this.refusal) return;
    this.isRequesting = true;
    const outcome = await this.latest(api.post(previewUrl, previewBody(address), { as: 'member' }));
    if (!outcome) return;
    this.isRequesting = false;
    const isEdited = address.addressId === this.address.addressId && JSON.stringify(address) !== JSON.stringify(this.address);
    // What is shown would not be where it goes.
    if (isEdited) Object.assign(this, { address, priced: undefined });
    if (isOk(outcome)) {
      const preview = readPreview(outcome.reply);
      this.address = (!this.hasChosenAddress && preview.address) || address;
      this.priced = preview;
      this.selectedCoupon = preview.couponList[0];
    } else if (outcome.kind === 'none' || !navigator.isTop()) {
      this.refusal = appStore.isLogin ? refusalOf(outcome) : loginFirst;
    } else {
      HUD.show(messageOf(outcome), 2, 'center');
      navigator.pop();
    }
  }

  toggleCoupon(coupon: CheckoutCoupon): void {
    this.selectedCoupon = coupon === this.selectedCoupon ? undefined : coupon;
  }

  submit(): void {
    const { address, isBusy, launched, payment, payPrice } = this;
    if (isBusy || !this.preview) return;
    if (this.purchase.needsAddressFirst && !address.mobile) {
      this.dialog = 'address';
      return;
    }
    if (launched.orderSn && launched.choice === this.choice) void payment.paying.run(this.showLaunched);
    else payment.offer(payPrice, this.order);
  }

  chooseAddress(): void {
    this.closeDialog();
    this.needs.navigator.push('addressAdmin', { refresh: this.onRefresh, address: this.address });
  }

  /** The order made here has used its coupon up: priced again, the same purchase would look like another. */
  onRefresh(chosen: DeliveryAddress): void {
    const address = fromWire(chosen);
    if (this.orders.hasOrder && JSON.stringify(address) === JSON.stringify(this.address)) return;
    void this.load(address);
  }

  openDialog(dialog: 'coupon' | 'leave'): void {
    this.dialog = dialog;
  }

  closeDialog(): void {
    this.dialog = undefined;
  }

  leave(): void {
    this.closeDialog();
    this.needs.navigator.pop();
  }

  /** All that is chosen here; the same address of the book may have been edited meanwhile. */
  private get choice(): string {
    return JSON.stringify([this.needs.appStore.id, this.address, this.selectedCoupon?.id]);
  }

  private async order(): Promise<OrderToPay | undefined> {
    const { address, payPrice, preview, selectedCoupon } = this;
    if (!hasRegion(address)) this.needs.HUD.show('请选择收货地址');
    if (!hasRegion(address) || !preview) return undefined;
    const { createBody, createUrl, details, variant, lineOf } = this.purchase;
    const wish: Wish = {
      goods: preview.goodsList.map(lineOf),
      variant,
      amount: payPrice,
      details: JSON.stringify([address, details]),
      create: async () => {
        const outcome = await this.needs.api.post(createUrl, createBody(address, selectedCoupon?.id ?? ''), { as: 'member' });
        // A lost order may have used the coupon, or the price has changed.
        if (outcome.kind === 'reply' && !isOk(outcome)) void this.load();
        return outcome;
      },
    };
    return this.orders.order(wish);
  }

  /** Who comes back from a payment that may still be going on finds its result. */
  private async showLaunched(): Promise<void> {
    const { orderSn } = this.launched;
    const order = await this.purchase.cashier.read(orderSn);
    if (!this.needs.life.inFront()) return;
    if (order?.state !== 'closed' && order?.state !== 'paid') return this.purchase.onLaunched(orderSn);
    this.launched = { orderSn: '', choice: '' };
    // Its coupon is spent.
    await this.load();
    if (this.needs.life.inFront() && !this.refusal) this.payment.offer(this.payPrice, this.order);
  }

  private onLaunched(orderSn: string): void {
    this.launched = { orderSn, choice: this.choice };
    this.purchase.onLaunched(orderSn);
  }
}
