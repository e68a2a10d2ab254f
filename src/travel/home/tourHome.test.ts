/*
 * Checks how the travel home page finds its city, where its themes and tiles lead, and when the
 * coin reminder appears. The tests drive the real model on a test app and replace the navigator's
 * push, whose recorded calls show the target and carry the callbacks.
 */
import { tours } from '../../../operator/travel/Tours';
import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { departCityOf } from '../shared/departCity';
import { TourHomeModel } from './TourHomeModel';

// The second place is no departure city, so it falls back to 北京.
test.each([
  ['上海市', '上海'],
  ['大理白族自治州', '北京'],
])('tours start from cities: %s gives %s', (place, city) => expect(departCityOf(place)).toBe(city));

function openHome() {
  const app = createTestApp();
  const context = app.openScreen('lineHome');
  const push = jest.fn();
  const model = new TourHomeModel({ ...context, navigator: { ...context.navigator, push } });
  return { app, model, push };
}

// The content is awaited before the held request is let go, so the late reply gets its chance to
// overwrite it. The first banner's tour must still depart from 杭州, and the event without a city
// must change nothing.
test('the city follows the phone, and only the latest one is shown', async () => {
  const { app, model } = openHome();
  const release = app.operator.switches.hold('index/v3');
  model.start();
  app.events.emit('changeLocation', { city: '杭州市' });
  app.events.emit('changeLocation', {});
  await until(() => model.home.value !== undefined);
  release();
  await settled();
  const tour = app.operator.state.get(tours).get(String(model.home.value!.banners[0]!.jump.id));
  expect([model.city, tour.departCity]).toEqual(['杭州', '杭州']);
});

test('a chosen city lasts when the phone is found again', async () => {
  const { app, model, push } = openHome();
  model.start();
  model.chooseCity();
  // Stands for a choice in the city list; the event that follows must not undo it.
  push.mock.lastCall[1].refreshData('上海');
  app.events.emit('changeLocation', { city: '杭州市' });
  expect(model.city).toBe('上海');
});

// One id is a number and another a text, since both forms must find their page. The tile's address
// carries the encoded 北京 and level 3.
test('themes and tiles lead to their lists', async () => {
  const { model, push } = openHome();
  model.openTheme({ id: 2, name: '定制游', icon: '' });
  model.openTheme({ id: '888', name: '会员免费游', icon: '' });
  model.openTheme({ id: 5, name: '古城人文', icon: '' });
  model.openTile({ level: 3, name: '杭州', picture: '' });
  expect(push.mock.calls).toEqual([
    ['customTourFirst'],
    ['memberFreePage'],
    ['traveClassifyList', { name: '古城人文', id: 5, city: '北京', type: 1 }],
    ['traveClassifyList', { name: '杭州', propsUrl: expect.stringMatching(/level\/list\?depart=%E5%8C%97%E4%BA%AC&id=3$/) }],
  ]);
});

// The fake clock is set before the model starts, and 600 ms pass its delay of 500. The member
// signs in first, as visitors are not asked about.
test('members hear once of the coins they have', async () => {
  jest.useFakeTimers();
  const { app, model } = openHome();
  app.logIn();
  model.start();
  await jest.advanceTimersByTimeAsync(600);
  expect(model.reminder?.total).toBe(1280);
  jest.useRealTimers();
});
