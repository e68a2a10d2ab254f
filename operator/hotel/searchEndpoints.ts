/*
 * Serves the hotel search: banners, the choices for the filters, the list of results, the detail
 * page and the supplier's list. Requests name a city by its code, in the path or in the body, and
 * findCity resolves it. The ids handed out as brands and distances come back as query fields that
 * searchHotels understands. Results are paged before hotelRow prices them, so only the rows of one
 * page are worked out.
 */
import {
  GetBrandsUrl,
  GetDistrictDataUrl,
  GetHotBrandsUrl,
  Hotel,
  HotelHomeAdUrl,
  NormalHotelDetailUrl,
  SamsungHotelDetailUrl,
} from '../../src/core/api/hotelPaths';
import { JieLvListUrl } from '../../src/core/api/mainPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import type { Operator } from '../operator';
import { hotelOfCall } from './booking';
import { brands, hotels, hotelsOf } from './catalogue';
import { findCity, linesOf } from './cities/cities';
import type { CitySeed, PlaceKind } from './cities/seed';
import { hotelDetail } from './detail';
import { brandId, hotelRow, searchHotels, stayOf } from './search';

const pageSize = 10;
/**
 * Its id 0 is what searchHotels treats as no filter, both for brands and for the distance.
 */
const any = { id: 0, title: '不限' };

/**
 * Ids are places in the list after duplicates are gone: A, B, A gives A 1 and B 2. They hold
 * within one list only and shift when a title is added before them.
 */
const rows = (titles: string[]) => [...new Set(titles)].map((title, index) => ({ id: index + 1, title }));
/**
 * A zone without places of this kind adds nothing, so the list may be empty.
 */
const places = (city: CitySeed, kind: PlaceKind) => rows(city.zones.flatMap(({ near }) => near?.[kind] ?? []));

/**
 * The ids of the distances are the kilometres themselves, so a choice can go straight into the
 * distance field of a search.
 */
function districtData(city: CitySeed) {
  return {
    distance: [any, ...[1, 3, 5, 10, 20].map((id) => ({ id, title: `${id}公里内` }))],
    districts: rows(city.zones.map(({ district }) => district)),
    business: rows(city.zones.map(({ title }) => title)),
    stations: [
      { title: '机场', subInfo: places(city, 'airports') },
      { title: '火车站', subInfo: places(city, 'railways') },
      { title: '汽车站', subInfo: places(city, 'buses') },
    ],
    hospitals: places(city, 'hospitals'),
    subway: linesOf(city).map(([title, stations]) => ({ title, subInfo: rows(stations) })),
    colleges: places(city, 'colleges'),
    centreSite: places(city, 'centreSite'),
    suburb: places(city, 'suburb'),
    showCentre: places(city, 'showCentre'),
    shopping: places(city, 'shopping'),
  };
}

export function searchEndpoints(op: Operator): void {
  op.on('GET', at.hotel + HotelHomeAdUrl, () =>
    ok({
      carouselUp: [
        { id: 1, url: '/pictures/hotelBanner/home.svg' },
        { id: 2, url: '/pictures/hotel/pool-3.svg?size=750x500' },
      ],
      carouselPic: [
        { newUrl: '/pictures/hotel/lobby-2.svg?size=750x300', title: '精选酒店', desc: '会员专享价' },
        { newUrl: '/pictures/hotelBanner/star.svg', title: '高星酒店', desc: '提前三天订，会员价住进五星' },
      ],
      carouselText: { id: 501 },
    }),
  );

  op.on('POST', at.hotel + Hotel, (call, state) => {
    const city = findCity(call.number('cityCode'));
    const stay = stayOf(call, state);
    // An unknown city is treated like a search without results: both end in the same refusal.
    const found = city ? searchHotels(call, city, stay) : [];
    if (!found.length) throw new Refusal('暂无酒店');
    // The fixed page size, not the caller's, is used here and for totalPage, so the two agree: 21
    // hotels make 3 pages, the last with one row.
    const list = call.page(found, pageSize).map((hotel) => hotelRow(hotel, stay, state));
    return ok({ totalPage: Math.ceil(found.length / pageSize), list });
  });

  op.on('GET', at.hotel + GetDistrictDataUrl, (call) => {
    const city = findCity(Number(call.segments[0]));
    // Here an unknown city gets an empty object instead of a refusal.
    return ok({ data: city ? districtData(city) : {} });
  });

  // Both addresses share a handler and differ in the count: slice up to Infinity keeps every
  // brand, while 5 keeps the first five in catalogue order that have a hotel in the city.
  for (const [path, count] of [
    [GetBrandsUrl, Infinity],
    [GetHotBrandsUrl, 5],
  ] as const) {
    op.on('GET', at.hotel + path, (call) => {
      const city = findCity(Number(call.segments[0]));
      const present = new Set((city ? hotelsOf(city) : []).map(brandId));
      return ok({ data: [any, ...brands.filter(({ id }) => present.has(id)).slice(0, count)] });
    });
  }

  for (const path of [NormalHotelDetailUrl, SamsungHotelDetailUrl]) {
    op.on('GET', at.hotel + path, (call, state) =>
      ok({ data: hotelDetail(hotelOfCall(call), stayOf(call, state).nights, state) }),
    );
  }

  /** The supplier's rooms: in one city, or everywhere. */
  op.on('POST', at.main + JieLvListUrl, (call, state) => {
    const city = findCity(call.number('cityCode'));
    // Without a city that findCity knows, the hotels of all cities with isGat 0 are offered.
    // Cities are compared as objects, so findCity has to return the very one that the hotels refer
    // to.
    const offered = hotels.filter((hotel) => hotel.city.isGat === 0 && hotel.id % 3 === 0 && (!city || hotel.city === city));
    const stay = stayOf(call, state);
    return ok({ list: call.page(offered, pageSize).map((hotel) => hotelRow(hotel, stay, state)) });
  });
}
