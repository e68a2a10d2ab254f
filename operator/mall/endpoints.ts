import type { Operator } from '../operator';
import { activityListEndpoints } from './activityListEndpoints';
import { cartEndpoints } from './cartEndpoints';
import { channelEndpoints } from './channelEndpoints';
import { detailEndpoints } from './detailEndpoints';
import { homeEndpoints } from './homeEndpoints';
import { listEndpoints } from './listEndpoints';
import { mobileSite } from './mobileSite';
import { promotionEndpoints } from './promotionEndpoints';
import { shareEndpoints } from './shareEndpoints';

export function mallEndpoints(op: Operator): void {
  homeEndpoints(op);
  listEndpoints(op);
  detailEndpoints(op);
  cartEndpoints(op);
  shareEndpoints(op);
  channelEndpoints(op);
  activityListEndpoints(op);
  promotionEndpoints(op);
  mobileSite(op);
}
