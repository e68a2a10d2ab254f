import type { ScreenTable } from '../core/navigation/routeTable';
import type { Id } from '../core/util/read';
import { AmountScreen } from './amount/AmountScreen';
import type { FuelOrder } from './orders/fuelOrder';
import { OrdersScreen } from './orders/OrdersScreen';
import { PartnerScreen } from './partner/PartnerScreen';
import { RefundScreen } from './refund/RefundScreen';
import { ResultScreen } from './result/ResultScreen';
import type { FuelSelection } from './station/fuelSelection';
import { StationScreen } from './station/StationScreen';
import { StationsScreen } from './stations/StationsScreen';

declare module '../core/navigation/routeParams' {
  interface RouteParams {
    cheZhuBang: { mobile?: unknown };
    /** Where the member is; zeros when that is not known. */
    gasStationPage: { lng: number; lat: number };
    oilDetailsPage: { id: Id; itemId: Id; oilNameId: Id; oilNumberName: string };
    oilInputMoneyPage: FuelSelection;
    /** `paySource` is 1 for WeChat, 2 for Alipay; `due` tells the sum of an order that is opened to pay it. */
    oilPayResultPage: { orderNo: string; paySource: number; due?: { amount: string } };
    /** `type` is 1 after a payment. */
    oilOrderListPage: { type?: number };
    oilRefundPage: { item: FuelOrder; refresh?: () => unknown };
  }
}

export const fuelRoutes = {
  cheZhuBang: () => PartnerScreen,
  gasStationPage: () => StationsScreen,
  oilDetailsPage: () => StationScreen,
  oilInputMoneyPage: () => AmountScreen,
  oilPayResultPage: () => ResultScreen,
  oilOrderListPage: () => OrdersScreen,
  oilRefundPage: () => RefundScreen,
} satisfies ScreenTable;
