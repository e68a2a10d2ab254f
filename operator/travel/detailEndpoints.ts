/*
 * Answers the requests around one tour's page: the record itself, its text, the member's
 * collection and a poster. Tours are resolved through the shared tours slice, whose get refuses an
 * unknown number, so the code after it can rely on a tour. The collection is a slice of its own,
 * keyed by member id: the collect route writes it, and the page and the collection list read it
 * back.
 */
import {
  LineCollectListUrl,
  LineDetails,
  LineDetailsCollect,
  LineDetailsText,
  LinePosterUrl,
} from '../../src/core/api/tourPaths';
import { at } from '../kernel/addresses';
import { ok } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Operator } from '../operator';
import { collected, stamps } from './members';
import { coinsFor, cover, departInfo, departureRecord, destination, picture, place, poster, tourRow } from './records';
import { plainText, structuredText } from './text';
import { tours, type Tour } from './Tours';

/** How many dates a tour's page names; its calendar has them all. */
const shownDates = 8;

/**
 * Departures come nearest first, so the cut keeps the soonest dates, with booked places already
 * subtracted by the slice. A resting tour gives an empty list.
 */
const journeyRecords = (state: State, tour: Tour) => {
  const all = state.get(tours);
  return tour.journeys.map((journey) => ({
    journeyId: journey.id,
    journeyName: journey.name,
    duration: journey.days,
    trafficInfo: departInfo(tour),
    stock: all
      .departures(journey)
      .slice(0, shownDates)
      .map((departure) => departureRecord({ tour, journey, departure })),
  }));
};

/**
 * The cover and two pictures for each town, cut to five: a route of two towns fills all of them,
 * and from the third town on none are shown.
 */
const banner = (tour: Tour) =>
  [
    cover(tour, '750x562'),
    ...tour.trip.route.flatMap((city) =>
      [1, 2].map((seed) => picture(place(tour, city).scene, `${city.length}${seed}`, '750x562')),
    ),
  ].slice(0, 5);

const miners = ['10001', '10002', '10003', '10009', 'li'];

export function detailEndpoints(op: Operator): void {
  op.on('GET', at.tour + LineDetails, (call, state) => {
    const tour = state.get(tours).get(call.text('id'));
    // When no member is found the page is still answered, with isMember, isCollect and yourMine at
    // 0 and no level info.
    const member = state.members.byId(call.text('uid'));
    const { trip } = tour;
    return ok({
      data: {
        info: {
          ...tourRow(tour),
          productId: tour.id,
          banner: banner(tour).map((path) => ({ path })),
          tag: trip.tags,
          destCityName: destination(tour),
          // The platform's own tours take no coins, so they have one price.
          supplierId: coinsFor(tour) === 0 ? 10104 : 10_200,
          isMember: member?.rank ?? 0,
          explain: '会员可免费兑换本线路',
          isCollect: member && state.get(collected).get(member.id)?.includes(tour.id) ? 1 : 0,
          isText: trip.plainText ? 1 : 0,
          memberLevelInfo: member?.rank ? [{ name: 'zav', available: state.get(stamps).get(member.id) ?? 0 }] : [],
          miningInfo: {
            yourMine: member ? Math.floor(member.coins / 36) : 0,
            total: 9000 + tour.popularity * 7,
            topFive: miners.map((seed) => `/pictures/avatar/${seed}.svg`),
          },
        },
        journey: journeyRecords(state, tour),
      },
    });
  });

  op.on('GET', at.tour + LineDetailsText, (call, state) => {
    const tour = state.get(tours).get(call.text('id'));
    // The number must match a journey of this tour. There is no fallback to the first one as in
    // the calendar, so without a match the plain text is sent even if is_text is "0".
    const journey = tour.journeys.find(({ id }) => id === call.number('jid'));
    return ok({
      data:
        journey && call.text('is_text') === '0' ? { lineText: structuredText(tour, journey) } : { lineContent: plainText(tour) },
    });
  });

  op.onMember('POST', at.tour + LineDetailsCollect, (call, state) => {
    const { id } = state.get(tours).get(call.text('productId'));
    const all = state.get(collected);
    const own = all.get(call.member.id) ?? [];
    // One request both collects and removes. The state is read before the change, so the answer
    // tells the new one: 0 after a removal, 1 after an addition. Additions go to the front, which
    // lists the latest first.
    const isCollected = own.includes(id);
    all.set(call.member.id, isCollected ? own.filter((other) => other !== id) : [id, ...own]);
    return ok({ data: isCollected ? 0 : 1 });
  });

  op.onMember('POST', at.tour + LineCollectListUrl, (call, state) => {
    const own = state.get(collected).get(call.member.id) ?? [];
    // Rows are built for the whole collection before the page is cut from them.
    return ok({ data: { item: call.page(own.map((id) => tourRow(state.get(tours).get(id)))) } });
  });

  op.on('GET', at.tour + LinePosterUrl, (call, state) => {
    const [id = '', sender = ''] = call.segments;
    return ok({ img: poster(state.get(tours).get(id), state.members.byId(sender)) });
  });
}
