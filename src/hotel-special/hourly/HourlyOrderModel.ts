/*
 * Holds the order form for one room sold by the hour. A quote is loaded first and supplies the
 * plan, the guest and the times until which the room can be held; reading it also fills the guest
 * form. The price is worked out afresh from the quote and the number of rooms, and submit checks
 * both before handing the order to RoomBooking. Once there is an order number, the payment screen
 * opens with the same amount.
 */
import { BaseUrl, LunvikShopBaseUrl } from '../../core/api/hosts';
import { HourHotelBookingUrl } from '../../core/api/mainPaths';
import { HourHotelCreateOrderUrl } from '../../core/api/shopPaths';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { dayParts, type Day } from '../../core/util/days';
import { makeModel } from '../../core/util/makeModel';
import { plainYuan } from '../../core/util/money';
import { asNumber, asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';
import { bookingPrice, type BookingPrice } from '../../hotel/shared/booking/bookingPrice';
import { GuestForm } from '../../hotel/shared/booking/GuestForm';
import { plainDay, readHourPlan } from '../../hotel/shared/detail/hourPlan';
import { RoomBooking } from '../../hotel/shared/booking/RoomBooking';
import { readGuest, wantsLogin } from '../shared/guest';

type HoldTime = { time: string; msg: string };
type Room = Record<'hotelId' | 'roomTypeId' | 'ratePlanId' | 'roomId', Id>;

/**
 * Just the first plan of the reply is used. The default of an empty record keeps a reply without
 * plans from throwing when its fields are read.
 */
function readQuote({ data }: Json) {
  const { member, ratePlan } = asRecord(data);
  const [row = {}] = asRecords(ratePlan);
  const times = asRecords(row.choiceTime).map(({ time, msg }): HoldTime => ({ time: asText(time), msg: asText(msg) }));
  return { guest: readGuest(member), plan: readHourPlan(row), hotelName: asText(row.hotelName), times };
}

type HourlyQuote = ReturnType<typeof readQuote>;

export class HourlyOrderModel {
  readonly quote: Loader<HourlyQuote>;
  readonly guests = new GuestForm();
  readonly booking: RoomBooking;
  /**
   * One field for both sheets, so they cannot be open at the same time; undefined means both are
   * closed.
   */
  sheet: 'rooms' | 'time' | undefined = undefined;

  constructor(
    private readonly needs: ScreenContext,
    private readonly room: Room,
    private readonly day: Day,
  ) {
    makeModel(this);
    const { hotelId, roomTypeId, ratePlanId, roomId } = room;
    this.quote = new Loader(needs, {
      ask: async (api) => {
        const body = { hotelId, roomTypeId, ratePlanId, arrivalDate: plainDay(day), token: needs.appStore.token, roomId };
        const outcome = await api.post(BaseUrl + HourHotelBookingUrl, body);
        // The login opens only while this screen is in front, so a late reply does not push it
        // over another screen. The outcome is returned either way, and the loader still deals with
        // the refusal.
        if (wantsLogin(outcome) && needs.life.inFront()) needs.navigator.push('login', {}, 'bottom');
        return outcome;
      },
      read: this.takeQuote,
      member: true,
      renews: true,
    });
    this.booking = new RoomBooking(needs);
  }

  start(): void {
    void this.quote.load();
  }

  /**
   * The year is left out, as the room card and the payment screen are given just month and day.
   */
  get date() {
    const { month, date } = dayParts(this.day);
    return { month, day: date };
  }

  /** One room for its hours. */
  private get unitPrice(): string | undefined {
    // Before a quote is loaded both sides are undefined, and so is the price.
    const { guest, plan } = this.quote.value ?? {};
    return guest?.holdsCard ? plan?.vipPrice : plan?.orgTotalRate;
  }

  /** Undefined while the server has named no price. */
  get price(): BookingPrice | undefined {
    const { unitPrice: nightly } = this;
    // The hours count as a single night, so only the number of rooms multiplies the price: 2 rooms
    // at 100 make 200.
    return nightly ? bookingPrice({ nightly, rooms: this.guests.roomCount, nights: 1 }) : undefined;
  }

  /**
   * The form keeps only the time as text; the message that goes with it is looked up here and is
   * undefined if no offered time matches.
   */
  get holdTime(): HoldTime | undefined {
    return this.quote.value?.times.find(({ time }) => time === this.guests.arriveTime);
  }

  show(sheet: HourlyOrderModel['sheet']): void {
    // Looking at the number of rooms already begins with new guests.
    if (sheet === 'rooms') this.guests.setRooms(this.guests.roomCount);
    this.sheet = sheet;
  }

  /**
   * Sets the count and closes the sheet directly, without passing through show.
   */
  pickRooms(count: number): void {
    this.guests.setRooms(count);
    this.sheet = undefined;
  }

  pickTime({ time }: HoldTime): void {
    this.guests.setTime(time);
    this.sheet = undefined;
  }

  async submit(): Promise<void> {
    const { HUD, navigator } = this.needs;
    const {
      price,
      guests,
      day,
      room,
      quote: { value },
    } = this;
    // The price comes first: with no quote there is no plan to order, however complete the guests
    // are. Either check ends with a message and sends nothing.
    if (!price || !value) return HUD.showOnTop('该房型暂不可预定，请选择其它房型');
    if (guests.fault) return HUD.showOnTop(guests.fault);
    const { hotelName, plan } = value;
    // This is the total for all rooms, while the body's price is for one room. With 2 rooms at 100
    // the amount is '200' and the price 100. The stay below begins and ends on the same day.
    const amount = plainYuan(price.total);
    await this.booking.book({
      hotelName,
      roomName: plan.name,
      plan: [room.roomTypeId, room.ratePlanId],
      stay: { from: day, to: day },
      guests: guests.linkmans,
      amount,
      url: LunvikShopBaseUrl + HourHotelCreateOrderUrl,
      renew: this.quote.load,
      body: {
        hotelId: room.hotelId,
        arrivalDate: plainDay(day),
        roomTypeId: room.roomTypeId,
        ratePlanId: room.ratePlanId,
        roomNum: guests.roomCount,
        linkman: guests.linkmans,
        roomId: room.roomId,
        arriveTime: guests.arriveTime,
        mobile: guests.phone,
        price: asNumber(this.unitPrice),
        token: this.needs.appStore.token,
      },
      // Two names cross over here: the payment screen's stayTime gets the plan's duringTime, and
      // its stayHour gets the plan's stayTime. An hourly order carries no coupon, hence the empty
      // record and the discount of 0.
      pay: (orderSn) =>
        navigator.push('hotelOrderPay', {
          orderSn,
          hotelName,
          ...this.date,
          bedName: plan.name,
          stayTime: plan.duringTime,
          stayHour: plan.stayTime,
          bedType: plan.bedType,
          roomName: plan.name,
          price: amount,
          roomCount: guests.roomCount,
          currentCoupon: {},
          planName: plan.name,
          rules: '',
          totalDiscountPrice: 0,
        }),
    });
  }

  /**
   * Runs on each reply that is read, also after a reload. A hold time the user has picked is kept
   * while the new quote still offers it; otherwise the first offered time is set, or '' if there
   * are none.
   */
  private takeQuote(reply: Json): HourlyQuote {
    const quote = readQuote(reply);
    this.guests.member = quote.guest;
    const { arriveTime } = this.guests;
    if (!quote.times.some(({ time }) => time === arriveTime)) this.guests.setTime(quote.times[0]?.time ?? '');
    return quote;
  }
}
