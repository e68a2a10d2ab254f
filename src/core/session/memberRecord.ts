import { BaseUrl, LunvikShopBaseUrl } from '../api/hosts';
import { GetPercenalInfo } from '../api/mainPaths';
import { QuiloUserInfo } from '../api/shopPaths';
import { Loader } from '../screen/Loader';
import type { LoadNeeds, MemberOption } from '../screen/Source';
import { genders } from '../util/genders';
import { asId, asNumber, asRecord, asRecords, asText, type Json } from '../util/read';

/** A jump record with its picture. */
export type Advertisement = Json & { url: string };

/** Figures stay as the server sent them. */
export function readMember(reply: Json) {
  const data = asRecord(reply.data);
  const text = (field: string) => asText(reply[field]) || asText(data[field]);
  return {
    avatar: text('avatar'),
    nickName: text('nickName'),
    name: asText(data.name),
    mobile: asText(data.mobile),
    /** Whom to ask for on a booking; the servers name them beside the member's own `data`. */
    contact: { name: text('name'), mobile: text('mobile') },
    /** The member's own invitation code. */
    reCode: asId(reply.reCode),
    qlMid: text('ql_mid'),
    /** 0 for a member without a card. */
    typeId: asNumber(reply.typeId),
    /** The level; above 0 for a paying member. */
    rank: asNumber(data.rank),
    levelText: text('levelText'),
    holdsCard: Number(data.isCard) > 0,
    isVerified: asNumber(data.isIdentifyCheck) === 1,
    sex: Math.max(genders.indexOf(text('sex') as '男'), 0),
    address: text('address'),
    balance: text('balance'),
    ico: text('ico'),
    coupon: text('coupon'),
    advertisements: asRecords(data.adListNew)
      .map((record): Advertisement => ({ ...record, url: asText(record.url) }))
      .filter(({ url }) => url),
  };
}

export type MemberRecord = ReturnType<typeof readMember>;

/** The member's own record, for share cards, prices and forms. Unless told otherwise, it leaves a visitor in peace. */
export function memberRecord(needs: LoadNeeds, member: MemberOption = 'quiet'): Loader<MemberRecord> {
  const read = (reply: Json) => {
    needs.appStore.noteRecord(reply);
    return readMember(reply);
  };
  return new Loader(needs, { ask: (api) => api.get(LunvikShopBaseUrl + QuiloUserInfo), read, member, renews: true });
}

/** Above 0 for who holds a card. */
export function memberType(needs: LoadNeeds): Loader<number> {
  return new Loader(needs, {
    ask: (api) => api.post(BaseUrl + GetPercenalInfo),
    read: ({ typeId }) => asNumber(typeId),
    member: 'quiet',
    renews: true,
  });
}
