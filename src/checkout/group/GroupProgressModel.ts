/*
 * Follows a group buy from the order to its end. Loading the group first settles whether the order
 * is paid, through `readPayment`, and then asks for the team, so `isUnpaid` is up to date when the
 * group arrives. `start` registers the repeated look and loads the group and the offers; the other
 * methods lead on to the order, the payment or more group buys.
 */
import { miniProgramCard } from '../../components/share/miniProgramCard';
import { PageShare } from '../../components/share/PageShare';
import { ShareRecordKind } from '../../components/share/shareCodes';
import { ShopBaseUrl } from '../../core/api/hosts';
import { OrderTeamInfo } from '../../core/api/shopPaths';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { Latest } from '../../core/screen/ScreenLife';
import { makeModel } from '../../core/util/makeModel';
import type { SaleOffer } from '../../mall/shared/saleOffer';
import { moreGroupBuys } from '../sale/offers';
import { askOrder, readOrder } from '../shared/orderLookup';
import { GroupBuyStatus, readGroupProgress, type GroupProgress } from './groupProgress';

type Params = { ordersn: string; type: number };

/**
 * Where a group stands after its member's order. The page opens while the payment may still be going on, so
 * it looks again whenever the member comes back, and the order itself tells whether it is paid.
 */
export class GroupProgressModel {
  /** Surely not paid, which is not the same as not known to be. */
  isUnpaid = false;
  readonly group: Loader<GroupProgress>;
  readonly offers: Loader<SaleOffer[]>;
  readonly share: PageShare;
  private readonly latest: Latest;

  constructor(
    private readonly needs: ScreenContext,
    private readonly params: Params,
  ) {
    makeModel(this);
    const { appStore } = needs;
    this.latest = needs.life.latest();
    this.group = new Loader(needs, {
      ask: async (api) => {
        const { ordersn, type } = params;
        // First, so that a paid order is never shown without its group.
        await this.readPayment();
        return api.post(ShopBaseUrl + OrderTeamInfo, { uid: appStore.id, ordersn, type });
      },
      read: readGroupProgress,
      member: true,
    });
    this.offers = moreGroupBuys(needs);
    this.share = new PageShare(needs, {
      card: () => {
        // The `!` holds because the invite button is drawn from a loaded group; calling this
        // earlier would throw.
        const { foundId, shareTitle: title } = this.group.value!;
        return miniProgramCard({
          page: `GroupDetail/GroupDetail?reCode=${appStore.reCode}&uid=${appStore.id}&id=${foundId}`,
          title,
        });
      },
      record: () => ({ kind: ShareRecordKind.goods }),
    });
  }

  start(): void {
    const { life } = this.needs;
    life.onLook(this.lookAgain);
    this.load();
  }

  load(): void {
    void this.group.load();
    void this.offers.load();
  }

  goBack(): void {
    const { navigator } = this.needs;
    // Goes back to the goods page, past whatever lies between; if that fails, it closes just this
    // page.
    navigator.popToRouteId('PartnerGoodsDetail').catch(navigator.pop);
  }

  openOrder(): void {
    this.needs.navigator.push('PartnerOrderDetail', { ordersn: this.params.ordersn });
  }

  pay(): void {
    this.needs.navigator.push('ShopOrderConfirm', { orderNo: this.params.ordersn });
  }

  openGroupBuys(): void {
    const { navigator } = this.needs;
    // The fallback when returning to an open list page fails. Trying the return first avoids
    // stacking a second copy of the list.
    const open = () => navigator.push('FightGroupAndBargainPage', { type: '拼团', status: 2 });
    navigator.popToRouteId('FightGroupAndBargainPage').catch(open);
  }

  openOffer({ target }: SaleOffer): void {
    this.needs.navigator.push('PartnerGoodsDetail', target);
  }

  private lookAgain(): void {
    const { succeeded, failed } = GroupBuyStatus;
    // Undefined before the first answer, so the check below also repeats a load that failed.
    // Groups that succeeded or failed have reached their end and are not asked for again.
    const status = this.group.value?.status;
    if (status !== succeeded && status !== failed) void this.group.load();
  }

  private async readPayment(): Promise<void> {
    const { api, purchases } = this.needs;
    const { ordersn } = this.params;
    const outcome = await this.latest(askOrder(api, ordersn));
    const order = outcome && readOrder(outcome);
    // Without a readable order `isUnpaid` keeps its last value: a failed lookup must not turn into
    // a demand to pay.
    if (!order) return;
    // Noted before the group is asked for, as `ask` awaits this whole method.
    if (order.isPaid) await purchases.paid(ordersn);
    // Unpaid takes two denials. If the server says unpaid but `purchases` knows `ordersn` as paid,
    // the result is false, so a server that lags behind does not ask for the money twice. For a
    // paid order `wasPaid` is not consulted at all.
    this.isUnpaid = !order.isPaid && !(await purchases.wasPaid(ordersn));
  }
}
