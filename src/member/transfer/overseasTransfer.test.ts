/*
 * Leads a single model through one visit, so the order of the steps counts: a copy before the
 * load, an empty address, a refusal, and then two taps at once.
 */
import { createTestApp } from '../../../test/testApp';
import { copyText } from '../../platform/clipboard/clipboard';
import { OverseasTransferModel } from './OverseasTransferModel';

// Answers true only for a text that is not empty, which keeps the HUD silent for the copy made
// before the load.
jest.mock('../../platform/clipboard/clipboard', () => ({ copyText: jest.fn(async (text: string) => text !== '') }));

test('a refused record keeps the typed address; two taps save it once', async () => {
  const app = createTestApp();
  app.logIn();
  const model = new OverseasTransferModel(app.openScreen('buyCardPayPal'));
  await model.onCopyTap();
  expect(app.HUD.text).toBe('');
  await model.info.load();
  await model.onCopyTap();
  expect(copyText).toHaveBeenLastCalledWith('pay@quilo.example');

  await model.submit();
  expect([app.HUD.text, app.HUD.position]).toEqual(['请填写付款地址', 'top']);

  model.type('me@example.com');
  app.operator.switches.set('paypal/save', { refuse: { code: 400, msg: '地址有误' } }, { times: 1 });
  await model.submit();
  expect([app.HUD.text, model.textEmail, model.saving.busy]).toEqual(['地址有误', 'me@example.com', false]);

  // Both calls start before either has ended, so the second meets a busy latch.
  await Promise.all([model.submit(), model.submit()]);
  expect(app.operator.callsTo('paypal/save')).toHaveLength(1);
  expect(app.routeIds().at(-1)).toBe('buyCardPayPalReview');
});
