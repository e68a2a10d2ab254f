import { BaseUrl } from '../../core/api/hosts';
import { CustomizedListUrl } from '../../core/api/mainPaths';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { addDays, addMonths, dayParts, today, type Day } from '../../core/util/days';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asRecords, type Id } from '../../core/util/read';
import { readCase, type CustomCase } from './customCase';

/** 1 for oneself, 2 for a company. */
type TourKind = 1 | 2;
export const companyTour = 2;

/** A number as typed; the number 0 until anything was. */
export type TypedCount = string | 0;

const short = (day: Day) => `${dayParts(day).month}.${dayParts(day).date}`;

/** A journey made to order, first page: where, when, how many, and for how much. */
export class CustomTripModel {
  type: TourKind = 1;
  leaveCity = '北京';
  destationCity = '';
  dates: { from: Day; to: Day } | undefined = undefined;
  isPickingDates = false;
  adultNum: TypedCount = 0;
  childNum: TypedCount = 0;
  budget = '';
  mayMoveDates = false;
  mayChangeBudget = false;
  readonly first = today();
  readonly last = addMonths(this.first, 4);
  readonly cases: Loader<CustomCase[]>;

  constructor(private readonly needs: ScreenContext) {
    makeModel(this);
    this.cases = new Loader(needs, {
      ask: (api) => api.get(`${BaseUrl}${CustomizedListUrl}1/10`),
      read: ({ data }) => asRecords(asRecord(data).data).map(readCase),
    });
  }

  start(): void {
    void this.cases.load();
  }

  /** What the calendar opens with. */
  get range() {
    return this.dates ?? { from: this.first, to: addDays(this.first, 1) };
  }

  get datesText(): string {
    return this.dates ? `${short(this.dates.from)}-${short(this.dates.to)}` : '';
  }

  get fault(): string | undefined {
    if (!this.leaveCity) return '请输入出发城市!';
    if (!this.destationCity) return '请输入目的地!';
    if (!this.dates) return '请选择游玩时间!';
    if (this.adultNum === '' || parseInt(String(this.adultNum), 10) <= 0) return '请输入出发成人数量';
    return this.budget ? undefined : '请输入人均预算!';
  }

  set(
    change: Partial<Pick<CustomTripModel, 'type' | 'leaveCity' | 'destationCity' | 'dates' | 'adultNum' | 'childNum' | 'budget'>>,
  ): void {
    Object.assign(this, change);
  }

  pickDates(isPicking: boolean): void {
    this.isPickingDates = isPicking;
  }

  moveDates(): void {
    this.mayMoveDates = !this.mayMoveDates;
  }

  changeBudget(): void {
    this.mayChangeBudget = !this.mayChangeBudget;
  }

  close(): void {
    this.needs.navigator.pop();
  }

  open(id: Id): void {
    this.needs.navigator.push('customTourDetail', { id });
  }

  next(): void {
    const { HUD, navigator } = this.needs;
    if (this.fault || !this.dates) return HUD.showOnTop(this.fault);
    navigator.push('customTourSecond', {
      type: this.type,
      leavecity: this.leaveCity,
      aimcity: this.destationCity,
      starttime: this.dates.from,
      endtime: this.dates.to,
      adjusttime: this.mayMoveDates ? 1 : 0,
      adultnum: String(this.adultNum),
      childnum: this.childNum,
      budget: this.budget,
      adjustbudget: this.mayChangeBudget ? 1 : 0,
    });
  }
}
