import { toggled } from '../../components/filters/Filters';
import type { PriceStars } from '../../components/stay/priceStars';
import type { Stay } from '../../components/stay/stayDays';
import { NewHotelBaseUrl } from '../../core/api/hosts';
import { GetBrandsUrl, GetDistrictDataUrl, GetHotBrandsUrl, Hotel } from '../../core/api/hotelPaths';
import { isOk, messageOf, pathSegment, type Outcome } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import { pageEnd } from '../../core/screen/pages';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asId, asNumber, asRecords, asText, type Id, type Json } from '../../core/util/read';
import { bookableDays } from '../shared/stay/bookableDays';
import { distances, readDistricts, type Place, type PlaceKind } from '../shared/search/districts';
import type { HotelCity } from '../shared/search/hotelCity';
import { readHotelItem, type HotelItem } from '../shared/search/hotelItem';
import { anywhere, HotelSearch } from '../shared/search/HotelSearch';
import { anySortedPriceStars } from '../shared/search/searchMenus';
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
  street: string;
  openType: number;
};

const none: HotelChoice = {
  ...anySortedPriceStars,
  brands: [],
  facilities: [],
  themes: [],
  promotions: [],
  distance: 0,
  near: '',
  area: '',
};

/** The server refuses a search that finds nothing. */
const isNothing = (outcome: Outcome) => outcome.kind === 'reply' && messageOf(outcome) === '暂无酒店';
const readOptions = ({ data }: Json): Option[] =>
  asRecords(data).map(({ id, title }) => ({ id: asId(id), title: asText(title) }));

export class HotelListModel {
  readonly search: HotelSearch<HotelItem, HotelChoice>;
  readonly districts: Loader<PlaceKind[]>;
  readonly brands: Loader<Option[]>;
  readonly hotBrands: Loader<Option[]>;
  private hasTurned = false;

  constructor(
    private readonly needs: Needs,
    private readonly params: HotelListParams,
  ) {
    makeModel(this);
    const { address, stay, keyword, lat, lang, priceStars, hotelBrandId } = params;
    this.search = new HotelSearch(needs, {
      rule: bookableDays.ordinary,
      stay,
      wish: { address, keyword, place: { lat, lang } },
      none,
      ask: (api, page) => api.post(NewHotelBaseUrl + Hotel, hotelQuery(this.search, needs.appStore.id || 0, page)),
      end: pageEnd.totalIfKnown(({ totalPage }) => totalPage),
      accept: (outcome) => isOk(outcome) || isNothing(outcome),
      rows: ({ list }) => asRecords(list).map(readHotelItem),
      keyOf: ({ hotelId }) => hotelId,
      onReply: this.onReply,
    });
    this.search.filters.set({ ...priceStars, brands: hotelBrandId ? [hotelBrandId] : [] });
    const ofCity = (path: string) => NewHotelBaseUrl + path + pathSegment(this.search.address.id);
    this.districts = new Loader(needs, {
      ask: (api) => api.get(ofCity(GetDistrictDataUrl)),
      read: ({ data }) => readDistricts(data),
    });
    this.brands = new Loader(needs, { ask: (api) => api.get(ofCity(GetBrandsUrl)), read: readOptions });
    this.hotBrands = new Loader(needs, { ask: (api) => api.get(ofCity(GetHotBrandsUrl)), read: readOptions });
  }

  start(): void {
    this.needs.life.visit(pageName);
    this.search.start();
    void this.districts.load();
    void this.brands.load();
    void this.hotBrands.load();
  }

  onItemTap({ hotelId, isSellOut, theme }: HotelItem): void {
    if (isSellOut) return this.needs.HUD.showOnTop('该酒店已售罄');
    const { from: startDate, to: endDate } = this.search.stay;
    this.needs.navigator.push('hotelDetail', { hotelId, startDate, endDate, theme, openType: 0 });
  }

  chooseCity(): void {
    const { search, districts, params } = this;
    search.chooseCity({
      openType: search.address.isGat,
      street: params.street,
      setAddress: (address) => {
        search.find({ address, keyword: '', place: anywhere });
        districts.reset();
        void districts.load();
      },
      setTradingArea: ({ title }) => search.find({ keyword: title, place: anywhere }),
    });
  }

  /** A distance filters by itself; every other place is a keyword. */
  onPlaceTap(kind: string, { id, title }: Place): void {
    const isDistance = kind === distances && id !== '';
    if (!isDistance) this.search.keyword = title;
    const name = title === '不限' ? '' : title;
    this.search.filters.choose(isDistance ? { distance: id, near: name, area: '' } : { area: name });
  }

  isPlace({ id, title }: Place, kind: string): boolean {
    const { filters, keyword } = this.search;
    return kind === distances ? String(id) === String(filters.chosen.distance) : title === keyword;
  }

  /** Up to three of each; 0 stands for any brand. */
  onOptionTap(field: 'brands' | 'facilities' | 'themes', id: Id): void {
    const { filters } = this.search;
    const next = id === 0 ? [] : toggled(filters.marked[field], id, most);
    if (next) filters.mark({ [field]: next });
    else this.needs.HUD.showOnTop('最多可选三项');
  }

  onPromotionTap(id: Id): void {
    const { filters } = this.search;
    const chosen = toggled(filters.chosen.promotions, id) ?? [];
    filters.choose({ promotions: promotions.map((one) => one.id).filter((one) => chosen.includes(one)) });
  }

  private onReply({ totalPage }: Json, page: number): void {
    const { address, pager } = this.search;
    if (page > 1 || pager.rows.length === 0) return;
    this.needs.HUD.show(`${address.title}共${pager.rows.length * Math.max(1, asNumber(totalPage))}家`);
    if (this.params.openType === 4 && !this.hasTurned) this.search.isMap = true;
    this.hasTurned = true;
  }
}
