import type { Outcome } from '../../core/request/reply';
import { asNumber, asRecord, asText } from '../../core/util/read';

/** The booking servers may want a new login where the others are content with the old one. */
export const wantsLogin = ({ reply }: Outcome): boolean => asNumber(reply?.code) === 32_009_001;

/** The member, as the booking servers know them. */
export function readGuest(member: unknown) {
  const { truename, mobile, cardType } = asRecord(member);
  return { name: asText(truename), mobile: asText(mobile), holdsCard: asNumber(cardType) > 0 };
}
