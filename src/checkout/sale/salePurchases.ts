import { ShopBaseUrl } from '../../core/api/hosts';
import {
  BargainShopBalance,
  CreateBargainShopOrderURL,
  CreateFlashSaleShopOrderURL,
  CreatePartnerShopOrderUrl,
  FalshSaleShopBalance,
  PartnerShopBalance,
} from '../../core/api/shopPaths';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asRecord, asRecords, asText } from '../../core/util/read';
import { askBargains, askGroupBuys } from '../../orders/shared/askJointOrders';
import type { Purchase } from '../settle/Purchase';
import { flashCashier, jointCashier, saleLine } from './saleCashiers';
import { readSalePreview } from './salePreview';

type Needs = Pick<ScreenContext, 'api' | 'appStore' | 'navigator'>;

const common = { readPreview: readSalePreview, lineOf: saleLine };
/** Sent as text in all sales. */
const orderFrom = '9';

type GroupParams = {
  goodId: string;
  skuId: string;
  productNum: number;
  isTeamLeader: boolean;
  teamId: string;
  foundId: string;
};

/** Begins a group, or joins the one of `foundId`. */
export function groupPurchase({ api, appStore, navigator }: Needs, params: GroupParams): Purchase {
  const { goodId, skuId, productNum, isTeamLeader, teamId, foundId } = params;
  const type = isTeamLeader ? 1 : 2;
  const found_id = foundId || 0;
  return {
    ...common,
    previewUrl: ShopBaseUrl + PartnerShopBalance,
    previewBody: ({ addressId }) => ({
      team_id: teamId,
      goods_id: goodId,
      sku_id: skuId,
      uid: appStore.id,
      goods_num: productNum,
      area_id: addressId || 0,
      type,
      found_id,
    }),
    createUrl: ShopBaseUrl + CreatePartnerShopOrderUrl,
    createBody: ({ addressId }) => ({
      team_id: teamId,
      goods_id: goodId,
      type,
      sku_id: skuId,
      area_id: addressId || undefined,
      goods_num: productNum,
      channel: 4,
      orderFrom,
      uid: appStore.id,
      found_id,
    }),
    variant: skuId,
    details: `${teamId} ${found_id}`,
    cashier: jointCashier(
      { api, navigator },
      {
        kind: 'group',
        readOrderSn: ({ data }) => asText(asRecord(data).order_sn),
        list: () => askGroupBuys(api, { uid: appStore.id }),
        numbers: ({ list }) => asRecords(list).map(({ ordersn }) => asText(ordersn)),
      },
    ),
    onLaunched: (ordersn) => navigator.push('InitiateGroup', { type, ordersn }),
  };
}

type BargainParams = { bargainId: string; foundId: string; productNum: number };

/** Buys at the price that a bargain has reached. */
export function bargainPurchase({ api, appStore, navigator }: Needs, params: BargainParams): Purchase {
  const { bargainId, foundId, productNum } = params;
  const bargain = { bargain_id: bargainId, found_id: foundId };
  return {
    ...common,
    previewUrl: ShopBaseUrl + BargainShopBalance,
    previewBody: ({ addressId }) => ({
      ...bargain,
      uid: appStore.id,
      goods_num: productNum,
      area_id: addressId || undefined,
    }),
    createUrl: ShopBaseUrl + CreateBargainShopOrderURL,
    createBody: ({ addressId }) => ({
      ...bargain,
      orderFrom,
      area_id: addressId || 0,
      goods_num: productNum,
      channel: 4,
      uid: appStore.id,
    }),
    details: foundId,
    cashier: jointCashier(
      { api, navigator },
      {
        kind: 'bargain',
        readOrderSn: ({ data }) => asText(asRecord(data).ordersn),
        list: () => askBargains(api, { uid: appStore.id }),
        numbers: ({ data }) =>
          asRecords(data)
            .map(({ ordersn }) => asText(ordersn))
            .filter((number) => number !== ''),
      },
    ),
    onLaunched: (orderSn) => navigator.push('payStatusCallback', { openType: 6, orderSn }),
  };
}

const flashSale = 4;

/** `shopType` 4 is a flash sale, 7 a half-price sale. */
type FlashParams = { shopType: number; goodsId: string; skuId: string; activityId: string; productNum: number };

export function flashPurchase({ api, appStore, navigator }: Needs, params: FlashParams): Purchase {
  const { goodsId, skuId, activityId, productNum } = params;
  const openType = params.shopType || 7;
  return {
    ...common,
    previewUrl: ShopBaseUrl + FalshSaleShopBalance,
    previewBody: ({ addressId }) => ({
      skuId,
      activityId,
      goodsId,
      uid: appStore.id,
      goodsNum: productNum,
      areaId: addressId || undefined,
    }),
    createUrl: ShopBaseUrl + CreateFlashSaleShopOrderURL,
    createBody: ({ addressId }) => ({
      orderFrom,
      goodsId,
      skuId,
      activityId,
      areaId: addressId || undefined,
      goodsNum: productNum,
      version: 4,
      uid: appStore.id,
    }),
    variant: skuId,
    details: activityId,
    cashier: flashCashier({ api, navigator }, () => appStore.id, openType === flashSale ? 3 : 4),
    onLaunched: (orderSn) => navigator.push('payStatusCallback', { openType, orderSn }),
  };
}
