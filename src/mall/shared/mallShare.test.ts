import { createTestApp } from '../../../test/testApp';
import { channelCard, mallShare, promotionCard } from './mallShare';

const path = ({ code, reCode, uid }: { code: string; reCode: string; uid: string }) => `page?${code}&${reCode}&${uid}`;

test.each([
  ['of a channel', channelCard('jd'), '自营好物，极速送达'],
  ['of a promotion', promotionCard(1), '会员省钱购，一起来省钱'],
])('the card %s has the mall’s words and the member’s codes', async (_case, source, title) => {
  const app = createTestApp();
  const { id, reCode } = app.logIn();
  await app.appStore.refreshData();
  const share = mallShare(app.openScreen(), { ...source, path });
  expect(await share.ways.card()).toMatchObject({ title, path: `page?${reCode}&${reCode}&${id}`, desc: ' ' });
});

test('without the mall’s words there is no card', async () => {
  const app = createTestApp();
  app.logIn();
  const card = (name: string) => mallShare(app.openScreen(), { ...channelCard(name), path }).ways.card();
  expect(await card('unknown')).toBeUndefined();
  app.operator.switches.set('mall/indexShare', { refuse: { code: 400, msg: '' } });
  expect(await card('jd')).toBeUndefined();
});
