/*
 * Holds what is typed on the first page of a made-to-order journey, checks it and hands it to the
 * second page. Edits go through set, the getters derive the calendar range, the date text and the
 * first fault from the wishes, and next either shows that fault or opens the contact page. The
 * example journeys load separately through cases.
 */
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

type Wishes = {
  type: TourKind;
  leaveCity: string;
  aimCity: string;
  dates: { from: Day; to: Day } | undefined;
  adultNum: TypedCount;
  childNum: TypedCount;
  budget: string;
  mayMoveDates: boolean;
  mayChangeBudget: boolean;
};

const firstWishes: Wishes = {
  type: 1,
  leaveCity: '北京',
  aimCity: '',
  dates: undefined,
  adultNum: 0,
  childNum: 0,
  budget: '',
  mayMoveDates: false,
  mayChangeBudget: false,
};

/** A journey made to order, first page: where, when, how many, and for how much. */
export class CustomTripModel {
  wishes = firstWishes;
  isPickingDates = false;
  readonly cases: Loader<CustomCase[]>;

  constructor(private readonly needs: ScreenContext) {
    // The views pass next and close as bare handlers and take set off the model, so the methods
    // have to keep their this; the class does nothing else for that.
    makeModel(this);
    this.cases = new Loader(needs, {
      ask: (api) => api.get(`${BaseUrl}${CustomizedListUrl}1/10`),
      // The list lies two levels down, in data.data of the reply.
      read: ({ data }) => asRecords(asRecord(data).data).map(readCase),
    });
  }

  start(): void {
    void this.cases.load();
  }

  get first(): Day {
    return today();
  }

  get last(): Day {
    return addMonths(this.first, 4);
  }

  /** None either, once a page that stays open has let them pass. */
  get dates(): Wishes['dates'] {
    const { dates } = this.wishes;
    return dates && dates.from >= this.first ? dates : undefined;
  }

  /** What the calendar opens with. */
  get range() {
    // The fallback of today and tomorrow just gives the calendar something to show; it is not
    // stored, so the dates still count as missing until some are confirmed.
    return this.dates ?? { from: this.first, to: addDays(this.first, 1) };
  }

  get datesText(): string {
    const { dates } = this;
    return dates ? `${short(dates.from)}-${short(dates.to)}` : '';
  }

  get fault(): string | undefined {
    const { leaveCity, aimCity, adultNum, budget } = this.wishes;
    if (!leaveCity) return '请输入出发城市!';
    if (!aimCity) return '请输入目的地!';
    if (!this.dates) return '请选择游玩时间!';
    // The empty string needs its own check: parseInt makes NaN of it, and NaN <= 0 is false. An
    // untouched 0 is caught by the comparison.
    if (adultNum === '' || parseInt(String(adultNum), 10) <= 0) return '请输入出发成人数量';
    return budget ? undefined : '请输入人均预算!';
  }

  set(part: Partial<Wishes>): void {
    // Copies instead of writing into the object, because the first wishes are a shared constant
    // that each new model starts from.
    this.wishes = { ...this.wishes, ...part };
  }

  pickDates(isPicking: boolean): void {
    this.isPickingDates = isPicking;
  }

  close(): void {
    this.needs.navigator.pop();
  }

  open(id: Id): void {
    this.needs.navigator.push('customTourDetail', { id });
  }

  next(): void {
    const { HUD, navigator } = this.needs;
    const { dates } = this;
    const { type, leaveCity, aimCity, adultNum, childNum, budget, mayMoveDates, mayChangeBudget } = this.wishes;
    // A fault already covers missing dates; testing them again lets the compiler know that they
    // exist below.
    if (this.fault || !dates) return HUD.showOnTop(this.fault);
    // These keys must match the parameters of the contact screen. The two switches travel as 1 or
    // 0, and the child count keeps its type, so 0 still means untouched there.
    navigator.push('customTourSecond', {
      type,
      leavecity: leaveCity,
      aimcity: aimCity,
      starttime: dates.from,
      endtime: dates.to,
      adjusttime: mayMoveDates ? 1 : 0,
      adultnum: String(adultNum),
      childnum: childNum,
      budget,
      adjustbudget: mayChangeBudget ? 1 : 0,
    });
  }
}
