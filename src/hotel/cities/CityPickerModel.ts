/*
 * Holds the state of the city picker: a catalogue for one kind of city, a live search by name and
 * the cities picked before. The openType in params decides which addresses are asked and how the
 * catalogue is read. A picked city or area goes to the opener through the callbacks and closes the
 * picker, while a found hotel opens its detail page and passes on only its city. Nothing of the
 * catalogue or the history is loaded until start is called.
 */
import { LiveSearch } from '../../components/search/LiveSearch';
import type { Stay } from '../../components/stay/stayDays';
import { NewHotelBaseUrl } from '../../core/api/hosts';
import {
  GetAllHotelCity,
  GetInternationalHotelCity,
  HotelDestinationUrl,
  HotelInternationalUrl,
} from '../../core/api/hotelPaths';
import { pathSegment } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { RecentList } from '../../core/storage/RecentList';
import { makeModel } from '../../core/util/makeModel';
import { asId, asRecord } from '../../core/util/read';
import { readCity, sameCity, type HotelCity } from '../shared/search/hotelCity';
import { CityKind, readCatalogue, readDestinations, type CityCatalogue, type Destination } from './cityCatalogue';

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator' | 'storage'>;
type Params = {
  openType: number;
  currentCity: HotelCity;
  stay: Stay;
  setAddress?: (city: HotelCity) => void;
  setTradingArea?: (area: { title: string }) => void;
};

export class CityPickerModel {
  readonly catalogue: Loader<CityCatalogue>;
  readonly search: LiveSearch<Destination>;
  historyList: HotelCity[] = [];
  private readonly recent: RecentList<HotelCity>;
  /**
   * Set by the first handBack, so a double tap neither tells the opener twice nor pops a second
   * screen. Picking a hotel leaves it unset, as the picker then stays open under the detail page.
   */
  private isDone = false;

  constructor(
    private readonly needs: Needs,
    readonly params: Params,
  ) {
    makeModel(this);
    const { openType } = params;
    const isAbroad = openType === CityKind.abroad;
    // Three of the four kinds share one address and differ only in the part of the reply that
    // readCatalogue takes; abroad has its own.
    this.catalogue = new Loader(needs, {
      ask: (api) => api.get(NewHotelBaseUrl + (isAbroad ? GetInternationalHotelCity : GetAllHotelCity)),
      read: (reply) => readCatalogue(openType, reply),
    });
    const searchUrl = NewHotelBaseUrl + (isAbroad ? HotelInternationalUrl : HotelDestinationUrl);
    this.search = new LiveSearch(needs.life, {
      ask: (text) => needs.api.get(searchUrl + pathSegment(text)),
      read: readDestinations,
      clearsAtOnce: true,
    });
    this.recent = new RecentList(needs.storage, 'newHotelCityHistory', {
      isEntry: (value): value is HotelCity => asId(asRecord(value).id) !== '',
      same: (a, b) => sameCity(readCity(a), readCity(b)),
      keepsPlace: true,
    });
  }

  start(): void {
    void this.catalogue.load();
    // showHistory is passed on as a bare function, so it has to be bound to this model, here and
    // in remember.
    void this.recent.read().then(this.showHistory);
  }

  get hasSearch(): boolean {
    return this.params.openType !== CityKind.threeStar;
  }

  pickCity(city: HotelCity): void {
    this.handBack(city, '');
  }

  pickFound({ kind, name, hotelId, city }: Destination): void {
    // Only an area hands its name on. A city gives an empty title, which still reaches
    // setTradingArea, so the opener learns that no area was chosen.
    if (kind !== 'hotel') return this.handBack(city, kind === 'area' ? name : '');
    const { navigator } = this.needs;
    const { stay, setAddress } = this.params;
    this.remember(city);
    this.search.clear();
    navigator.push('hotelDetail', { hotelId, startDate: stay.from, endDate: stay.to, openType: 1 });
    setAddress?.(city);
  }

  /** The opener takes city and area one after the other; only one choice counts. */
  private handBack(city: HotelCity, title: string): void {
    if (this.isDone) return;
    this.isDone = true;
    this.remember(city);
    this.params.setAddress?.(city);
    this.params.setTradingArea?.({ title });
    this.needs.navigator.pop();
  }

  private remember(city: HotelCity): void {
    if (city.id !== '') void this.recent.add(city).then(this.showHistory);
  }

  private showHistory(list: HotelCity[]): void {
    this.historyList = list.map(readCity);
  }
}
