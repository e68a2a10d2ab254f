import { Filters, toggled } from '../../components/filters/Filters';
import { anyPriceStars, type PriceStars } from '../../components/stay/priceStars';
import { firstNight, stayFrom, type Stay } from '../../components/stay/stayDays';
import { NewHotelBaseUrl } from '../../core/api/hosts';
import { GetBrandsUrl, GetDistrictDataUrl, GetHotBrandsUrl, Hotel } from '../../core/api/hotelPaths';
import { isOk, messageOf, pathSegment, type Outcome } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import { Pager } from '../../core/screen/Pager';
import { pageEnd } from '../../core/screen/pages';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asId, asNumber, asRecords, asText, type Id, type Json } from '../../core/util/read';
import { beginPage, endPage } from '../../platform/analytics/analytics';
import { readDistricts, type Place, type PlaceKind } from '../shared/districts';
import { beijing, type HotelCity } from '../shared/hotelCity';
import { readHotelItem, type HotelItem } from '../shared/hotelItem';
import { renewStay } from '../shared/stayParams';
import { hotelQuery, type HotelChoice } from './hotelQuery';
import { promotions, type Option } from './filterTables';

const pageName = '普通酒店列表';
const most = 3;

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;
export type HotelListParams = {
  address: HotelCity;
  stay: Stay;
  keyword: string;
  lat: number | '';
  lang: number | '';
  priceStars: Partial<PriceStars>;
  hotelBrandId: Id;
  memberType: Id;
  street: string;
  openType: number;
};

const none: HotelChoice = {
  ...anyPriceStars,
  sort: 'Default',
  brands: [],
  facilities: [],
  themes: [],
  promotions: [],
  distance: 0,
  area: '',
};

/** The server refuses a search that finds nothing. */
const isNothing = (outcome: Outcome) => outcome.kind === 'reply' && messageOf(outcome) === '暂无酒店';
const readOptions = ({ data }: Json): Option[] => asRecords(data).map(({ id, title }) => ({ id: asId(id), title: asText(title) }));

export class HotelListModel {
  readonly pager: Pager<HotelItem>;
  readonly filters: Filters<HotelChoice>;
  readonly districts: Loader<PlaceKind[]>;
  readonly brands: Loader<Option[]>;
  readonly hotBrands: Loader<Option[]>;
  address = beijing;
  stay = stayFrom(firstNight());
  keyword = '';
  isMap = false;
  isChoosingStay = false;
  private centre: Pick<HotelListParams, 'lat' | 'lang'> = { lat: '', lang: '' };
  private hasTurned = false;

  constructor(
    private readonly needs: Needs,
    private readonly params: HotelListParams,
  ) {
    makeModel(this);
    const { address, stay, keyword, lat, lang, priceStars, hotelBrandId } = params;
    this.address = address;
    this.stay = stay;
    this.keyword = keyword;
    this.centre = { lat, lang };
    this.pager = new Pager(needs, {
      ask: (api, page) => api.post(NewHotelBaseUrl + Hotel, this.query(page)),
      end: pageEnd.total(({ totalPage }) => totalPage),
      accept: (outcome) => isOk(outcome) || isNothing(outcome),
      rows: ({ list }) => asRecords(list).map(readHotelItem),
      keyOf: ({ hotelId }) => hotelId,
      onReply: this.onReply,
    });
    this.filters = new Filters(none, () => void this.pager.load());
    this.filters.set({ ...priceStars, brands: hotelBrandId ? [hotelBrandId] : [] });
    const ofCity = (path: string) => NewHotelBaseUrl + path + pathSegment(this.address.id);
    this.districts = new Loader(needs, { ask: (api) => api.get(ofCity(GetDistrictDataUrl)), read: ({ data }) => readDistricts(data) });
    this.brands = new Loader(needs, { ask: (api) => api.get(ofCity(GetBrandsUrl)), read: readOptions });
    this.hotBrands = new Loader(needs, { ask: (api) => api.get(ofCity(GetHotBrandsUrl)), read: readOptions });
  }

