/*
 * Answers the older lists and records under the main address from the same tours slice as the
 * newer endpoints. A list route filters the tours by area, city or an advanced query and hands
 * them on with the page and sort segments; one function then sorts, cuts the page and makes the
 * old rows. That sort works in place, so it must get a filtered copy and never the shared list
 * itself. Other routes return a single tour, a poster or cities.
 */
import {
  AdvanceSearchUrl,
  AdvanceSerachRecommentUrl,
  AllDestinaction,
  CityArroudTravelUrl,
  CitySearchUrl,
  LeaveCityListUrl,
  LineDetailUrl,
  ShipMoreUrl,
} from '../../src/core/api/mainPaths';
import { OlderLinePosterUrl } from '../../src/core/api/mainRootPaths';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { ok } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Operator } from '../operator';
import { cityList, findCities } from './cities';
import { readQuery } from './filterQuery';
import { legacyDetail } from './legacyDetail';
import { destinations, leadsTo } from './places';
import { legacyRow, poster } from './records';
import { byPrice, matches } from './search';
import { regions } from './stock/regions';
import { tours, type Tour } from './Tours';

/** "…/<page>/<sort>" ends the address of these lists. */
const page = (call: Call, found: Tour[], [number, sort]: (string | undefined)[]) => ({
  data: { item: call.page(found.sort(byPrice(sort)), 10, Number(number) || 1).map(legacyRow) },
});

/**
 * Days are "yyyy-MM-dd", so comparing them as text orders them by date. Both ends are included and
 * an empty end is open; a single date of any journey within the range is enough.
 */
const departuresIn = (tour: Tour, state: State, from: string, to: string) =>
  tour.journeys.some((journey) =>
    state
      .get(tours)
      .departures(journey)
      .some(({ day }) => (!from || day >= from) && (!to || day <= to)),
  );

/** The older lists and records of the same tours. */
export function mainEndpoints(op: Operator): void {
  op.on('GET', at.main + AllDestinaction, (call) =>
    ok({
      data: regions.map((region) => ({
        country_name: region.name,
        child: destinations
          .filter((place) => place.region === region)
          // The page number takes the place of the empty segment.
          .map(({ id, name }) => ({ area_name: name, url: `${call.origin}${at.main}lines-of/${id}//none` })),
      })),
    }),
  );
  op.on('GET', `${at.main}lines-of/`, (call, state) => {
    const [area, ...rest] = call.segments;
    const found = state.get(tours).list.filter((tour) => leadsTo(tour, Number(area)));
    const { data } = page(call, found, rest);
    // The rows go out under both data and item, and total counts the tours before the page was
    // cut.
    return ok({ data: data.item, item: data.item, total: found.length });
  });

  op.on('GET', at.main + CityArroudTravelUrl, (call, state) => {
    // A side of "1" asks for tours that start from the city; any other value, or none, asks for
    // tours whose route passes through it.
    const [city = '', number, sort, side] = call.segments;
    const found = state
      .get(tours)
      .list.filter((tour) => (side === '1' ? tour.departCity === city : tour.trip.route.includes(city)));
    return ok(page(call, found, [number, sort]));
  });

  op.on('GET', at.main + AdvanceSearchUrl, (call, state) => {
    const [text = '', ...rest] = call.segments;
    const query = readQuery(text);
    // Parts that the query leaves out do not restrict. From five days on one extra day is
    // accepted: days=7 finds journeys of 7 or 8 days, days=3 only those of 3. Dates are tested
    // last, because that builds the departures of each tour still in question.
    const found = state
      .get(tours)
      .list.filter(
        (tour) =>
          matches(tour, query.keyword) &&
          (!query.city || tour.departCity === query.city) &&
          tour.price >= query.lowest &&
          tour.price <= query.highest &&
          (!query.days ||
            tour.journeys.some(({ days }) => days >= query.days && days <= query.days + (query.days > 4 ? 1 : 0))) &&
          ((!query.from && !query.to) || departuresIn(tour, state, query.from, query.to)),
      );
    return ok(page(call, found, rest));
  });

  // Popularity is derived from the trip's name, so this choice is fixed, and a trip is in or out
  // for all its departure cities together.
  op.on('GET', at.main + ShipMoreUrl, (call, state) =>
    ok(
      page(
        call,
        state.get(tours).list.filter((tour) => tour.popularity % 3 === 0),
        call.segments,
      ),
    ),
  );

  op.on('GET', at.main + LineDetailUrl, (call, state) =>
    ok({ data: legacyDetail(state.get(tours).get(call.segments[0] ?? ''), state) }),
  );

  // Takes the tour and then the sender from the path, as the poster route under the tour address
  // does.
  op.on('GET', at.mainRoot + OlderLinePosterUrl, (call, state) => {
    const [id = '', sender = ''] = call.segments;
    return ok({ img: poster(state.get(tours).get(id), state.members.byId(sender)) });
  });

  op.on('GET', at.main + LeaveCityListUrl, () => ok({ data: cityList() }));
  // Finds by part of the name or by leading initials in either case, so "sz" gives both 深圳 and 苏州.
  op.on('GET', at.main + CitySearchUrl, (call) =>
    ok({ data: findCities(call.segments[0] ?? '').map(({ name }) => ({ area_name: name })) }),
  );
  op.on('GET', at.main + AdvanceSerachRecommentUrl, () =>
    ok({
      data: { item: ['云南', '三亚', '哈尔滨', '亲子', '温泉', '古城', '自驾', '摄影'].map((name) => ({ name })) },
    }),
  );
}
