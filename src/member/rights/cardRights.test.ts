import { createTestApp } from '../../../test/testApp';
import { cardLevel, paidCardRights } from './cardRights';

test('the level of a member, and the rights of both cards', async () => {
  const app = createTestApp();
  app.logIn();
  const level = cardLevel(app.openScreen());
  const rights = paidCardRights(app.openScreen());
  await Promise.all([level.load(), rights.load()]);
  expect(level.value).toMatchObject({ cardType: 1, levelText: 'Dovi会员' });
  expect(rights.value?.aman[1]).toEqual({ title: '专属培训', desc: [] });
  expect(rights.value?.elite[1]?.desc).toEqual([{ tip: '立即申请', isLink: true }]);
});
