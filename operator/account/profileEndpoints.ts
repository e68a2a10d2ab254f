/*
 * Lets a member change personal details, phone number and inviter, and serves a short list of
 * goods. Plain fields are written straight to call.member. The phone number and the inviter go
 * through proveNumber first, which uses up the SMS code and leaves an undo on the call that puts
 * it back.
 */
import { changeParent, ChangePhoneNumberUrl, SaveCardTypes } from '../../src/core/api/mainPaths';
import { MemberAddress, MemberBonusCertifiId, MemberEdit, MemberEmail, PersonalCollect } from '../../src/core/api/shopPaths';
import { genders } from '../../src/core/util/genders';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { ok, Refusal } from '../kernel/replies';
import { slice } from '../kernel/state';
import { catalogue } from '../mall/catalogue';
import { goodRow } from '../mall/rows';
import type { Member } from '../people/member';
import type { Operator } from '../operator';
import { proveNumber } from './logins';

/** Members who have used their one change of inviter. */
const changedInviter = slice(() => new Set<number>());

/**
 * The length check comes before the first write, so a refused edit changes nothing. A key missing
 * from the body keeps its old value, while an empty text that was sent overwrites it. A province
 * wins over address: A, B and C are stored as ABC.
 */
function edit(call: Call<Member>): void {
  const { member, body } = call;
  const { province, city, district } = (body.adress ?? {}) as Partial<Record<string, string>>;
  if (call.text('nickName').length > 40) throw new Refusal('昵称过长，请重新输入');
  if ('nickName' in body) member.nickName = call.text('nickName');
  if ('name' in body) member.name = call.text('name');
  if ('sex' in body) member.sex = genders[call.number('sex')] ?? '保密';
  if ('address' in body) member.address = call.text('address');
  if (province) member.address = [province, city, district].join('');
}

export function profileEndpoints(op: Operator): void {
  // Picks shelf positions 4, 27, 50 and so on, eight at most, so an unchanged shelf gives the same
  // choice.
  op.on('POST', at.shop + PersonalCollect, (_call, state) =>
    ok({
      data: state
        .get(catalogue)
        .onShelf()
        .filter((_, index) => index % 23 === 4)
        .slice(0, 8)
        .map(goodRow),
    }),
  );

  op.onMember('POST', at.shop + MemberEdit, (call) => {
    edit(call);
    return ok();
  });
  // Pairs the member's field with the key it is sent under; they differ for cardNo, which arrives
  // as cardId.
  const fields = {
    [MemberAddress]: ['address', 'address'],
    [MemberBonusCertifiId]: ['cardNo', 'cardId'],
    [MemberEmail]: ['email', 'email'],
  } as const;
  for (const [path, [field, sent]] of Object.entries(fields)) {
    op.onMember('POST', at.shop + path, (call) => {
      call.member[field] = call.text(sent);
      return ok();
    });
  }
  op.onMember('POST', at.main + SaveCardTypes, (call) => {
    const type = call.number('certifiType');
    if (type < 1 || type > 7) throw new Refusal('证件类型不存在');
    call.member.certifiType = type;
    return ok();
  });

  op.onMember('POST', at.main + ChangePhoneNumberUrl, (call, state) => {
    const mobile = proveNumber(call, state, 'code');
    // Needs the number as proveNumber returns it, with its blanks removed.
    if (state.members.byMobile(mobile)) throw new Refusal('该手机号已被使用，请换一个手机号');
    call.member.mobile = mobile;
    return ok({ msg: '修改成功' });
  });

  op.onMember('POST', at.main + changeParent, (call, state) => {
    proveNumber(call, state, 'code');
    const inviter = state.members.byReCode(call.text('reCode'));
    if (!inviter || inviter === call.member) throw new Refusal('邀请码不存在，请核对后重试');
    const changed = state.get(changedInviter);
    if (changed.has(call.member.id)) throw new Refusal('您已更换过上级');
    // Recorded after the last refusal, so a wrong invitation code does not cost the member their
    // one change.
    changed.add(call.member.id);
    call.member.parentId = inviter.id;
    return ok();
  });
}
