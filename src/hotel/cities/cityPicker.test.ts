/*
 * Drives the city picker model in a test app, checking what each kind of city offers and how a
 * choice gets back to the opener. The cities helper opens the picker and waits for its catalogue;
 * told gathers what both callbacks say, in the order of the calls.
 */
import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { bangkok, beijing, type HotelCity } from '../shared/search/hotelCity';
import { CityPickerModel } from './CityPickerModel';

const stay = { from: '2026-12-28', to: '2026-12-30' };

/**
 * An app can be passed in so that a second picker finds the history that the first one stored.
 */
async function cities(openType = 0, app = createTestApp()) {
  const told: unknown[] = [];
  const model = new CityPickerModel(app.openScreen('hotelCityList'), {
    openType,
    currentCity: beijing,
    stay,
    setAddress: (city) => told.push(city),
    setTradingArea: ({ title }) => told.push(title),
  });
  model.start();
  await until(() => model.catalogue.state === 'ready');
  return { ...app, app, model, told };
}

test.each([
  [0, '北京', true],
  [1, '香港', false],
  [2, '曼谷', true],
  [3, '北京', false],
])('cities of kind %i begin with %s', async (kind, first, hasLetters) => {
  const { hot, sections } = (await cities(kind)).model.catalogue.value!;
  expect(hot[0]?.title).toBe(first);
  expect(sections.length > 0).toBe(hasLetters);
});

test('a city is handed back once, and remembered apart from one abroad with the same number', async () => {
  const { app, model, told, routeIds } = await cities();
  model.pickCity(beijing);
  // The second pick stands for a double tap: it must neither add to told nor pop another screen.
  model.pickCity(beijing);
  await settled();
  expect(told).toEqual([beijing, '']);
  expect(routeIds()).toEqual(['mainPage']);

  const second = await cities(2, app);
  second.model.pickCity(bangkok);
  await until(() => second.model.historyList.length === 2);
  expect(second.model.historyList).toEqual([bangkok, beijing]);
});

test.each([
  ['城市', '杭州', ['杭州', ''], 'mainPage'],
  ['商圈', '钱江新城', ['杭州', '钱江新城'], 'mainPage'],
  ['酒店', '湖滨云顶酒店', ['杭州'], 'hotelDetail'],
])('a found %s is handed back in its own way', async (label, text, expected, top) => {
  const { model, told, stack } = await cities();
  await model.search.type(text);
  model.pickFound(model.search.rows.find((row) => row.label === label)!);
  // told mixes cities and area titles, so cities are reduced to their titles. A hotel leaves one
  // entry, because only setAddress is called for it.
  expect(told.map((one) => (typeof one === 'string' ? one : (one as HotelCity).title))).toEqual(expected);
  expect(stack.top.id).toBe(top);
});
