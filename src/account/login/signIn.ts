import { isOk, messageOf, type Outcome } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { loginFrom, type LoginRecord } from '../../core/session/session';
import { asNumber, asRecord, asText, type Json } from '../../core/util/read';

type Id = string | number;

/** Each server writes the login it grants in its own place. */
const replies = {
  weChat: (reply: Json) => withParent(reply, loginFrom(reply, 'mid')),
  phone: ({ data }: Json) => {
    const { nickname, headimgurl } = asRecord(data);
    const login = withParent(asRecord(data), loginFrom(data, 'mid'));
    return login && { ...login, nickName: asText(nickname), avatar: asText(headimgurl) };
  },
  member: (reply: Json) => loginFrom(reply, 'id'),
  memberData: ({ data }: Json) => loginFrom(data, 'id'),
};

function withParent({ parentId }: Json, login: LoginRecord | undefined): LoginRecord | undefined {
  return login && { ...login, parentId: (parentId ?? undefined) as Id | undefined };
}

/** Nothing when the server refused, and when its yes does not say who is logged in. */
export function readLogin(outcome: Outcome, kind: keyof typeof replies): LoginRecord | undefined {
  return isOk(outcome) ? replies[kind](outcome.reply) : undefined;
}

/** Why there is no login, in words for the user. An unanswered request has been reported already. */
export function refusalOf(outcome: Outcome): string {
  return isOk(outcome) ? '登录失败，请稍后再试' : messageOf(outcome);
}

export function lacksInviter({ parentId }: LoginRecord): boolean {
  return asNumber(parentId, -1) === 0;
}

/** A member without an inviter is asked for one before the login screens close. */
export function askForInviter(navigator: ScreenContext['navigator'], { qlMid }: LoginRecord): void {
  navigator.push('invitationCodeLoginPage', { ql_mid: qlMid }, 'rightNoSwipe');
}
