import {
  ChatRoomListUrl,
  GroupChatListUrl,
  HelperChatRoomListUrl,
  MemberListUrl,
  MemberSessionListUrl,
  SendHelperMessageUrl,
  SendMessageUrl,
} from '../../../src/core/api/mainPaths';
import { at } from '../../kernel/addresses';
import type { Call } from '../../kernel/call';
import { ok, Refusal } from '../../kernel/replies';
import type { State } from '../../kernel/state';
import type { Member } from '../../people/member';
import type { Operator } from '../../operator';
import { findPerson, invitedBy, invitedByThem, type Person } from '../../wallet/team';
import { helperTalk, tellHelper, type HelperMessage } from './helper';
import { talks, type Said } from './Talks';

const own = ({ nickName, avatar }: Member) => ({ showName: nickName, litPic: avatar });

/** The rows after an offset, at the end of the address: `…/15/5`. */
const after = <T>(rows: T[], call: Call) => {
  const [offset = 0, count = 5] = call.segments.slice(-2).map(Number);
  return rows.slice(offset, offset + count);
};

const row = (said: Said, reader: Member, state: State) => {
  const writer = findPerson(state, said.from);
  return { content: said.text, type: said.from === reader.id ? 0 : 1, showName: writer?.name, litPic: writer?.avatar };
};

const minutes = (state: State, time?: number) => (time ? state.clock.format(time).slice(5, 16) : '');

/** The digits that lists hide stay searchable. */
const wholeNumber = (person: Person, state: State) =>
  state.members.byId(person.id)?.mobile ?? person.mobile.replace('****', String(person.id).slice(-4));

function team(call: Call<Member>, state: State) {
  const { id } = call.member;
  const [relation, keyword = '0'] = call.segments;
  const direct = relation === '2' ? [] : invitedBy(state, id);
  const indirect = relation === '1' ? [] : invitedByThem(state, id);
  return [...direct, ...indirect]
    .map((person) => ({ person, srcMobile: wholeNumber(person, state) }))
    .filter(({ srcMobile }) => keyword === '0' || srcMobile.includes(keyword))
    .map(({ person, srcMobile }) => ({
      mid: person.id,
      showName: person.name,
      litPic: person.avatar,
      tips: direct.includes(person) ? '直推' : '间推',
      mobile: person.mobile,
      srcMobile,
      lastChatTime: minutes(state, state.get(talks).between(id, person.id)[0]?.time),
      unReadNum: state.get(talks).unread(id, person.id),
    }));
}

function sessions(call: Call<Member>, state: State) {
  const { id } = call.member;
  return state
    .get(talks)
    .sessions(id)
    .map(({ peer, group, last }) => {
      const person = peer === undefined ? undefined : findPerson(state, peer);
      return {
        mid: peer ?? 0,
        showName: person?.name ?? '',
        litPic: person?.avatar ?? '',
        lastChatTime: minutes(state, last.time),
        content: last.text,
        unReadNum: peer === undefined ? 0 : state.get(talks).unread(id, peer),
        acceptMidGuid: group ?? '',
      };
    });
}

const helperRow = ({ fromMember, text, card, second }: HelperMessage, member: Member, state: State) => ({
  sendId: fromMember ? member.id : 0,
  leaveName: fromMember ? '用户' : '小助手',
  userNickName: fromMember ? member.nickName : 'Mirel小助手',
  userPic: fromMember ? member.avatar : '',
  messageType: card ? 1 : 0,
  titel: card?.title ?? '',
  content: { text: text ?? null, img: card?.picture ?? null },
  time: state.clock.format(second * 1000),
  ...(card ? { action: card.jump ?? { redirectType: 23, id: card.id } } : {}),
});

/** The assistant is asked without a login; the member is named in the request. */
function asker(id: string, state: State): Member {
  const member = state.members.byId(id);
  if (!member) throw new Refusal('请先登录');
  return member;
}

export function chatEndpoints(op: Operator): void {
  op.onMember('GET', at.main + ChatRoomListUrl, (call, state) => {
    const peer = Number(call.segments[0]);
    if (!findPerson(state, peer)) throw new Refusal('对方不存在');
    const all = state.get(talks).between(call.member.id, peer);
    state.get(talks).see(call.member.id, peer);
    return ok({ data: { list: after(all, call).map((said) => row(said, call.member, state)), ...own(call.member) } });
  });

  op.onMember('GET', at.main + GroupChatListUrl, (call, state) => {
    const all = state.get(talks).ofGroup(call.segments[0] ?? '', call.member.id);
    const { to } = all[0]!;
    return ok({
      data: {
        list: after(all, call).map((said) => row(said, call.member, state)),
        acceptMIds: to,
        acceptNames: to.map((id) => findPerson(state, id)?.name ?? ''),
        ...own(call.member),
      },
    });
  });

  op.onMember('POST', at.main + SendMessageUrl, (call, state) => {
    const { acceptMIds } = call.body;
    const to = Array.isArray(acceptMIds) ? acceptMIds.map(Number) : [];
    state.get(talks).send(call.member, to, String(call.body.content ?? ''), call.number('sendType') === 1);
    return ok();
  });

  op.onMember('GET', at.main + MemberSessionListUrl, (call, state) => ok({ data: call.pageOfPath(sessions(call, state)) }));
  op.onMember('GET', at.main + MemberListUrl, (call, state) => ok({ data: call.pageOfPath(team(call, state)) }));

  op.on('GET', at.main + HelperChatRoomListUrl, (call, state) => {
    const member = asker(call.text('mid'), state);
    const newest = [...helperTalk(state, member)].reverse().map((message) => helperRow(message, member, state));
    const before = call.text('time');
    const older = before ? newest.filter(({ time }) => time < before) : newest;
    return ok({ data: { list: older.slice(0, call.number('pageSize', 5)), ...own(member) } });
  });
  op.on('POST', at.main + SendHelperMessageUrl, (call, state) => {
    tellHelper(state, asker(call.text('mid'), state), String(call.body.content ?? ''));
    return ok();
  });
}
