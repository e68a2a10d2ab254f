/*
 * Runs the booking form of a hotel room, from the server's quote to an order that is paid or ready
 * to pay. start loads the quote; the price, the reductions and the coupon getters are worked out
 * from it, the guest form and the chosen coupon, so they are empty, zero or undefined until it
 * arrives. onMPress checks the same values, hands the order to the keeper and goes on to the pay
 * page or the paid page. With params.isSam set, the room's own identifiers are left out and other
 * addresses are used.
 */
import { OrderKeeper } from '../../components/pay/OrderKeeper';
import { nightsOf, type Stay } from '../../components/stay/stayDays';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { BookingUrl, CreateHotelOrederUrl } from '../../core/api/shopPaths';
import { Latch } from '../../core/screen/Latch';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { plainYuan } from '../../core/util/money';
import { asNumber, asText, type Id, type Json } from '../../core/util/read';
import { bookingPrice, type BookingPrice } from '../shared/bookingPrice';
import { GuestForm } from '../shared/GuestForm';
import { bookingLine, hotelCashier } from '../shared/hotelCashier';
import type { Reduction } from '../shared/PriceDetailSheet';
import { noCoupon, readQuote, type BookingQuote, type HotelCoupon } from './bookingQuote';

type Room = { roomId?: Id; roomTypeId?: Id; ratePlanId?: Id; isFree?: Id; sourceType?: Id; rpType?: Id; theme?: Id };
type Params = { hotelId: Id; stay: Stay; isSam: boolean; room: Room };

/** For the room that the hotel recommends: the server picks it. */
const unnamed = { roomId: null, roomTypeId: '', ratePlanId: '', isFree: 0, sourceType: '', rpType: '', theme: 0 };

const noPrice = '该房型暂不可预定，请选择其它房型';

export type OpenSheet = 'rooms' | 'time' | 'coupon' | 'price';

export class HotelOrderModel {
  readonly quote: Loader<BookingQuote>;
  readonly guests = new GuestForm();
  readonly creating = new Latch();
  /**
   * One field serves all the sheets, so two can't be open at once; undefined means that none is.
   */
  sheet: OpenSheet | undefined = undefined;
  invoice: Json | undefined = undefined;
  private chosenCoupon: HotelCoupon | undefined = undefined;
  private readonly keeper: OrderKeeper;

  constructor(
    private readonly needs: ScreenContext,
    readonly params: Params,
  ) {
    // Has to come before takeQuote is handed over below: it is passed without its receiver and
    // still uses this.guests.
    makeModel(this);
    const { appStore } = needs;
    const { hotelId, stay, isSam } = params;
    const { roomId, roomTypeId, ratePlanId, isFree, sourceType, rpType, theme } = this.room;
    this.quote = new Loader(needs, {
      ask: (api) =>
        api.post(LunvikShopBaseUrl + (isSam ? 'hotel/samBooking' : BookingUrl), {
          hotelId,
          arrivalDate: stay.from,
          departureDate: stay.to,
          roomTypeId,
          ratePlanId,
          memberId: appStore.id,
          token: appStore.token,
          isFree,
          sourceType,
          roomId,
          rpType,
          theme,
          source: 1,
        }),
      read: this.takeQuote,
      member: true,
    });
    // The quote is read when the cashier asks for it, not now, because nothing has loaded yet;
    // until then both names are blank.
    this.keeper = new OrderKeeper(
      needs,
      hotelCashier(needs.api, () => this.quote.value ?? { hotelName: '', roomName: '' }),
    );
  }

  /**
   * Call once when the form opens. Without a quote it stops at once. A room that is gone is told
   * in an alert, and the form closes after that alert is answered. A full house is left to
   * isShowSellOut.
   */
  async start(): Promise<void> {
    await this.quote.load();
    const { alerts, navigator } = this.needs;
    const { value } = this.quote;
    if (!value) return;
    if (!value.hasRoom) {
      await alerts.tell('提示', '当前房型库存不足,请重新选择房型');
      return navigator.pop();
    }
    // Called for its notice alone; the form stays open so that the guest can pick fewer rooms, and
    // onMPress checks again.
    if (value.isCanBooking) this.hasStock();
  }

