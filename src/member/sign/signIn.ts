import { BaseUrl } from '../../core/api/hosts';
import { SignInfoUrl } from '../../core/api/mainPaths';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import { asFlag, asList, asNumber, asRecord, asRecords, type Json } from '../../core/util/read';

/** `sign` of a day in the month. */
export const daySign = { missed: 0, signed: 1 } as const;

function readSignIn(reply: Json) {
  const data = asRecord(reply.data);
  const sign = asRecord(data.sign);
  return {
    /** Coins of each day of the row; 0 is still ahead, less than 0 was missed. */
    days: Array.from({ length: 7 }, (_, index) => asNumber(asList(data.day)[index], -1)),
    isSigned: asFlag(data.isSign),
    /** Days in a row. */
    streak: asNumber(sign.day),
    tomorrow: asNumber(sign.score),
    month: new Map(asRecords(data.month).map((day) => [asNumber(day.day), asNumber(day.sign, NaN)])),
  };
}

export type SignIn = ReturnType<typeof readSignIn>;

export const signIn = (needs: LoadNeeds) =>
  new Loader(needs, { ask: (api) => api.post(BaseUrl + SignInfoUrl), read: readSignIn, member: true });
