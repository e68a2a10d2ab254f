import { Filters } from '../../components/filters/Filters';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { OilList } from '../../core/api/shopPaths';
import type { Loader } from '../../core/screen/Loader';
import { pageEnd } from '../../core/screen/pages';
import { Pager } from '../../core/screen/Pager';
import type { LoadNeeds } from '../../core/screen/Source';
import type { ScreenContext } from '../../core/screen/screenContext';
import { memberRecord, type MemberRecord } from '../../core/session/memberRecord';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asRecords, type Id, type Json } from '../../core/util/read';
import {
  readFuelNumbers,
  readSorts,
  readStation,
  type FuelNumber,
  type FuelNumberGroup,
  type GasStation,
  type StationSortOption,
} from './gasStation';

type Needs = LoadNeeds & Pick<ScreenContext, 'events' | 'navigator'>;
type Choice = { number: Pick<FuelNumber, 'id' | 'name'>; type: Id; sort: Pick<StationSortOption, 'id' | 'name'> };

const nothing: Choice = { number: { id: '', name: '' }, type: 1, sort: { id: 1, name: '' } };

/** The partner stations around the member, for one grade of fuel. */
export class StationsModel {
  fuelNumbers: FuelNumberGroup[] = [];
  sorts: StationSortOption[] = [];
  isMap = false;
  private isNoticeClosed = false;
  private readonly member: Loader<MemberRecord>;
  readonly pager: Pager<GasStation>;
  readonly filters: Filters<Choice>;

  constructor(
    private readonly needs: Needs,
    position: { lng: number; lat: number },
  ) {
    makeModel(this);
    this.member = memberRecord(needs);
    this.pager = new Pager(needs, {
      ask: (api, page) => {
        const { number, sort } = this.filters.chosen;
        return api.post(LunvikShopBaseUrl + OilList, { page, gasName: number.name, sort: sort.id, ...position });
      },
      end: pageEnd.totalIfKnown(({ data }) => asRecord(data).total),
      rows: ({ data }) => asRecords(asRecord(data).list).map(readStation),
      keyOf: ({ id }) => id,
      onReply: this.takeChoices,
      member: true,
    });
    this.filters = new Filters(nothing, () => void this.pager.load());
  }

  /** Whoever has no card is told how often they save without one. */
  get showsNotice(): boolean {
    return this.member.value?.rank === 0 && !this.isNoticeClosed;
  }

  load(): void {
    void this.member.load();
    void this.pager.load();
  }

  turn(): void {
    this.isMap = !this.isMap;
  }

  openStation({ gasId, id }: GasStation): void {
    const { number, type } = this.filters.chosen;
    this.needs.navigator.push('oilDetailsPage', { id: gasId, itemId: id, oilNameId: type, oilNumberName: number.name });
  }

  openOrders(): void {
    this.needs.navigator.push('oilOrderListPage');
  }

  closeNotice(): void {
    this.isNoticeClosed = true;
  }

  upgrade(): void {
    const { events, navigator } = this.needs;
    this.closeNotice();
    navigator.backToShell();
    events.emit('switchNavBar_2');
  }

  /** The first answer also says what it was for. */
  private takeChoices({ data }: Json): void {
    const isFirst = this.sorts.length === 0 && this.fuelNumbers.length === 0;
    const { fuelNumber, sort } = asRecord(data);
    this.fuelNumbers = readFuelNumbers(fuelNumber);
    this.sorts = readSorts(sort);
    if (!isFirst) return;
    const number = this.fuelNumbers.flatMap(({ list }) => list).findLast((one) => one.isFirst);
    const order = this.sorts.findLast((one) => one.isFirst);
    this.filters.set({ ...(number && { number }), ...(order && { sort: order }) });
  }
}
