/*
 * Turns a proved phone number into a logged-in member, by registration, by quick login or by tying
 * a WeChat account to it. The handlers check the inviter first, then use up the SMS code, then
 * find or add the member and answer with what login returns. QuiloBindMobile and QuiloCodeRegister
 * are two steps of one path, joined by the provedNumbers set.
 */
import {
  CheckIsUserUrl,
  GetButlerInfoUrl,
  NormalRegister,
  PicOnRegUrl,
  RegisterUrl,
  WxBindPhoneUrl,
} from '../../src/core/api/mainPaths';
import { QuiloCodeRegister } from '../../src/core/api/mainRootPaths';
import { QuiloBindMobile } from '../../src/core/api/shopPaths';
import { isPhoneAvailable } from '../../src/core/util/validation';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Member } from '../people/member';
import { demo } from '../people/seeds';
import type { Operator } from '../operator';
import { bindWeChat, checkPassword, findInviter, login, provedNumbers, proveNumber } from './logins';

/**
 * The seeds must contain this member: the non-null assertion hides a missing one until parentId is
 * read.
 */
const defaultSteward = (state: State) => state.members.byMobile(demo.inviter.mobile)!;

/**
 * An empty sign falls back to the default steward, while an unknown one throws before anything is
 * added.
 */
function addMember(state: State, mobile: string, sign: string, password = ''): Member {
  const inviter = findInviter(state, sign) ?? defaultSteward(state);
  return state.members.add({ mobile, password, parentId: inviter.id });
}

export function registerEndpoints(op: Operator): void {
  op.on('GET', at.main + PicOnRegUrl, () =>
    ok({
      guessPic: '/pictures/banner/gift.svg?text=新人见面礼|注册即领&size=750x348',
      memberPic: '/pictures/banner/card.svg?text=欢迎回来|会员好礼等您领取&size=750x348',
    }),
  );

  op.on('GET', at.main + CheckIsUserUrl, (call, state) => ok({ exists: state.members.byMobile(call.segments[0] ?? '') ? 1 : 0 }));

  op.on('POST', at.main + GetButlerInfoUrl, (call, state) => {
    const sign = call.text('sign');
    const byPhone = call.number('type') === 1;
    if (byPhone && !isPhoneAvailable(sign)) throw new Refusal('请输入正确的手机号码');
    // With type 1 the sign is a member's own phone number and the steward is that member's parent;
    // otherwise the sign names the steward directly. An unknown phone number gives no parentId and
    // ends at the default steward, but an unknown invitation code is refused.
    const parentId = byPhone ? state.members.byMobile(sign)?.parentId : findInviter(state, sign)?.id;
    const steward = state.members.byId(parentId ?? 0) ?? defaultSteward(state);
    return ok({ data: { avatar: steward.avatar, name: steward.nickName, companyId: String(steward.id) } });
  });

  op.on('POST', at.main + RegisterUrl, (call, state) => {
    const sign = call.text('codeNumber');
    // Only an empty text reaches this refusal, since findInviter throws its own for a code that
    // names nobody.
    if (!findInviter(state, sign)) throw new Refusal('请输入邀请码');
    const password = checkPassword(call.text('password'));
    if (state.members.byMobile(call.text('mobile'))) throw new Refusal('该手机号已注册，请直接登录');
    const member = addMember(state, proveNumber(call, state, 'code'), sign, password);
    const { token, ql_mid } = login(state, member);
    return ok({ id: member.id, token, ql_mid });
  });

  op.on('POST', at.main + NormalRegister, (call, state) => {
    const sign = call.text('codeNumber');
    // Called only for its refusal, so that a wrong invitation code is reported before the SMS code
    // is used. A number already registered just logs in, and its inviter stays as it was.
    findInviter(state, sign);
    const mobile = proveNumber(call, state, 'code');
    const member = state.members.byMobile(mobile) ?? addMember(state, mobile, sign);
    return ok({ id: member.id, ...login(state, member) });
  });

  op.on('POST', at.main + WxBindPhoneUrl, (call, state) => {
    const sign = call.text('codeNumber');
    findInviter(state, sign);
    const mobile = proveNumber(call, state, 'verifyCode');
    const member = state.members.byMobile(mobile) ?? addMember(state, mobile, sign);
    // Does nothing when mapId is empty or '0', so the login then goes through without a WeChat
    // account.
    bindWeChat(call, state, member);
    return ok({ id: member.id, ...login(state, member) });
  });

  op.on('POST', at.shop + QuiloBindMobile, (call, state) => {
    const mobile = proveNumber(call, state, 'verifyCode');
    const member = state.members.byMobile(mobile);
    if (!member) {
      // The SMS code is used up by now, so the number is remembered for QuiloCodeRegister. The
      // WeChat key is left waiting for that second step too.
      state.get(provedNumbers).add(mobile);
      return ok({ data: { status: 1 } });
    }
    bindWeChat(call, state, member);
    return ok({ data: { status: 0, id: member.id, ...login(state, member) } });
  });

  op.on('POST', at.mainRoot + QuiloCodeRegister, (call, state) => {
    const mobile = call.text('mobile');
    const sign = call.text('codeNumber');
    findInviter(state, sign);
    // Set.delete tells whether the number was there, so one call both checks and spends the proof.
    // The inviter is checked earlier, which lets a member correct a wrong code without proving the
    // number again.
    if (!state.get(provedNumbers).delete(mobile)) throw new Refusal('请重新验证手机号');
    const member = addMember(state, mobile, sign);
    bindWeChat(call, state, member);
    return ok({ data: { id: member.id, ...login(state, member) } });
  });
}
