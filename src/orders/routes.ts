import type { NoParams } from '../core/navigation/routeParams';
import type { ScreenTable } from '../core/navigation/routeTable';
import type { Id } from '../core/util/read';
import { ActivityOrderDetailScreen } from './activity/ActivityOrderDetailScreen';
import { ActivityOrderListScreen } from './activity/ActivityOrderListScreen';
import type { AddressBookParams } from './address/AddressBook';
import { AddressBookScreen } from './address/AddressBookScreen';
import type { AddressFormParams } from './address/AddressForm';
import { AddressFormScreen } from './address/AddressFormScreen';
import { CouponWalletScreen } from './coupons/CouponWalletScreen';
import { ShopOrderDetailScreen } from './detail/ShopOrderDetailScreen';
import { BargainListScreen } from './found/BargainListScreen';
import { FoundOrderScreen } from './found/FoundOrderScreen';
import { GroupBuyListScreen } from './found/GroupBuyListScreen';
import { AddressOrderListScreen } from './hub/AddressOrderListScreen';
import { OrderHubScreen } from './hub/OrderHubScreen';
import { ShopOrderListScreen } from './list/ShopOrderListScreen';
import { LogisticsScreen } from './logistics/LogisticsScreen';
import type { RedeemPicture } from './redeem/redeemCodes';
import { RedeemCodeScreen } from './redeem/RedeemCodeScreen';
import { RefundScreen } from './refund/RefundScreen';

declare module '../core/navigation/routeParams' {
  interface RouteParams {
    addressAdmin: AddressBookParams;
    addAddress: AddressFormParams;
    /** `indexType` 1: opened by the purchase of a tour voucher. */
    cardVoucher: { indexType?: number };
    refund: NoParams;
    /** `index`: the tab that is open first. */
    ShopOrderListPage: { index?: number };
    /** `orderState` as the mall's order list numbers it; `isNew` asks the newer of two detail calls. */
    shopOrderDetail: { orderSn: Id; orderState?: number; orderType?: number; isNew?: boolean };
    /** `data`: the record of the order. */
    logisticsDetail: { data?: Record<string, unknown> };
    redeemCodePage: { codeDatas: string[]; images?: RedeemPicture };
    /** `orderType` 3: flash sales, 4: half-price sales. */
    ActivityOrderListPage: { orderType?: number };
    order: NoParams;
    addressOrderList: NoParams;
    PartnerOrderListPage: NoParams;
    BargainOrderListPage: NoParams;
    /** An order from a group buy or a bargain. */
    PartnerOrderDetail: { ordersn: Id };
    ActivityOrderDetail: { orderSn: Id; isNew?: boolean };
  }
}

export const ordersRoutes = {
  addressAdmin: () => AddressBookScreen,
  addAddress: () => AddressFormScreen,
  cardVoucher: () => CouponWalletScreen,
  refund: () => RefundScreen,
  ShopOrderListPage: () => ShopOrderListScreen,
  shopOrderDetail: () => ShopOrderDetailScreen,
  logisticsDetail: () => LogisticsScreen,
  redeemCodePage: () => RedeemCodeScreen,
  ActivityOrderListPage: () => ActivityOrderListScreen,
  order: () => OrderHubScreen,
  addressOrderList: () => AddressOrderListScreen,
  PartnerOrderListPage: () => GroupBuyListScreen,
  BargainOrderListPage: () => BargainListScreen,
  PartnerOrderDetail: () => FoundOrderScreen,
  ActivityOrderDetail: () => ActivityOrderDetailScreen,
} satisfies ScreenTable;
