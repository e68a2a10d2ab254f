/*
 * Holds the state of a city picker: the listed cities of both halves, a live search and the names
 * picked before. start fetches the list and reads the history independently of each other. pick
 * ends the visit: it stores the name, answers the opener through refreshData and pops the screen,
 * in that order.
 */
import { LiveSearch } from '../../components/search/LiveSearch';
import { BaseUrl } from '../../core/api/hosts';
import { CitySearchUrl, LeaveCityListUrl } from '../../core/api/mainPaths';
import { pathSegment } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { RecentList } from '../../core/storage/RecentList';
import { makeModel } from '../../core/util/makeModel';
import { asRecords, asText } from '../../core/util/read';
import { readCities, type CityHalf } from './cityList';

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator' | 'storage'>;
type Params = { city: string; refreshData: ((city: string) => void) | undefined };

export class CityPickerModel {
  /** 0 at home, 1 abroad. */
  half = 0;
  history: string[] = [];
  /**
   * readCities gives the home half first and the one abroad second, so half is an index into this
   * value.
   */
  readonly cities: Loader<CityHalf[]>;
  readonly search: LiveSearch<string>;
  private readonly recent: RecentList<string>;

  constructor(
    private readonly needs: Needs,
    readonly params: Params,
  ) {
    makeModel(this);
    this.cities = new Loader(needs, { ask: (api) => api.get(BaseUrl + LeaveCityListUrl), read: readCities });
    this.search = new LiveSearch(needs.life, {
      ask: (text) => needs.api.get(BaseUrl + CitySearchUrl + pathSegment(text)),
      read: ({ data }) => asRecords(data).map(({ area_name }) => asText(area_name)),
    });
    this.recent = new RecentList(needs.storage, 'leaveCityHistory', {
      isEntry: (entry): entry is string => typeof entry === 'string',
      same: (a, b) => a === b,
      oldestFirst: true,
      keepsPlace: true,
    });
  }

  async start(): Promise<void> {
    // Not awaited, so the history shows without waiting for the network, and start may resolve
    // before the cities are there.
    void this.cities.load();
    this.history = await this.recent.read();
  }

  showHalf(half: number): void {
    this.half = half;
  }

  /** Answers the opener, if it wants to know, and closes. */
  pick(city: string): void {
    // A second tap finds the screen already popped and stops here. Otherwise the opener would be
    // answered twice and the screen beneath popped too.
    if (!this.needs.navigator.isTop()) return;
    void this.recent.add(city);
    this.params.refreshData?.(city);
    this.needs.navigator.pop();
  }
}
