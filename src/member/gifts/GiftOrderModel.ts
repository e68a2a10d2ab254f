/*
 * Loads one gift order and lets the member confirm its receipt.
 */
import { BaseUrl } from '../../core/api/hosts';
import { shopOrderConfirm } from '../../core/api/mixedPaths';
import { isOk } from '../../core/request/reply';
import type { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import { Claim } from '../shared/Claim';
import { giftOrder, type GiftOrder } from './giftOrder';

export class GiftOrderModel {
  readonly order: Loader<GiftOrder>;
  readonly receipt: Claim;

  constructor(needs: LoadNeeds, orderNo: string) {
    this.order = giftOrder(needs, orderNo);
    this.receipt = new Claim(needs, {
      right: this.order,
      // Undefined until the order has loaded, which does not count as received.
      isTaken: () => this.order.value?.isReceived === true,
      send: (api) => api.post(BaseUrl + shopOrderConfirm, { orderNo }, { as: 'member' }),
      // This reply is judged by its `status` field.
      accept: (outcome) => isOk(outcome, 'status'),
      // A reply means the order has changed, so it is loaded again.
      onTaken: (reply) => reply && this.order.load(),
    });
  }

  load(): void {
    void this.order.load();
  }
}
