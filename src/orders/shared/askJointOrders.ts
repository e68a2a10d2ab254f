/*
 * Asks the mall for the member's group buys or bargains, ten to a page, and returns the raw
 * outcome for the caller to read.
 */
import { ShopBaseUrl } from '../../core/api/hosts';
import type { Api } from '../../core/request/api';
import type { Outcome } from '../../core/request/reply';
import type { Id } from '../../core/util/read';

/**
 * Only `uid` is required: `{ uid }` alone asks for type 0, page 1.
 */
type Question = { uid: Id; type?: number; page?: number };

/** The member's group buys. `type` is the tab, 0 for all. */
export const askGroupBuys = (api: Api, { uid, type = 0, page = 1 }: Question): Promise<Outcome> =>
  api.post(`${ShopBaseUrl}hd/MyAssemble`, { fromType: 4, page, pageSize: 10, type, uid }, { as: 'member' });

/** The member's bargains. */
export const askBargains = (api: Api, { uid, type = 0, page = 1 }: Question): Promise<Outcome> =>
  api.post(`${ShopBaseUrl}hd/myBargainLists`, { fromType: '4', page, pageSize: 10, type, uid }, { as: 'member' });
