import type { Stay } from '../../components/stay/stayDays';
import { BaseUrl } from '../../core/api/hosts';
import { overseaHotelBookingUrl, overseaHotelCreatOrderUrl } from '../../core/api/mainPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, type Id, type Json } from '../../core/util/read';
import { RoomBooking } from '../../hotel/shared/booking/RoomBooking';
import { noOverseasCoupon, readOverseasQuote, type OverseasCoupon, type OverseasQuote } from './overseasQuote';
import { PassportForm } from './PassportForm';

type Params = {
  hotelId: Id;
  hotelName: string;
  cityId: Id;
  stay: Stay;
  adults: number;
  childAges: string;
  productId: Id;
  rpType: Id;
};

export class OverseasOrderModel {
  readonly quote: Loader<OverseasQuote>;
  readonly form = new PassportForm();
  readonly booking: RoomBooking;
  roomCount = 1;
  coupon: OverseasCoupon | undefined = undefined;
  sheet: 'rooms' | 'coupon' | 'area' | undefined = undefined;
  /** What the last good quote was for. */
  private quoted = '';

  constructor(
    private readonly needs: ScreenContext,
    readonly params: Params,
  ) {
    makeModel(this);
    this.quote = new Loader(needs, {
      ask: async (api) => {
        const ask = () => {
          const choice = { cid: this.coupon?.cid ?? '', memberId: needs.appStore.id, roomNum: this.roomCount };
          return api.post(BaseUrl + overseaHotelBookingUrl, { ...this.offer, ...choice });
        };
        const outcome = await ask();
        if (outcome.kind !== 'reply' || isOk(outcome) || !this.coupon) return outcome;
        // It may have been used up, or not fit these rooms.
        this.coupon = undefined;
        needs.HUD.show(messageOf(outcome));
        return ask();
      },
      read: this.takeQuote,
      member: true,
      renews: true,
    });
    this.booking = new RoomBooking(needs);
  }

  start(): void {
    void this.load();
  }

  /** Undefined until the server has priced what is chosen now. */
  get price(): string | undefined {
    return this.quoted === this.choice ? this.quote.value?.totalPrice : undefined;
  }

  show(sheet: OverseasOrderModel['sheet']): void {
    this.sheet = sheet;
  }

  pickRooms(count: number): void {
    this.sheet = undefined;
    if (count === this.roomCount) return;
    this.roomCount = count;
    this.form.setRooms(count);
    void this.load();
  }

  pickCoupon(coupon: OverseasCoupon): void {
    this.sheet = undefined;
    if (coupon.cid === (this.coupon ?? noOverseasCoupon).cid) return;
    this.coupon = coupon === noOverseasCoupon ? undefined : coupon;
    void this.load();
  }

  /** Without a price for the present choice it asks for one, and the member taps again. */
  async submit(): Promise<void> {
    const { HUD, navigator } = this.needs;
    const { form, price, params, quote } = this;
    if (form.fault) return HUD.show(form.fault);
    if (!price || !quote.value) return this.load();
    const { productName: roomName, nights } = quote.value;
    const { hotelName, stay } = params;
    const booked = { hotelName, roomName, arrivalDate: stay.from, departureDate: stay.to, nights };
    await this.booking.book({
      hotelName,
      roomName,
      plan: [params.productId],
      stay,
      guests: form.guests.map(({ surname, given }) => surname + given).join(),
      amount: price,
      url: BaseUrl + overseaHotelCreatOrderUrl,
      body: this.body(price),
      renew: this.load,
      pay: (ordersn) => navigator.push('overSeaHotelPay', { ...booked, ordersn }),
    });
  }

  private get choice(): string {
    return `${this.roomCount} ${this.coupon?.cid ?? ''}`;
  }

  /** The offer with its stay and party, as both the quote and the order name them. */
  private get offer() {
    const { stay, cityId, hotelName: _name, ...room } = this.params;
    return { ...room, arrivalDate: stay.from, departureDate: stay.to, cityId: cityId === '' ? undefined : cityId };
  }

  private async load(): Promise<void> {
    const { alerts, life, navigator } = this.needs;
    await this.quote.load();
    if (!this.quote.value || this.quote.value.nights > 0 || !life.inFront()) return;
    await alerts.ask({
      title: '提示',
      message: '您来晚了，该房间被别人抢走了',
      buttons: [{ text: '确认', style: 'destructive' }],
    });
    navigator.pop();
  }

  private takeQuote(reply: Json): OverseasQuote {
    const quote = readOverseasQuote(reply);
    this.quoted = this.choice;
    this.form.member = quote;
    return quote;
  }

  private body(price: string) {
    const { guests, phone, email } = this.form;
    return {
      ...this.offer,
      customer: guests.map(({ surname, given }) => `${surname},${given}`),
      arriveTime: '14:00',
      mobile: phone || undefined,
      roomNum: this.roomCount,
      cid: this.coupon?.cid ?? '',
      price: asNumber(price),
      email,
      source: 1,
    };
  }
}
