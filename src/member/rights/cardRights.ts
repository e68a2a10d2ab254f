import { BaseUrl } from '../../core/api/hosts';
import { NewRightsUrl } from '../../core/api/mainPaths';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import { asFlag, asRecords, asText } from '../../core/util/read';

type RightTip = { tip: string; isLink: boolean };
export type RightItem = { title: string; desc: RightTip[] };

export const readRights = (value: unknown): RightItem[] =>
  asRecords(value).map(({ title, desc }) => ({
    title: asText(title),
    desc: asRecords(desc).map(({ tip, isLink }) => ({ tip: asText(tip), isLink: asFlag(isLink) })),
  }));

/** What the two paid cards give, for everybody to read. */
export const paidCardRights = (needs: LoadNeeds) =>
  new Loader(needs, {
    ask: (api) => api.get(BaseUrl + NewRightsUrl),
    read: ({ elite, aman }) => ({ elite: readRights(elite), aman: readRights(aman) }),
  });
