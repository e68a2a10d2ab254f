/*
 * Serves the words by which hotels of one city can be searched: matches for a typed text, and
 * ready categories to pick from. Both routes look up the city by its id first and answer with an
 * empty list when there is none. What they offer is gathered from the zones of the city, its
 * hotels and the brand table.
 */
import { HotelAreasSearchUrl, HotelKeyWordItemUrl } from '../../src/core/api/hotelPaths';
import { at } from '../kernel/addresses';
import { ok } from '../kernel/replies';
import type { Operator } from '../operator';
import { brands, hotelsOf, icon, type Hotel } from './catalogue';
import { findCity, linesOf, placesNear, stationsOf } from './cities/cities';
import type { CitySeed } from './cities/seed';

const titles = (list: string[]) => [...new Set(list)].map((title) => ({ title }));

function wordMatches(text: string, city: CitySeed) {
  // The Set lets a station or place named in several zones appear once.
  const named = (list: string[], keyType: number, tagTypeName: string, iconUrl: string) =>
    [...new Set(list)]
      .filter((title) => title.includes(text))
      .map((tagName) => ({ keyType, tagName, tagTypeName, subTagName: city.title, iconUrl }));
  const hotelRow = (hotel: Hotel) => ({
    keyType: 0,
    tagName: hotel.name,
    tagTypeName: '酒店',
    subTagName: hotel.address,
    iconUrl: icon('hotel'),
    hotelId: hotel.id,
  });
  // Hotels come last and are the first to fall away when more than 20 rows match.
  return [
    ...named(
      city.zones.map(({ title }) => title),
      2,
      '商圈',
      icon('map'),
    ),
    ...named(city.zones.flatMap(stationsOf), 5, '地铁站', icon('train-front')),
    ...named(city.zones.flatMap(placesNear), 6, '地标', icon('landmark')),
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
  // Zones without near count as empty, and a sight listed twice is kept once by titles.
  const sights = titles(city.zones.flatMap(({ near = {} }) => [...(near.centreSite ?? []), ...(near.suburb ?? [])]));
  const lines = linesOf(city).map(([title, stations]) => ({ title, subInfo: titles(stations) }));
  // Shows at most eight entries; more carries the longer list. Nine sights show eight and send all
  // nine, while eight send no more.
  const category = (iconName: string, tagTypeName: string, showData: object[], more: object[] = [], isMore = 0) => ({
    iconUrl: icon(iconName),
    tagTypeName,
    showData: showData.slice(0, 8),
    more,
    isMore,
  });
  // Only brands with a hotel in this city, whereas wordMatches searches the whole brand table.
  const own = new Set(hotelsOf(city).map(({ brand }) => brand));
  // Empty categories are dropped, so 三亚, which has no subway, gets no 地铁.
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

/** Words to search hotels by. */
export function keywordEndpoints(op: Operator): void {
  // The text comes first in the path and the city id second.
  op.on('GET', at.hotel + HotelAreasSearchUrl, ({ segments: [text = '', id] }) => {
    const city = findCity(Number(id));
    return ok({ data: city ? wordMatches(text, city) : [] });
  });
  op.on('GET', at.hotel + HotelKeyWordItemUrl, (call) => {
    const city = findCity(Number(call.segments[0]));
    return ok({ data: city ? wordCategories(city) : [] });
  });
}
