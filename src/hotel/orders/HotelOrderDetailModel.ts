/*
 * Drives the page of one hotel order: it loads the record and lets the guest pay, ask for a
 * refund, request an invoice or book again. Each action that changes the order on the server ends
 * in a reload, so the page shows what the server says and not a local guess. start has to run
 * first, since booking again and refunds depend on the loaded record.
 */
import type { NativePayment } from '../../components/pay/NativePayment';
import { payWords } from '../../components/pay/payWords';
import { firstNight, stayFrom } from '../../components/stay/stayDays';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { overseaHotelPayUrl } from '../../core/api/mixedPaths';
import { RefundUrl, StoreInvoiceURL } from '../../core/api/shopPaths';
import { PAY_KEY } from '../../core/env/editions';
import { isOk, messageOf, pathSegment } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import type { Json } from '../../core/util/read';
import { askHotelOrder } from '../shared/booking/hotelCashier';
import { hotelPayment, ordinaryPayAddress } from '../shared/booking/hotelPayment';
import { readHotelOrder, type HotelOrderRecord } from './hotelOrderRecord';

const words = payWords('支付结果待确认，请稍后刷新订单');

export class HotelOrderDetailModel {
  readonly order: Loader<HotelOrderRecord>;
  readonly payment: NativePayment;
  isShowDialog = false;
  /**
   * Shared by refund and invoice, so one can't start while the other is under way.
   */
  private readonly asking = new Latch();

  constructor(
    private readonly needs: ScreenContext,
    private readonly orderSn: string,
  ) {
    makeModel(this);
    this.order = new Loader(needs, {
      ask: (api) => askHotelOrder(api, orderSn),
      read: readHotelOrder,
      member: true,
      renews: true,
    });
    // The address is chosen when the payment asks for it, by the order loaded at that time; an
    // overseas order has its own.
    this.payment = hotelPayment(needs, {
      addressOf: (number, way) =>
        this.order.value?.isOverseas
          ? `${LunvikShopBaseUrl}${overseaHotelPayUrl}${pathSegment(number)}/${PAY_KEY}/${way}`
          : ordinaryPayAddress(number, way),
      // The reload runs while the alert is open, so the page behind it is already catching up.
      onEnd: async ({ outcome }) => {
        await Promise.all([this.order.load(), needs.alerts.tell('', words[outcome])]);
      },
      onRefused: this.order.load,
    });
  }

  start(): void {
    void this.order.load();
  }

  showDialog(isShown: boolean): void {
    this.isShowDialog = isShown;
  }

  /**
   * Closes the sheet before the payment starts, so it doesn't cover what follows.
   */
  onPayTap(): Promise<void> {
    this.isShowDialog = false;
    return this.payment.pay(this.orderSn);
  }

  /** The same hotel, from the next night on. */
  onBookAgainTap(): void {
    const { value } = this.order;
    if (!value || value.isOverseas) return;
    const { from, to } = stayFrom(firstNight());
    this.needs.navigator.push('hotelDetail', { hotelId: value.hotelId, startDate: from, endDate: to });
  }

  onRefundTap(): Promise<void> {
    return this.asking.run(async () => {
      const { alerts, api, HUD } = this.needs;
      // The button shows even when the time for refunds has passed, so the tap is answered here
      // with a notice.
      if (!this.order.value?.mayRefund) return HUD.showOnTop('该时间不允许申请退款!');
      const answer = await alerts.ask({
        title: '提示',
        message: '是否确定要申请退款?',
        buttons: [{ text: '取消', style: 'cancel' }, { text: '确定' }],
      });
      // The answer is the button's index: 0 is 取消 and 1 is 确定, so anything but 1 leaves the order
      // alone.
      if (answer !== 1) return;
      const outcome = await api.get(LunvikShopBaseUrl + RefundUrl + pathSegment(this.orderSn), {}, { as: 'member' });
      HUD.showOnTop(messageOf(outcome));
      // Reloads whether or not the request was accepted, unlike the invoice below.
      await this.order.load();
    });
  }

  onInvoiceTap(): void {
    this.needs.navigator.push('InvoiceReceiverPage', { done: this.didFillInvoiceInfo });
  }

  /**
   * The invoice defaults to an empty object because declining may pass none, and taking undefined
   * apart would throw.
   */
  didFillInvoiceInfo(isUse: boolean, { number, titleType, title, email, content }: Json = {}): Promise<void> {
    return this.asking.run(async () => {
      const { api, HUD } = this.needs;
      if (!isUse) return HUD.showOnTop('未选择开票信息');
      const body = { isUse: 1, number, titleType, title, email, content, ordersn: this.orderSn };
      const outcome = await api.post(LunvikShopBaseUrl + StoreInvoiceURL, body, { as: 'member' });
      HUD.showOnTop(messageOf(outcome));
      if (isOk(outcome)) await this.order.load();
    });
  }
}
