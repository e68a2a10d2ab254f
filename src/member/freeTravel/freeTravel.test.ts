/*
 * Checks which departure city the exchange uses, and that the notice follows the login.
 */
import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { FreeTravelModel } from './FreeTravelModel';

// A city that is not among the known ones, or none at all, falls back to 北京. The level is set to
// '0' so that the end of the address is known.
test.each([
  ['杭州市', '杭州'],
  ['香港特别行政区', '北京'],
  [undefined, '北京'],
])('from %s members choose among the tours that leave from %s', async (city, from) => {
  const app = createTestApp();
  app.appStore.undataLocation({ city });
  const model = new FreeTravelModel(app.openScreen('memberFreePage'));
  model.start();
  await until(() => !!model.page.value);
  model.exchange({ ...model.page.value!.offers[0]!, level: '0' });
  const { id, params } = app.stack.top;
  expect(id).toBe('traveClassifyList');
  expect(decodeURIComponent(String((params as { propsUrl: string }).propsUrl))).toMatch(
    new RegExp(`tour/api/index/level/list\\?depart=${from}&id=0$`),
  );
});

test('the notice is for members', async () => {
  const app = createTestApp();
  const model = new FreeTravelModel(app.openScreen('memberFreePage'));
  model.start();
  // Waits for requests to finish, or the notice could be undefined merely because it is late.
  await settled();
  expect(model.notice.value).toBeUndefined();
  app.logIn();
  await until(() => !!model.notice.value);
  app.session.logout();
  expect(model.notice.value).toBeUndefined();
});
