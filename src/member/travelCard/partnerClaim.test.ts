import { createTestApp } from '../../../test/testApp';
import { PartnerClaimModel } from './PartnerClaimModel';
import { annualCard } from './travelCards';

/** The last one has had a card issued long ago. */
test.each([
  ['13800000001', 0, true, ''],
  ['13800000009', 0, true, ''],
  ['13800000009', 1, false, '您已经领取过了'],
])('%s with isCard %s: shown the way to a card %s, told %j', async (mobile, isCard, isShown, text) => {
  const app = createTestApp();
  app.logIn(mobile);
  const screen = app.openScreen('rudOvuVadCardDetail');
  const model = new PartnerClaimModel(screen, annualCard(screen, 2), isCard);
  await model.right.load();
  model.claimCard();
  expect([model.asksToUpgrade, app.HUD.text]).toEqual([isShown, text]);
  expect(app.operator.callsTo('card/right/apply')).toHaveLength(0);
});
