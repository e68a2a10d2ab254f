import type { Clock } from '../kernel/clock';
import type { Journey } from './Tours';

export interface Departure {
  /** The journey's number, followed by the day as yyMMdd. */
  id: number;
  /** "yyyy-MM-dd" */
  day: string;
  adult: number;
  /** 0: no price for children on this date. */
  child: number;
  /** For who sleeps alone. */
  room: number;
  left: number;
}

const places = [12, 16, 3, 9, 1, 20];
const tens = (amount: number) => Math.round(amount / 10) * 10;

/** From next week on, three or four days apart, for four months. Weekends cost more. */
export function departuresOf(journey: Journey, clock: Clock): Departure[] {
  const list: Departure[] = [];
  const step = 3 + (journey.id % 2);
  for (let ahead = 5 + (journey.id % 3); ahead < 118; ahead += step) {
    const day = clock.day(ahead);
    const date = Number(day.slice(2).replaceAll('-', ''));
    const weekend = [0, 5, 6].includes(clock.moment(ahead).getDay()) ? 200 : 0;
    list.push({
      id: journey.id * 1_000_000 + date,
      day,
      adult: journey.price + weekend,
      child: date % 5 === 0 ? 0 : tens(journey.price * 0.65) + weekend,
      room: tens(journey.price * 0.22),
      left: places[date % places.length] ?? 12,
    });
  }
  return list;
}
