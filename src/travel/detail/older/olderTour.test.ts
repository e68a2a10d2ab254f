import { until } from '../../../../test/settle';
import { createTestApp } from '../../../../test/testApp';
import { OlderTourModel } from './OlderTourModel';

test('the date that is tapped goes to the booking by its day, and stays chosen; a visitor logs in first', async () => {
  const app = createTestApp();
  const model = new OlderTourModel(app.openScreen('lineDetailOld'), '1040');
  model.start();
  await until(() => model.tour.state === 'ready');
  const [first, , third] = model.tour.value!.departures;
  model.book(third);
  expect([app.stack.top.id, model.chosen]).toEqual(['lineDetailOld', first]);

  app.logIn();
  model.book(third);
  expect(app.stack.top).toMatchObject({ id: 'choiceOutDate', params: { day: third!.date, productId: 1040, isLeader: 0 } });
  expect(model.chosen).toBe(third);
});
