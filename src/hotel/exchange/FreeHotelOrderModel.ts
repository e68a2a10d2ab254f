/*
 * Exchanges a voucher for a night in a hotel and guards against doing so twice. Before the request
 * goes out, a note of the exchange is kept among the device's purchases. A refusal removes it,
 * while success or a missing answer leaves it. When a submit finds such a note, it looks through
 * the recent orders first and asks the member before taking another voucher. Success reloads the
 * vouchers and leads to the order list.
 */
import type { Stay } from '../../components/stay/stayDays';
import { BaseUrl } from '../../core/api/hosts';
import { FreeCoupon, FreeHotelOrderUrl } from '../../core/api/mainPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { PurchaseNotes } from '../../core/session/PurchaseNotes';
import { monthAndDay } from '../../core/util/days';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asText, type Id, type Json } from '../../core/util/read';
import { GuestForm } from '../shared/booking/GuestForm';
import { plainNames, recentHotelOrders } from '../shared/booking/hotelCashier';

type Params = { hotelId: Id; hotelName: string; roomName: string; stay: Stay };
type Vouchers = { name: string; mobile: string; count: number };

/**
 * The server calls the number of vouchers coupon.
 */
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

  constructor(
    private readonly needs: ScreenContext,
    readonly params: Params,
  ) {
    makeModel(this);
    this.vouchers = new Loader(needs, {
      ask: (api) => api.get(BaseUrl + FreeCoupon),
      read: (reply) => {
        const vouchers = readVouchers(reply);
        // The loader's reply also feeds the form with the member's name and mobile, and does so
        // again on each later load.
        this.guests.member = vouchers;
        return vouchers;
      },
      member: true,
      renews: true,
    });
  }

  start(): void {
    void this.vouchers.load();
  }

  submit(): Promise<void> {
    // The latch spans the whole exchange, including the questions before it and the pause after
    // it.
    return this.sending.run(async () => {
      const { HUD, api, purchases } = this.needs;
      const { vouchers, guests, exchange } = this;
      // An exchange whose answer was lost may have taken the last voucher.
      if ((await purchases.find(exchange)) && !(await this.mayExchange())) return;
      // Vouchers that have not loaded count as 0, so nothing is sent on an unknown number. Their
      // lack is reported before any fault in the form.
      const hasVoucher = (vouchers.value?.count ?? 0) > 0;
      const fault = hasVoucher ? guests.fault : '没有可用的兑换券!';
      if (fault) return HUD.showOnTop(fault);
      // The note must be in place before the request. Written afterwards, it would be missing when
      // the app ends or the answer is lost in between.
      await purchases.begin(exchange, '');
      const outcome = await api.post(BaseUrl + FreeHotelOrderUrl, this.body, { as: 'member' });
      // Without an answer the exchange may or may not have been made. The note stays, so the next
      // submit with the same guest, hotel and day checks the orders.
      if (outcome.kind === 'none') return;
      // A refusal is certain, so the note goes and the next try needs no check.
      if (!isOk(outcome)) await purchases.drop(exchange);
      HUD.showOnTop(messageOf(outcome) || '未知错误');
      if (isOk(outcome)) await this.finish();
    });
  }

  /** The name of this exchange among the purchases of the device. Another guest's is another one. */
  private get exchange(): string {
    // Member, hotel, arrival day and guest make up the name. A change in one of them makes it a
    // different exchange, which is not held up by the old note.
    const { hotelId, stay } = this.params;
    return PurchaseNotes.nameOf(this.needs.appStore.id, 'voucher', hotelId, stay.from, plainNames(this.guests.linkName));
  }

  private get body() {
    const { hotelId, hotelName, stay } = this.params;
    const { linkName, phone } = this.guests;
    return { hotelId, arrivalDate: stay.from, departureDate: stay.to, linkman: linkName, mobile: phone, name: hotelName };
  }

  /** Whether the same was not exchanged before, here or by a request that nobody answered, or is wanted again. */
  private async mayExchange(): Promise<boolean> {
    const { alerts, api, HUD, life } = this.needs;
    const { hotelId, stay } = this.params;
    const { linkName } = this.guests;
    // An order with a discountPrice of 0 cost nothing, which is how exchanges are told from paid
    // bookings.
    const orders = await recentHotelOrders(api, ({ discountPrice }) => asNumber(discountPrice) === 0);
    // No list means that the earlier exchange can't be ruled out, so this one is held back. An
    // empty list is an answer and goes on.
    if (!orders) {
      HUD.showOnTop('暂时无法查询订单，请稍后再试');
      return false;
    }
    // Ids are compared as text, since an Id may be a number on one side and a text on the other.
    // Guest names are compared in the plain form that the note uses.
    const isMade = orders.some(
      (order) =>
        order.state === 'paid' &&
        String(order.hotelId) === String(hotelId) &&
        order.arrival === stay.from &&
        order.guests === plainNames(linkName),
    );
    if (!isMade) return true;
    // The earlier exchange took a voucher, so the count on show is out of date.
    void this.vouchers.load();
    // The member may have left the page during the query. The question would then appear over
    // another page, so it counts as a no.
    if (!life.inFront()) return false;
    const answer = await alerts.ask({
      title: '您已兑换过',
      message: `${linkName}在该酒店${monthAndDay(stay.from)}入住的房间已兑换成功。`,
      buttons: [{ text: '再次兑换', style: 'destructive' }, { text: '查看订单' }],
    });
    // Answers are positions in the list of buttons: 0 exchanges again and 1 opens the orders.
    // Anything else does neither and ends the submit.
    if (answer === 1) this.openOrders();
    return answer === 0;
  }

  /** The form stays closed to taps until the orders are open. */
  private async finish(): Promise<void> {
    void this.vouchers.load();
    // Leaves the message on show for a second, and opens the orders only if the pause reports that
    // the page may go on.
    if (await this.needs.life.pause(1000)) this.openOrders();
  }

  private openOrders(): void {
    this.needs.navigator.push('hotelOrderList', { type: 1 });
  }
}
