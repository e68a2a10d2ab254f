import { TurboModuleRegistry } from 'react-native';

import { createTestApp } from '../../../test/testApp';
import { SharePoster } from './SharePoster';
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

test('the share button fetches its card once per member', async () => {
  const app = openApp();
  const share = new SharePoster(app.openScreen());
  const getCard = jest.fn(async (): Promise<MiniProgramShareCard | undefined> => card);

  await share.open(getCard);
  share.close();
  await share.open(getCard);
  expect(share.isShowShareDialog).toBe(true);
  expect(getCard).toHaveBeenCalledTimes(1);

  share.close();
  app.appStore.updateLoginStatus(false);
  await share.open(getCard);
  expect(share.isShowShareDialog).toBe(false);
  expect(app.HUD.text).toBe('请先登录');
  await settled();
  expect(app.stack.top.id).toBe('login');
  expect(getCard).toHaveBeenCalledTimes(1);
});

test('a card that fails to come leaves the button ready for another try', async () => {
  const app = openApp();
  const share = new SharePoster(app.openScreen());
  await share.open(() => Promise.reject(new Error('refused')));
  await settled();
  expect(app.HUD.text).toBe('获取分享信息失败!');
  expect(app.loading.vurarLoading).toBe(false);
  await share.open(async () => card);
  expect(share.isShowShareDialog).toBe(true);
});
