import { asNumber, asRecord, asText } from '../../core/util/read';

/** The member, as the booking servers know them. */
export function readGuest(member: unknown) {
  const { truename, mobile, cardType } = asRecord(member);
  return { name: asText(truename), mobile: asText(mobile), holdsCard: asNumber(cardType) > 0 };
}
