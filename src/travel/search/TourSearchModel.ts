import { NewBaseUrl } from '../../core/api/hosts';
import { LineItemMsg, SearchGo } from '../../core/api/tourPaths';
import { Loader } from '../../core/screen/Loader';
import { Pager } from '../../core/screen/Pager';
import { pageEnd } from '../../core/screen/pages';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asId, asNumber, asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';
import { readTour, type TourItem } from '../shared/tourItem';

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;

/** What the search was opened with. Missing wishes are not sent. */
type SearchWishes = {
  leaveCity: string;
  keyword: string;
  areaId: Id;
  level: Id;
  attributeId: Id;
  attriubteName: string;
};
type TourTab = { id: Id; name: string };
export type TourBlock = { title: string; tours: TourItem[] };
export type TourNotice = { text: string; redirectType: number; isShown: boolean };

/** All tours; the server names the tabs only with its first answer. */
const firstTab = 9;
const pageName = '线路搜索列表';

const given = (id: Id) => (id === '' ? undefined : id);

const readNotice = ({ data }: Json): TourNotice => {
  const { msg, redirectType, type } = asRecord(data);
  return { text: asText(msg), redirectType: asNumber(redirectType), isShown: asNumber(type) === 1 };
};

export class TourSearchModel {
  city = '';
  tabs: TourTab[] = [];
  tab: Id = firstTab;
  /** What else might please, below the matches. */
  blocks: TourBlock[] = [];
  readonly tours: Pager<TourItem>;
  readonly notice: Loader<TourNotice>;

  constructor(
    private readonly needs: Needs,
    readonly wishes: SearchWishes,
  ) {
    makeModel(this);
    this.city = wishes.leaveCity;
    this.tours = new Pager(needs, {
      ask: (api, page) => api.post(NewBaseUrl + SearchGo, this.query(page)),
      end: pageEnd.empty,
      rows: ({ data }) => asRecords(asRecord(data).item).map(readTour),
      keyOf: ({ id }) => id,
      onReply: ({ data }, page) => {
        if (page === 1) this.takeSurroundings(asRecord(data));
      },
    });
    this.notice = new Loader(needs, {
      ask: (api) => api.get(NewBaseUrl + LineItemMsg, { uid: needs.appStore.id, type: 2 }, { as: 'system' }),
      read: readNotice,
      member: 'quiet',
      renews: true,
    });
  }

  start(): void {
    this.needs.life.visit(pageName);
    void this.notice.load();
    void this.tours.load();
  }

  /** The first one, should the server no longer know the chosen one. */
  get activeTab(): number {
    return Math.max(
      0,
      this.tabs.findIndex(({ id }) => id === this.tab),
    );
  }

  chooseTab(index: number): void {
    const tab = this.tabs[index];
    if (!tab || tab.id === this.tab) return;
    this.tab = tab.id;
    void this.tours.load();
  }

  chooseCity(): void {
    this.needs.navigator.push('travelCityList', {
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

  openTour(id: Id): void {
    this.needs.navigator.push('lineDetail', { id });
  }

  openNotice(): void {
    this.needs.navigator.open({ redirectType: this.notice.value?.redirectType });
  }

  private query(page: number): Json {
    const { keyword, areaId, level, attributeId, attriubteName } = this.wishes;
    return {
      departure: this.city || undefined,
      areaId: given(areaId),
      areaLevel: given(level),
      page,
      keyword: keyword || undefined,
      tab: this.tab,
      attributeId: given(attributeId),
      attriubteName: attriubteName || undefined,
    };
  }

  private takeSurroundings({ tab, recomment }: Json): void {
    this.tabs = asRecords(tab).map(({ id, name }) => ({ id: asId(id), name: asText(name) }));
    const { local, destination, adjacent } = asRecord(recomment);
    this.blocks = [local, destination, adjacent]
      .map(asRecord)
      .map(({ title, item }) => ({ title: asText(title), tours: asRecords(item).map(readTour) }))
      .filter(({ tours }) => tours.length > 0);
  }
}
