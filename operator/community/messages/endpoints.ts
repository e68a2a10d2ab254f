import {
  getHelperMsgDetailUrl,
  getMixedMessageNum,
  LoginV3Url,
  messageBeforeList,
  messageCount,
  messageDetails,
  messageList,
  msgDescAfterLoginUrl,
  msgDescBeforeLoginUrl,
  UnLoginV3Url,
} from '../../../src/core/api/mainPaths';
import {
  getActiveMessageDetailUrl,
  getAfLoginActiveArticleListUrl,
  getAfLoginProductArticleListUrl,
  getOrderArticleListUrl,
  getUnLoginActiveArticleListUrl,
  getUnLoginProductArticleListUrl,
  OtherMessageReadUrl,
} from '../../../src/core/api/mainRootPaths';
import { at } from '../../kernel/addresses';
import type { Call } from '../../kernel/call';
import { ok } from '../../kernel/replies';
import type { State } from '../../kernel/state';
import type { Member } from '../../people/member';
import type { Operator } from '../../operator';
import { helperCard } from '../chat/helper';
import { inbox } from './Inbox';
import { channelsByNumber, type Channel, type Message } from './message';

const numberOf = (channel: Channel) => Object.keys(channelsByNumber).find((number) => channelsByNumber[number] === channel) ?? '';

/** A row of the message lists. */
function record(message: Message, state: State, reader: Member | undefined) {
  const { id, channel, title, summary, picture = '', time, jump, facts = [] } = message;
  return {
    id,
    attrId: numberOf(channel),
    title,
    subTitle: summary,
    litpic: channel === 'trade' ? '' : picture,
    icon: picture,
    addtime: state.clock.minute(time),
    beenRead: state.get(inbox).isRead(message, reader) ? 1 : 0,
    extendData: { ...jump, ex: facts.map(([key, value]) => ({ key, value })) },
  };
}

function page(call: Call, state: State, channel: Channel) {
  const { list, ...rest } = call.pageOfPath(state.get(inbox).of(channel, call.member));
  return { list: list.map((message) => record(message, state, call.member)), ...rest };
}

const listOf = (channel: Channel) => (call: Call, state: State) => ok({ data: page(call, state, channel) });

const numbered = (call: Call, state: State) => listOf(channelsByNumber[call.segments[0] ?? ''] ?? 'notice')(call, state);

/** New goods come under the day on which they came. */
const newGoods = (call: Call, state: State) => {
  const { list: rows, ...rest } = page(call, state, 'product');
  const days = [...new Set(rows.map(({ addtime }) => addtime.slice(0, 10)))];
  const list = days.map((date) => ({ date, data: rows.filter(({ addtime }) => addtime.startsWith(date)) }));
  return ok({ data: { list, ...rest } });
};

function digest(call: Call, state: State) {
  const messages = state.get(inbox);
  const newest = (channel: Channel) => {
    const [first] = messages.of(channel, call.member);
    return first?.summary || first?.title || '';
  };
  const [trade] = messages.of('trade', call.member);
  const [product] = messages.of('product', call.member);
  const unread = (channel: Channel) => messages.unread(channel, call.member);
  return ok({
    data: {
      publicLastContent: newest('notice'),
      publicUnReadNum: unread('notice'),
      occupiedContent: newest('commission'),
      occupiedUnReadNum: unread('commission'),
      orderActionTitle: trade?.title ?? '',
      orderActionUnReadNum: unread('trade'),
      activeTitle: newest('activity'),
      activeUnReadNum: unread('activity'),
      productName: product?.title ?? '',
      productUnReadNum: unread('product'),
    },
  });
}

/** The older home of the messages: a greeting and the articles of the day. */
function home(call: Call, state: State) {
  const messages = state.get(inbox);
  const total = (['notice', 'commission', 'trade', 'activity', 'product'] as const).flatMap((one) =>
    messages.of(one, call.member),
  ).length;
  const articles = [...messages.of('notice', call.member), ...messages.of('activity', call.member)].filter(
    (one) => one.page && !one.flag,
  );
  return ok({
    head: call.member
      ? { text: `${call.member.nickName}，您好`, icon: '' }
      : { text: '您好，欢迎光临', icon: '/pictures/icon/smile.svg' },
    messageTotal: total,
    readTotal: total - messages.allUnread(call.member),
    list: articles.map(({ id, title, summary }, index) => ({
      type: index % 3 === 0 ? 1 : 2,
      id,
      title,
      subTitle: summary || '点开看看详情',
      litpic: `/pictures/tour/${['lake', 'town', 'sea', 'mountain', 'city'][index % 5]}-${index}.svg?size=${index % 3 === 0 ? '750x334' : '500x473'}`,
    })),
  });
}

export function messageEndpoints(op: Operator): void {
  op.on('GET', at.main + msgDescBeforeLoginUrl, digest);
  op.onMember('GET', at.main + msgDescAfterLoginUrl, digest);
  op.on('GET', at.main + messageBeforeList, numbered);
  op.onMember('GET', at.main + messageList, numbered);
  op.on('GET', at.mainRoot + getUnLoginActiveArticleListUrl, listOf('activity'));
  op.onMember('GET', at.mainRoot + getAfLoginActiveArticleListUrl, listOf('activity'));
  op.onMember('GET', `${at.mainRoot + getOrderArticleListUrl}/`, listOf('trade'));
  op.on('GET', `${at.mainRoot + getUnLoginProductArticleListUrl}/`, newGoods);
  op.onMember('GET', `${at.mainRoot + getAfLoginProductArticleListUrl}/`, newGoods);

  op.onMember('POST', at.mainRoot + OtherMessageReadUrl, (call, state) => {
    state.get(inbox).markRead(call.text('aid'), call.member);
    return ok();
  });

  op.on('GET', at.main + messageDetails, (call, state) => {
    const message = state.get(inbox).find(call.segments[0] ?? '', call.member);
    const { title, summary, page: content = `<p>${summary}</p>`, author = 'Vesk', flag = 0, tourId, picture } = message;
    const time = state.clock.minute(message.time);
    return ok({ data: { title, content, time, author, flag, type: tourId ? 2 : 0, pid: tourId, litpic: picture, summary } });
  });
  op.on('GET', at.mainRoot + getActiveMessageDetailUrl, (call, state) => {
    const { title, page: content = '', time, author } = state.get(inbox).find(call.segments[0] ?? '', call.member);
    return ok({ data: { titel: title, createdAt: state.clock.minute(time), name: author, content } });
  });
  op.on('GET', at.main + getHelperMsgDetailUrl, (call, state) => ok({ data: helperCard(call.text('msgId'), state) }));

  op.onMember('GET', at.main + getMixedMessageNum, (call, state) => ok({ num: state.get(inbox).allUnread(call.member) }));
  op.on('POST', at.main + messageCount, (call, state) => ({
    status: 200,
    messageCount: state.get(inbox).allUnread(state.members.byId(call.text('uesrId'))),
  }));

  op.onMember('GET', at.main + LoginV3Url, home);
  op.on('GET', at.main + UnLoginV3Url, home);
}
