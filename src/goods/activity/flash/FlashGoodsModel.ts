import { Deadline } from '../../../components/time/Deadline';
import { ShopBaseUrl } from '../../../core/api/hosts';
import { FlashSaleGoodsInfoURL } from '../../../core/api/shopPaths';
import type { ScreenContext } from '../../../core/screen/screenContext';
import { makeModel } from '../../../core/util/makeModel';
import { asNumber, asRecord, asText, type Json } from '../../../core/util/read';
import { fromWire, type DeliveryAddress } from '../../../orders/shared/deliveryAddress';
import { DeliveryPlace } from '../../shared/DeliveryPlace';
import { DetailLoader } from '../../shared/detailFrame/DetailLoader';
import { readGoodsDetail, type GoodsDetail } from '../../shared/goodsRecord';
import { fetchSignStatic } from '../../shared/signStatic';
import type { SaleParams } from '../saleParams';
import { saleShare } from '../../share/saleShare';
import { SaleSheet } from '../SaleSheet';

export type FlashOffer = {
  goods: GoodsDetail;
  price: string;
  listPrice: string;
  ending: Deadline;
  /** Where the mall would send it. */
  address: DeliveryAddress;
};

/** Flash sales and half-price sales are the same page under two names. */
const priceNames = { flash: '秒杀价', half: '活动价' };

function readOffer(reply: Json): FlashOffer {
  const sale = asRecord(reply.FlashGoodsInfo);
  return {
    goods: readGoodsDetail(reply.productInfo),
    price: asText(sale.goodVipPrice),
    listPrice: asText(sale.goodPrice),
    ending: new Deadline(asNumber(sale.endTime) - asNumber(sale.nowTime)),
    address: fromWire(reply.areaInfo),
  };
}

export class FlashGoodsModel {
  readonly id: string;
  readonly page: DetailLoader<FlashOffer>;
  readonly place: DeliveryPlace;
  readonly sheet: SaleSheet;
  readonly share;
  readonly priceName: string;

  constructor(
    private readonly needs: ScreenContext,
    private readonly params: SaleParams,
    private readonly kind: keyof typeof priceNames,
  ) {
    makeModel(this);
    const { id, skuId, activityId } = params;
    const { api, appStore } = needs;
    this.id = id;
    this.priceName = priceNames[kind];
    this.place = new DeliveryPlace(needs, { isMissing: () => this.page.isAsked, onLogin: () => void this.page.load(false) });
    this.sheet = new SaleSheet(needs);
    this.page = new DetailLoader(needs, {
      id: () => id,
      ask: () => api.post(ShopBaseUrl + FlashSaleGoodsInfoURL, { goodsId: id, skuId, activityId, uid: appStore.id || 0 }),
      read: (reply) => {
        const offer = readOffer(reply);
        this.place.propose(offer.address);
        return offer;
      },
      nameOf: ({ goods }) => goods.goodName,
    });
    this.share = saleShare(needs, () => ({
      id,
      skuId,
      name: this.page.value?.goods.goodName ?? '',
      price: this.page.value?.price ?? '',
      page: `RushBuyDetail/RushBuyDetail?reCode=${appStore.reCode}&activityId=${activityId}&uid=${appStore.id}&goodsId=${id}`,
    }));
  }

  start(): void {
    if (this.kind === 'flash') fetchSignStatic(this.needs);
    void this.page.load();
  }

  get isMember(): boolean {
    return this.needs.appStore.isMember;
  }

  buy(): void {
    const offer = this.page.value;
    const { life, requireLogin } = this.needs;
    if (!offer || !requireLogin({ delay: 500 })) return;
    if (this.place.isAwaited) return void this.page.load().then(() => life.inFront() && this.buy());
    if (!this.place.require()) return;
    const { goods, price, listPrice } = offer;
    const { id, skuId, activityId } = this.params;
    this.sheet.show(goods, {
      action: this.kind,
      goodsId: id,
      skuId,
      activityId,
      priceName: this.priceName,
      price,
      wasName: goods.priceName,
      was: listPrice,
      address: this.place.address,
    });
  }
}
