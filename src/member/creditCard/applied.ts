/*
 * Builds the loader for the date of a member's card application; `accept` goes to the loader as
 * the caller gave it, or undefined.
 */
import { BaseUrl } from '../../core/api/hosts';
import { CardRequestInfoUrl } from '../../core/api/mainPaths';
import type { Outcome } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import { asText } from '../../core/util/read';

/** Since when the bank has an application of this member. */
export const applied = (needs: LoadNeeds, accept?: (outcome: Outcome) => boolean) =>
  new Loader(needs, {
    ask: (api) => api.get(BaseUrl + CardRequestInfoUrl),
    member: true,
    accept,
    // The reply's key is spelled `appyDate`; callers see `date`.
    read: ({ appyDate }) => ({ date: asText(appyDate) }),
  });
