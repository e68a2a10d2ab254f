import { ShopBaseUrl } from '../../core/api/hosts';
import { CartBalance, CreateCartShopOrderUrl, CreateShopOrderUrl, ShopBalance } from '../../core/api/shopPaths';
import type { ScreenContext } from '../../core/screen/screenContext';
import { ChannelId } from '../../mall/shared/channelId';
import { addressIds, areaId } from '../../orders/shared/deliveryAddress';
import { goodsLine, mallCashier } from '../shared/mallCashier';
import type { Purchase } from './Purchase';
import { readPreview } from './settlePreview';

/** How the settle page was entered. */
export const SettleEntryType = { oneSku: 1, cart: 2 } as const;

export type MallPurchaseParams = {
  type: number;
  goodId: string;
  skuId: string;
  productNum: number;
  channelId: number;
  cartId: string;
};

/** Buying one sku, or the chosen lines of the cart. The servers tell the two apart by the path. */
export function mallPurchase(
  { api, appStore, navigator }: Pick<ScreenContext, 'api' | 'appStore' | 'navigator'>,
  { type, goodId, skuId, productNum, channelId, cartId }: MallPurchaseParams,
): Purchase {
  const isCart = type === SettleEntryType.cart;
  const previewBody: Purchase['previewBody'] = (address) =>
    isCart
      ? { cartId, uid: appStore.id, addressIds: addressIds(address), addressType: '0', areaId: areaId(address) }
      : {
          product_id: goodId,
          product_sku_id: skuId,
          uid: appStore.id,
          product_num: productNum,
          addressIds: addressIds(address),
          addressType: channelId === ChannelId.jd ? 1 : 0,
          areaId: areaId(address),
        };

  return {
    previewUrl: ShopBaseUrl + (isCart ? CartBalance : ShopBalance),
    previewBody,
    readPreview,
    createUrl: ShopBaseUrl + (isCart ? CreateCartShopOrderUrl : CreateShopOrderUrl),
    createBody: (address, cid) => ({ ...previewBody(address), cid, type: 1, version: 4, orderFrom: 9 }),
    cashier: mallCashier({ api, navigator }),
    lineOf: goodsLine,
    needsAddressFirst: true,
    onLaunched: (orderSn) => navigator.push('payStatusCallback', { openType: 1, orderSn }),
  };
}
