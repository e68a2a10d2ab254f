import { LunvikShopBaseUrl } from '../api/hosts';
import { QuiloUserInfo } from '../api/shopPaths';
import type { Api } from '../request/api';
import type { Outcome } from '../request/reply';
import type { Id } from '../util/read';

type Member = { readonly id: Id; readonly token: string };

/**
 * The member's own record. An answer that arrives after a logout or another login belongs to nobody
 * any more and is dropped.
 */
export async function readUserInfo(api: Api, member: Member): Promise<Outcome | undefined> {
  const { id, token } = member;
  const outcome = await api.get(LunvikShopBaseUrl + QuiloUserInfo, {}, { as: 'member' });
  return member.id === id && member.token === token ? outcome : undefined;
}
