import { asText, type Json } from '../util/read';

/** What became of a request. It always settles, once, and never rejects. */
export type Outcome =
  | { kind: 'reply'; reply: Json }
  /** The login had lapsed; the reply stands in for the server's. */
  | { kind: 'expired'; reply: Json }
  /** No answer, or one that makes no sense, such as the login page of a public network. */
  | { kind: 'none'; isGarbled?: boolean; reply?: undefined };

/** Most endpoints say 200 in `code`, some in `status`; `field` is for those that send both and mean the second. */
export function isOk(outcome: Outcome, field?: 'status'): outcome is { kind: 'reply'; reply: Json } {
  if (outcome.kind !== 'reply') return false;
  const { code, status } = outcome.reply;
  return Number(field === 'status' ? status : (code ?? status)) === 200;
}

/** The booking servers' own refusal, whose words for the user stand in `message`. */
const bookingRefusal = 32_009_001;

/** The server's words for the user, when there are any. */
export function messageOf(outcome: Outcome): string {
  if (outcome.kind === 'none') return outcome.isGarbled ? '服务器响应异常，请检查网络后重试' : '';
  const { code, msg, message, messages } = outcome.reply;
  return (Number(code) === bookingRefusal && asText(message)) || asText(msg) || asText(message) || asText(messages);
}

/** Why a page has nothing to show: the server's words, or none when the network failed. */
export function refusalOf(outcome: Outcome): string {
  return outcome.kind === 'none' ? '' : messageOf(outcome) || '加载失败，请稍后再试';
}

/**
 * One path segment from outside text: ordinary ids stay as they are. Dots alone would climb out of their
 * place, encoded once as well, so the server gets them encoded twice and finds nothing of that name.
 */
export function pathSegment(value: string | number): string {
  const text = String(value);
  return /^\.\.?$/.test(text) ? text.replaceAll('.', '%252E') : encodeURIComponent(text);
}
