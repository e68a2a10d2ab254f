import { TurboModuleRegistry } from 'react-native';

import { createTestApp } from '../../../test/testApp';
import { PageShare, type ShareWays } from './PageShare';
import { WeChatShare, type MiniProgramShareCard } from './WeChatShare';

const handOver = jest.fn();
let installed: boolean;

beforeEach(() => {
  jest.useFakeTimers();
  installed = true;
  handOver.mockReset();
  const weChat = { isWXAppInstalled: async () => installed, shareToSession: async () => handOver('session') };
  jest
    .spyOn(TurboModuleRegistry, 'get')
    .mockImplementation((name) => (name === 'WeChat' ? weChat : { shareToWXMiniProgram: handOver }) as never);
});
afterEach(() => jest.useRealTimers());

const card: MiniProgramShareCard = { webpageUrl: 'https://a.example', path: 'p', title: 't', desc: 'd', userName: 'u' };
const settled = () => jest.advanceTimersByTimeAsync(1500);

function openApp() {
  const app = createTestApp();
  const member = app.operator.state.members.byId(1) ?? app.operator.state.members.all()[0]!;
  app.appStore.updateLoginStatus(true, member.id, app.operator.state.members.issueToken(member));
  const rewards = jest.fn();
  app.events.on('shareSuccess', rewards);
  const recorded = () => app.operator.callsTo('index/share').map(({ path }) => path.split('index/share/')[1]);
  const report = async (errCode: number) => {
    app.events.emit('SendMessageToWX.Resp', { errCode });
    await settled();
  };
  return { ...app, rewards, recorded, report };
}

test('a share is recorded and rewarded once, however often WeChat reports', async () => {
  const app = openApp();
  const onReward = jest.fn();
  await new WeChatShare(app.openScreen()).card(card, '', { record: { kind: 3, itemId: 57 }, onReward });
  await app.report(0);
  await app.report(0);
  expect(app.recorded()).toEqual(['1/3/57']);
  expect(app.rewards).toHaveBeenCalledTimes(1);
  expect(onReward).toHaveBeenCalledTimes(1);
});

test('a result goes to the share handed over last, never to one that was given up', async () => {
  const app = openApp();
  await new WeChatShare(app.openScreen()).card(card, '', { record: { kind: 1, itemId: 1 } });
  await new WeChatShare(app.openScreen()).picture('https://a.example/1.png', 'session', { record: { kind: 2, itemId: 2 } });
  await app.report(0);
  expect(app.recorded()).toEqual(['1/2/2']);
});

test('nobody is credited without WeChat, after the screen has closed, or after another member logged in', async () => {
  const app = openApp();
  const record = { kind: 3, itemId: 1 } as const;

  installed = false;
  await new WeChatShare(app.openScreen()).card(card, '', { record });
  expect(handOver).not.toHaveBeenCalled();
  expect(app.HUD.text).toBe('没有安装微信软件，请您安装微信之后再试');
  await app.report(0);

  installed = true;
  const closing = app.openScreen();
  await new WeChatShare(closing).card(card, '', { record });
  closing.life.end();
  await app.report(0);

  await new WeChatShare(app.openScreen()).card(card, '', { record });
  app.appStore.updateLoginStatus(true, 999, 'other');
  await app.report(0);
  expect(app.recorded()).toEqual([]);
});

test.each([
  [false, []],
  [true, ['2/2/8']],
])('a cancelled share says so; recorded as failed only on request: %s', async (failures, paths) => {
  const app = openApp();
  await new WeChatShare(app.openScreen()).card(card, '', { record: { kind: 2, itemId: 8, failures } });
  await app.report(-2);
  expect(app.HUD.text).toBe('分享失败');
  expect(app.recorded()).toEqual(paths);
  expect(app.rewards).not.toHaveBeenCalled();
});

const openPage = (app: ReturnType<typeof openApp>, ways: Partial<ShareWays>) =>
  new PageShare(app.openScreen(), { card: () => card, ...ways });

test('a visitor is asked to log in; a page without rooms says so', async () => {
  const app = openApp();
  await openPage(app, { refusal: () => '暂无可分享房型' }).open();
  expect(app.HUD.text).toBe('暂无可分享房型');

  app.appStore.updateLoginStatus(false);
  const share = openPage(app, {});
  await share.open();
  expect([share.sheet, app.HUD.text]).toEqual([undefined, '请先登录']);
  await settled();
  expect(app.stack.top.id).toBe('login');
});

test('pictures wait for their card; one that fails to come leaves the button ready for another try', async () => {
  const app = openApp();
  const getCard = jest.fn<Promise<MiniProgramShareCard | undefined>, []>(async () => card);
  const failed = new Error('refused');
  getCard.mockRejectedValueOnce(failed).mockImplementationOnce(() => {
    throw failed;
  });
  const share = openPage(app, { card: getCard, pictures: () => ['a'] });
  for (let tries = 0; tries < 2; tries++) {
    await share.open();
    expect([share.sheet, app.HUD.text, app.loading.vurarLoading]).toEqual([undefined, '获取分享信息失败!', false]);
  }
  await share.open();
  expect(share.sheet).toBe('pictures');
});

test('a poster is fetched once for each member, and again while it is missing', async () => {
  const app = openApp();
  const poster = jest.fn<Promise<string | undefined>, []>(async () => 'https://a.example/1.png');
  poster.mockResolvedValueOnce(undefined);
  const share = openPage(app, { poster });
  await share.showPoster();
  expect(app.HUD.text).toBe('获取海报信息失败!');
  await share.sharePoster('session');
  await share.sharePoster('session');
  expect([poster, handOver].map(({ mock }) => mock.calls.length)).toEqual([2, 2]);

  app.appStore.updateLoginStatus(true, 999, 'other');
  expect(share.poster).toBe('');
});

test.each([true, false])('coins for a share are shown where the page wants it: %s', async (showsReward) => {
  const app = openApp();
  const share = openPage(app, { showsReward, record: () => ({ kind: 1, itemId: 7 }) });
  await share.shareCard();
  await app.report(0);
  expect(app.recorded()).toEqual(['1/1/7']);
  expect(app.rewards).toHaveBeenCalledTimes(1);
  expect(share.sheet).toBe(showsReward ? 'reward' : undefined);
});
