/*
 * Asks the mall for one sku and turns the answer into a typed record. `askSku` only sends the
 * question and hands back an `Outcome`; the caller checks that and gives the reply's data to
 * `readSku`. There the nested parts are opened first, and then each field goes through the reader
 * of its type. The record is a snapshot, apart from the flash sale's `ending`, which is worked out
 * against the clock at the time of reading.
 */
import { Deadline } from '../../components/time/Deadline';
import { GetProductSkuDatailUrl } from '../../core/api/shopPaths';
import { ShopBaseUrl } from '../../core/api/hosts';
import type { Outcome } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asFlag, asNumber, asRecord, asText } from '../../core/util/read';
import { addressCode, fromWire, type DeliveryAddress } from '../../orders/shared/deliveryAddress';

/** Where the flash sale of a sku stands, as `actType` says it. */
export const FlashState = { announced: 1, running: 2 } as const;

export type SkuDetail = {
  /** The member's default address. */
  address: DeliveryAddress;
  /** Absent: the mall did not say whether it can be sold. */
  isSale?: { saleState: number; saleDetail: string };
  inventory: number;
  img: string;
  vipPrice: string;
  nowPrice: string;
  /** What was chosen, in words. */
  skuSale: string;
  actInfo: {
    isSeckillAct: boolean;
    actType: number;
    actPrice: string;
    actStartTimeStr: string;
    /**
     * Made from the seconds left when the record is read: an `actEndTime` 90 seconds ahead of the
     * phone's clock gives 90. `Date.now()` counts milliseconds, hence the division by 1000.
     */
    ending: Deadline;
  };
  productId: string;
  productSkuId: string;
  categoryArr: { first: string; second: string };
  /**
   * Falls back to -1, so that a missing channel is not taken for channel 0.
   */
  channelId: number;
  topCategoryName: string;
};

export function readSku(value: unknown): SkuDetail {
  const data = asRecord(value);
  const sale = asRecord(data.isSale);
  const act = asRecord(data.actInfo);
  const categories = asRecord(data.categoryArr);
  return {
    address: fromWire(data.address),
    isSale: data.isSale ? { saleState: asNumber(sale.saleState), saleDetail: asText(sale.saleDetail) } : undefined,
    inventory: asNumber(data.inventory),
    img: asText(data.img),
    vipPrice: asText(data.vipPrice),
    nowPrice: asText(data.nowPrice),
    skuSale: asText(data.skuSale),
    actInfo: {
      isSeckillAct: asFlag(act.isSeckillAct),
      actType: asNumber(act.actType),
      actPrice: asText(act.actPrice),
      actStartTimeStr: asText(act.actStartTimeStr),
      ending: new Deadline(asNumber(act.actEndTime) - Date.now() / 1000),
    },
    productId: asText(data.productId),
    productSkuId: asText(data.productSkuId),
    categoryArr: { first: asText(categories.first), second: asText(categories.second) },
    channelId: asNumber(data.channelId, -1),
    topCategoryName: asText(data.topCategoryName),
  };
}

/** Price and stock of one sku, for the place that it would be sent to. */
export function askSku(
  { api, appStore }: Pick<ScreenContext, 'api' | 'appStore'>,
  skuId: string,
  address: DeliveryAddress | undefined,
): Promise<Outcome> {
  // An empty `skuId` is sent as 0. Check the outcome with `isOk` before its data goes to
  // `readSku`.
  return api.post(ShopBaseUrl + GetProductSkuDatailUrl, {
    addressCode: addressCode(address),
    uid: appStore.id,
    product_sku_id: skuId || 0,
  });
}
