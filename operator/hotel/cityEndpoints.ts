/*
 * Answers requests for the lists of cities and for destinations that match a typed word. The split
 * into mainland and abroad and the international lists are worked out once, when the module loads,
 * while word searches run on each call. Cities abroad have a search route of their own; the other
 * one covers the mainland together with Hong Kong, Macao and Taiwan.
 */
import {
  GetAllHotelCity,
  GetCityObj,
  GetInternationalHotelCity,
  HotelDestinationUrl,
  HotelInternationalUrl,
} from '../../src/core/api/hotelPaths';
import { at } from '../kernel/addresses';
import { ok, refused } from '../kernel/replies';
import type { Operator } from '../operator';
import { hotelsOf, icon } from './catalogue';
import { cities, cityRow } from './cities/cities';
import type { CitySeed } from './cities/seed';

/**
 * Groups cities under the first letter of their pinyin, letters sorted, cities in the order of the
 * list. 杭州 and 哈尔滨 both land under H, and a letter without cities gets no section.
 */
function sections(list: CitySeed[]) {
  const letters = [...new Set(list.map(({ pinyin }) => pinyin.charAt(0).toUpperCase()))].sort();
  return letters.map((header) => ({
    header,
    children: list.filter(({ pinyin }) => pinyin.startsWith(header.toLowerCase())).map(cityRow),
  }));
}

const mainland = cities.filter(({ isGat }) => isGat === 0);
const abroad = cities.filter(({ isGat }) => isGat === 2);
const hasStars = (city: CitySeed) => hotelsOf(city).some(({ stars }) => stars > 3);
/**
 * One object serves two routes, so no handler may change it.
 */
const international = { iHotelHotCity: abroad.map(cityRow), iHotelCity: sections(abroad) };

/** One thing found by a word: 0 a city, 4 a hotel, anything else an area. */
function destinations(text: string, within: readonly CitySeed[]) {
  // An empty word is contained in every title, so it matches everything up to the cut at 20.
  const word = text.trim().toLowerCase();
  // isGat travels with the id because ids abroad are counted apart and may repeat a mainland one.
  const cityOf = ({ id, title, isGat }: CitySeed) => ({ cityId: id, cityName: title, isGat });
  // The word must begin the full pinyin: "hang" finds 杭州, "hz" does not.
  const initials = ({ pinyin }: CitySeed) => pinyin.startsWith(word);
  // The order decides what survives the cut: cities first, then areas, hotels last.
  return [
    ...within
      .filter((city) => city.title.includes(word) || initials(city))
      .map((city) => ({ regionType: 0, tagName: city.title, tagTypeName: '城市', iconUrl: icon('map-pin'), city: cityOf(city) })),
    ...within.flatMap((city) =>
      city.zones
        .filter(({ title, district }) => title.includes(word) || district.includes(word))
        .map(({ title, district }) => ({
          regionType: 2,
          tagName: title,
          tagTypeName: '商圈',
          subTagName: `${city.title} ${district}`,
          iconUrl: icon('map'),
          city: cityOf(city),
        })),
    ),
    ...within
      .flatMap(hotelsOf)
      .filter(({ name }) => name.includes(word))
      .map((hotel) => ({
        regionType: 4,
        tagName: hotel.name,
        tagTypeName: '酒店',
        subTagName: hotel.address,
        iconUrl: icon('hotel'),
        score: hotel.score,
        hotelId: hotel.id,
        city: cityOf(hotel.city),
      })),
  ].slice(0, 20);
}

export function cityEndpoints(op: Operator): void {
  op.on('GET', at.hotel + GetCityObj, (call) => {
    const name = call.segments[0] ?? '';
    // The title must match exactly; part of a name or its pinyin is refused.
    const city = cities.find(({ title }) => title === name);
    return city ? ok(cityRow(city)) : refused(32_009_001, '该城市暂未开通酒店服务');
  });

  op.on('GET', at.hotel + GetAllHotelCity, () =>
    ok({
      data: sections(mainland),
      hotCity: { data: mainland.filter(({ hot }) => hot).map(cityRow) },
      otherArea: cities.filter(({ isGat }) => isGat === 1).map(cityRow),
      samHotelCity: mainland.filter(hasStars).map(cityRow),
      ...international,
    }),
  );
  op.on('GET', at.hotel + GetInternationalHotelCity, () => ok({ data: international }));

  op.on('GET', at.hotel + HotelDestinationUrl, (call) =>
    ok({
      data: destinations(
        call.segments[0] ?? '',
        cities.filter(({ isGat }) => isGat < 2),
      ),
    }),
  );
  op.on('GET', at.hotel + HotelInternationalUrl, (call) => ok({ data: destinations(call.segments[0] ?? '', abroad) }));
}
