import type { NativePayment } from '../../components/pay/NativePayment';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import type { Json } from '../../core/util/read';
import { tourPayment } from '../shared/tourPayment';

type Params = {
  type: number;
  outDate: string;
  title: string;
  dayNum: number;
  totalPrice: string;
  orderSn: string;
  isUseCoin: boolean;
  info: Json;
};

/** Opened from the booking; otherwise from the order. */
const fromBooking = 1;

export class TourPayModel {
  readonly payment: NativePayment;
  readonly leaving = new Latch();

  constructor(
    private readonly needs: ScreenContext,
    readonly params: Params,
  ) {
    makeModel(this);
    this.payment = tourPayment(needs, ({ orderSn, outcome }) => {
      const { appStore, events, navigator } = needs;
      // The member's coins are counted anew.
      if (params.isUseCoin && appStore.isLogin) events.emit('setLogin', { isLogin: true, appStore });
      navigator.push('payStatusCallback', { openType: 2, orderSn, payStatus: outcome === 'paid' ? 1 : 0 });
    });
  }

  start(): void {
    this.needs.life.onBack(() => {
      this.leave();
      return true;
    });
    void this.payment.findWeChat();
  }

  pay(): void {
    void this.payment.pay(this.params.orderSn);
  }

  leave(): void {
    void this.leaving.run(async () => {
      const { alerts, navigator } = this.needs;
      const answer = await alerts.ask({
        message: '您的支付尚未完成，是否取消？',
        buttons: [{ text: '取消', style: 'cancel' }, { text: '确认' }],
      });
      if (answer !== 1) return;
      if (this.params.type === fromBooking) navigator.backToShell();
      else navigator.pop();
    });
  }
}
