import { addDays } from '../../src/core/util/days';
import { Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import { nightsOf } from '../hotel/prices';

/** Rooms for one day are asked for by "2027-1-5". */
export function paddedDay(text: string): string {
  const [year = '', month = '', date = ''] = text.split('-');
  return [year, month.padStart(2, '0'), date.padStart(2, '0')].join('-');
}

/** The nights of a stay that begins no earlier than so many days from now. */
export function nightsFrom(state: State, ahead: number, arrival: string, departure = addDays(arrival, 1)): string[] {
  const nights = nightsOf(arrival, departure);
  if (!nights.length || arrival < state.clock.day(ahead)) throw new Refusal('该日期不可预订，请重新选择入住日期');
  return nights;
}
