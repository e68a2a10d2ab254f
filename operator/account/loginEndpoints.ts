import { CodeLoginUrl, FindPassword, ChangePwd, GetContryListUrl, LoginUrl } from '../../src/core/api/mainPaths';
import { GetRecodeInfo } from '../../src/core/api/mixedPaths';
import { BindMember, QuiloLogin, QuiloSendMsg, QuiloWxGetAuth } from '../../src/core/api/shopPaths';
import { isPhoneAvailable } from '../../src/core/util/validation';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { ok, Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Member } from '../people/member';
import { demo, smsCode } from '../people/seeds';
import type { Operator } from '../operator';
import { countries } from './countries';
import { bindWeChat, checkPassword, findInviter, login, proveNumber, waiting } from './logins';

const withPassword = 1;
const recovery = 3;

function enterByPhone(call: Call, state: State): Member {
  const type = call.number('type');
  if (type === withPassword) return enterByPassword(call, state);
  const mobile = proveNumber(call, state, 'vcode');
  const known = state.members.byMobile(mobile);
  if (type === recovery && !known) throw new Refusal('该手机号尚未注册，请先注册');
  const member = known ?? state.members.add({ mobile });
  if (call.text('password')) member.password = checkPassword(call.text('password'));
  bindWeChat(call, state, member);
  return member;
}

function enterByPassword(call: Call, state: State): Member {
  const member = state.members.byMobile(call.text('mobile'));
  if (!member || !member.password || member.password !== call.text('password')) throw new Refusal('账号或密码错误，请重新输入');
  return member;
}

/** WeChat accounts of the stand-in: the first has a phone from the start, others once they bound one. */
function memberOfWeChat(state: State, wechatId: string): Member | undefined {
  const bound = state.members.all().find((member) => member.wechatId === wechatId);
  return bound ?? (wechatId === 'wechat-bound' ? state.members.byMobile(demo.cardHolder.mobile) : undefined);
}

function savePassword(call: Call, member: Member | undefined): object {
  if (!member) throw new Refusal('该手机号尚未注册，请先注册');
  member.password = checkPassword(call.text('password'));
  return ok({ msg: '密码修改成功' });
}

export function loginEndpoints(op: Operator): void {
  op.on('POST', at.shop + QuiloSendMsg, (call, state) => {
    const mobile = call.text('mobile').replace(/\s/g, '');
    if (!isPhoneAvailable(mobile)) throw new Refusal('手机号格式不正确，请重新输入');
    state.smsCodes.set(mobile, smsCode);
    return ok({ msg: '验证码已发送', data: { pwdStatus: state.members.byMobile(mobile)?.password ? 1 : 0 } });
  });

  op.on('POST', at.shop + QuiloLogin, (call, state) => {
    const member = enterByPhone(call, state);
    const { id: mid, parentId, nickName: nickname, avatar: headimgurl } = member;
    return ok({ data: { mid, parentId, nickname, headimgurl, ...login(state, member) } });
  });

  op.on('GET', at.shop + QuiloWxGetAuth, (call, state) => {
    const [wechatId = ''] = call.segments;
    if (!wechatId) throw new Refusal('微信授权失败，请重试');
    const member = memberOfWeChat(state, wechatId);
    if (member) return ok({ status: 1, mid: member.id, parentId: member.parentId, ...login(state, member) });
    const mapId = String(state.get(waiting).size + 1);
    state.get(waiting).set(mapId, wechatId);
    return ok({ status: 0, mapId, openId: wechatId });
  });

  op.on('POST', at.main + LoginUrl, (call, state) => {
    const member = enterByPassword(call, state);
    return ok({ id: member.id, ...login(state, member) });
  });

  op.on('POST', at.main + CodeLoginUrl, (call, state) => {
    const mobile = proveNumber(call, state, 'code');
    const member = state.members.byMobile(mobile) ?? state.members.add({ mobile });
    return ok({ id: member.id, ...login(state, member) });
  });

  op.on('POST', at.main + FindPassword, (call, state) =>
    savePassword(call, state.members.byMobile(proveNumber(call, state, 'code'))),
  );
  op.onMember('POST', at.main + ChangePwd, (call, state) => {
    if (call.text('mobile') !== call.member.mobile) throw new Refusal('请输入本账号的手机号');
    proveNumber(call, state, 'code');
    return savePassword(call, call.member);
  });

  op.on('GET', at.shop + GetRecodeInfo, (call, state) => {
    const inviter = findInviter(state, call.text('param'));
    if (!inviter) throw new Refusal('请输入邀请码');
    return ok({ data: { nickName: inviter.nickName, headimgurl: inviter.avatar, ql_mid: inviter.ql_mid } });
  });
  op.on('GET', at.shop + BindMember, (call, state) => {
    const byShopId = (id: string) => state.members.all().find((member) => String(member.ql_mid) === id);
    const member = byShopId(call.text('ql_mid'));
    const inviter = byShopId(call.text('parent_id'));
    if (!member || !inviter) throw new Refusal('会员不存在');
    if (member === inviter) throw new Refusal('不能绑定自己');
    if (member.parentId && member.parentId !== inviter.id) throw new Refusal('您已绑定过推荐人');
    member.parentId = inviter.id;
    return ok({ data: { parentId: inviter.id } });
  });

  op.on('POST', at.main + GetContryListUrl, (call) => {
    const keyword = call.text('keyword').trim();
    const data = countries.filter((row) => row.country_name.includes(keyword) || row.country_code.includes(keyword));
    return { status: 200, data };
  });
}
