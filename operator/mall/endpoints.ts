import type { Operator } from '../operator';
import { cartEndpoints } from './cartEndpoints';
import { detailEndpoints } from './detailEndpoints';
import { homeEndpoints } from './homeEndpoints';
import { listEndpoints } from './listEndpoints';
import { mobileSite } from './mobileSite';
import { shareEndpoints } from './shareEndpoints';

export function mallEndpoints(op: Operator): void {
  homeEndpoints(op);
  listEndpoints(op);
  detailEndpoints(op);
  cartEndpoints(op);
  shareEndpoints(op);
  mobileSite(op);
}
