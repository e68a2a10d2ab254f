import { Filters } from '../../../components/filters/Filters';
import type { Stay } from '../../../components/stay/stayDays';
import type { ParamsOf } from '../../../core/navigation/routeParams';
import { Pager, type PagerOptions } from '../../../core/screen/Pager';
import type { ScreenContext } from '../../../core/screen/screenContext';
import type { LoadNeeds } from '../../../core/screen/Source';
import { makeModel } from '../../../core/util/makeModel';
import { beijing, type HotelCity } from './hotelCity';
import { StayChoice, type StayRule } from '../stay/StayChoice';

/** Where the guest searches from; empty for anywhere in the city. */
export type GuestPlace = { lat: number | ''; lang: number | '' };
export const anywhere: GuestPlace = { lat: '', lang: '' };

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;
type Wish = { address: HotelCity; keyword: string; place: GuestPlace };

type Settings<Row, Choice> = PagerOptions<Row> & {
  rule: StayRule;
  stay: Stay;
  wish?: Partial<Wish>;
  /** What the menus begin with, and go back to. */
  none: Choice;
};

/** A list of hotels: where, when, what for, and what its menus choose. Each change asks anew. */
export class HotelSearch<Row, Choice extends object> {
  readonly pager: Pager<Row>;
  readonly filters: Filters<Choice>;
  readonly days: StayChoice;
  address = beijing;
  keyword = '';
  place = anywhere;
  isMap = false;

  constructor(
    private readonly needs: Needs,
    { rule, stay, none, wish, ...options }: Settings<Row, Choice>,
  ) {
    makeModel(this);
    Object.assign(this, wish);
    this.pager = new Pager(needs, options);
    this.filters = new Filters(none, () => void this.pager.load());
    this.days = new StayChoice(needs.life, rule, stay, () => this.pager.load());
  }

  get stay(): Stay {
    return this.days.stay;
  }

  start(): void {
    this.days.start();
    void this.pager.load();
  }

  find(wish: Partial<Wish>): void {
    Object.assign(this, wish);
    void this.pager.load();
  }

  clearKeyword(): void {
    this.find({ keyword: '' });
  }

  /** Any hotel of the city will do. */
  clear(): void {
    this.keyword = '';
    this.filters.clear();
  }

  turn(): void {
    this.filters.close();
    this.isMap = !this.isMap;
  }

  chooseStay(): void {
    this.filters.close();
    this.days.open();
  }

  chooseCity(answer: Omit<ParamsOf<'hotelCityList'>, 'currentCity' | 'startDate' | 'endDate'>): void {
    this.filters.close();
    this.needs.navigator.push('hotelCityList', { currentCity: this.address, ...this.dates, ...answer });
  }

  chooseKeyword(): void {
    this.filters.close();
    this.needs.navigator.push('hotelKeyWord', {
      openType: 0,
      address: this.address,
      ...this.dates,
      setTradingArea: ({ title }) => this.find({ keyword: title }),
    });
  }

  private get dates() {
    return { startDate: this.stay.from, endDate: this.stay.to };
  }
}
