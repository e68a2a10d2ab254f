import { reaction } from 'mobx';

import { firstNight, stayFrom, type Stay } from '../../../components/stay/stayDays';
import type { ScreenLife } from '../../../core/screen/ScreenLife';
import type { Day } from '../../../core/util/days';
import { makeModel } from '../../../core/util/makeModel';

/** On which days a kind of room can be had. */
export type StayRule = {
  first: () => Day;
  /** What an opener hands over may begin earlier than what the calendar offers. */
  earliest?: () => Day;
  /** How many months ahead the last day lies. */
  months: number;
  /** Unless another stay is chosen. */
  usual: () => Stay;
  /** Only the day of arrival is chosen. */
  isOneDay?: boolean;
};

/** The stay that a page is about, and the calendar that changes it. */
export class StayChoice {
  stay = stayFrom(firstNight());
  isOpen = false;

  constructor(
    private readonly life: Pick<ScreenLife, 'onEnd'>,
    readonly rule: StayRule,
    stay: Stay,
    private readonly onChange: () => unknown,
  ) {
    makeModel(this);
    // An old link may ask for days that have passed.
    this.stay = this.isOver(stay) ? rule.usual() : stay;
  }

  /** A page that stays open until its stay can no longer be had, as over midnight, goes on with the usual one. */
  start(): void {
    this.life.onEnd(
      reaction(
        () => this.isOver(this.stay),
        (isOver) => isOver && this.confirmDate(this.rule.usual()),
      ),
    );
  }

  open(): void {
    this.isOpen = true;
  }

  close(): void {
    this.isOpen = false;
  }

  confirmDate(stay: Stay): void {
    this.stay = stay;
    this.onChange();
  }

  private isOver({ from }: Stay): boolean {
    const { first, earliest = first } = this.rule;
    return from < earliest();
  }
}
