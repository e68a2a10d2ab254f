import { BaseUrl } from '../../core/api/hosts';
import { MemberLevelUrl, NewRightsUrl } from '../../core/api/mainPaths';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import { asFlag, asNumber, asRecord, asRecords, asText } from '../../core/util/read';

export type RightTip = { tip: string; isLink: boolean };
export type RightItem = { title: string; desc: RightTip[] };

export const readRights = (value: unknown): RightItem[] =>
  asRecords(value).map(({ title, desc }) => ({
    title: asText(title),
    desc: asRecords(desc).map(({ tip, isLink }) => ({ tip: asText(tip), isLink: asFlag(isLink) })),
  }));

/** The member's level, and the card that goes with it. */
export const cardLevel = (needs: LoadNeeds) =>
  new Loader(needs, {
    ask: (api) => api.get(BaseUrl + MemberLevelUrl),
    read: (reply) => ({
      cardImg: asText(reply.cardImg),
      cardType: asNumber(reply.cardType),
      currentMoney: asText(reply.totalPrice),
      currentOrder: asNumber(reply.totalOrder),
      levelText: asText(reply.levelText),
      money: asNumber(reply.money),
      rights: asRecord(reply.rights),
    }),
    member: true,
  });

/** What the two paid cards give, for everybody to read. */
export const paidCardRights = (needs: LoadNeeds) =>
  new Loader(needs, {
    ask: (api) => api.get(BaseUrl + NewRightsUrl),
    read: ({ elite, aman }) => ({ elite: readRights(elite), aman: readRights(aman) }),
  });
