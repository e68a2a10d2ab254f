/*
 * Answers the pages of the travel experts: who they are, which tours they lead, and the text,
 * dates and share pictures of a single tour. Many answers exist under a member address and an open
 * one, and both call the same builder, so a change to a builder reaches both. Nothing is stored
 * here; tours and places left come from the shared tours slice.
 */
import {
  laderLineDetail,
  laderLineDetailNot,
  laderLineDetailOffer,
  laderLineDetailOfferNot,
  shareLine,
  shareLinePhoto,
} from '../../src/core/api/leaderPaths';
import { ExpertListUrl } from '../../src/core/api/mainPaths';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { ok } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Operator } from '../operator';
import { expertOf, expertOfLine, experts, linesOf, portrait, type Expert } from './experts';
import { cover, departInfo, departureRecord, picture, place, poster } from './records';
import { plainText } from './text';
import { tours, type Tour } from './Tours';

/**
 * The cover and up to three more towns. The slice skips the first town, so a route with a single
 * town gives the cover alone.
 */
const covers = (tour: Tour) => [
  cover(tour, '750x562'),
  ...tour.trip.route.slice(1, 4).map((city) => picture(place(tour, city).scene, city.length, '750x562')),
];

/**
 * Covers are those of the first three tours that the expert leads, in the order of the tour list;
 * an expert without tours gets an empty array.
 */
const brief = (expert: Expert, state: State) => ({
  cover: linesOf(expert, state)
    .slice(0, 3)
    .map((tour) => cover(tour, '750x494')),
  headerurl: portrait(expert),
  nickname: expert.name,
  sex_val: expert.sex,
  tag: expert.tags,
  content: expert.story,
});

/**
 * Used for both the page cut and last_page, so the two agree: 23 tours make ceil(23 / 10) = 3
 * pages, and an expert without tours still reports 1.
 */
const perPage = 10;
const lineRows = (expert: Expert, call: Call, state: State, page: number) => {
  const all = linesOf(expert, state);
  return {
    last_page: Math.max(1, Math.ceil(all.length / perPage)),
    data: call.page(all, perPage, page).map((tour) => ({
      line_id: tour.id,
      cover: covers(tour),
      line_title: `${tour.trip.name} ${tour.trip.caption}`,
      start_place: `${tour.departCity}出发`,
      travel_style_word: tour.trip.category,
      price: tour.price,
    })),
  };
};

/**
 * The leader is derived from the tour's first town and not from the caller. If nobody leads that
 * town the first expert stands in, so leader_id is set for any tour.
 */
const line = (call: Call, state: State) => {
  const tour = state.get(tours).get(call.segments[0] ?? '');
  return {
    data: {
      line_id: tour.id,
      leader_id: expertOfLine(tour).id,
      cover: covers(tour),
      line_title: `${tour.trip.name} ${tour.trip.caption}`,
      price: tour.price,
      content: plainText(tour)
        .map(({ title, content }) => `<h3>${title}</h3>${content}`)
        .join(''),
      travel_days: tour.journeys[0]?.days ?? tour.trip.days,
      departInfo: departInfo(tour),
      deductionPrice: 0,
    },
  };
};

/**
 * Offers at most six dates, of the first journey only, and passes 0 as coins. Without a journey
 * the dates are empty and the map never runs, which is why the assertion on journey holds.
 */
const offers = (call: Call, state: State) => {
  const all = state.get(tours);
  const tour = all.get(call.segments[0] ?? '');
  const journey = tour.journeys[0];
  const dates = journey ? all.departures(journey).slice(0, 6) : [];
  return { data: dates.map((departure) => departureRecord({ tour, journey: journey!, departure }, 0)) };
};

/** Members are answered under "app/", everybody else under "open/". */
export function expertEndpoints(op: Operator): void {
  op.onMember('GET', at.leader + laderLineDetail, (call, state) => ok(line(call, state)));
  op.on('GET', at.leader + laderLineDetailNot, (call, state) => ok(line(call, state)));
  op.onMember('GET', at.leader + laderLineDetailOffer, (call, state) => ok(offers(call, state)));
  op.on('GET', at.leader + laderLineDetailOfferNot, (call, state) => ok(offers(call, state)));

  // For members the expert is named in the authorization.
  op.onMember('GET', `${at.leader}app/user/getBriefInfo`, (call, state) => ok(brief(expertOf(call.leaderId), state)));
  op.on('GET', `${at.leader}open/user/getBriefInfo/`, (call, state) => ok(brief(expertOf(call.segments[0]), state)));
  op.onMember('GET', `${at.leader}app/line/getLineList/`, (call, state) =>
    ok(lineRows(expertOf(call.leaderId), call, state, Number(call.segments[0]))),
  );
  // The expert takes the first segment here, which moves the page to the second; on the member
  // route above, the page is the first. A number that fits no expert is refused by expertOf.
  op.on('GET', `${at.leader}open/line/getLineList/`, (call, state) =>
    ok(lineRows(expertOf(call.segments[0]), call, state, Number(call.segments[1]))),
  );

  const tourOf = (call: Call, state: State) => state.get(tours).get(call.segments[0] ?? '');
  op.onMember('GET', at.leader + shareLine, (call, state) => ok({ img: cover(tourOf(call, state), '500x400') }));
  // The poster gets the calling member directly, while the open poster route of a tour looks its
  // sender up from the path.
  op.onMember('GET', at.leader + shareLinePhoto, (call, state) => ok({ img: poster(tourOf(call, state), call.member) }));

  op.on('GET', at.main + ExpertListUrl, () =>
    ok({
      data: {
        item: experts.map((expert) => ({
          id: expert.id,
          headerurl: portrait(expert),
          description: expert.about,
          name: expert.name,
          tag: expert.tags,
          url: '',
        })),
      },
    }),
  );
  // The same experts as in the list above, but their number is called leader_id, and tags and url
  // are left out.
  op.on('GET', `${at.tour}api/index/leaders`, () =>
    ok({
      data: experts.map((expert) => ({
        leader_id: expert.id,
        headerurl: portrait(expert),
        name: expert.name,
        description: expert.about,
      })),
    }),
  );
}
