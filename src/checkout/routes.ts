import type { ScreenTable } from '../core/navigation/routeTable';
import type { Id } from '../core/util/read';
import type { DeliveryAddress } from '../orders/shared/deliveryAddress';
import { PayStatusScreen } from './payStatus/PayStatusScreen';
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
    /** `payStatus` is what the payment itself reported: 1 paid, 0 not. A hotel's order is paid again on its own page. */
    payStatusCallback: { orderSn: Id; openType?: number; payStatus?: number; isHotel?: boolean; cardType?: Id };
  }
}

export const checkoutRoutes = {
  settleAccounts: () => SettleScreen,
  payStatusCallback: () => PayStatusScreen,
} satisfies ScreenTable;
