import { BaseUrl } from '../../core/api/hosts';
import { AdvanceSerachRecommentUrl } from '../../core/api/mainPaths';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { addMonths, today, type Day } from '../../core/util/days';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asRecords, asText } from '../../core/util/read';
import { filterQuery, type TourWishes } from './filterQuery';

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;
export type TakeQuery = (query: string, keyword: string) => void;
type Params = { openType: number; city: string; refreshData: TakeQuery | undefined };
type DateEnd = 'from' | 'to';

/** "搜索" opens the results, instead of answering the opener. */
const opensResults = 2;

const noWishes: TourWishes = { keyword: '', city: '', from: '', to: '', budget: 0, length: undefined };

export class TourFilterModel {
  wishes: TourWishes = noWishes;
  /** Which of the two dates is being chosen. */
  picking: DateEnd | undefined = undefined;
  readonly popular: Loader<string[]>;

  constructor(
    private readonly needs: Needs,
    private readonly params: Params,
  ) {
    makeModel(this);
    this.wishes = { ...noWishes, city: params.city };
    this.popular = new Loader(needs, {
      ask: (api) => api.get(BaseUrl + AdvanceSerachRecommentUrl),
      read: ({ data }) => asRecords(asRecord(data).item).map(({ name }) => asText(name)),
    });
  }

  start(): void {
    void this.popular.load();
  }

  get first(): Day {
    return today();
  }

  get last(): Day {
    return addMonths(this.first, 4);
  }

  set(part: Partial<TourWishes>): void {
    this.wishes = { ...this.wishes, ...part };
  }

  chooseCity(): void {
    this.needs.navigator.push('travelCityList', { city: this.wishes.city, refreshData: (city) => this.set({ city }) });
  }

  pick(end: DateEnd | undefined): void {
    this.picking = end;
  }

  /** A date on the wrong side of the other one takes its place. */
  setDay(end: DateEnd, day: Day): void {
    const { from, to } = this.wishes;
    if (end === 'from') this.set({ from: day, to: to && day > to ? '' : to });
    else this.set({ to: day, from: from > day ? '' : from });
  }

  search(): void {
    const { navigator } = this.needs;
    const { openType, refreshData } = this.params;
    const { keyword, city, from, to, budget, length } = this.wishes;
    const kw = filterQuery(this.wishes);
    if (openType !== opensResults && refreshData) {
      refreshData(kw, keyword);
      navigator.pop();
    } else if (from || to || budget || length) {
      // The search page knows places and words only.
      navigator.push('lineList', { type: 3, kw, city, keyword });
    } else {
      navigator.push('searchResoultList', { keyword, leaveCity: city });
    }
  }
}
