/*
 * Loads a hotel with its discounted room, offers it for sharing, and books it for a day. HotelPage
 * fetches the detail through readDetail and holds the result and the stay; the share reads that
 * result when asked. Booking posts the stay's first day to the server and, if it agrees, hands the
 * offer in the reply to the order form. The discount kind, looked up by typeId, sets the day rule
 * and the share label.
 */
import type { PageShare } from '../../components/share/PageShare';
import { BaseUrl, NewHotelBaseUrl } from '../../core/api/hosts';
import { HotelSpecialDetailUrl } from '../../core/api/hotelPaths';
import { HotelSpecialBookingUrl } from '../../core/api/mainPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { dayParts } from '../../core/util/days';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asText, asTexts, type Id, type Json } from '../../core/util/read';
import { readBase } from '../../hotel/shared/detail/hotelDetail';
import { HotelPage } from '../../hotel/shared/detail/HotelPage';
import { plainDay } from '../../hotel/shared/detail/hourPlan';
import { sharedRoom, shareHotel } from '../../hotel/shared/detail/shareHotel';
import { wantsLogin } from '../shared/guest';
import { discountKind, type DiscountKind } from './discountKinds';
import { readPlan } from './readDiscount';

/**
 * A plan without a name becomes undefined, which the screen shows as sold out; the base is read
 * either way, so the hotel still appears.
 */
function readDetail(reply: Json) {
  const { base, ratePlan } = asRecord(reply.data);
  const { image, desc, tags } = asRecord(ratePlan);
  const plan = readPlan(ratePlan);
  return {
    base: readBase(base),
    plan: plan.name ? { ...plan, image: asText(image), desc: asText(desc), tags: asTexts(tags) } : undefined,
  };
}

export class DiscountDetailModel {
  readonly kind: DiscountKind;
  readonly page: HotelPage<ReturnType<typeof readDetail>>;
  readonly share: PageShare;
  /**
   * The screen disables its booking button while this is busy, and two calls of book at once send
   * one request.
   */
  readonly booking = new Latch();

  constructor(
    private readonly needs: ScreenContext,
    private readonly hotelId: Id,
    private readonly typeId: Id,
  ) {
    makeModel(this);
    // The order matters from here on: the page needs the kind's days, and the share needs the
    // member of the finished page.
    const kind = discountKind(typeId);
    this.kind = kind;
    this.page = new HotelPage(needs, {
      rule: kind.days,
      stay: kind.days.usual(),
      // A visitor who is not logged in is sent as member 0, so the detail can be seen before
      // login.
      ask: (api) => api.get(NewHotelBaseUrl + HotelSpecialDetailUrl, { hotelId, memberId: needs.appStore.id || 0 }),
      read: readDetail,
    });
    this.share = shareHotel(needs, {
      hotelId,
      member: this.page.member,
      type: 4,
      inWebLink: `&typeId=${typeId}`,
      page: 'page/hotel/pages/DiscountRoomDetails/DiscountRoomDetails',
      label: kind.shareLabel,
      // A function, so that the share sees the hotel as it is at that moment; before the page has
      // loaded, base and plan are both undefined.
      hotel: () => {
        const { base, plan } = this.page.hotel.value ?? {};
        return sharedRoom(base, plan && { price: plan.orgTotalRate, vipPrice: plan.vipPrice });
      },
      hasLink: true,
    });
  }

  start(): Promise<void> {
    return this.page.start();
  }

  /** The server offers a room for the day; the form takes it from there. */
  book(): Promise<void> {
    return this.booking.run(async () => {
      const { api, appStore, HUD, life, navigator, requireLogin } = this.needs;
      // Without a login nothing is sent, as the body needs the member's token and id.
      if (!requireLogin({ toast: false })) return;
      const { from } = this.page.stay;
      const { hotelId, typeId } = this;
      const arrivalDate = plainDay(from);
      const body = { hotelId, arrivalDate, token: appStore.token, memberId: appStore.id };
      const outcome = await api.post(BaseUrl + HotelSpecialBookingUrl, body, { as: 'member' });
      // The member may have left while the request ran; a late reply then must not push a page or
      // show a message elsewhere.
      if (!life.inFront()) return;
      // Asked before isOk, so that a reply that wants a login opens the login page and not just a
      // message.
      if (wantsLogin(outcome)) return navigator.push('login', {}, 'bottom');
      if (!isOk(outcome)) return HUD.showOnTop(messageOf(outcome));
      const { member, ratePlan, coupon } = asRecord(outcome.reply.data);
      const { month, date } = dayParts(from);
      // The form is given what the server has just offered, not the plan shown on this page. The
      // plan sits two levels deep in the reply, as ratePlan.ratePlan, and asRecord is applied at
      // both levels.
      navigator.push('discountHotelOrder', {
        hotelId,
        member: asRecord(member),
        arrivalDate,
        month,
        day: date,
        ratePlan: asRecord(asRecord(ratePlan).ratePlan),
        coupon: asRecord(coupon),
        typeId,
      });
    });
  }
}
