import { BaseUrl } from '../../core/api/hosts';
import { CardRequestInfoUrl } from '../../core/api/mainPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import { asText } from '../../core/util/read';

/** Since when the bank has an application of this member. A refusal says that it has none. */
export const applied = (needs: LoadNeeds) =>
  new Loader(needs, {
    ask: (api) => api.get(BaseUrl + CardRequestInfoUrl),
    member: true,
    accept: ({ kind }) => kind === 'reply',
    read: (reply) => {
      const outcome = { kind: 'reply' as const, reply };
      return isOk(outcome) ? { date: asText(reply.appyDate), refusal: '' } : { date: '', refusal: messageOf(outcome) };
    },
  });
