/*
 * Lets a guest find a word to search hotels by, from the city's categories, a live search or their
 * own history. A word goes through pick into the history and back to the calling screen by
 * setTradingArea, and this screen closes. A found hotel opens its details instead. Both loaders
 * are tied to the city given at construction, so another city needs a new model.
 */
import { LiveSearch } from '../../components/search/LiveSearch';
import type { Stay } from '../../components/stay/stayDays';
import { NewHotelBaseUrl } from '../../core/api/hosts';
import { HotelAreasSearchUrl, HotelKeyWordItemUrl } from '../../core/api/hotelPaths';
import { pathSegment } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { RecentList } from '../../core/storage/RecentList';
import { makeModel } from '../../core/util/makeModel';
import type { HotelCity } from '../shared/search/hotelCity';
import { readCategories, readMatches, type KeywordCategory, type KeywordMatch } from './keywordRows';

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator' | 'storage'>;
type Params = { address: HotelCity; stay: Stay; setTradingArea?: (area: { title: string }) => void };

export class KeywordPickerModel {
  readonly categories: Loader<KeywordCategory[]>;
  readonly search: LiveSearch<KeywordMatch>;
  historyList: string[] = [];
  private readonly recent: RecentList<string>;
  /**
   * Set by the first word handed back. A second quick tap would otherwise pop one more screen, the
   * one that the guest returns to.
   */
  private isDone = false;

  constructor(
    private readonly needs: Needs,
    private readonly params: Params,
  ) {
    makeModel(this);
    const city = pathSegment(params.address.id);
    this.categories = new Loader(needs, {
      ask: (api) => api.get(NewHotelBaseUrl + HotelKeyWordItemUrl + city),
      read: readCategories,
    });
    this.search = new LiveSearch(needs.life, {
      ask: (text) => needs.api.get(`${NewHotelBaseUrl}${HotelAreasSearchUrl}${pathSegment(text)}/${city}`),
      read: readMatches,
    });
    this.recent = new RecentList(needs.storage, 'newHotelKeywordHistory', {
      // Stored values are checked on the way in, so that historyList holds non-empty texts.
      isEntry: (value): value is string => typeof value === 'string' && value !== '',
      same: (a, b) => a === b,
      keepsPlace: true,
    });
  }

  start(): void {
    void this.categories.load();
    void this.recent.read().then(this.showHistory);
  }

  pick(word: string): void {
    // The history is saved without waiting, so the way back does not depend on storage.
    void this.recent.add(word).then(this.showHistory);
    this.handBack(word);
  }

  /** A hotel is opened at once, and its name is no word to search by. */
  pickFound({ isHotel, name, hotelId }: KeywordMatch): void {
    if (!isHotel) return this.pick(name);
    const { setTradingArea, stay } = this.params;
    void this.recent.add(name).then(this.showHistory);
    // An empty title takes away the caller's earlier keyword. This screen is not popped, so the
    // details open on top of it.
    setTradingArea?.({ title: '' });
    this.needs.navigator.push('hotelDetail', { hotelId, startDate: stay.from, endDate: stay.to, openType: 1 });
  }

  clearHistory(): void {
    void this.recent.clear().then(this.showHistory);
  }

  openMore({ name, more, isMore }: KeywordCategory): void {
    this.needs.navigator.push('hotelKeyWordSubPage', {
      title: name,
      data: more,
      type: isMore,
      // Passes the area straight to the caller, without handBack: isDone stays as it is and
      // nothing is popped here.
      setTradingArea: (area) => this.params.setTradingArea?.(area),
    });
  }

  private handBack(title: string): void {
    if (this.isDone) return;
    this.isDone = true;
    this.params.setTradingArea?.({ title });
    this.needs.navigator.pop();
  }

  private showHistory(list: string[]): void {
    this.historyList = list;
  }
}
