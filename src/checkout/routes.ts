import type { ScreenTable } from '../core/navigation/routeTable';
import type { Id } from '../core/util/read';
import type { DeliveryAddress } from '../orders/shared/deliveryAddress';
import { PayStatusScreen } from './payStatus/PayStatusScreen';
import { BargainSettleScreen, FlashSettleScreen, GroupSettleScreen } from './sale/saleSettleScreens';
import { SettleScreen } from './settle/SettleScreen';

declare module '../core/navigation/routeParams' {
  interface RouteParams {
    /** `type` 1 buys one sku, 2 the chosen lines of the cart. */
    settleAccounts: {
      type: number;
      goodId?: Id;
      skuId?: Id;
      productNum?: number;
      channelId?: Id;
      address?: Partial<DeliveryAddress>;
      cartId?: string;
      shopType?: number;
    };
    /** Begins a group, or joins that of `foundId`. */
    PartnerSettleAccounts: SalePurchase & {
      goodId: Id;
      skuId: Id;
      isTeamLeader?: boolean;
      teamId?: Id;
      foundId?: Id;
      channelId?: Id;
    };
    BargainSettleAccount: SalePurchase & { bargainId: Id; foundId: Id };
    /** `shopType` 4 is a flash sale, 7 a half-price sale. */
    FlashSaleSettleAccount: SalePurchase & { shopType?: number; goodsId: Id; skuId: Id; activityId?: Id };
    /** `payStatus` is what the payment itself reported: 1 paid, 0 not. A hotel's order is paid again on its own page. */
    payStatusCallback: { orderSn: Id; openType?: number; payStatus?: number; isHotel?: boolean; cardType?: Id };
  }
}

type SalePurchase = { productNum?: number; address?: Partial<DeliveryAddress>; type?: number };

export const checkoutRoutes = {
  settleAccounts: () => SettleScreen,
  PartnerSettleAccounts: () => GroupSettleScreen,
  BargainSettleAccount: () => BargainSettleScreen,
  FlashSaleSettleAccount: () => FlashSettleScreen,
  payStatusCallback: () => PayStatusScreen,
} satisfies ScreenTable;