  /** The notice of a full house; leaving it leaves the form. */
  get isShowSellOut(): boolean {
    // Waits for the quote, so nothing flashes while it loads, and leaves out the case without a
    // room, which start already handles.
    const { value } = this.quote;
    return value !== undefined && value.hasRoom && !value.isCanBooking;
  }

  get nights(): number {
    return nightsOf(this.params.stay);
  }

  get couponCount(): number {
    // Adds up the count of each entry, so it can differ from the length of the list: entries with
    // counts 2 and 3 give 5, while the sheet lists three rows, noCoupon included.
    return (this.quote.value?.coupons ?? []).reduce((sum, { count }) => sum + count, 0);
  }

  /** The first one, until the member chooses; none when there is none. */
  get currentCoupon(): HotelCoupon | undefined {
    // Picking noCoupon stores an object, not undefined, so the choice holds and doesn't fall back
    // to the first coupon.
    return this.chosenCoupon ?? this.quote.value?.coupons[0];
  }

  get coupons(): HotelCoupon[] {
    // The choice of using none is offered just where there is a coupon to decline.
    const coupons = this.quote.value?.coupons ?? [];
    return coupons.length ? [...coupons, noCoupon] : [];
  }

  /**
   * Worked out anew from the rooms, nights and coupon of the moment. The instant discount counts
   * if the member holds the card and still has an allowance; otherwise 0 goes in.
   */
  get price(): BookingPrice | undefined {
    const { nightly, discount, holdsCard, hasAllowance, instantDiscount } = this.quote.value ?? {};
    if (nightly === undefined) return undefined;
    return bookingPrice({
      nightly,
      rooms: this.guests.roomCount,
      nights: this.nights,
      discount,
      instant: holdsCard && hasAllowance ? instantDiscount : 0,
      coupon: this.currentCoupon?.amount,
    });
  }

  get reductions(): Reduction[] {
    const { quote, price, params } = this;
    if (!quote.value || !price) return [];
    const { hasCardType, hasAllowance, instantDiscount } = quote.value;
    // With an instantDiscount of 50 and no allowance, the row keeps its label but has no amount,
    // as nothing was taken off. With an allowance, 50 shows price.instant under the second label;
    // a value such as 30 gets the third label.
    const isMissed = instantDiscount === 50 && !hasAllowance;
    const label = instantDiscount === 50 ? (isMissed ? '直推立减50！推起' : '直推立减') : '下单立减';
    return [
      ...(hasCardType && params.isSam ? [{ label: '会员折扣', amount: price.discount }] : []),
      { label: '优惠券抵扣', amount: price.coupon },
      ...(asNumber(this.room.rpType) > 0 || params.isSam ? [{ label, amount: isMissed ? undefined : price.instant }] : []),
    ];
  }

  show(sheet: OpenSheet | undefined): void {
    if (sheet === 'rooms') this.guests.setRooms(this.guests.roomCount);
    this.sheet = sheet;
  }

  pickRooms(count: number): void {
    this.guests.setRooms(count);
    this.sheet = undefined;
  }

  pickTime(time: string): void {
    this.guests.setTime(time);
    this.sheet = undefined;
  }

  pickCoupon(coupon: HotelCoupon): void {
    this.chosenCoupon = coupon;
    this.sheet = undefined;
  }

  chooseInvoice(): void {
    this.needs.navigator.push('InvoiceReceiverPage', {
      isUseInvoice: this.invoice !== undefined,
      selectedInvoiceData: this.invoice ?? {},
      // Called by the invoice page. Declining clears an earlier invoice, so body then sends isUse
      // 0 and no invoice fields.
      done: (isUse: boolean, invoice: Json) => {
        this.invoice = isUse ? invoice : undefined;
      },
    });
  }

  leave(): void {
    this.needs.navigator.pop();
  }

