import { ShopBaseUrl } from '../../../core/api/hosts';
import { AssembleInfoURL } from '../../../core/api/shopPaths';
import type { ScreenContext } from '../../../core/screen/screenContext';
import { makeModel } from '../../../core/util/makeModel';
import type { DeliveryAddress } from '../../../orders/shared/deliveryAddress';
import { positionOf } from '../../shared/askGoods';
import { SaleModel, type SaleTerms } from '../SaleModel';
import type { SaleParams } from '../saleParams';
import { readGroupOffer, type GroupOffer } from './groupOffer';

/** A goods that is cheaper in a group: bought alone, in a new group, or in one of those that are open. */
export class GroupGoodsModel {
  readonly sale: SaleModel<GroupOffer>;

  constructor(
    private readonly needs: ScreenContext,
    private readonly params: SaleParams,
  ) {
    makeModel(this);
    const { api, appStore } = needs;
    this.sale = new SaleModel(needs, params, {
      ask: () =>
        api.get(ShopBaseUrl + AssembleInfoURL, { id: params.activityId, uid: appStore.id || 0, ...positionOf(appStore) }),
      read: readGroupOffer,
      price: ({ price }) => price,
    });
  }

  start(): void {
    void this.sale.start();
  }

  /** The time of a group has run out, perhaps of several at once. */
  onTeamEnd(): void {
    const { page } = this.sale;
    if (!page.busy) void page.load();
  }

  openTeams(): void {
    this.withAddress((address) => this.needs.navigator.push('NowGroup', { id: this.params.activityId, address }));
  }

  joinTeam(id: string): void {
    this.withAddress((address) => this.needs.navigator.push('GroupDetails', { id, address }));
  }

  buyAlone(): void {
    this.buy({ action: 'alone' });
  }

  startTeam(): void {
    this.buy({ action: 'group', price: this.sale.page.value?.price });
  }

  private withAddress(go: (address: DeliveryAddress | undefined) => void): void {
    const { place, whenKnown } = this.sale.sku;
    whenKnown(() => place.require() && go(place.address));
  }

  private buy(terms: SaleTerms): void {
    const offer = this.sale.page.value;
    if (offer) this.sale.buy({ isTeamLeader: true, wasName: offer.goods.priceName, was: offer.listPrice, ...terms });
  }
}
