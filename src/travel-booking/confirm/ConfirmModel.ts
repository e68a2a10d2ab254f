import { OrderKeeper } from '../../components/pay/OrderKeeper';
import { NewBaseUrl } from '../../core/api/hosts';
import { leaderCreateOrder, LineDetailsCreateOrder } from '../../core/api/tourPaths';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { cents, plainYuan } from '../../core/util/money';
import { asNumber } from '../../core/util/read';
import { tourCashier, tourLine } from '../shared/tourOrders';
import { stampsFor, tourPrice } from '../shared/tourPrice';
import { noDeparture } from '../shared/trip';
import { expertOrderBody, orderBody, type Booking } from './orderBody';

/** The last look at a booking: what coins or stamps take off, then the order. */
export class ConfirmModel {
  deduction: 'coins' | 'stamps' | undefined = undefined;
  readonly creating = new Latch();
  private readonly keeper: OrderKeeper;

  constructor(
    private readonly needs: ScreenContext,
    readonly booking: Booking,
  ) {
    makeModel(this);
    this.keeper = new OrderKeeper(needs, tourCashier(needs, booking.title));
  }

  start(): void {
    const { appStore, life } = this.needs;
    life.onBack(() => this.creating.busy);
    // Coins may have come or gone since the last look at them.
    void appStore.refreshData();
    life.onLook(() => void appStore.refreshData());
  }

  get total(): number {
    const { booking } = this;
    return booking.outDate ? tourPrice(booking.outDate, booking) : 0;
  }

  get stampsHeld(): number {
    return this.isLed ? 0 : asNumber(this.booking.memberLevelInfo.available);
  }

  /** Those that would be used. */
  get stamps() {
    return stampsFor(this.total, this.stampsHeld);
  }

  get mayUseCoins(): boolean {
    return !this.isLed && this.booking.deductionPrice > 0;
  }

  /** What is taken off, in cents. */
  get off() {
    return {
      coins: this.deduction === 'coins' ? cents(this.booking.deductionPrice) : 0,
      stamps: this.deduction === 'stamps' ? this.stamps.worth : 0,
    };
  }

  get payable(): number {
    return Math.max(0, this.total - this.off.coins - this.off.stamps);
  }

  toggleCoins(): void {
    const { appStore, HUD } = this.needs;
    if (this.deduction === 'coins') this.deduction = undefined;
    else if (asNumber(appStore.coin) < this.booking.deductionPrice) HUD.showOnTop('您的Mirel币不足');
    else this.deduction = 'coins';
  }

  toggleStamps(): void {
    this.deduction = this.deduction === 'stamps' ? undefined : 'stamps';
  }

  pay(): Promise<void> {
    return this.creating.run(async () => {
      const { api, HUD, navigator } = this.needs;
      const { booking, payable, isLed } = this;
      const { outDate, title, dayNum, adultOutManArray, childrenOutManArray, info } = booking;
      if (!outDate) return HUD.showOnTop(noDeparture);
      const isUseCoin = this.deduction === 'coins';
      const whole = orderBody(outDate, booking, {
        payable,
        useCoins: isUseCoin,
        useStamps: this.deduction === 'stamps',
        stamps: booking.memberLevelInfo.available === undefined ? undefined : this.stamps.count,
      });
      const body = isLed ? expertOrderBody(whole, booking) : whole;
      const travellers = [...adultOutManArray, ...childrenOutManArray].map(({ name }) => name);
      const order = await this.keeper.order({
        goods: [tourLine(title, outDate.departDate, travellers)],
        variant: String(outDate.stockId),
        amount: plainYuan(payable),
        details: JSON.stringify(body),
        create: () => api.post(NewBaseUrl + (isLed ? leaderCreateOrder : LineDetailsCreateOrder), body, { as: 'member' }),
      });
      if (!order) return;
      navigator.push('travelOrderPay', {
        type: 1,
        outDate: outDate.departDate,
        title,
        dayNum,
        orderSn: order.orderSn,
        isUseCoin,
        info: isLed ? undefined : info,
      });
    });
  }

  private get isLed(): boolean {
    return this.booking.isLeader === 1;
  }
}
