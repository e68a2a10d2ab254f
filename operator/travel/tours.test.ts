/** @jest-environment node */
import { NewBaseUrl, BaseUrl } from '../../src/core/api/hosts';
import { createTestApp } from '../../test/testApp';
import { asRecord, asRecords, asText, type Json } from '../../src/core/util/read';
import { tours } from './Tours';

/**
 * One app serves all the tests, so the places taken in the last one stay taken. A test added after
 * it would see that departure nearly full.
 */
const app = createTestApp();
const ask = async (url: string) => (await app.api.get(url)).reply as Json;
const search = async (body: object) => asRecord((await app.api.post(`${NewBaseUrl}api/search/go`, body)).reply?.data);
/**
 * Rows of the main host carry their name as linename, so tests of those pass the field.
 */
const names = (rows: unknown, field = 'productName') => asRecords(rows).map((row) => asText(row[field]));

test('a search narrows by city, place, tab and wish, and ends on an empty page', async () => {
  // 云南 is a province and matches through the provinces of the route's towns.
  const { item, tab } = await search({ departure: '北京', keyword: '云南', page: 1, tab: 9 });
  expect(names(item).length).toBeGreaterThan(4);
  expect(asRecords(item).every((row) => row.departName === '北京')).toBe(true);
  expect(asRecords(tab)).toHaveLength(5);
  expect(names((await search({ departure: '北京', keyword: '云南', page: 1, tab: 3 })).item)).toEqual(['西双版纳亲子 6 日']);
  // No tab is sent, so all categories count. Wish 3 is the number of days, and its text must match
  // in full.
  expect(names((await search({ departure: '北京', areaId: 203, attributeId: 3, attriubteName: '5天', page: 1 })).item)).toEqual([
    '泸沽湖与丽江 5 日',
  ]);
  expect((await search({ departure: '北京', keyword: '云南', page: 9, tab: 9 })).item).toEqual([]);
});

test('the advanced filter keeps to budget, days and dates, and sorts by price', async () => {
  // The whole filter travels as one part of the path, so its signs must be encoded.
  const text = encodeURIComponent('&aim=北京&st=&et=&sp=1000&ep=5000&days=5');
  const rows = asRecords(asRecord((await ask(`${BaseUrl}linev2/search/${text}/1/asc`)).data).item);
  const prices = rows.map((row) => Number(row.price));
  // Without enough rows the checks below would prove nothing: an empty list is sorted, and its
  // minimum is Infinity.
  expect(prices.length).toBeGreaterThan(2);
  // Sorts a copy, because sort works in place and would otherwise compare the list with itself.
  expect(prices).toEqual([...prices].sort((a, b) => a - b));
  expect(Math.min(...prices)).toBeGreaterThanOrEqual(1000);
  expect(Math.max(...prices)).toBeLessThanOrEqual(5000);
});

test('the page of an area is asked for in the middle of its address', async () => {
  const [group] = asRecords((await ask(`${BaseUrl}line/destinaction/item`)).data);
  const url = asText(asRecords(group?.child)[0]?.url);
  // Finds the gap between the last two adjoining slashes, where the page number goes: "a//b"
  // becomes "a/1/b". The last pair is needed because the scheme of the address has one too.
  const cut = url.lastIndexOf('//') + 1;
  const rows = (await ask(`${url.slice(0, cut)}1${url.slice(cut)}`)).data;
  expect(names(rows, 'linename').every((name) => name.includes('杭州'))).toBe(true);
});

test('a booking takes its places from every page, until there are none', async () => {
  const all = app.operator.state.get(tours);
  const stock = async () => {
    const { journey } = asRecord((await ask(`${NewBaseUrl}api/item/detail?id=1040&uid=0`)).data);
    return asRecords(asRecords(journey)[0]?.stock)[0]!;
  };
  const { stockId, stockNum } = await stock();
  // Takes all but one, then reads the page again to see that the booking and the page share one
  // count. Asking for two must then fail.
  all.take(Number(stockId), Number(stockNum) - 1);
  expect((await stock()).stockNum).toBe(1);
  expect(() => all.take(Number(stockId), 2)).toThrow('余位不足');
});
