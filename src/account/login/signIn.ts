import { isOk, messageOf, type Outcome } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { loginFrom, type LoginRecord } from '../../core/session/Session';
import { asNumber, asRecord, asText, type Id, type Json } from '../../core/util/read';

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
  /** A new account has no coins to tell of. */
  newcomer: (reply: Json) => {
    const login = loginFrom(reply, 'id');
    return login && { ...login, coin: undefined };
  },
};

function withParent({ parentId }: Json, login: LoginRecord | undefined): LoginRecord | undefined {
  return login && { ...login, parentId: (parentId ?? undefined) as Id | undefined };
}

type Manner = {
  /** Where the record stands in the reply. */
  kind: keyof typeof replies;
  say: (text: string) => void;
  /** In place of the server's one message. */
  reason?: (outcome: Outcome) => string;
  /** True when the server wants more before it grants a login; this then goes on to ask for it. */
  detour?: (reply: Json) => boolean;
};

const failed = '登录失败，请稍后再试';

/**
 * Ends a login: the member is logged in, or reads why not. The screen then leaves in its own way. An
 * answer that comes after another login changes nothing.
 */
export async function signIn(
  { session }: Pick<ScreenContext, 'session'>,
  answer: Promise<Outcome>,
  { kind, say, reason = messageOf, detour }: Manner,
): Promise<LoginRecord | undefined> {
  const outcome = await session.unlessChanged(answer);
  if (!outcome || (isOk(outcome) && detour?.(outcome.reply))) return undefined;
  const login = isOk(outcome) ? replies[kind](outcome.reply) : undefined;
  if (login) session.finishLogin(login);
  // A yes that does not say who is logged in is no login.
  else say((!isOk(outcome) && reason(outcome)) || failed);
  return login;
}

/** The registration servers may give one reason in `message` and another in `msg`. */
export function bothReasons({ reply }: Outcome): string {
  const reasons = [asText(reply?.message), asText(reply?.msg)];
  return [...new Set(reasons.filter(Boolean))].join('\n');
}

export function lacksInviter({ parentId }: LoginRecord): boolean {
  return asNumber(parentId, -1) === 0;
}

/** A member without an inviter is asked for one before the login screens close. */
export function askForInviter(navigator: ScreenContext['navigator'], { qlMid }: LoginRecord): void {
  navigator.push('invitationCodeLoginPage', { ql_mid: qlMid }, 'rightNoSwipe');
}
