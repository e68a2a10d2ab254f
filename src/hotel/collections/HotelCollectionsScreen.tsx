/*
 * Lists the hotels that a member has collected and leads from them to a booking. A Pager fetches
 * the rows, and readRow adds to the usual hotel fields whether the hotel is sold by the hour and
 * which hourly plans it has. The screen draws each hotel with its plans inside. A tap on the hotel
 * opens one of two detail pages, and a tap on a plan goes to the hourly order page after a login
 * check.
 */
import { Page } from '../../components/bars/Page';
import { Price } from '../../components/base/Price';
import { PagedList } from '../../components/lists/PagedList';
import { NoDataView } from '../../components/states/NoDataView';
import { BaseUrl } from '../../core/api/hosts';
import { MyCollectedListUrl } from '../../core/api/mainPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Pager } from '../../core/screen/Pager';
import { pageEnd, pages } from '../../core/screen/pages';
import type { ScreenContext } from '../../core/screen/screenContext';
import { addDays, dayParts, today } from '../../core/util/days';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asRecords, type Json } from '../../core/util/read';
import { HotelRow } from '../shared/search/HotelRow';
import { readHotelItem, type HotelItem } from '../shared/search/hotelItem';
import { hourBooking, readHourPlans, type HourPlan } from '../shared/detail/hourPlan';
import { HourPlanRow } from '../shared/detail/HourPlanRow';

type CollectedHotel = HotelItem & { isHourly: boolean; plans: HourPlan[] };

/**
 * Any product type but 0 counts as hourly, so 1 and 2 both do. The two added fields come after the
 * spread and would win over fields of the same name.
 */
const readRow = (row: Json): CollectedHotel => ({
  ...readHotelItem(row),
  isHourly: asNumber(row.productType) !== 0,
  plans: readHourPlans(row.ratePlan),
});

export class HotelCollectionsModel {
  readonly hotels: Pager<CollectedHotel>;

  constructor(private readonly needs: ScreenContext) {
    makeModel(this);
    this.hotels = new Pager(needs, {
      ...pages.inBody(BaseUrl + MyCollectedListUrl),
      end: pageEnd.empty,
      rows: ({ list }) => asRecords(list).map(readRow),
      member: true,
      renews: true,
    });
  }

  start(): void {
    void this.hotels.load();
  }

  /** Ordinary rooms for tonight, rooms by the hour for tomorrow. */
  onHotelItemTap({ hotelId, isHourly }: CollectedHotel): void {
    const { navigator } = this.needs;
    const tomorrow = addDays(today(), 1);
    if (!isHourly) return navigator.push('hotelDetail', { hotelId, startDate: today(), endDate: tomorrow });
    // The hourly page takes its day in parts. They are split after the day has been added, so 31
    // December rightly gives the first day of the next year.
    const { year, month, date } = dayParts(tomorrow);
    navigator.push('hourHotelDetail', { hotelId, year, month, day: date });
  }

  onPlanItemTap(hotelId: HotelItem['hotelId'], plan: HourPlan): void {
    const { navigator, requireLogin } = this.needs;
    // Without a login the order page is not opened, and nothing here repeats the tap afterwards.
    // The order is for tomorrow, the same day that the hourly detail page is opened with.
    if (!requireLogin({ toast: false, scene: 'right' })) return;
    navigator.push('hourHotelOrder', hourBooking(hotelId, plan, addDays(today(), 1)));
  }
}

export const HotelCollectionsScreen = defineScreen({
  model: (context) => new HotelCollectionsModel(context),
  // A plan's id is its key in the list, so ids have to be unique within one hotel.
  view: ({ model }) => (
    <Page title="酒店收藏">
      <PagedList
        pager={model.hotels}
        empty={<NoDataView text="暂无数据" />}
        renderRow={(hotel) => (
          <HotelRow
            picture={hotel.image}
            name={hotel.name}
            kind={hotel.roomName}
            score={hotel.score}
            place={hotel.address}
            tags={hotel.tags}
            price={<Price amount={hotel.vipPrice} />}
            onPress={() => model.onHotelItemTap(hotel)}
          >
            {hotel.plans.map((plan) => (
              <HourPlanRow key={plan.ratePlanId} plan={plan} onBook={() => model.onPlanItemTap(hotel.hotelId, plan)} />
            ))}
          </HotelRow>
        )}
      />
    </Page>
  ),
});
