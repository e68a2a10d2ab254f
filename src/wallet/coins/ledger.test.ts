import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { LedgerModel } from './LedgerModel';

test('who holds a card is not asked to buy one, however late the answer comes', async () => {
  const app = createTestApp();
  app.logIn();
  await until(() => app.appStore.isMember);
  app.operator.switches.set('member/get', { offline: true });
  const model = new LedgerModel(app.openScreen('myMirelBi'));
  model.start();
  model.use();
  expect([model.asksToUpgrade, app.routeIds()]).toEqual([false, ['mainPage']]);
});
