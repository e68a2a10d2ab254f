import { createTestApp } from '../../../test/testApp';
import { paidCardRights } from './cardRights';

test('the rights of both paid cards', async () => {
  const app = createTestApp();
  app.logIn();
  const rights = paidCardRights(app.openScreen());
  await rights.load();
  expect(rights.value?.aman.at(-1)).toEqual({ title: '达人专属客服', desc: [] });
  expect(rights.value?.elite[2]?.desc[1]).toEqual({ tip: '立即申办联名信用卡', isLink: true });
});
