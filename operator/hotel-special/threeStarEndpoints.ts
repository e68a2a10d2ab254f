/*
 * Serves the pages for hotels of more than three stars: a filtered list, the choices to filter by,
 * and a carousel of purchases. The choices hand out district and zone numbers that the list later
 * receives back, so both derive them from the same helpers. Those numbers are positions in the
 * city's seed and are stored nowhere. Prices come from the search and price functions at the time
 * of the request.
 */
import { SamsungAreaUrl, SamsungListUrl } from '../../src/core/api/hotelPaths';
import { HotelCarouselAdUrl } from '../../src/core/api/mainPaths';
import { at } from '../kernel/addresses';
import { ok } from '../kernel/replies';
import type { Operator } from '../operator';
import { hotels, hotelsOf, type Hotel } from '../hotel/catalogue';
import { findCity } from '../hotel/cities/cities';
import type { CitySeed } from '../hotel/cities/seed';
import { brandId, hotelRow, kilometres, lowestPrices, searchHotels, stayOf, type Stay } from '../hotel/search';
import type { State } from '../kernel/state';

const isHighClass = ({ stars }: Hotel) => stars > 3;

/** Districts and business zones are numbered within their city, in the order of its own list. */
const numbered = (titles: string[]) => [...new Set(titles)].map((title, index) => ({ id: index + 1, title }));
/**
 * Duplicates fall away before numbering: Beijing's nine zones give 东城区 1, 朝阳区 2, 海淀区 3 and so on
 * up to 密云区 6. Reordering the zones changes these ids.
 */
const districtsOf = (city: CitySeed) => numbered(city.zones.map(({ district }) => district));
const zonesOf = (city: CitySeed) => numbered(city.zones.map(({ title }) => title));
/**
 * A name that isn't in the list gives undefined, which equals no requested number.
 */
const numberOf = (list: { id: number; title: string }[], name: string) => list.find(({ title }) => title === name)?.id;

function row(hotel: Hotel, stay: Stay, state: State) {
  // The spread has to come first, so that the lowRate below replaces the one from hotelRow.
  return {
    ...hotelRow(hotel, stay, state),
    // Beside it stands the members' own price.
    lowRate: lowestPrices(hotel, stay.nights).lowRate,
    satisfaction: hotel.satisfaction,
    distance: stay.from ? `${kilometres(hotel, stay.from).toFixed(1)}公里` : 0,
  };
}

export function threeStarEndpoints(op: Operator): void {
  op.on('POST', at.hotel + SamsungListUrl, (call, state) => {
    const city = findCity(call.number('cityCode'));
    const stay = stayOf(call, state);
    const district = call.number('districtId');
    const zone = call.number('zoneId');
    // An unknown city gives an empty list instead of an error. A district or zone number of 0
    // leaves that filter off.
    const found = (city ? searchHotels(call, city, stay) : [])
      .filter(isHighClass)
      .filter((hotel) => !district || numberOf(districtsOf(hotel.city), hotel.zone.district) === district)
      .filter((hotel) => !zone || numberOf(zonesOf(hotel.city), hotel.zone.title) === zone);
    // totalCount is taken before paging, so it counts the whole result, while rows are built for
    // the requested page alone.
    return ok({
      list: call.page(found).map((hotel) => row(hotel, stay, state)),
      totalCount: found.length,
      samPicUrl: '/pictures/hotelBanner/starHead.svg',
      samBanner: { id: 1, path: 'router://discountHotelList?typeId=33' },
      district: city ? districtsOf(city).map(({ id, title }) => ({ districtId: id, title })) : [],
    });
  });

  op.on('GET', at.hotel + SamsungAreaUrl, (call) => {
    // The city id is the first path segment. A segment that is no number becomes NaN and matches
    // no city, which leads to the empty answer below.
    const city = findCity(Number(call.segments[0]));
    if (!city) return ok({ data: [] });
    const group = (icon: string, tagTypeName: string, showData: object[]) => ({
      iconUrl: `/pictures/icon/${icon}.svg`,
      tagTypeName,
      showData,
    });
    const own = hotelsOf(city).filter(isHighClass);
    // The Map keeps one entry per brand. In Beijing 知宿 and 驿光 are missing, since their hotels
    // there have three stars or fewer.
    const brands = new Map(own.map((hotel) => [hotel.brand, brandId(hotel)]));
    return ok({
      data: [
        group(
          'landmark',
          '行政区',
          districtsOf(city).map(({ id, title }) => ({ title, districtId: id })),
        ),
        group(
          'map',
          '商圈',
          zonesOf(city).map(({ id, title }) => ({ title, zoneId: id })),
        ),
        group(
          'badge-check',
          '品牌',
          [...brands].map(([title, id]) => ({ title, brandId: id })),
        ),
      ],
    });
  });

  /** What others have just bought. */
  op.on('GET', at.main + HotelCarouselAdUrl, (_call, state) => {
    const nights = [state.clock.day(3)];
    // The purchases are picked from the catalogue by id, not read from orders, so the choice stays
    // the same between requests. Id 2025 leaves remainder 2 and has four stars, so it is the first
    // one shown.
    const bought = hotels.filter((hotel) => isHighClass(hotel) && hotel.id % 7 === 2);
    return ok({
      data: bought.map((hotel, index) => {
        const { lowRate, vipPrice } = lowestPrices(hotel, nights);
        // The masked number is computed from the position: index 0 gives 130****4801 and index 1
        // gives 131****5414.
        return { mobile: `13${index}****${4801 + index * 613}`, hotelName: hotel.name, price: lowRate, vipPrice };
      }),
    });
  });
}
