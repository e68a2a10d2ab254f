/*
 * Walks through the hotel list model with the clock held on the last day of a year and checks
 * which page a tap opens and with which dates. Hourly rooms get tomorrow, ordinary ones tonight.
 */
import { stopClockAt } from '../../../test/clock';
import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { HotelCollectionsModel } from './HotelCollectionsScreen';

// Months count from 0, so 11 is December. Tomorrow is 1 January 2027, which changes day, month and
// year at once.
stopClockAt(new Date(2026, 11, 31, 12));

test('each kind opens its own page; rooms by the hour begin tomorrow, over the end of a year', async () => {
  const app = createTestApp();
  app.logIn();
  const model = new HotelCollectionsModel(app.openScreen('newHotelList'));
  model.start();
  await until(() => model.hotels.state === 'ready');
  await model.hotels.loadMore();
  await model.hotels.loadMore();
  expect(model.hotels.hasMore).toBe(false);

  const hourly = model.hotels.rows.find(({ isHourly }) => isHourly)!;
  model.onHotelItemTap(hourly);
  expect(app.stack.top).toMatchObject({ id: 'hourHotelDetail', params: { year: 2027, month: 1, day: 1 } });
  app.stack.back();
  model.onPlanItemTap(hourly.hotelId, hourly.plans[0]!);
  // The order page gets its date without padding, 2027-1-1, while the ordinary page below gets
  // 2027-01-01.
  expect(app.stack.top).toMatchObject({ id: 'hourHotelOrder', params: { arrivalDate: '2027-1-1', hotelId: hourly.hotelId } });
  app.stack.back();
  model.onHotelItemTap(model.hotels.rows.find(({ isHourly }) => !isHourly)!);
  expect(app.stack.top).toMatchObject({ id: 'hotelDetail', params: { startDate: '2026-12-31', endDate: '2027-01-01' } });
});
