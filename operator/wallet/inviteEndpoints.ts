/*
 * Registers the routes around invitations: share material that carries a register link, pages of
 * invited people, and the lookup or change of the member whose code somebody came by. The share
 * material is built from the caller's own reCode, while lists and counts are computed from the
 * team queries on each request. Only the change of steward writes state. It sets parentId, the
 * field by which invitedBy finds members, so the new steward's next list already has the caller in
 * it. Handlers refuse by throwing, which leaves the rest of the handler undone.
 */
import {
  bonusV3ShareBounsUrl,
  bonusV3ShareBounsUrl2,
  ChangeStewardUrl,
  memberInvitedShareUrl,
  memberSharePoster,
  MyInvitationCodeUrl,
  MyInviteChildList,
} from '../../src/core/api/mainPaths';
import { GetRecodeInfo } from '../../src/core/api/mixedPaths';
import { memberGrcode, MyInviteList } from '../../src/core/api/shopPaths';
import { findInviter } from '../account/logins';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { ok, Refusal } from '../kernel/replies';
import type { Member } from '../people/member';
import type { Operator } from '../operator';
import { figuresOf } from './account';
import { findPerson, invitedBy, invitedByThem } from './team';

/**
 * Both lists cut their pages and work out totalPage with this one number, so the two always agree:
 * 41 people give Math.ceil(41 / 20) = 3 pages, nobody gives 0.
 */
const pageSize = 20;

const registerLink = ({ origin, member }: Call<Member>) => `${origin}/web/register?reCode=${member.reCode}`;
/**
 * Name and link are encoded as one text; otherwise an & in a nickname would end the picture's text
 * parameter early.
 */
const posterOf = (call: Call<Member>) =>
  `/pictures/invite/poster.svg?text=${encodeURIComponent(`${call.member.nickName}|${registerLink(call)}`)}`;

/** What an invitation looks like in WeChat. */
export const invitation = (call: Call<Member>, title: string) => ({
  posterUrl: posterOf(call),
  wxUrl: {
    imgUrl: '/pictures/banner/bag-1.svg?text=会员好物|一起省&size=500x400',
    title,
    directUrl: registerLink(call),
    body: '会员价购物、订酒店、去旅行',
    pages: '/page/oneself/pages/Transition/Transition',
  },
});

export function inviteEndpoints(op: Operator): void {
  // This reply lays its fields out flat, whereas the share routes below put theirs under data.
  op.onMember('POST', at.shop + memberGrcode, (call) => {
    const { member } = call;
    const link = registerLink(call);
    return ok({
      name: member.nickName,
      desc: '邀您一起享会员价，购物出行都省钱',
      avatar: member.avatar,
      reCode: member.reCode,
      wxQr: `/pictures/qrCode/member.svg?text=${encodeURIComponent(link)}`,
      bgImage: '/pictures/invite/ground.svg',
      bgColor: '#D93A12',
      shareImg: '/pictures/banner/bag-1.svg?text=会员好物|一起省&size=500x400',
      title: '邀您一起享会员价',
      url: link,
      pages: '/page/oneself/pages/Transition/Transition',
    });
  });

  op.onMember('GET', at.main + memberSharePoster, (call) => ok({ data: invitation(call, '邀您成为会员，订酒店立减50元') }));
  op.onMember('GET', at.main + memberInvitedShareUrl, (call) => ok({ data: invitation(call, '一起来享会员特权') }));
  op.onMember('GET', at.main + bonusV3ShareBounsUrl2, (call) => ok({ data: invitation(call, '一起分享赚佣金') }));
  op.onMember('GET', at.main + bonusV3ShareBounsUrl, ({ member, origin }, state) =>
    ok({
      data: {
        bgImgUrl: '/pictures/invite/ground.svg',
        trueName: member.nickName,
        money: figuresOf(state, member).earned,
        posterUrl: `/pictures/qrCode/earned.svg?text=${encodeURIComponent(`${origin}/web/register?reCode=${member.reCode}`)}`,
      },
    }),
  );

  op.onMember('GET', at.shop + MyInviteList, (call, state) => {
    const { member } = call;
    const direct = invitedBy(state, member.id);
    const indirect = invitedByThem(state, member.id);
    // Each group comes sorted by itself, but pages are cut from the merged list, so it has to be
    // sorted again as a whole. The depth label is attached before the merge, since a Person does
    // not tell it.
    const all = [
      ...direct.map((person) => ({ person, deep: '一度人脉' })),
      ...indirect.map((person) => ({ person, deep: '二度人脉' })),
    ].sort((a, b) => b.person.joinedAt - a.person.joinedAt);
    const list = call.page(all, pageSize).map(({ person, deep }) => ({
      mid: person.id,
      litpic: person.avatar,
      nickname: person.name,
      jointime: state.clock.minute(person.joinedAt),
      deep,
      member_name: person.level,
    }));
    return ok({
      data: {
        list,
        totalPage: Math.ceil(all.length / pageSize),
        member: { avatar: member.avatar, name: member.nickName },
        team: { total: all.length, oneLevel: direct.length, twoLevelB: indirect.length },
      },
    });
  });

  op.onMember('GET', at.main + MyInviteChildList, (call, state) => {
    // The first segment is the member's id, the second the page: '20001' and '2' give page 2 of
    // member 20001. The defaults stand in for absent segments only; text that is no number becomes
    // NaN.
    const [memberId = 0, page = 1] = call.segments.map(Number);
    const person = findPerson(state, memberId);
    // invitedBy merely filters and does not fail on an id that nobody has, so this check is what
    // tells an unknown member from one who has invited nobody.
    if (!person) throw new Refusal('会员不存在');
    const all = invitedBy(state, memberId);
    const list = call.page(all, pageSize, page).map(({ avatar, name, mobile, joinedAt }) => ({
      avatar,
      name,
      mobile,
      joinTime: state.clock.minute(joinedAt),
    }));
    return ok({ data: { list, totalPage: Math.ceil(all.length / pageSize), member: person, team: { total: all.length } } });
  });

  op.onMember('GET', at.main + MyInvitationCodeUrl, ({ member }, state) => {
    if (!member.reCode) throw new Refusal('暂无邀请码');
    const use = invitedBy(state, member.id).length;
    // The total is at least 10 and never below what is used: 3 used gives 10, 14 used gives 14.
    return ok({ codeNumber: member.reCode, total: Math.max(10, use), use });
  });

  op.on('GET', `${at.main}${GetRecodeInfo}/`, (call, state) => {
    const steward = findInviter(state, call.segments[0] ?? '');
    if (!steward) throw new Refusal('邀请码不存在，请核对后重试');
    const { nickName, avatar, reCode, ql_mid } = steward;
    return ok({ data: { nickName, headimgurl: avatar, codeNumber: reCode, ql_mid } });
  });

  op.onMember('POST', at.main + ChangeStewardUrl, (call, state) => {
    const { member } = call;
    const steward = state.members.byReCode(call.text('reCode'));
    if (!steward) throw new Refusal('邀请码不存在，请核对后重试');
    // Compares the objects themselves, so it relies on byReCode handing out the same object that
    // the call holds as its member.
    if (steward === member) throw new Refusal('不能绑定自己');
    if (steward.id === member.parentId) throw new Refusal('该管家已是您的专属管家');
    // Stands after all three refusals, so a refused call keeps the old steward. The assignment
    // moves the caller from the old steward's invitedBy list to the new one's.
    member.parentId = steward.id;
    return ok({ msg: '绑定成功' });
  });
}
