import { settled } from '../../../test/settle';
import { createTestApp, type TestApp } from '../../../test/testApp';
import { MainPageModel } from '../../shell/mainPage/MainPageModel';
import { unreadMessages } from '../shared/MessageButton';
import { channelMessages } from './ChannelScreen';
import type { Channel } from './channels';
import { MessageCentreModel } from './MessageCentreModel';

async function openCentre(app: TestApp) {
  const shell = new MainPageModel(app.openScreen('mainPage'), { personalCenterNum: 0 }, app);
  const centre = new MessageCentreModel(app.openScreen('VeskNoticePage'));
  const bell = unreadMessages(app.openScreen('lineHome'));
  centre.start();
  void bell.load();
  await settled();
  const sum = () => centre.channels.reduce((total, channel) => total + centre.countOf(channel), 0);
  return { shell, centre, counts: () => [sum(), bell.value, app.appStore.stewardMessageNum] };
}

test('a message that was read is missing from every count, and its row says so', async () => {
  const app = createTestApp();
  app.logIn();
  const { counts } = await openCentre(app);
  const before = counts()[0]!;
  expect(before).toBeGreaterThan(3);
  expect(counts()).toEqual([before, before, before]);

  const list = channelMessages(app.openScreen('veskNotice'), '14');
  list.start();
  await settled();
  const unread = list.pager.rows.find(({ isRead }) => !isRead)!;
  list.open(unread);
  await settled();
  expect(counts()).toEqual([before - 1, before - 1, before - 1]);
  expect(list.pager.rows.find(({ id }) => id === unread.id)!.isRead).toBe(true);
});

test('visitors read without being counted, and log in for what is their own', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const app = createTestApp();
  const { centre } = await openCentre(app);
  const list = channelMessages(app.openScreen('veskNotice'), '14');
  list.start();
  await settled();
  list.open(list.pager.rows[1]!);
  await settled();
  expect(app.operator.callsTo('toRead')).toHaveLength(0);

  app.stack.back();
  app.stack.back();
  app.stack.back();
  const commission = centre.channels.find(({ title }) => title === '佣金消息') as Channel;
  centre.open(commission);
  jest.advanceTimersByTime(500);
  expect(app.stack.top.id).toBe('login');
  jest.useRealTimers();
});

test.each([
  ['30', {}, 'MyBalance'],
  ['14', { redirectType: 22 }, 'LotteryCode'],
  ['14', { redirectType: 0 }, 'webView'],
  ['14', {}, 'webView'],
])('channel %s, record %j: opens %s', (attrId, extendData, target) => {
  const app = createTestApp();
  app.logIn();
  const list = channelMessages(app.openScreen('veskNotice'), attrId);
  const words = { title: '', subTitle: '', picture: '', icon: '', time: '', isRead: true, facts: [] };
  list.open({ ...words, id: 7, attrId: Number(attrId), extendData });
  expect(app.stack.top.id).toBe(target);
});
