import { talks } from '../../../operator/community/chat/Talks';
import { settled, until } from '../../../test/settle';
import { createTestApp, type TestApp } from '../../../test/testApp';
import type { Conversation } from './Conversation';
import { GroupRoom } from './GroupRoom';
import { HelperRoom } from './HelperRoom';
import { StewardRoom, type RoomParams } from './StewardRoom';

const steward = 10_009;
const targets = [20_001, 20_002, 20_003, 20_004].map((mid) => ({ mid, showName: `${mid}` }));
const params: RoomParams = { type: 0, targetIds: [steward], managerName: '安安', targets: [] };

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] }));
afterEach(() => jest.useRealTimers());

async function openRoom<Room extends { talk: Conversation; start(): void }>(make: (app: TestApp) => Room, app = createTestApp()) {
  const member = app.logIn();
  const room = make(app);
  room.start();
  await settled();
  const write = (text: string) => {
    room.talk.type(text);
    return room.talk.send();
  };
  const newest = () => room.talk.messages.find(({ mine }) => mine)!;
  /** Answers the question whether to send again with yes. */
  const again = async () => {
    void room.talk.retry(newest());
    await until(() => app.alerts.queue.length > 0);
    app.alerts.queue[0]!.answer(1);
    await settled();
  };
  const stored = (text: string) =>
    app.operator.state
      .get(talks)
      .between(member.id, steward)
      .filter((said) => said.text === text).length;
  return { app, room, write, newest, again, stored };
}
const openSteward = () => openRoom((app) => new StewardRoom(app.openScreen('ChatRoomPage'), params));
const asked = (app: TestApp, path: string) => app.operator.callsTo(path).map((call) => call.path.split(path)[1]);

test('older messages follow those that the server has, without a gap or a double', async () => {
  const { app, room, write } = await openSteward();
  write('在吗');
  await settled();
  app.operator.switches.set('sendMessage', { refuse: { code: 500, msg: '发送太频繁' } }, { times: 1 });
  write('还在吗');
  await settled();
  await room.talk.log.loadMore();
  expect(asked(app, 'getChatLogList/')).toEqual([`${steward}/0/5`, `${steward}/5/5`, `${steward}/11/5`]);
  const texts = room.talk.messages.map(({ text }) => text);
  expect(new Set(texts).size).toBe(texts.length);
  expect(texts.slice(0, 2)).toEqual(['还在吗', '在吗']);
});

test('an answer appears in the open room, once, and leaves what is still unsent below it', async () => {
  const { app, room, write } = await openSteward();
  const texts = () => room.talk.messages.map(({ text, state }) => [text, state]);
  const before = texts();
  app.operator.switches.set('sendMessage', { refuse: { code: 500, msg: '发送太频繁' } }, { times: 1 });
  write('还在吗');
  await settled();
  for (const text of ['好', '好', '谢谢']) write(text);
  await settled();
  const { key } = room.talk.written[0]!;
  jest.advanceTimersByTime(1500);
  await settled();
  await settled();
  const [thanks, noted] = [
    ['不客气，祝您今天愉快！', undefined],
    ['收到，我来安排，稍后给您答复。', undefined],
  ];
  const now = [['还在吗', 'failed'], thanks, ['谢谢', 'sent'], noted, ['好', 'sent'], noted, ['好', 'sent'], ...before];
  expect(texts()).toEqual(now);
  expect(room.talk.messages[2]!.key).toBe(key);
  await room.talk.catchUp();
  expect(texts()).toEqual(now);
});

test('who logs in again finds a screen full of the talk', async () => {
  const { app, room } = await openSteward();
  const { length } = room.talk.messages;
  app.session.logout();
  app.logIn();
  await settled();
  await settled();
  expect(room.talk.messages).toHaveLength(length);
});

test('a message from the other side, not read yet, brings no doubles among older ones', async () => {
  const { app, room } = await openSteward();
  const { state } = app.operator;
  state.get(talks).send(state.members.byId(steward)!, [10_001], '明天见', false);
  while (room.talk.log.hasMore) await room.talk.log.loadMore();
  const texts = room.talk.messages.map(({ text }) => text);
  expect([texts.length, new Set(texts).size]).toEqual([10, 10]);
});

test('after a long absence the talk begins anew', async () => {
  const { app, room } = await openSteward();
  const { state } = app.operator;
  for (let day = 1; day <= 12; day++) state.get(talks).send(state.members.byId(steward)!, [10_001], `第${day}天`, false);
  expect(await room.talk.catchUp()).toBe(true);
  expect(room.talk.messages.filter(({ mine }) => !mine).map(({ text }) => text)).toEqual(['第12天', '第11天']);
  expect(room.talk.log.hasMore).toBe(true);
});

