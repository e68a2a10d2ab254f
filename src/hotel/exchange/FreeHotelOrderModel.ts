import type { Stay } from '../../components/stay/stayDays';
import { BaseUrl } from '../../core/api/hosts';
import { FreeCoupon, FreeHotelOrderUrl } from '../../core/api/mainPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asText, type Id, type Json } from '../../core/util/read';
import { GuestForm } from '../shared/GuestForm';

type Params = { hotelId: Id; hotelName: string; roomName: string; stay: Stay };
type Vouchers = { name: string; mobile: string; count: number };

const readVouchers = ({ name, mobile, coupon }: Json): Vouchers => ({
  name: asText(name),
  mobile: asText(mobile),
  count: asNumber(coupon),
});

/** One voucher for one room and one night. It cannot be undone, so it is never sent twice on a lost answer. */
export class FreeHotelOrderModel {
  readonly vouchers: Loader<Vouchers>;
  readonly guests = new GuestForm();
  readonly sending = new Latch();
  /** Vouchers there were when an exchange went out that nobody answered. */
  private unanswered = 0;

  constructor(
    private readonly needs: ScreenContext,
    readonly params: Params,
  ) {
    makeModel(this);
    this.vouchers = new Loader(needs, {
      ask: (api) => api.get(BaseUrl + FreeCoupon),
      read: (reply) => {
        const vouchers = readVouchers(reply);
        this.guests.member = vouchers;
        return vouchers;
      },
      member: true,
    });
  }

  start(): void {
    void this.vouchers.load();
  }

  onMPress(): Promise<void> {
    return this.sending.run(async () => {
      const { HUD, api } = this.needs;
      const { vouchers, guests, params } = this;
      if (this.unanswered && !(await this.isStillOpen())) return;
      const count = vouchers.value?.count ?? 0;
      const fault = count > 0 ? guests.fault : '没有可用的兑换券!';
      if (fault) return HUD.showOnTop(fault);
      const { hotelId, hotelName, stay } = params;
      const body = {
        hotelId,
        arrivalDate: stay.from,
        departureDate: stay.to,
        linkman: guests.linkName,
        mobile: guests.phone,
        name: hotelName,
      };
      const outcome = await api.post(BaseUrl + FreeHotelOrderUrl, body, { as: 'member' });
      if (outcome.kind === 'none') this.unanswered = count;
      else if (isOk(outcome)) await this.finish(count - 1, messageOf(outcome));
      else HUD.showOnTop(messageOf(outcome) || '未知错误');
    });
  }

  /** Whether the unanswered exchange did nothing, so that another may be sent. */
  private async isStillOpen(): Promise<boolean> {
    const outcome = await this.needs.api.get(BaseUrl + FreeCoupon, {}, { as: 'member' });
    if (!isOk(outcome)) return false;
    const { count } = readVouchers(outcome.reply);
    const isSpent = count < this.unanswered;
    this.unanswered = 0;
    if (isSpent) await this.finish(count, '兑换成功');
    return !isSpent;
  }

  /** The form stays closed to taps until the orders are open. */
  private async finish(count: number, message: string): Promise<void> {
    const { HUD, life, navigator } = this.needs;
    if (this.vouchers.value) this.vouchers.set({ ...this.vouchers.value, count });
    HUD.showOnTop(message);
    if (await life.pause(1000)) navigator.push('hotelOrderList', { type: 1 });
  }
}
