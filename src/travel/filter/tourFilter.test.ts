/*
 * Checks the tour filter from its wishes to the list that they lead to. The first tests take the
 * pure text functions alone; the later ones build the filter and list models on a test app, with
 * jest functions in the navigator's place, so that a test can read what was pushed and call the
 * callbacks that were handed over.
 */
import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { TourListModel } from '../lists/TourListModel';
import { filterQuery, queryPath } from './filterQuery';
import { TourFilterModel } from './TourFilterModel';

/**
 * Budget 0 is the entry with empty bounds, and an undefined length gives days=0, so a row below
 * names just the wishes that differ.
 */
const nothing = { keyword: '', city: '北京', from: '', to: '', budget: 0, length: undefined };

// Budget 1 gives 0 to 500, and length 6 is the span 7-8, sent as 7. Length 8 has an empty text,
// which differs from the 0 of an untouched length.
test.each([
  [{}, '&aim=北京&st=&et=&sp=&ep=&days=0'],
  [{ keyword: '云南', budget: 1, length: 6 }, '云南&aim=北京&st=&et=&sp=0&ep=500&days=7'],
  [{ budget: 5, length: 8, from: '2027-01-12' }, '&aim=北京&st=2027-01-12&et=&sp=10k+&ep=&days='],
])('the wishes %j become one text', (wishes, text) => {
  expect(filterQuery({ ...nothing, ...wishes })).toBe(text);
});

// Everything is encoded first, then %26, %3D and %7C are turned back into &, = and |. A typed %
// has become %25 by then, so a typed %26 ends as %2526 and is not decoded.
test('typed signs cannot change the address, the own signs of the text stay', () => {
  expect(queryPath('a/b?c#d%&aim=e|f')).toBe('a%2Fb%3Fc%23d%25&aim=e|f');
});

/**
 * Without params the filter has no refreshData, as when a link opens it; a test that plays an
 * opener passes its own.
 */
function openFilter(params: Partial<ConstructorParameters<typeof TourFilterModel>[1]> = {}) {
  const context = createTestApp().openScreen('advancedFilter');
  const navigator = { ...context.navigator, push: jest.fn(), pop: jest.fn() };
  const model = new TourFilterModel({ ...context, navigator }, { openType: 1, city: '北京', refreshData: undefined, ...params });
  return { model, navigator };
}

// Equal days may stand together. When the new day passes the other one, the day just set stays and
// the other is emptied.
test('a date on the wrong side of the other one takes its place', () => {
  const { model } = openFilter();
  model.setDay('to', '2027-01-20');
  model.setDay('from', '2027-01-20');
  expect(model.wishes).toMatchObject({ from: '2027-01-20', to: '2027-01-20' });
  model.setDay('from', '2027-01-25');
  expect(model.wishes).toMatchObject({ from: '2027-01-25', to: '' });
  model.setDay('to', '2027-01-22');
  expect(model.wishes).toMatchObject({ from: '', to: '2027-01-22' });
});

test('the opener gets the query; opened by a link, the filter shows the results itself', () => {
  const refreshData = jest.fn();
  const asked = openFilter({ refreshData });
  asked.model.search();
  expect(refreshData).toHaveBeenCalledWith('&aim=北京&st=&et=&sp=&ep=&days=0', '');
  expect(asked.navigator.pop).toHaveBeenCalled();

  // With the city alone the search goes to the result list; one budget is enough to lead to the
  // tour list instead.
  const linked = openFilter();
  linked.model.search();
  expect(linked.navigator.push).toHaveBeenLastCalledWith('searchResoultList', { keyword: '', leaveCity: '北京' });
  linked.model.set({ budget: 2 });
  linked.model.search();
  expect(linked.navigator.push).toHaveBeenLastCalledWith('lineList', expect.objectContaining({ type: 3 }));
});

// Budget 3 means 1000 to 5000, which the prices must keep to.
test('the list keeps to the budget, sorts by price, and starts from another city when told', async () => {
  const app = createTestApp();
  const context = app.openScreen('lineList');
  const push = jest.fn();
  const kw = filterQuery({ ...nothing, budget: 3 });
  const none = { url: '', searchType: 0, city: '', keyword: '', isLeaveCity: false };
  const model = new TourListModel({ ...context, navigator: { ...context.navigator, push } }, { ...none, type: 3, kw });
  expect(model.city).toBe('北京');
  model.sort('asc');
  await until(() => model.tours.state === 'ready');
  const prices = model.tours.rows.map(({ price }) => Number(price));
  // The copy matters: sort works in place, so without it the rows would be compared with
  // themselves.
  expect(prices).toEqual([...prices].sort((a, b) => a - b));
  expect(prices.every((price) => price >= 1000 && price <= 5000)).toBe(true);

  model.chooseCity();
  // Calling the callback from the pushed params plays the choice of a city.
  push.mock.calls[0][1].refreshData('广州');
  await until(() => model.tours.state === 'ready');
  expect(model.tours.rows.every(({ from }) => from === '广州')).toBe(true);
});