  start(): void {
    beginPage(pageName);
    this.needs.life.onEnd(() => endPage(pageName));
    renewStay(this.needs.life, this);
    void this.pager.load();
    void this.districts.load();
    void this.brands.load();
    void this.hotBrands.load();
  }

  turn(): void {
    this.filters.close();
    this.isMap = !this.isMap;
  }

  onItemTap({ hotelId, isSellOut, theme }: HotelItem): void {
    if (isSellOut) return this.needs.HUD.showOnTop('该酒店已售罄');
    const { memberType } = this.params;
    this.needs.navigator.push('hotelDetail', {
      hotelId,
      startDate: this.stay.from,
      endDate: this.stay.to,
      memberType,
      theme,
      openType: 0,
    });
  }

  openStay(isOpen: boolean): void {
    this.filters.close();
    this.isChoosingStay = isOpen;
  }

  confirmDate(stay: Stay): void {
    this.stay = stay;
    void this.pager.load();
  }

  chooseCity(): void {
    this.filters.close();
    this.needs.navigator.push('hotelCityList', {
      currentCity: this.address,
      openType: this.address.isGat,
      street: this.params.street,
      startDate: this.stay.from,
      endDate: this.stay.to,
      setAddress: (city) => {
        this.address = city;
        this.districts.reset();
        void this.districts.load();
        this.searchAnywhere('');
      },
      setTradingArea: ({ title }) => this.searchAnywhere(title),
    });
  }

  chooseKeyword(): void {
    this.needs.navigator.push('hotelKeyWord', {
      openType: 0,
      address: this.address,
      startDate: this.stay.from,
      endDate: this.stay.to,
      setTradingArea: ({ title }) => {
        this.keyword = title;
        void this.pager.load();
      },
    });
  }

  /** A distance filters by itself; every other place is a keyword. */
  onPlaceTap(kind: string, { id, title }: Place): void {
    const isDistance = kind === '距离' && id !== '';
    if (!isDistance) this.keyword = title;
    this.filters.choose({ area: title === '不限' ? '' : title, ...(isDistance && { distance: id }) });
  }

  isPlace({ id, title }: Place, kind: string): boolean {
    return kind === '距离' ? String(id) === String(this.filters.chosen.distance) : title === this.keyword;
  }

  /** Up to three of each; 0 stands for any brand. */
  onOptionTap(field: 'brands' | 'facilities' | 'themes', id: Id): void {
    const next = id === 0 ? [] : toggled(this.filters.marked[field], id, most);
    if (next) this.filters.mark({ [field]: next });
    else this.needs.HUD.showOnTop('最多可选三项');
  }

  onPromotionTap(id: Id): void {
    const chosen = toggled(this.filters.chosen.promotions, id) ?? [];
    this.filters.choose({ promotions: promotions.map((one) => one.id).filter((one) => chosen.includes(one)) });
  }

  clearFilters(): void {
    this.keyword = '';
    this.filters.choose(none);
  }

  private searchAnywhere(keyword: string): void {
    this.keyword = keyword;
    this.centre = { lat: '', lang: '' };
    void this.pager.load();
  }

  private query(page: number) {
    const { address: city, stay, keyword, centre, filters } = this;
    return hotelQuery({ city, stay, keyword, ...centre, memberId: this.needs.appStore.id }, filters.chosen, page);
  }

  private onReply({ totalPage }: Json, page: number): void {
    if (page > 1 || this.pager.rows.length === 0) return;
    this.needs.HUD.show(`${this.address.title}共${this.pager.rows.length * Math.max(1, asNumber(totalPage))}家`);
    if (this.params.openType === 4 && !this.hasTurned) this.isMap = true;
    this.hasTurned = true;
  }
}
