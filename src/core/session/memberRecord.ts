import { LunvikShopBaseUrl } from '../api/hosts';
import { QuiloUserInfo } from '../api/shopPaths';
import { Loader } from '../screen/Loader';
import type { LoadNeeds } from '../screen/Source';
import { asId, asNumber, asRecord, asText, type Json } from '../util/read';

const readMember = (reply: Json) => ({
  name: asText(reply.name),
  mobile: asText(reply.mobile),
  nickName: asText(reply.nickName),
  /** The member's own invitation code. */
  reCode: asId(reply.reCode),
  /** 0 for a member without a card. */
  typeId: asNumber(reply.typeId),
  /** The level; above 0 for a paying member. */
  rank: asNumber(asRecord(reply.data).rank),
});

export type MemberRecord = ReturnType<typeof readMember>;

/** The member's own record, for share cards, prices and forms. A visitor has none, and is not asked to log in. */
export function memberRecord(needs: LoadNeeds): Loader<MemberRecord> {
  return new Loader(needs, {
    ask: (api) => api.get(LunvikShopBaseUrl + QuiloUserInfo),
    read: readMember,
    member: 'quiet',
  });
}
