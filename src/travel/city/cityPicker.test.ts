/*
 * Checks that picking answers the opener once, closes one screen and leaves the name for the next
 * visit, also when there is no opener to answer.
 */
import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { CityPickerModel } from './CityPickerModel';

test('a city is answered once and remembered; a link has nobody to answer', async () => {
  const app = createTestApp();
  const refreshData = jest.fn();
  const model = new CityPickerModel(app.openScreen('travelCityList'), { city: '北京', refreshData });
  await model.start();
  await until(() => model.cities.value !== undefined);
  expect(model.cities.value![1]!.hot[0]!.name).toBe('东京');
  model.pick('杭州');
  model.pick('杭州');
  expect(refreshData.mock.calls).toEqual([['杭州']]);
  expect(app.routeIds()).toEqual(['mainPage']);

  // pick does not wait for the name to be stored, so the write gets time to finish before the next
  // model reads the history.
  await settled();
  const linked = new CityPickerModel(app.openScreen('travelCityList'), { city: '', refreshData: undefined });
  await linked.start();
  expect(linked.history).toEqual(['杭州']);
  linked.pick('上海');
  expect(app.routeIds()).toEqual(['mainPage']);
});
