import type { Id } from '../../core/util/read';
import type { HotelSearch } from '../shared/search/HotelSearch';
import type { SortedPriceStars } from '../shared/search/searchMenus';

/** What the menus of the list choose. */
export type HotelChoice = SortedPriceStars & {
  brands: readonly Id[];
  facilities: readonly Id[];
  themes: readonly Id[];
  promotions: readonly Id[];
  /** Kilometres; 0 for anywhere. */
  distance: Id;
  /** What the tab of the districts reads for the distance, and for a place that is searched as a keyword. */
  near: string;
  area: string;
};

/** A single id goes as it is. */
const joined = (ids: readonly Id[]): Id => (ids.length === 1 ? ids[0]! : ids.join(','));

export function hotelQuery(search: Omit<HotelSearch<unknown, HotelChoice>, 'pager'>, memberId: Id, page: number) {
  const choice = search.filters.chosen;
  return {
    cityCode: search.address.id,
    arrivalDate: search.stay.from,
    departureDate: search.stay.to,
    keyword: search.keyword,
    lat: search.place.lat,
    lng: search.place.lang,
    page,
    sort: choice.sort,
    brandId: joined(choice.brands),
    starRate: choice.starRate,
    lowRate: choice.lowRate,
    highRate: choice.highRate,
    memberId,
    distance: choice.distance,
    theme: joined(choice.themes),
    promotion: choice.promotions.join(','),
    facilities: choice.facilities.join(','),
    districtId: 0,
    version: 1,
    source: 1,
  };
}
