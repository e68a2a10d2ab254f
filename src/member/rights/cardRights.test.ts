import { createTestApp } from '../../../test/testApp';
import { cardLevel, paidCardRights } from './cardRights';

test('the level of a member, and the rights of both cards', async () => {
  const app = createTestApp();
  app.logIn();
  const level = cardLevel(app.openScreen());
  const rights = paidCardRights(app.openScreen());
  await Promise.all([level.load(), rights.load()]);
  expect(level.value).toMatchObject({ cardType: 1, levelText: '白银会员' });
  expect(rights.value?.aman.at(-1)).toEqual({ title: '达人专属客服', desc: [] });
  expect(rights.value?.elite[2]?.desc[1]).toEqual({ tip: '立即申办联名信用卡', isLink: true });
});
