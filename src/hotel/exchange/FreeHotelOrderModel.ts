import type { Stay } from '../../components/stay/stayDays';
import { BaseUrl } from '../../core/api/hosts';
import { FreeCoupon, FreeHotelOrderUrl } from '../../core/api/mainPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import { Loader } from '../../core/screen/Loader';
import { onMemberChange } from '../../core/screen/onMemberChange';
import type { ScreenContext } from '../../core/screen/screenContext';
import { PurchaseNotes } from '../../core/session/PurchaseNotes';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asText, type Id, type Json } from '../../core/util/read';
import { GuestForm } from '../shared/booking/GuestForm';
import { recentHotelOrders } from '../shared/booking/hotelCashier';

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
  /** What this page can give, it has given. */
  isDone = false;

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
    onMemberChange(needs, () => {
      this.guests.clear();
      this.isDone = false;
    });
  }

  start(): void {
    void this.vouchers.load();
  }

  submit(): Promise<void> {
    return this.sending.run(async () => {
      if (this.isDone) return;
      const { HUD, api, purchases } = this.needs;
      const { vouchers, guests, exchange } = this;
      if ((await purchases.find(exchange)) && !(await this.isStillOpen())) return;
      const hasVoucher = (vouchers.value?.count ?? 0) > 0;
      const fault = hasVoucher ? guests.fault : '没有可用的兑换券!';
      if (fault) return HUD.showOnTop(fault);
      await purchases.begin(exchange, '');
      const outcome = await api.post(BaseUrl + FreeHotelOrderUrl, this.body, { as: 'member' });
      if (outcome.kind === 'none') return;
      if (isOk(outcome)) return this.finish(messageOf(outcome));
      await purchases.drop(exchange);
      HUD.showOnTop(messageOf(outcome) || '未知错误');
    });
  }

  /** The name of this exchange among the purchases of the device, where it stays until it was answered. */
  private get exchange(): string {
    const { hotelId, stay } = this.params;
    return PurchaseNotes.nameOf(this.needs.appStore.id, 'voucher', hotelId, stay.from);
  }

  private get body() {
    const { hotelId, hotelName, stay } = this.params;
    const { linkName, phone } = this.guests;
    return { hotelId, arrivalDate: stay.from, departureDate: stay.to, linkman: linkName, mobile: phone, name: hotelName };
  }

  /** Whether the exchange that nobody answered was not made, so that it may be sent again. */
  private async isStillOpen(): Promise<boolean> {
    const { api, HUD } = this.needs;
    const { hotelId, stay } = this.params;
    const orders = await recentHotelOrders(api, ({ discountPrice }) => asNumber(discountPrice) === 0);
    if (!orders) {
      HUD.showOnTop('暂时无法查询订单，请稍后再试');
      return false;
    }
    const isMade = orders.some(
      (order) => order.state === 'paid' && String(order.hotelId) === String(hotelId) && order.arrival === stay.from,
    );
    if (isMade) await this.finish('兑换成功');
    return !isMade;
  }

  /** The form stays closed to taps until the orders are open. */
  private async finish(message: string): Promise<void> {
    const { HUD, life, navigator, purchases } = this.needs;
    this.isDone = true;
    await purchases.drop(this.exchange);
    void this.vouchers.load();
    HUD.showOnTop(message);
    if (await life.pause(1000)) navigator.push('hotelOrderList', { type: 1 });
  }
}
