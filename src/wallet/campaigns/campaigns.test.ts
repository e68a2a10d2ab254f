/*
 * Tests the invitation and the two campaign models against a test app with a simulated server.
 * Switches make single paths fail, refuse or lose their reply, and the recorded calls show what
 * was really asked for. Each test builds its own app, while the WeChat functions are mocks common
 * to the whole file.
 */
import { invitedBy } from '../../../operator/wallet/team';
import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { memberInvitedShareUrl, memberSharePoster } from '../../core/api/mainPaths';
import * as weChat from '../../platform/wechat/wechat';
import { invitation } from '../shared/invitation';
import { FriendsHelpModel } from './FriendsHelpModel';
import { InviteMemberModel } from './InviteMemberModel';

// Jest lifts this above the imports, so the models already get the mocks. Their calls add up over
// the file unless the Jest setup clears them, which matters to any test that counts them.
jest.mock('../../platform/wechat/wechat', () => ({
  isWeChatInstalled: jest.fn(async () => true),
  shareMiniProgram: jest.fn(async () => true),
  sharePicture: jest.fn(async () => true),
}));

const inviter = '13800000009';

// No greeting at all takes the member's name, while an empty one stays empty and leaves the title
// without a name.
test.each([
  [undefined, '林小满邀你邀您成为会员，订酒店立减50元', '林小满邀你'],
  ['', '邀您成为会员，订酒店立减50元', ''],
])('the card carries the code, also before anything was loaded; greeting %j', async (greeting, title, desc) => {
  const app = createTestApp();
  app.logIn();
  const { share } = invitation(app.openScreen(), { source: memberSharePoster, page: '/page/a', greeting });
  await share.shareCard();
  expect(weChat.shareMiniProgram).toHaveBeenLastCalledWith(
    expect.objectContaining({ path: '/page/a?reCode=170007', title, desc }),
  );
});

test('without its own poster a page shares the common one, or tells why not', async () => {
  const app = createTestApp();
  app.logIn();
  const { share } = invitation(app.openScreen(), { source: memberSharePoster });
  // The page's own poster fails for the whole test, but the common one is refused only once. The
  // first attempt thus shows the server's message and shares nothing.
  app.operator.switches.set(memberSharePoster, { status: 500 });
  app.operator.switches.set(memberInvitedShareUrl, { refuse: { code: 400, msg: '海报维护中' } }, { times: 1 });
  await share.sharePoster('session');
  expect([app.HUD.text, jest.mocked(weChat.sharePicture).mock.calls.length]).toEqual(['海报维护中', 0]);
  await share.sharePoster('session');
  await share.sharePoster('timeline');
  expect(weChat.sharePicture).toHaveBeenCalledTimes(2);
  // Two pictures went out on one counted call, so the second reused the poster that the first had
  // fetched.
  expect(app.operator.callsTo(memberInvitedShareUrl)).toHaveLength(1);
});

async function openCampaign(mobile: string) {
  const app = createTestApp();
  const member = app.logIn(mobile);
  const model = new InviteMemberModel(app.openScreen('InviteMember'));
  model.start();
  // Claiming reads the loaded progress, so the helper waits until it is there. Both loads begin
  // only after the phase has come.
  await until(() => model.progress.state === 'ready' && model.winners.state === 'ready');
  return { app, member, model };
}

test.each([
  ['13800000002', '很遗憾，您还不是精英卡会员,请开通后再来领取！'],
  ['13800000001', '很遗憾，您的直推会员数未到100人，请继续加油吧！'],
])('%s cannot have the gift yet', async (mobile, reason) => {
  const { app, model } = await openCampaign(mobile);
  await model.claim();
  expect(app.HUD.text).toBe(reason);
  expect(app.operator.callsTo('getGifts')).toHaveLength(0);
});

test.each([[{}], [{ lost: true as const }]])('the gift is claimed once, with a fault of %j', async (fault) => {
  const { app, member, model } = await openCampaign(inviter);
  expect(model.progress.value?.invited).toBe(invitedBy(app.operator.state, member.id).length);
  // The server books the gift but its reply gets lost. The model then has to load the progress
  // again to learn that nothing is left to claim.
  if ('lost' in fault) app.operator.switches.set('getGifts', { lost: true }, { times: 1 });
  // Two claims at once test the latch, and the third, made afterwards, tests the cleared canClaim.
  // All three together may cause one call.
  await Promise.all([model.claim(), model.claim()]);
  await model.claim();
  expect(model.progress.value?.canClaim).toBe(false);
  expect(app.operator.callsTo('getGifts')).toHaveLength(1);
});

test('a campaign that is over has a page to share', async () => {
  const { model } = await openCampaign(inviter);
  // Setting the phase by hand is enough, as the model's reaction loads the share page from it.
  model.phase.set({ isOver: true });
  await until(() => model.sharePage.state === 'ready');
  expect(model.sharePage.value?.title).toBe('邀请好友');
});

test('a time that is over shows no clock, which would ask for ever', async () => {
  const app = createTestApp({ now: () => new Date(2026, 5, 1, 12).getTime() });
  app.logIn();
  const model = new FriendsHelpModel(app.openScreen());
  await model.help.load();
  expect(model.help.value?.deadline?.left).toBe(36 * 3600);
  // This reply counts as a success but carries no times. A clock of no length would end at once,
  // and its end loads the help again, so the deadline has to be undefined.
  app.operator.switches.set('helpHandle/index', { refuse: { code: 200, msg: '' } }, { times: 1 });
  await model.help.load();
  expect(model.help.value).toMatchObject({ invited: 0, deadline: undefined });
});
