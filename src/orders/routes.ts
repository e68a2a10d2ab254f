/*
 * Ties the order screens to the app's navigation. The same route names occur twice: in
 * `RouteParams`, which says what an opener must hand over, and in `ordersRoutes`, which says which
 * screen answers. A push such as the one in `openRedeemCodes` uses the name alone, so a new screen
 * needs an entry in both places, spelled alike.
 */
import type { NoParams } from '../core/navigation/routeParams';
import type { ScreenTable } from '../core/navigation/routeTable';
import type { Id, Json } from '../core/util/read';
import { ActivityOrderDetailScreen } from './activity/ActivityOrderDetailScreen';
import { ActivityOrderListScreen } from './activity/ActivityOrderListScreen';
import type { AddressBookParams } from './address/AddressBook';
import { AddressBookScreen } from './address/AddressBookScreen';
import type { AddressFormParams } from './address/AddressForm';
import { AddressFormScreen } from './address/AddressFormScreen';
import { CommentEditorScreen } from './comments/CommentEditorScreen';
import { CommentListScreen } from './comments/CommentListScreen';
import { CommentSuccessScreen } from './comments/CommentSuccessScreen';
import { CouponWalletScreen } from './coupons/CouponWalletScreen';
import { ShopOrderDetailScreen } from './detail/ShopOrderDetailScreen';
import { BargainListScreen } from './joint/BargainListScreen';
import { JointOrderScreen } from './joint/JointOrderScreen';
import { GroupBuyListScreen } from './joint/GroupBuyListScreen';
import { AllOrdersScreen } from './all/AllOrdersScreen';
import { OrderHubScreen } from './hub/OrderHubScreen';
import type { InvoiceInfo } from './invoice/invoiceInfo';
import { InvoiceListScreen } from './invoice/InvoiceListScreen';
import type { TakeInvoice } from './invoice/ReceiverModel';
import { ReceiverScreen } from './invoice/ReceiverScreen';
import { TitleEditorScreen } from './invoice/TitleEditorScreen';
import { CouponCodeScreen } from './lifeCoupons/CouponCodeScreen';
import { LifeCouponsScreen } from './lifeCoupons/LifeCouponsScreen';
import { ShopOrderListScreen } from './list/ShopOrderListScreen';
import { LogisticsScreen } from './logistics/LogisticsScreen';
import type { RedeemPicture } from './redeem/redeemCodes';
import { RedeemCodeScreen } from './redeem/RedeemCodeScreen';
import { RefundScreen } from './refund/RefundScreen';
import { InputTextScreen, type SaveText } from './textEntry/InputTextScreen';

/**
 * This adds to the interface of the navigation module and does not replace it. The types vanish
 * when the app is built, so nothing is checked while it runs; screens bring their params into
 * shape with readers such as `asRecord`.
 */
declare module '../core/navigation/routeParams' {
  // Interfaces of one name merge, so a route declared elsewhere with another type for its params
  // is a compile error. Route names must therefore be unique across the app.
  interface RouteParams {
    addressAdmin: AddressBookParams;
    addAddress: AddressFormParams;
    /** `indexType` 1: opened by the purchase of a tour voucher. */
    cardVoucher: { indexType?: number };
    /**
     * `NoParams` fits `RefundScreen`, which declares no params of its own.
     */
    refund: NoParams;
    /** `index`: the tab that is open first. */
    ShopOrderListPage: { index?: number };
    /** `orderState` as the mall's order list numbers it; `isNew` asks the newer of two detail calls. */
    shopOrderDetail: { orderSn: Id; orderState?: number; orderType?: number; isNew?: boolean };
    /** `data`: the record of the order. */
    logisticsDetail: { data?: Record<string, unknown> };
    /**
     * `codeDatas` is required, which is why `openRedeemCodes` tests it before it pushes. `images`
     * may be missing; the page then has codes without an explanation.
     */
    redeemCodePage: { codeDatas: string[]; images?: RedeemPicture };
    /** `orderType` 3: flash sales, 4: half-price sales. */
    ActivityOrderListPage: { orderType?: number };
    /**
     * The route names do not always tell the screen: `order` leads to the hub and
     * `addressOrderList` to the list of all orders. Look them up in the table below.
     */
    order: NoParams;
    addressOrderList: NoParams;
    PartnerOrderListPage: NoParams;
    BargainOrderListPage: NoParams;
    /** An order from a group buy or a bargain. */
    PartnerOrderDetail: { ordersn: Id };
    /**
     * Spelled `orderSn` here but `ordersn` for `PartnerOrderDetail`. The two keys are not
     * interchangeable, so take care when moving a call from one page to the other.
     */
    ActivityOrderDetail: { orderSn: Id; isNew?: boolean };
    /** `done` is called on the way out, unless the member only goes back. */
    InvoiceReceiverPage: { done?: TakeInvoice; isUseInvoice?: boolean; selectedInvoiceData?: object };
    /**
     * The callback gets the chosen invoice and its place in the list. Being a function, it can be
     * handed over only inside the running app, not written into a link.
     */
    InvoiceListPage: { didSelectedInvoice?: (invoice: Json, index: number) => unknown };
    /** Without `data` it makes a new title. */
    InvoiceEditPage: { data?: InvoiceInfo; fetchData?: () => unknown };
    /**
     * Only the title is required. The text goes back to the opener through `onSave`, not through a
     * result of the push.
     */
    InputTextPage: { title: string; defaultText?: string; placeholder?: string; detailText?: string; onSave?: SaveText };
    /**
     * All five are required, so an opener must know the goods, the variant and the record before
     * it pushes. Keep the spelling `recodeId`, as openers and the screen must agree on it.
     */
    CommentEditor: { image: string; recodeId: Id; productId: Id; skuId: Id; type: number };
    /** `id`: of the goods. */
    CommentListPage: { id: Id };
    CommentSuccessPage: NoParams;
    ReceiveCouponsPage: NoParams;
    CouponsDetailPage: { id: Id };
  }
}

/**
 * `satisfies` checks each entry against `ScreenTable` yet keeps the exact route names in the type;
 * an annotation could widen them. The arrows read the imported screen only when called, so modules
 * that import each other in a circle can finish loading first.
 */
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
  addressOrderList: () => AllOrdersScreen,
  PartnerOrderListPage: () => GroupBuyListScreen,
  BargainOrderListPage: () => BargainListScreen,
  // Group buys and bargains have a list each but share this one detail screen, so a change to it
  // touches the orders of both.
  PartnerOrderDetail: () => JointOrderScreen,
  ActivityOrderDetail: () => ActivityOrderDetailScreen,
  InvoiceReceiverPage: () => ReceiverScreen,
  InvoiceListPage: () => InvoiceListScreen,
  InvoiceEditPage: () => TitleEditorScreen,
  InputTextPage: () => InputTextScreen,
  CommentEditor: () => CommentEditorScreen,
  CommentListPage: () => CommentListScreen,
  CommentSuccessPage: () => CommentSuccessScreen,
  ReceiveCouponsPage: () => LifeCouponsScreen,
  CouponsDetailPage: () => CouponCodeScreen,
} satisfies ScreenTable;
