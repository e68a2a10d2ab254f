import { isPhoneAvailable } from '../../src/core/util/validation';
import type { Call } from '../kernel/call';
import { Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';
import type { Member } from '../people/member';

/** WeChat accounts that wait for a phone number, by the key the app sends back. */
export const waiting = slice(() => new Map<string, string>());

/** Numbers proved by a code, which still have to choose a steward. */
export const provedNumbers = slice(() => new Set<string>());

/** A code works once; who is refused for another reason may use it again. */
export function proveNumber(call: Call, state: State, field: string): string {
  const mobile = call.text('mobile').replace(/\s/g, '');
  const sent = state.smsCodes.get(mobile);
  if (!isPhoneAvailable(mobile)) throw new Refusal('手机号格式不正确，请重新输入');
  if (!sent) throw new Refusal('请先获取验证码');
  if (sent !== call.text(field)) throw new Refusal('验证码错误，请重新输入');
  state.smsCodes.delete(mobile);
  call.undo = () => void state.smsCodes.set(mobile, sent);
  return mobile;
}

export function checkPassword(password: string): string {
  if (password.length < 6 || password.length > 12) throw new Refusal('密码须为6至12位');
  return password;
}

/** The inviter that a code or a phone number names; an empty text names none. */
export function findInviter(state: State, sign: string): Member | undefined {
  if (!sign) return undefined;
  const inviter = state.members.byReCode(sign) ?? state.members.byMobile(sign);
  if (!inviter) throw new Refusal('邀请码不存在，请核对后重试');
  return inviter;
}

export function bindWeChat(call: Call, state: State, member: Member): void {
  const key = call.text('mapId');
  if (!key || key === '0') return;
  const wechatId = state.get(waiting).get(key);
  if (!wechatId) throw new Refusal('微信授权已失效，请重新登录');
  state.get(waiting).set(key, '');
  member.wechatId = wechatId;
}

/** What every login reply carries; each endpoint names the member's id in its own way. */
export function login(state: State, member: Member) {
  return { token: state.members.issueToken(member), integral: member.coins, ql_mid: member.ql_mid };
}
