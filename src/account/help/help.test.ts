/*
 * Checks the help answer's model against a test app: the verdict, a failed load that is tried
 * again, and the detour through the login.
 */
import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { HelpDetailModel } from './HelpDetailModel';

/**
 * Logs in first, so that the load is not diverted to the login. The load is awaited and resolves
 * even when refused, which lets a test read the failed state afterwards.
 */
async function openQuestion(id: string) {
  const app = createTestApp();
  app.logIn();
  const model = new HelpDetailModel(app.openScreen('helpDetail'), id);
  await model.answer.load();
  return { app, model };
}

test('only the first verdict on an answer counts', async () => {
  const { model } = await openQuestion('1');
  expect(model.answer.value?.question).toBe('会员卡有什么权益？');

  model.judge('useful');
  model.judge('useless');
  expect(model.verdict).toBe('useful');
});

test('a refused question offers another try, which can succeed', async () => {
  const { app, model } = await openQuestion('99');
  expect(model.answer.state).toBe('failed');

  const again = new HelpDetailModel(app.openScreen('helpDetail'), '2');
  // The status 500 is set for one request only: the first load fails, and the second on the same
  // model gets through.
  app.operator.switches.set('helpDetail', { status: 500 }, { times: 1 });
  await again.answer.load();
  expect(again.answer.state).toBe('failed');
  await again.answer.load();
  expect(again.answer.state).toBe('ready');
});

test('a visitor is sent to the login, and comes back to the answer', async () => {
  const app = createTestApp();
  const model = new HelpDetailModel(app.openScreen('helpDetail'), '1');
  await model.answer.load();
  expect(app.stack.top.id).toBe('login');
  app.stack.back();
  app.logIn();
  // The test does not call load again; it waits for the answer to arrive by itself after the
  // login.
  await until(() => model.answer.state === 'ready');
});
