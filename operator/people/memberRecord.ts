/*
 * Answers a member's request for their own record. The route takes the member from the call and
 * passes it with the state to `memberRecord`, which copies, renames and derives the fields, and
 * `ok` wraps the result. Nothing is stored here, so each reply shows the member as they are at
 * that moment.
 */
import { QuiloUserInfo } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import { ok } from '../kernel/replies';
import type { Operator } from '../operator';
import type { State } from '../kernel/state';
import { bannersOf } from './banners';
import { levelName } from './levels';
import type { Member } from './member';

/** The member's own record: readers take some fields from the top and others from `data`. */
export function memberRecord(member: Member, state: State) {
  // A part of the region that was not chosen is undefined and ends up below as an empty name.
  const { region, identity } = member;
  const contact = {
    nickName: member.nickName,
    typeId: member.typeId,
    name: member.name,
    mobile: member.mobile,
  };
  // The fields are listed one by one, so `token`, `password`, `wechatId` and `joinedAt` stay out,
  // and a new field of `Member` appears only once it is added here.
  return {
    ...contact,
    reCode: member.reCode,
    data: {
      ...contact,
      id: member.id,
      ql_mid: member.ql_mid,
      reCode: member.reCode,
      parentId: member.parentId,
      rank: member.rank,
      isCard: member.isCard,
      hasCard: member.isCard > 0,
      levelText: levelName(member.rank),
      avatar: member.avatar,
      ico: member.coins,
      balance: member.balance,
      coupon: member.coupons,
      isIdentifyCheck: identity.checked ? 1 : 0,
      identifyNum: identity.attempts,
      trueName2: identity.trueName,
      cardId2: identity.cardId,
      sex: member.sex,
      cardNo: member.cardNo,
      email: member.email,
      certifiType: member.certifiType,
      address: member.address,
      country: '中国',
      province: region.province?.name ?? '',
      city: region.city?.name ?? '',
      district: region.area?.name ?? '',
      adListNew: bannersOf(member, state),
    },
  };
}

export function memberRecordEndpoints(op: Operator): void {
  op.onMember('GET', at.shop + QuiloUserInfo, (call, state) => ok(memberRecord(call.member, state)));
}
