import {
  GetAllHotelCity,
  GetCityObj,
  GetInternationalHotelCity,
  HotelAreasSearchUrl,
  HotelDestinationUrl,
  HotelInternationalUrl,
  HotelKeyWordItemUrl,
} from '../../src/core/api/hotelPaths';
import { at } from '../kernel/addresses';
import { ok, refused } from '../kernel/replies';
import type { Operator } from '../operator';
import { brands, hotelsOf, type Hotel } from './catalogue';
import { cities, cityRow, findCity } from './cities/cities';
import type { CitySeed } from './cities/seed';

const icon = (name: string) => `/pictures/icon/${name}.svg`;
const titles = (list: string[]) => [...new Set(list)].map((title) => ({ title }));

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
const international = { iHotelHotCity: abroad.map(cityRow), iHotelCity: sections(abroad) };

/** One thing found by a word: 0 a city, 4 a hotel, anything else an area. */
function destinations(text: string, within: readonly CitySeed[]) {
  const word = text.trim().toLowerCase();
  const cityOf = ({ id, title, isGat }: CitySeed) => ({ cityId: id, cityName: title, isGat });
  const initials = ({ pinyin }: CitySeed) => pinyin.startsWith(word);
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

function wordMatches(text: string, city: CitySeed) {
  const named = (list: string[], keyType: number, tagTypeName: string, iconUrl: string) =>
    [...new Set(list)]
      .filter((title) => title.includes(text))
      .map((tagName) => ({ keyType, tagName, tagTypeName, subTagName: city.title, iconUrl }));
  const stations = city.zones.flatMap(({ subway = {} }) => Object.values(subway).flat());
  const hotelRow = (hotel: Hotel) => ({
    keyType: 0,
    tagName: hotel.name,
    tagTypeName: '酒店',
    subTagName: hotel.address,
    iconUrl: icon('hotel'),
    hotelId: hotel.id,
  });
  return [
    ...named(
      city.zones.map(({ title }) => title),
      2,
      '商圈',
      icon('map'),
    ),
    ...named(stations, 5, '地铁站', icon('train-front')),
    ...named(
      city.zones.flatMap(({ near = {} }) => Object.values(near).flat()),
      6,
      '地标',
      icon('landmark'),
    ),
    ...named(
      brands.map(({ title }) => title),
      3,
      '品牌',
      icon('badge-check'),
    ),
    ...hotelsOf(city)
      .filter(({ name }) => name.includes(text))
      .map(hotelRow),
  ].slice(0, 20);
}

function wordCategories(city: CitySeed) {
  const zones = titles(city.zones.map(({ title }) => title));
  const sights = titles(city.zones.flatMap(({ near = {} }) => [...(near.centreSite ?? []), ...(near.suburb ?? [])]));
  const lines = [...new Set(city.zones.flatMap(({ subway = {} }) => Object.keys(subway)))].map((line) => ({
    title: line,
    subInfo: titles(city.zones.flatMap(({ subway = {} }) => subway[line] ?? [])),
  }));
  const category = (iconName: string, tagTypeName: string, showData: object[], more: object[] = [], isMore = 0) => ({
    iconUrl: icon(iconName),
    tagTypeName,
    showData: showData.slice(0, 8),
    more,
    isMore,
  });
  const own = new Set(hotelsOf(city).map(({ brand }) => brand));
  return [
    category('map', '商圈', zones, zones),
    category(
      'train-front',
      '地铁',
      lines.flatMap(({ subInfo }) => subInfo),
      lines,
      1,
    ),
    category('landmark', '景点', sights, sights.length > 8 ? sights : []),
    category('badge-check', '品牌', titles([...own])),
  ].filter(({ showData }) => showData.length);
}

export function cityEndpoints(op: Operator): void {
  op.on('GET', at.hotel + GetCityObj, (call) => {
    const name = call.segments[0] ?? '';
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

  op.on('GET', at.hotel + HotelAreasSearchUrl, ({ segments: [text = '', id] }) => {
    const city = findCity(Number(id));
    return ok({ data: city ? wordMatches(text, city) : [] });
  });
  op.on('GET', at.hotel + HotelKeyWordItemUrl, (call) => {
    const city = findCity(Number(call.segments[0]));
    return ok({ data: city ? wordCategories(city) : [] });
  });
}
