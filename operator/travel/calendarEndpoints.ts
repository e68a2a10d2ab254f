/*
 * Serves a tour's calendar at two addresses, both built by one function from the departures in the
 * shared tours slice. The public route passes on a journey number from the call, while the leader
 * route takes the tour from the path and passes zero coins to the records.
 */
import { leaderLineOfferCalendar } from '../../src/core/api/leaderPaths';
import { LineDetailsMore } from '../../src/core/api/tourPaths';
import { at } from '../kernel/addresses';
import { ok } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Operator } from '../operator';
import { departureRecord } from './records';
import { tours } from './Tours';

/** All dates of a journey, by month; without a journey's number those of the first one. */
function months(state: State, tourId: string, { journeyId = 0, coins }: { journeyId?: number; coins?: number }) {
  const all = state.get(tours);
  const tour = all.get(tourId);
  // A journey number that fits nothing, such as the default 0, falls back to the first journey. A
  // resting tour has no journeys, so its calendar is an empty list.
  const journey = tour.journeys.find(({ id }) => id === journeyId) ?? tour.journeys[0];
  const departures = journey ? all.departures(journey) : [];
  // The day "2027-01-12" gives full "2027-01" and simple "1". The Set keeps the order in which
  // months first appear, and departures come nearest first, so months need no sorting.
  return [...new Set(departures.map(({ day }) => day.slice(0, 7)))].map((full) => ({
    simple: String(Number(full.slice(5))),
    full,
    item: departures
      .filter(({ day }) => day.startsWith(full))
      .map((departure) => departureRecord({ tour, journey: journey!, departure }, coins)),
  }));
}

export function calendarEndpoints(op: Operator): void {
  op.on('GET', at.tour + LineDetailsMore, (call, state) =>
    ok({ data: { month: months(state, call.text('id'), { journeyId: call.number('jid') }) } }),
  );
  op.onMember('GET', at.leader + leaderLineOfferCalendar, (call, state) =>
    ok({ data: months(state, call.segments[0] ?? '', { coins: 0 }) }),
  );
}
