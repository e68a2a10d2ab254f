import { BaseUrl } from '../../core/api/hosts';
import { AdvanceSearchUrl, CityArroudTravelUrl } from '../../core/api/mainPaths';
import { pathSegment } from '../../core/request/reply';
import type { Pager } from '../../core/screen/Pager';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asWebAddress } from '../../core/util/read';
import { queryPath } from '../filter/filterQuery';
import type { TourItem } from '../shared/tourItem';
import { aroundPage, mainTours } from '../shared/tourPager';

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;
export type PriceOrder = 'none' | 'asc' | 'desc';

type TourListParams = {
  type: number;
  /** Of type 1. */
  url: string;
  /** Of type 1: the opener itself lets the city be chosen. */
  searchType: number;
  city: string;
  keyword: string;
  isLeaveCity: boolean;
  /** Of type 3: what the advanced filter wrote. */
  kw: string;
};

type Address = (list: TourListParams, end: string) => string | undefined;

/** Where each type of list lies; page and order end the address. */
const addresses: Partial<Record<number, Address>> = {
  1: ({ url }, end) => asWebAddress(url) && aroundPage(url).preUrl + end,
  2: ({ city, isLeaveCity }, end) => `${BaseUrl + CityArroudTravelUrl + pathSegment(city)}/${end}/${isLeaveCity ? 1 : 2}`,
  3: ({ kw, city }, end) => `${BaseUrl + AdvanceSearchUrl + queryPath(kw.replace(/&aim=[^&]*/, () => `&aim=${city}`))}/${end}`,
};

/** Every other type, and a list that names no address. */
const byKeyword = ({ city, keyword }: TourListParams, end: string) =>
  `${BaseUrl + AdvanceSearchUrl + queryPath(`q=${city}|${keyword}`)}/${end}`;

export class TourListModel {
  city = '';
  order: PriceOrder = 'none';
  readonly tours: Pager<TourItem>;

  constructor(
    private readonly needs: Needs,
    readonly params: TourListParams,
  ) {
    makeModel(this);
    // A filter's own words name the city as well.
    this.city = params.city || (/&aim=([^&]*)/.exec(params.kw)?.[1] ?? '');
    this.tours = mainTours(needs, (page) => this.address(page));
  }

  start(): void {
    void this.tours.load();
  }

  sort(order: PriceOrder): void {
    if (order === this.order) return;
    this.order = order;
    void this.tours.load();
  }

  chooseCity(): void {
    const { navigator } = this.needs;
    if (this.params.searchType === 1) return navigator.pop();
    navigator.push('travelCityList', {
      city: this.city,
      refreshData: (city) => {
        this.city = city;
        void this.tours.load();
      },
    });
  }

  chooseDestination(): void {
    this.needs.navigator.push('travelDestination', { location: this.city });
  }

  private address(page: number): string {
    const list = { ...this.params, city: this.city };
    const end = `${page}/${this.order}`;
    return addresses[list.type]?.(list, end) ?? byKeyword(list, end);
  }
}
