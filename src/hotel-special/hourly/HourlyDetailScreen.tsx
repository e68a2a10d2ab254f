/*
 * Shows one hotel with the rooms it sells by the hour and leads from a room to its order form. The
 * model hands HotelPage the request and the reader for the reply; the view draws what was read,
 * and both sharing and booking take their data from that same page. The day chosen on the page is
 * therefore the one that is asked for and booked, not the day the screen was opened with.
 */
import { Card } from '../../components/cards/Card';
import type { PageShare } from '../../components/share/PageShare';
import { stayFrom, type Stay } from '../../components/stay/stayDays';
import { BaseUrl } from '../../core/api/hosts';
import { HourHotelDetailUrl } from '../../core/api/mainPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import { dayOf } from '../../core/util/days';
import { makeModel } from '../../core/util/makeModel';
import { asId, asRecord, type Id, type Json } from '../../core/util/read';
import { readBase } from '../../hotel/shared/detail/hotelDetail';
import { HotelPage } from '../../hotel/shared/detail/HotelPage';
import { HotelPageFrame } from '../../hotel/shared/detail/HotelPageFrame';
import { hourBooking, plainDay, readHourPlans, type HourPlan } from '../../hotel/shared/detail/hourPlan';
import { HourPlanRow } from '../../hotel/shared/detail/HourPlanRow';
import { sharedRoom, shareHotel } from '../../hotel/shared/detail/shareHotel';
import { SoldOutNote } from '../../hotel/shared/detail/SoldOutNote';
import { OneDayAbout } from '../shared/OneDayAbout';
import { bookableDays } from '../../hotel/shared/stay/bookableDays';

/**
 * The score lies in the nested review record, so it is laid over the hotel's own fields before
 * readBase sees them. Because it comes last, it replaces any score the hotel record has itself.
 */
function readDetail(reply: Json) {
  const { base, ratePlan } = asRecord(reply.data);
  const hotel = asRecord(base);
  return { base: readBase({ ...hotel, score: asRecord(hotel.review).score }), plans: readHourPlans(ratePlan) };
}

export class HourlyDetailModel {
  readonly page: HotelPage<ReturnType<typeof readDetail>>;
  readonly share: PageShare;

  constructor(
    private readonly needs: ScreenContext,
    private readonly hotelId: Id,
    stay: Stay,
  ) {
    makeModel(this);
    this.page = new HotelPage(needs, {
      rule: bookableDays.hourly,
      stay,
      // An hourly stay has one day that counts, so just the start of the stay is sent. A visitor
      // has no id and is sent as member 0.
      ask: (api, { from }) =>
        api.get(BaseUrl + HourHotelDetailUrl, { hotelId, arrivalDate: plainDay(from), memberId: needs.appStore.id || 0 }),
      read: readDetail,
    });
    this.share = shareHotel(needs, {
      hotelId,
      member: this.page.member,
      type: 3,
      page: 'page/hotel/pages/HoursRoomDetails/HoursRoomDetails',
      // Read from the page at the time of the call, since nothing is loaded while the constructor
      // runs. The first plan sets the shared price; with no hotel or an empty list, plan is
      // undefined and no price is passed.
      hotel: () => {
        const { base, plans: [plan] = [] } = this.page.hotel.value ?? {};
        return sharedRoom(base, plan && { price: plan.orgTotalRate, vipPrice: plan.vipPrice });
      },
      hasLink: true,
    });
  }

  start(): Promise<void> {
    return this.page.start();
  }

  book(plan: HourPlan): void {
    const { navigator, requireLogin } = this.needs;
    // Without a login nothing is pushed and the plan is not remembered, so a visitor has to press
    // the button again afterwards.
    if (requireLogin({ toast: false })) navigator.push('hourHotelOrder', hourBooking(this.hotelId, plan, this.page.stay.from));
  }
}

export const HourlyDetailScreen = defineScreen({
  params: { hotelId: asId, year: param.number(), month: param.number(), day: param.number() },
  // All three parts are needed to make a day. If one is missing or 0, the page begins with the
  // usual hourly stay instead.
  model: (context, { hotelId, year, month, day }) =>
    new HourlyDetailModel(
      context,
      hotelId,
      year && month && day ? stayFrom(dayOf(year, month, day)) : bookableDays.hourly.usual(),
    ),
  view: ({ model }) => (
    <HotelPageFrame
      page={model.page}
      share={model.share}
      sections={({ base }) => [<OneDayAbout page={model.page} base={base} />]}
      rooms={({ plans }) =>
        plans.length ? (
          <Card flush>
            {plans.map((plan) => (
              <HourPlanRow key={plan.ratePlanId} plan={plan} picture={plan.image} onBook={() => model.book(plan)} />
            ))}
          </Card>
        ) : (
          <SoldOutNote text={'对不起，该产品已售馨，请返回\n上级页面查看其他产品'} />
        )
      }
    />
  ),
});
