import { miniProgramCard } from '../../../components/share/miniProgramCard';
import { PageShare } from '../../../components/share/PageShare';
import { ShareRecordKind } from '../../../components/share/shareCodes';
import { ShopBaseUrl } from '../../../core/api/hosts';
import { BargainGoodsInfoURL } from '../../../core/api/shopPaths';
import type { ScreenContext } from '../../../core/screen/screenContext';
import { makeModel } from '../../../core/util/makeModel';
import { asRecord, asRecords, asText, type Json } from '../../../core/util/read';
import { readGoodsDetail, type GoodsDetail } from '../../shared/goodsRecord';
import { readHelp, type HelpRecord } from '../../shared/helpRecord';
import { SaleModel } from '../SaleModel';
import type { SaleParams } from '../saleParams';

type BargainOffer = {
  goods: GoodsDetail;
  /** As the mini-program names the sale. */
  id: string;
  lowest: string;
  price: string;
  shareTitle: string;
  people: string;
  helps: HelpRecord[];
};

function readOffer({ data }: Json): BargainOffer {
  const { productInfo, count, assembleInfo, groupInfo } = asRecord(data);
  const bargain = asRecord(assembleInfo);
  return {
    goods: readGoodsDetail(productInfo),
    id: asText(bargain.id),
    lowest: asText(bargain.bargain_price),
    price: asText(bargain.origin_price),
    shareTitle: asText(bargain.share_title),
    people: asText(count, '0'),
    helps: asRecords(groupInfo).map(readHelp),
  };
}

/** A goods whose price friends can cut, or which is bought at once. */
export class BargainGoodsModel {
  readonly sale: SaleModel<BargainOffer>;

  constructor(
    private readonly needs: ScreenContext,
    private readonly params: SaleParams,
  ) {
    makeModel(this);
    const { api, appStore } = needs;
    const share = new PageShare(needs, {
      card: () => {
        const { reCode, id: uid } = appStore;
        const { id, shareTitle: title } = this.sale.page.value!;
        const page = `BargainDetails/BargainDetails?reCode=${reCode}&uid=${uid}&id=${id}`;
        return miniProgramCard({ page, title, web: `?type=5&id=${params.id}&codeNumber=${reCode}` });
      },
      record: () => ({ kind: ShareRecordKind.goods }),
    });
    this.sale = new SaleModel(needs, params, {
      ask: () => api.get(ShopBaseUrl + BargainGoodsInfoURL, { id: params.activityId, uid: appStore.id || 0 }),
      read: readOffer,
      share,
    });
  }

  start(): void {
    void this.sale.start();
  }

  buyAlone(): void {
    this.buy('alone');
  }

  startBargain(): void {
    this.buy('bargain');
  }

  openHelps(): void {
    this.needs.navigator.push('BargainRecodeList', { id: this.params.activityId, type: 1 });
  }

  private buy(action: 'alone' | 'bargain'): void {
    const offer = this.sale.page.value;
    if (!offer) return;
    const { goods, lowest, price: was } = offer;
    const price = action === 'bargain' ? lowest : goods.goodVipPrice;
    this.sale.buy({ action, price, wasName: goods.priceName, was, isTeamLeader: true });
  }
}
