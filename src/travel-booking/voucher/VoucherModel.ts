/*
 * Loads the offer for one line, runs its payment and holds what the screen tells about the end.
 * start loads the offer, and pay does nothing until it is there, because prepare takes productId
 * from it. NativePayment then calls back: onRefused fills failure and starts a countdown, while
 * onEnd raises isShowSuccess or shows a short HUD text. Both ways out of the success notice lower
 * that flag before they push a screen.
 */
import { NativePayment } from '../../components/pay/NativePayment';
import { NativePayWay } from '../../components/pay/payNatively';
import { NewBaseUrl } from '../../core/api/hosts';
import { LineDetailsExchange, LineDetailsExchangePay } from '../../core/api/tourPaths';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asId, asRecord, asText, asTexts, type Id, type Json } from '../../core/util/read';

function readOffer({ data }: Json) {
  const { money, price, title, coin_msg: coinNote, msg, product_id: productId } = asRecord(asRecord(data).item);
  return {
    money: asText(money),
    price: asText(price),
    title: asText(title),
    coinNote: asText(coinNote),
    rules: asTexts(msg),
    productId: asId(productId),
  };
}
export type VoucherOffer = ReturnType<typeof readOffer>;

const noticeSeconds = 3;

/** Sells the travel voucher of one tour. The server makes the order while it prepares the payment. */
export class VoucherModel {
  readonly offer: Loader<VoucherOffer>;
  readonly payment: NativePayment;
  /** Who taps again wants another one, or only looks for the first. */
  private hasBought = false;
  isShowSuccess = false;
  /** Why the server refused; told for a few seconds. */
  failure = '';
  secondsLeft = noticeSeconds;
  /**
   * Stays set after a countdown has ended, so it can be called again on one that is already over.
   */
  private stopCounting: (() => void) | undefined = undefined;

  constructor(
    private readonly needs: ScreenContext,
    lineId: Id,
  ) {
    // showFailure is handed on below as a bare function yet uses this, so it has to be bound by
    // then.
    makeModel(this);
    const { api, HUD } = needs;
    this.offer = new Loader(needs, {
      ask: (as) => as.get(NewBaseUrl + LineDetailsExchange, { id: lineId }),
      read: readOffer,
      member: true,
    });
    this.payment = new NativePayment(needs, {
      purchase: () => `voucher ${lineId}`,
      prepare: (_order, way) =>
        api.get(
          NewBaseUrl + LineDetailsExchangePay,
          { id: this.offer.value?.productId, pay_type: way === NativePayWay.weChat ? 'WX' : 'ALIPAY' },
          { as: 'member' },
        ),
      onRefused: this.showFailure,
      // Any outcome but 'paid' leaves hasBought false, so the next tap pays without a question.
      onEnd: ({ outcome }) => {
        if (outcome !== 'paid')
          return HUD.show(outcome === 'unknown' ? '支付结果待确认，请稍后查看优惠券' : '支付失败,请重新支付');
        this.hasBought = true;
        this.isShowSuccess = true;
      },
    });
  }

  start(): void {
    void this.offer.load();
    void this.payment.findWeChat();
  }

  async pay(): Promise<void> {
    if (!this.offer.value) return;
    if (!this.hasBought || (await this.wantsAnother())) await this.payment.pay('');
  }

  closeFailure(): void {
    this.stopCounting?.();
    this.failure = '';
  }

  toTour(): void {
    const { navigator, requireLogin } = this.needs;
    this.isShowSuccess = false;
    if (requireLogin({ delay: 500 })) navigator.push('lineDetail', { id: this.offer.value?.productId });
  }

  toVouchers(): void {
    this.isShowSuccess = false;
    this.needs.navigator.push('cardVoucher', { indexType: 1 });
  }

  private async wantsAnother(): Promise<boolean> {
    const answer = await this.needs.alerts.ask({
      title: '您已购买该旅游券',
      message: '可在优惠券中查看。',
      buttons: [{ text: '再次购买', style: 'destructive' }, { text: '查看优惠券' }],
    });
    if (answer === 1) this.toVouchers();
    // Answers are button positions: 0 buys again, 1 has just opened the vouchers. Any other answer
    // does neither, and pay ends there.
    return answer === 0;
  }

  /**
   * The former countdown is stopped first, or two timers would lower secondsLeft together and
   * close the notice early. One tick a second takes it from 3 to 2, 1 and 0, so the notice goes
   * after 3000 ms.
   */
  private showFailure(message: string): void {
    this.stopCounting?.();
    this.failure = message;
    this.secondsLeft = noticeSeconds;
    this.stopCounting = this.needs.life.every(1000, () => {
      this.secondsLeft--;
      if (this.secondsLeft === 0) this.closeFailure();
    });
  }
}