test('a refused message stays, says why, and is sent again', async () => {
  const { app, write, newest, again, stored } = await openSteward();
  app.operator.switches.set('sendMessage', { refuse: { code: 500, msg: '发送太频繁' } }, { times: 1 });
  write('周五到店');
  await settled();
  expect([newest().state, app.HUD.text]).toEqual(['failed', '发送太频繁']);
  await again();
  expect([newest().state, stored('周五到店')]).toEqual(['sent', 1]);
});

test.each([
  ['reached the server', { lost: true as const }],
  ['never left', { offline: true as const }],
])('without an answer, a message that %s is there once after another try', async (_, fault) => {
  const { app, write, newest, again, stored } = await openSteward();
  write('周五到店');
  await settled();
  app.operator.switches.set('sendMessage', fault, { times: 1 });
  write('周五到店');
  await until(() => newest().state === 'failed');
  await again();
  expect([newest().state, stored('周五到店')]).toEqual(['sent', 2]);
});

test.each([
  ['reached the server', { lost: true as const }],
  ['never left', { offline: true as const }],
])('without an answer, a message to several that %s goes out once', async (_, fault) => {
  const { app, write, newest, again } = await openRoom(
    (app) => new StewardRoom(app.openScreen('ChatRoomPage'), { ...params, type: 2, targets }),
  );
  app.operator.switches.set('sendMessage', fault, { times: 1 });
  write('周五见');
  await until(() => newest().state === 'failed');
  await again();
  await until(() => newest().state === 'sent');
  expect(
    app.operator.state
      .get(talks)
      .between(10_001, 20_004)
      .filter(({ text }) => text === '周五见'),
  ).toHaveLength(1);
});

test('what is written to several comes to each of them, and can be followed up', async () => {
  const { app, room, write } = await openRoom(
    (app) => new StewardRoom(app.openScreen('ChatRoomPage'), { ...params, type: 2, targets }),
  );
  expect(room.header).toBe('消息将会发送给20001,20002,20003等4人');
  write('周五见');
  await settled();
  const { group } = app.operator.state.get(talks).between(10_001, 20_004)[0]!;
  const later = await openRoom((same) => new GroupRoom(same.openScreen('GroupChatRoomPage'), group!), app);
  later.write('记得带伞');
  await settled();
  expect(app.operator.state.get(talks).between(10_001, 20_004)[0]!.text).toBe('记得带伞');
});

test('nothing goes out to a group that has not been read', async () => {
  const app = createTestApp();
  app.operator.switches.set('getGroupChatList', { status: 500 });
  const { write } = await openRoom((same) => new GroupRoom(same.openScreen('GroupChatRoomPage'), 'g10001-1'), app);
  expect(write('在吗')).toBe(false);
  expect(app.operator.callsTo('sendMessage')).toHaveLength(0);
});

test('the assistant is asked for what came before its oldest message, and answers', async () => {
  const { app, room, write } = await openRoom((app) => new HelperRoom(app.openScreen('HelperRoomPage')));
  expect(room.talk.messages).toHaveLength(9);
  write('退款多久到账');
  await settled();
  const again = await openRoom((same) => new HelperRoom(same.openScreen('HelperRoomPage')), app);
  expect(again.room.talk.messages.slice(0, 3).map(({ action, mine }) => [Boolean(action), mine])).toEqual([
    [true, false],
    [false, false],
    [false, true],
  ]);
  const { open, talk } = again.room;
  open(talk.messages[0]!);
  expect(app.stack.top.id).toBe('HelperMessagDetail');
});

test('whoever is logged out by now writes to nobody, and keeps the words', async () => {
  const { app, room, write } = await openRoom((app) => new HelperRoom(app.openScreen('HelperRoomPage')));
  app.session.logout();
  expect([write('在吗'), room.talk.draft, room.talk.messages, app.stack.top.id]).toEqual([false, '在吗', [], 'login']);
  await settled();
  expect(app.operator.callsTo('userReply')).toHaveLength(0);
});

test('a link without people leads nowhere', async () => {
  const { app } = await openRoom((app) => new StewardRoom(app.openScreen('ChatRoomPage'), { ...params, targetIds: [] }));
  expect(app.stack.top.id).toBe('mainPage');
});

test('a double tap sends once and asks for nothing more; an empty message is asked for', async () => {
  const { app, room, write } = await openSteward();
  write('你好');
  room.talk.send();
  expect(app.HUD.text).toBe('');
  jest.advanceTimersByTime(1000);
  room.talk.send();
  expect(app.HUD.text).toBe('请输入要发送的内容');
});

test('a new card, or other coins, take no message away', async () => {
  const { app, room } = await openRoom((app) => new HelperRoom(app.openScreen('HelperRoomPage')));
  const texts = () => room.talk.messages.map(({ text }) => text);
  const before = texts();
  expect(before.length).toBeGreaterThan(5);
  app.events.emit('setLogin', { isLogin: true, appStore: app.appStore });
  await settled();
  expect(texts()).toEqual(before);
});
