import type { PriceStars } from '../../components/stay/priceStars';
import type { Stay } from '../../components/stay/stayDays';
import type { Id } from '../../core/util/read';
import type { HotelCity } from '../shared/hotelCity';

/** What the menus of the list choose. */
export type HotelChoice = PriceStars & {
  sort: string;
  brands: readonly Id[];
  facilities: readonly Id[];
  themes: readonly Id[];
  promotions: readonly Id[];
  /** Kilometres; 0 for anywhere. */
  distance: Id;
  /** What the tab of the districts reads. */
  area: string;
};

export type HotelSearch = {
  city: HotelCity;
  stay: Stay;
  keyword: string;
  /** Empty while the search is not centred on the guest. */
  lat: number | '';
  lang: number | '';
  memberId: Id;
};

/** A single id goes as it is. */
const joined = (ids: readonly Id[]): Id => (ids.length === 1 ? ids[0]! : ids.join(','));

export const hotelQuery = (search: HotelSearch, choice: HotelChoice, page: number) => ({
  cityCode: search.city.id,
  arrivalDate: search.stay.from,
  departureDate: search.stay.to,
  keyword: search.keyword,
  lat: search.lat,
  lng: search.lang,
  page,
  sort: choice.sort,
  brandId: joined(choice.brands),
  starRate: choice.starRate,
  lowRate: choice.lowRate,
  highRate: choice.highRate,
  memberId: search.memberId || 0,
  distance: choice.distance,
  theme: joined(choice.themes),
  promotion: choice.promotions.join(','),
  facilities: choice.facilities.join(','),
  districtId: 0,
  version: 1,
  source: 1,
});
