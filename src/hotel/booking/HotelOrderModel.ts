import { nightsOf } from '../../components/stay/stayDays';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { BookingUrl, CreateHotelOrederUrl, SamBookingUrl, SamCreateOrderUrl } from '../../core/api/shopPaths';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { plainYuan } from '../../core/util/money';
import { asNumber, type Json } from '../../core/util/read';
import type { BookingPrice } from '../shared/booking/bookingPrice';
import { GuestForm } from '../shared/booking/GuestForm';
import { RoomBooking } from '../shared/booking/RoomBooking';
import { isCardPlan, roomFields, type BookedRoom } from './bookedRoom';
import { BookingCosts } from './BookingCosts';
import { readQuote, type BookingQuote, type HotelCoupon } from './bookingQuote';

export const noPrice = '该房型暂不可预定，请选择其它房型';

type OpenSheet = 'rooms' | 'time' | 'coupon';

export class HotelOrderModel {
  readonly quote: Loader<BookingQuote>;
  readonly guests = new GuestForm();
  readonly costs: BookingCosts;
  readonly booking: RoomBooking;
  sheet: OpenSheet | undefined = undefined;
  invoice: Json | undefined = undefined;

  constructor(
    private readonly needs: ScreenContext,
    readonly params: BookedRoom,
  ) {
    makeModel(this);
    const { place, plan, isFree, roomId } = roomFields(params);
    const url = LunvikShopBaseUrl + (params.isSam ? SamBookingUrl : BookingUrl);
    this.quote = new Loader(needs, {
      ask: (api) => {
        const { id: memberId, token } = needs.appStore;
        const { sourceType, ...more } = plan;
        return api.post(url, { ...place, memberId, token, isFree, sourceType, roomId, ...more, source: 1 });
      },
      read: this.takeQuote,
      member: true,
      renews: true,
    });
    this.costs = new BookingCosts({
      quote: () => this.quote.value,
      guests: this.guests,
      nights: this.nights,
      isSam: params.isSam,
      isCardPlan: isCardPlan(params),
    });
    this.booking = new RoomBooking(needs);
  }

  async start(): Promise<void> {
    await this.quote.load();
    const { alerts, navigator } = this.needs;
    const { value } = this.quote;
    if (!value) return;
    if (!value.hasRoom) {
      await alerts.tell('提示', '当前房型库存不足,请重新选择房型');
      return navigator.pop();
    }
    if (value.isCanBooking && this.shortage) this.needs.HUD.showOnTop(this.shortage);
  }

  /** The notice of a full house, unless its last room is the member's own; leaving it leaves the form. */
  get isShowSellOut(): boolean {
    const { value } = this.quote;
    return value !== undefined && value.hasRoom && !value.isCanBooking && !this.booking.hasOrder;
  }

  get nights(): number {
    return nightsOf(this.params.stay);
  }

  show(sheet: OpenSheet | undefined): void {
    // Looking at the number of rooms already begins with new guests.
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
    this.costs.choose(coupon);
    this.sheet = undefined;
  }

  chooseInvoice(): void {
    this.needs.navigator.push('InvoiceReceiverPage', {
      isUseInvoice: this.invoice !== undefined,
      selectedInvoiceData: this.invoice ?? {},
      done: (isUse: boolean, invoice: Json) => {
        this.invoice = isUse ? invoice : undefined;
      },
    });
  }

  leave(): void {
    this.needs.navigator.pop();
  }

  async submit(): Promise<void> {
    const { HUD, navigator } = this.needs;
    const { guests, params, quote } = this;
    const { price } = this.costs;
    const fault = guests.fault ?? (price ? undefined : noPrice);
    if (fault || !price || !quote.value) return HUD.showOnTop(fault);
    const summary = this.summary(quote.value, price);
    await this.booking.book({
      ...quote.value,
      plan: [params.isSam, params.room.roomTypeId, params.room.ratePlanId],
      stay: params.stay,
      guests: guests.linkmans,
      amount: summary.price,
      url: LunvikShopBaseUrl + (params.isSam ? SamCreateOrderUrl : CreateHotelOrederUrl),
      body: this.body(quote.value),
      pay: (orderSn) => navigator.push('hotelOrderPay', { orderSn, ...summary }),
      refusal: () => this.shortage,
      renew: this.quote.load,
    });
  }

  private takeQuote(reply: Json): BookingQuote {
    const quote = readQuote(reply);
    this.guests.member = { name: quote.name, mobile: quote.mobile };
    return quote;
  }

  private get shortage(): string | undefined {
    const amount = this.quote.value?.amount ?? 0;
    return this.guests.roomCount > amount ? `当前房型库存剩余${amount},请重新选择房型` : undefined;
  }

  private body({ hotelName, picture, nightly }: BookingQuote) {
    const { place, plan } = roomFields(this.params);
    const { roomCount, linkmans, arriveTime, phone } = this.guests;
    return {
      isUse: this.invoice ? 1 : 0,
      ...this.invoice,
      ...place,
      roomNum: roomCount,
      linkman: linkmans,
      hotelName,
      litpic: picture,
      arriveTime,
      mobile: phone,
      cid: this.costs.coupon?.cid ?? 0,
      price: asNumber(nightly),
      version: 1,
      ...plan,
      source: 1,
    };
  }

  /** What the pay page shows; the amount is the one after every reduction. */
  private summary({ hotelName, roomName, planName, rule, dailyRates }: BookingQuote, price: BookingPrice) {
    return {
      type: 1,
      hotelName,
      startDate: this.params.stay.from,
      endDate: this.params.stay.to,
      roomName,
      planName,
      price: plainYuan(price.total),
      roomCount: this.guests.roomCount,
      currentCoupon: this.costs.coupon,
      discount: plainYuan(price.discount),
      totalDiscountPrice: plainYuan(price.instant),
      rules: rule,
      dailyRates,
    };
  }
}
