import { isOk, type Outcome } from '../../core/request/reply';
import { asText } from '../../core/util/read';
import { refusalOf } from '../login/signIn';

/** The registration servers may give one reason in `message` and another in `msg`. */
export function reasonsOf(outcome: Outcome): string {
  if (isOk(outcome)) return refusalOf(outcome);
  const reasons = [asText(outcome.reply?.message), asText(outcome.reply?.msg)];
  return [...new Set(reasons.filter(Boolean))].join('\n');
}
