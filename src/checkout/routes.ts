import type { NoParams } from '../core/navigation/routeParams';
import type { ScreenTable } from '../core/navigation/routeTable';
import type { Id } from '../core/util/read';
import type { DeliveryAddress } from '../orders/shared/deliveryAddress';
import { BargainProgressScreen } from './bargain/BargainProgressScreen';
import { HelpListScreen } from './bargain/HelpListScreen';
import { GroupProgressScreen } from './group/GroupProgressScreen';
import { PayStatusScreen } from './payStatus/PayStatusScreen';
import { ExchangeScreen } from './points/ExchangeScreen';
import { PointsGoodsScreen } from './points/PointsGoodsScreen';
import { PointsMallScreen } from './points/PointsMallScreen';
import { PointsOrderListScreen } from './points/PointsOrderListScreen';
import { PointsOrderScreen } from './points/PointsOrderScreen';
import { BargainSettleScreen, FlashSettleScreen, GroupSettleScreen } from './sale/saleSettleScreens';
import { SettleScreen } from './settle/SettleScreen';
import { UnpaidOrderScreen } from './unpaid/UnpaidOrderScreen';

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
    /** `type` 1 began the group, 2 joined it. */
    InitiateGroup: { ordersn: Id; type?: Id };
    /** `id` is the bargain that the member began. */
    BargainDetailPage: { id: Id; address?: Partial<DeliveryAddress> };
    /** `type` 1 names a whole sale by its `id`, 2 one bargain. */
    BargainRecodeList: { id: Id; type: number };
    /** Pays an order that was made earlier. */
    ShopOrderConfirm: { orderNo: Id };
    integralMall: NoParams;
    integralMallDetail: { goodId: Id };
    /** `limt` is how many the member may still have; `reduceCoin` hears what was spent. */
    integralMallOrderConfirm: { goodId: Id; inventory?: number; limt?: number; reduceCoin?: (coins: number) => void };
    integralMallOrderDetail: { orderId: Id; isFromOrderConfirm?: boolean };
    integralMallOrderList: NoParams;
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
  InitiateGroup: () => GroupProgressScreen,
  BargainDetailPage: () => BargainProgressScreen,
  BargainRecodeList: () => HelpListScreen,
  ShopOrderConfirm: () => UnpaidOrderScreen,
  integralMall: () => PointsMallScreen,
  integralMallDetail: () => PointsGoodsScreen,
  integralMallOrderConfirm: () => ExchangeScreen,
  integralMallOrderDetail: () => PointsOrderScreen,
  integralMallOrderList: () => PointsOrderListScreen,
  payStatusCallback: () => PayStatusScreen,
} satisfies ScreenTable;
