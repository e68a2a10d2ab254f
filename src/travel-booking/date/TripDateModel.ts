import { BaseLeaderUrl, NewBaseUrl } from '../../core/api/hosts';
import { leaderLineOfferCalendar } from '../../core/api/leaderPaths';
import { LineDetailsMore } from '../../core/api/tourPaths';
import { pathSegment } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import type { Day } from '../../core/util/days';
import { asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';
import { readDeparture, type DepartureStock } from '../../travel/shared/booking';
import { tourPrice } from '../shared/tourPrice';
import { noDeparture, type Trip } from '../shared/trip';

type Params = Omit<Trip, 'outDate' | 'title' | 'adultCount' | 'childrenCount'> & {
  selectedItem?: DepartureStock;
  day?: Day;
  productId: Id;
  productName: string;
  duration: number;
  departInfo: Json;
  journeyId: Id;
  lineId: Id;
};

export type DepartureMonth = { name: string; month: string; departures: ReadonlyMap<Day, DepartureStock> };

const readMonth = ({ simple, full, item }: Json): DepartureMonth => ({
  name: `${asText(simple)}月`,
  month: asText(full),
  departures: new Map(asRecords(item).map((row) => [asText(row.departDate), readDeparture(row)])),
});

/** When to go, and how many. */
export class TripDateModel {
  departure: DepartureStock | undefined = undefined;
  adultCount = 0;
  childrenCount = 0;
  readonly months: Loader<DepartureMonth[]>;

  constructor(
    private readonly needs: ScreenContext,
    readonly params: Params,
  ) {
    makeModel(this);
    const { api, appStore } = needs;
    const { productId, journeyId, lineId } = params;
    this.departure = params.selectedItem;
    this.months = new Loader(needs, {
      ask: () =>
        this.isLed
          ? api.get(BaseLeaderUrl + leaderLineOfferCalendar + pathSegment(lineId), {}, { as: 'leader', leaderId: 0 })
          : api.get(NewBaseUrl + LineDetailsMore, { id: productId, jid: journeyId, uid: appStore.id }),
      read: ({ data }) =>
        this.take(
          asRecords(this.isLed ? data : asRecord(data).month)
            .map(readMonth)
            .filter(({ month }) => /^\d{4}-\d\d$/.test(month)),
        ),
      renews: true,
    });
  }

  start(): void {
    if (this.params.productId || this.params.lineId) void this.months.load();
    else this.months.set([]);
  }

  /** By an expert. */
  get isLed(): boolean {
    return this.params.isLeader === 1;
  }

  get takesChildren(): boolean {
    return !this.isLed && (this.departure?.childPrice ?? 0) > 0;
  }

  get total(): number {
    return this.departure ? tourPrice(this.departure, this) : 0;
  }

  isChosen({ stockId }: DepartureStock): boolean {
    return this.departure !== undefined && String(this.departure.stockId) === String(stockId);
  }

  choose(departure: DepartureStock): void {
    this.departure = departure;
    if (!this.takesChildren) this.childrenCount = 0;
  }

  addAdult(): void {
    if (this.places > this.adultCount) this.adultCount++;
  }

  reduceAdults(): void {
    if (this.adultCount > 1) this.adultCount--;
    else this.needs.HUD.showOnTop('成人数量不能小于1');
  }

  addChild(): void {
    if (this.places <= 1 && this.adultCount === 0) return this.needs.HUD.showOnTop('库存只剩1条，请选择成人');
    if (this.places > this.adultCount + this.childrenCount) this.childrenCount++;
  }

  reduceChildren(): void {
    if (this.childrenCount > 0) this.childrenCount--;
    else this.needs.HUD.showOnTop('儿童数量不能小于0');
  }

  next(): void {
    const { HUD, navigator } = this.needs;
    const { departure, adultCount, childrenCount, params } = this;
    if (!departure) return HUD.showOnTop(noDeparture);
    if (adultCount === 0) return HUD.showOnTop('成人数量不能小于1');
    const { selectedItem: _first, day, journeyId: _journey, lineId: _line, productName: title, ...trip } = params;
    // Who knows the day alone does not know either what coins take off.
    const { deductionPrice } = day ? departure : params;
    navigator.push('fillTravelInfo', { ...trip, title, outDate: departure, adultCount, childrenCount, deductionPrice });
  }

  get places(): number {
    return this.departure?.stockNum ?? 0;
  }

  /**
   * Who came with a day alone finds its date chosen at first; a date that has left the calendar is chosen no more, and
   * no other in its place. One that was never there, only on the tour's page, stays.
   */
  private take(months: DepartureMonth[]): DepartureMonth[] {
    const { day = '' } = this.params;
    const before = this.months.value;
    const find = (list: readonly DepartureMonth[] = []) =>
      list.flatMap(({ departures }) => [...departures.values()]).find(this.isChosen);
    if (this.departure) this.departure = find(months) ?? (find(before) ? undefined : this.departure);
    else if (!before) this.departure = months.map(({ departures }) => departures.get(day)).find(Boolean);
    return months;
  }
}
