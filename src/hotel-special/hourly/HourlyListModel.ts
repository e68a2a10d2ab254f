/*
 * Runs the list of hotels that sell rooms by the hour: a paged search with filters, a keyword and
 * a day, beside the list of areas in the city. Picking an area feeds its name back into the search
 * as the keyword. From a row the user goes on to the hotel's page or straight to the order form,
 * in both cases with the day that the search holds at that moment.
 */
import { BaseUrl, NewHotelBaseUrl } from '../../core/api/hosts';
import { GetDistrictDataUrl } from '../../core/api/hotelPaths';
import { HourHotelListUrl } from '../../core/api/mainPaths';
import { pathSegment } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import { pageEnd } from '../../core/screen/pages';
import type { ScreenContext } from '../../core/screen/screenContext';
import { dayParts } from '../../core/util/days';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asRecords, type Id, type Json } from '../../core/util/read';
import { readPlaces, type PlaceKind } from '../../hotel/shared/search/districts';
import type { HotelCity } from '../../hotel/shared/search/hotelCity';
import { readHotelItem, type HotelItem } from '../../hotel/shared/search/hotelItem';
import { HotelSearch, type GuestPlace } from '../../hotel/shared/search/HotelSearch';
import { hourBooking, plainDay, readHourPlans, type HourPlan } from '../../hotel/shared/detail/hourPlan';
import { anySortedPriceStars, type SortedPriceStars } from '../../hotel/shared/search/searchMenus';
import { bookableDays } from '../../hotel/shared/stay/bookableDays';

/**
 * A hotel row carries its own plans, so a room can be booked from the list without loading the
 * hotel's page.
 */
type HourlyHotel = HotelItem & { plans: HourPlan[] };

function readAreas({ data }: Json): PlaceKind[] {
  const { districts, business, stations, hospitals, colleges } = asRecord(data);
  return [
    { title: '行政区', places: readPlaces(districts) },
    { title: '商圈', places: readPlaces(business) },
    { title: '机场/车站', places: readPlaces(stations) },
    { title: '医院', places: readPlaces(hospitals) },
    { title: '大学', places: readPlaces(colleges) },
  ];
}

export class HourlyListModel {
  readonly search: HotelSearch<HourlyHotel, SortedPriceStars>;
  readonly areas: Loader<PlaceKind[]>;

  constructor(
    private readonly needs: ScreenContext,
    { address, place }: { address: HotelCity; place: GuestPlace },
  ) {
    makeModel(this);
    this.search = new HotelSearch(needs, {
      rule: bookableDays.hourly,
      stay: bookableDays.hourly.usual(),
      wish: { address, place },
      none: anySortedPriceStars,
      // Runs once a page is asked for, when this.search has been assigned, and so reads the stay,
      // keyword and filters of that moment. The city is different: it comes from the constructor's
      // address and stays the same.
      ask: (api, page) => {
        const {
          stay,
          keyword,
          filters,
          place: { lat, lang },
        } = this.search;
        const { sort, starRate, lowRate, highRate } = filters.chosen;
        // Coordinates that are '' are left out of the body rather than sent empty, and lang goes
        // out under the key lng. plainDay writes the day without zeros: 2027-01-01 becomes
        // 2027-1-1.
        return api.post(BaseUrl + HourHotelListUrl, {
          cityCode: address.id,
          arrivalDate: plainDay(stay.from),
          keyword,
          ...(lat !== '' && { lat }),
          ...(lang !== '' && { lng: lang }),
          page,
          sort,
          brandId: '',
          starRate,
          lowRate,
          highRate,
        });
      },
      end: pageEnd.empty,
      // The same row is read twice, once as a hotel and once for the plans nested in its ratePlan.
      rows: ({ list }) => asRecords(list).map((row) => ({ ...readHotelItem(row), plans: readHourPlans(row.ratePlan) })),
      keyOf: ({ hotelId }) => hotelId,
    });
    // Built once from the city, so a new keyword, filter or day does not change which areas are on
    // offer.
    const url = NewHotelBaseUrl + GetDistrictDataUrl + pathSegment(address.id);
    this.areas = new Loader(needs, { ask: (api) => api.get(url), read: readAreas });
  }

  /**
   * The two requests run side by side and neither is waited for, so the hotels do not depend on
   * the areas.
   */
  start(): void {
    this.search.start();
    void this.areas.load();
  }

  /**
   * An area is searched for by its title alone; the kind it is listed under plays no part. The
   * open menu is closed before the new search begins.
   */
  pickArea(_kind: string, { title }: { title: string }): void {
    this.search.filters.close();
    this.search.find({ keyword: title });
  }

  /**
   * The detail screen takes its day as three numbers, so 2027-01-01 travels as year 2027, month 1
   * and day 1.
   */
  open(hotelId: Id): void {
    const { year, month, date } = dayParts(this.search.stay.from);
    this.needs.navigator.push('hourHotelDetail', { hotelId, year, month, day: date });
  }

  /**
   * Goes on to the form just when requireLogin agrees; otherwise the call ends here and the chosen
   * plan is dropped.
   */
  book(hotelId: Id, plan: HourPlan): void {
    const { navigator, requireLogin } = this.needs;
    if (requireLogin({ toast: false, scene: 'right' }))
      navigator.push('hourHotelOrder', hourBooking(hotelId, plan, this.search.stay.from));
  }
}
