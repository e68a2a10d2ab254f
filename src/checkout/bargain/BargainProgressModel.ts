/*
 * Holds the state of one bargain page: the bargain, further offers and the share card. `start`
 * loads both lists of data and has the bargain read again when the member looks at the page once
 * more. The route's `id` asks for the bargain, while paying uses the ids that came back in the
 * answer.
 */
import { miniProgramCard } from '../../components/share/miniProgramCard';
import { PageShare } from '../../components/share/PageShare';
import { ShareRecordKind } from '../../components/share/shareCodes';
import { ShopBaseUrl } from '../../core/api/hosts';
import { BargainDetailURL } from '../../core/api/shopPaths';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import type { DeliveryAddress } from '../../orders/shared/deliveryAddress';
import type { SaleOffer } from '../../mall/shared/saleOffer';
import { moreBargains } from '../sale/offers';
import { BargainStatus, readBargain, type BargainProgress } from './bargainProgress';

type Params = { id: string; address: DeliveryAddress | undefined };

/** A price that friends cut, until it is bought or its time is over. */
export class BargainProgressModel {
  readonly bargain: Loader<BargainProgress>;
  readonly offers: Loader<SaleOffer[]>;
  readonly share: PageShare;

  constructor(
    private readonly needs: ScreenContext,
    private readonly params: Params,
  ) {
    makeModel(this);
    const { appStore } = needs;
    this.bargain = new Loader(needs, {
      ask: (api) => api.post(ShopBaseUrl + BargainDetailURL, { found_id: params.id, uid: appStore.id }),
      read: readBargain,
      member: true,
    });
    this.offers = moreBargains(needs);
    this.share = new PageShare(needs, {
      // Built when asked for, not in the constructor, so it takes the title and member ids of that
      // moment. Until the bargain has loaded the title is empty.
      card: () => {
        const { reCode, id } = appStore;
        return miniProgramCard({
          page: `HelpDetails/HelpDetails?reCode=${reCode}&isFriend=true&found_id=${params.id}&uid=${id}`,
          title: this.bargain.value?.shareTitle ?? '',
          web: `?type=5&codeNumber=${reCode}`,
        });
      },
      record: () => ({ kind: ShareRecordKind.goods }),
    });
  }

  /**
   * Call once per screen: a second call would register `lookAgain` twice.
   */
  start(): void {
    const { life } = this.needs;
    life.onLook(this.lookAgain);
    this.load();
  }

  load(): void {
    void this.bargain.load();
    void this.offers.load();
  }

  pay(): void {
    // Before the first answer, or with either id empty, the tap does nothing, as the settle page
    // could not be told what to settle.
    const { bargainId, foundId } = this.bargain.value ?? {};
    if (!bargainId || !foundId) return;
    const { address } = this.params;
    // `address` is the one the page was opened with and may be undefined.
    this.needs.navigator.push('BargainSettleAccount', { bargainId, foundId, productNum: 1, address, type: 1 });
  }

  openHelps(): void {
    this.needs.navigator.push('BargainRecodeList', { id: this.params.id, type: 2 });
  }

  openBargains(): void {
    this.needs.navigator.push('FightGroupAndBargainPage', { type: '砍价', status: 1 });
  }

  openOffer({ target }: SaleOffer): void {
    this.needs.navigator.push('BargainGoodsDetail', target);
  }

  /** Friends may have cut meanwhile, or the goods may be paid. */
  private lookAgain(): void {
    // With nothing loaded yet the status is undefined, which is not over, so a first load that
    // failed is tried again. A finished bargain is left as it is.
    if (this.bargain.value?.status !== BargainStatus.over) void this.bargain.load();
  }
}
