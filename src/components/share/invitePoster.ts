import { BaseUrl } from '../../core/api/hosts';
import { memberInvitedShareUrl } from '../../core/api/mainPaths';
import type { Api } from '../../core/request/api';
import { isOk, refusalOf } from '../../core/request/reply';
import { asRecord, asWebAddress } from '../../core/util/read';
import { ShareRefusal } from './PageShare';

/** The member's invitation, for pages whose own poster did not come. */
export async function invitePoster(api: Api): Promise<string | undefined> {
  const outcome = await api.get(BaseUrl + memberInvitedShareUrl, {}, { as: 'member' });
  if (!isOk(outcome)) throw new ShareRefusal(refusalOf(outcome));
  return asWebAddress(asRecord(outcome.reply.data).posterUrl);
}
