/*
 * Answers the calls of the search pages: the menu of destinations, the wishes offered for a typed
 * place, the search itself and the note about stamps. The menu is built from the regions alone,
 * while the searches read the list of tours from the state. The numbers given out as areaId and
 * attributeId come back in the search call, where leadsTo and hasAttribute resolve them again, so
 * both sides must go on using the same tables. None of these calls changes the state.
 */
import { LineItemMsg, SearchGo, SearchInput, ShowDestHat } from '../../src/core/api/tourPaths';
import { at } from '../kernel/addresses';
import { ok } from '../kernel/replies';
import type { Operator } from '../operator';
import { stamps } from './members';
import { destinations, leadsTo, provinces, type Destination } from './places';
import { picture, tourRow } from './records';
import { attributes, byPopularity, hasAttribute, matches, tabs } from './search';
import type { Region } from './stock/region';
import { regions } from './stock/regions';
import { tours, type Tour } from './Tours';

const icon = (name: string) => `/pictures/sign/${name}.svg`;
/**
 * Works for towns only. An entry of provinces carries a province's name, which need not be a key
 * of region.places.
 */
const scene = ({ region, name }: Destination) => region.places[name]!.scene;
const tile = (place: Destination) => ({
  destCityName: place.name,
  destCover: picture(scene(place), place.id, '480x230'),
  areaId: place.id,
  level: 3,
});
/**
 * Compares by identity, which holds because destinations keep the very objects of the regions
 * list.
 */
const inRegion = (region: Region) => destinations.filter((place) => place.region === region);
/**
 * Keeps the order of the names given. A name that no region has is dropped silently, so renaming a
 * place in the stock also takes it off the recommended menu.
 */
const named = (...names: string[]) => names.flatMap((name) => destinations.filter((place) => place.name === name));

/**
 * The cities come ready made, because they are either plain tiles or groups of tiles under a
 * title; the other two lists are turned into tiles here.
 */
const menuEntry = (name: string, hot: Destination[], city: object[], sign: Destination[]) => ({
  name,
  item: {
    hot: { titel: '当季热门', img: icon('star'), item: hot.map(tile) },
    city: { titel: '热门城市', img: icon('map-pin'), item: city },
    sign: { titel: '特色目的地', img: icon('camera'), item: sign.map(tile) },
  },
});

const recommended = () =>
  menuEntry(
    '热门推荐',
    named('昆明', '三亚', '哈尔滨'),
    named('大理', '丽江', '西双版纳', '桂林', '杭州', '敦煌', '成都', '上海').map(tile),
    named('稻城', '喀纳斯', '长白山', '黄山', '因特拉肯', '北海道'),
  );

/** Short trips are named by province. */
const grouped = (region: Region) => {
  const places = inRegion(region);
  // A Set keeps the order of first appearance: 杭州, 乌镇, 上海 and 黄山 give 浙江, 上海, 安徽.
  const provinces = [...new Set(places.map(({ province }) => province))];
  return provinces.map((titel) => ({ titel, item: places.filter(({ province }) => province === titel).map(tile) }));
};

/**
 * The index is the place in the regions list. Only the first region has its cities grouped by
 * province, so putting another one first moves the grouping to it.
 */
const regionEntry = (region: Region, index: number) => {
  const places = inRegion(region);
  return menuEntry(
    region.name,
    places.slice(0, places.length > 3 ? 4 : places.length),
    index === 0 ? grouped(region) : places.map(tile),
    [],
  );
};

function recommendations(found: Tour[], all: Tour[], departure: string, keyword: string) {
  // The filter makes a new array, so sorting it leaves the list in the state as it was.
  const others = all.filter((tour) => !found.includes(tour)).sort(byPopularity);
  const fromHere = others.filter((tour) => tour.departCity === departure);
  // Regions of the tours found. They split the tours from the same city in two: those inside go to
  // the nearby block, those outside to the local one, which is filled only when fewer than four
  // were found.
  const near = new Set(found.map((tour) => tour.region));
  const block = (title: string, list: Tour[]) => ({ title, item: list.slice(0, 3).map(tourRow) });
  return {
    local: block(`${departure}出发的热门线路`, found.length < 4 ? fromHere.filter((tour) => !near.has(tour.region)) : []),
    destination: block(`其他城市出发去${keyword}`, keyword ? others.filter((tour) => matches(tour, keyword)) : []),
    adjacent: block(
      '附近的目的地',
      fromHere.filter((tour) => near.has(tour.region)),
    ),
  };
}

export function searchEndpoints(op: Operator): void {
  op.on('GET', `${at.tour + ShowDestHat}/`, () => ok({ data: [recommended(), ...regions.map(regionEntry)] }));

  op.on('GET', at.tour + SearchInput, (call, state) => {
    const text = call.segments[0] ?? '';
    // Provinces come first, so "上海" gives the province 152 and not the town 103. Names match in
    // both directions: "海" also finds 上海, and "杭州西湖" finds 杭州.
    const place = [...provinces, ...destinations].find(({ name }) => name.includes(text) || text.includes(name));
    // Every name includes the empty text, so without this check an empty search would return the
    // first province.
    if (!text || !place) return ok({ data: { position: {}, item: [] } });
    const found = state.get(tours).list.filter((tour) => leadsTo(tour, place.id));
    return ok({
      data: {
        position: {
          position: { areaName: place.name, areaId: place.id, areaLevel: 3 },
          positionParent: { areaName: place.province },
        },
        item: attributes.map(({ id, name, of }) => ({
          attributeId: id,
          attriubteName: name,
          attriubteItem: [...new Set(found.flatMap(of))],
        })),
      },
    });
  });

  op.on('POST', at.tour + SearchGo, (call, state) => {
    const all = state.get(tours).list;
    const departure = call.text('departure');
    const keyword = call.text('keyword');
    // A number that no tab has leaves this undefined, and the filter below then keeps all
    // categories, as the first tab does.
    const tab = tabs.find(({ id }) => id === call.number('tab'));
    const wanted = all.filter(
      (tour) =>
        (!departure || tour.departCity === departure) &&
        // A chosen place is named by its number; its name is only what the traveller reads.
        (call.number('areaId') ? leadsTo(tour, call.number('areaId')) : matches(tour, keyword)) &&
        hasAttribute(tour, call.number('attributeId'), call.text('attriubteName')),
    );
    const found = wanted.filter((tour) => !tab?.category || tour.trip.category === tab.category).sort(byPopularity);
    // The recommendations get everything found, not the page, so a page past the end is empty
    // without counting as a poor search.
    return ok({
      data: {
        item: call.page(found).map(tourRow),
        recomment: recommendations(found, all, departure, keyword),
        tab: tabs.map(({ id, name }) => ({ id, name })),
      },
    });
  });

  op.on('GET', at.tour + LineItemMsg, (call, state) => {
    // A member without an entry holds 0 stamps and gets type 0; member 10009 with 30 gets type 1.
    const held = state.get(stamps).get(call.number('uid')) ?? 0;
    return ok({
      data: { msg: `您有 ${held} 个印章未使用，可兑换本页线路`, redirectType: 11, type: held > 0 ? 1 : 0 },
    });
  });
}