  /** An unpaid order for the same booking is opened again instead of made twice. */
  onMPress(): Promise<void> {
    return this.creating.run(async () => {
      const { HUD, navigator, api } = this.needs;
      const { price, guests, params, quote } = this;
      // What the guest has to correct is told first, a missing price after it. A price exists only
      // with a quote, so the tests on the next line also settle the types for the rest.
      const fault = guests.fault ?? (price ? undefined : noPrice);
      if (fault || !price || !quote.value) return HUD.showOnTop(fault);
      // The room count may have changed since start looked at it.
      if (!this.hasStock()) return;
      const { stay, isSam } = params;
      const url = LunvikShopBaseUrl + (isSam ? 'hotel/order/samCreate' : CreateHotelOrederUrl);
      // Built once, so the details the keeper gets and the body that is posted describe the same
      // booking.
      const body = this.body(quote.value);
      const order = await this.keeper.order({
        goods: [bookingLine(quote.value, stay.from, stay.to)],
        amount: plainYuan(price.total),
        details: JSON.stringify(body),
        // Passed as a function because the keeper may reopen an unpaid order, in which case
        // nothing must be posted.
        create: () => api.post(url, body, { as: 'member' }),
      });
      if (!order) return;
      const { orderSn, isPaid } = order;
      if (isPaid) navigator.push('payStatusCallback', { openType: 0, orderSn, payStatus: 1, isHotel: true });
      else navigator.push('hotelOrderPay', { orderSn, ...this.summary(quote.value, price) });
    });
  }

  private get room() {
    return this.params.isSam ? unnamed : this.params.room;
  }

  /**
   * Besides reading the reply it passes the member's name and mobile to the guest form, so every
   * quote that loads sets them again.
   */
  private takeQuote(reply: Json): BookingQuote {
    const quote = readQuote(reply);
    this.guests.member = { name: quote.name, mobile: quote.mobile };
    return quote;
  }

  /**
   * Asking for exactly the remaining amount is fine: with 2 left, 2 rooms pass, while 3 show the
   * notice and give false. Without a quote the amount counts as 0.
   */
  private hasStock(): boolean {
    const amount = this.quote.value?.amount ?? 0;
    if (this.guests.roomCount <= amount) return true;
    this.needs.HUD.showOnTop(`当前房型库存剩余${amount},请重新选择房型`);
    return false;
  }

  private body({ hotelName, picture, nightly }: BookingQuote) {
    const { hotelId, stay } = this.params;
    const { roomTypeId, ratePlanId, sourceType, rpType, theme } = this.room;
    // The invoice is spread before the booking's fields, so on a shared name the booking wins. The
    // price here is the nightly one, not the total, and cid is 0 without a coupon.
    return {
      isUse: this.invoice ? 1 : 0,
      ...this.invoice,
      hotelId,
      arrivalDate: stay.from,
      departureDate: stay.to,
      roomTypeId,
      ratePlanId,
      roomNum: this.guests.roomCount,
      linkman: this.guests.linkmans,
      hotelName,
      litpic: picture,
      arriveTime: this.guests.arriveTime,
      mobile: this.guests.phone,
      cid: this.currentCoupon?.cid ?? 0,
      price: asNumber(nightly),
      version: 1,
      sourceType,
      rpType,
      theme,
      source: 1,
    };
  }

  /** What the pay page shows; the amount is the one after every reduction. */
  private summary({ hotelName, roomName, planName, rule, dailyRates }: BookingQuote, price: BookingPrice) {
    // Without a coupon the spread adds nothing, and currentCoupon carries just its amount as text.
    return {
      type: 1,
      hotelName,
      startDate: this.params.stay.from,
      endDate: this.params.stay.to,
      roomName,
      planName,
      price: plainYuan(price.total),
      roomCount: this.guests.roomCount,
      currentCoupon: { ...this.currentCoupon, amount: asText(this.currentCoupon?.amount) },
      discount: plainYuan(price.discount),
      totalDiscountPrice: plainYuan(price.instant),
      rules: rule,
      dailyRates,
    };
  }
}
