import { asId, asList, asRecord, asRecords, asText, type Id } from '../../../core/util/read';

export type Place = { id: Id; title: string };
/** Places of one kind; those of subways stand under their lines. */
export type PlaceKind = { title: string; places: Place[]; lines?: { title: string; places: Place[] }[] };

export const readPlaces = (rows: unknown): Place[] =>
  asRecords(rows).map(({ id, title }) => ({ id: asId(id), title: asText(title) }));

/** The only kind that is no keyword. */
export const distances = '距离';

/** What lies where in a city, as its hotels can be searched by. */
export function readDistricts(data: unknown): PlaceKind[] {
  const city = asRecord(data);
  const [airports, railways, buses] = asList(city.stations).map((group) => readPlaces(asRecord(group).subInfo));
  const subway = asRecords(city.subway).map(({ title, subInfo }) => ({ title: asText(title), places: readPlaces(subInfo) }));
  return [
    { title: distances, places: readPlaces(city.distance) },
    { title: '行政区', places: readPlaces(city.districts) },
    { title: '商圈', places: readPlaces(city.business) },
    { title: '机场', places: airports ?? [] },
    { title: '汽车站', places: buses ?? [] },
    { title: '火车站', places: railways ?? [] },
    { title: '医院', places: readPlaces(city.hospitals) },
    { title: '地铁站', places: [], lines: subway },
    { title: '大学', places: readPlaces(city.colleges) },
    { title: '室内景点', places: readPlaces(city.centreSite) },
    { title: '室外景点', places: readPlaces(city.suburb) },
    { title: '演出场馆', places: readPlaces(city.showCentre) },
    { title: '购物中心', places: readPlaces(city.shopping) },
  ];
}
