/*
 * Ties the route names of travel booking to their params and to their screens. The declaration
 * adds the params to the RouteParams that the whole app shares, and the table says which screen a
 * name opens. A new page needs an entry in both, under the same name. Callers push these names as
 * strings, as in 'travelOrderDetail', so a name cannot change here alone.
 */
import type { NoParams, ParamsOf } from '../core/navigation/routeParams';
import type { ScreenTable } from '../core/navigation/routeTable';
import type { Id, Json } from '../core/util/read';
import type { LineBookingContext } from '../travel/shared/booking';
import type { Booking } from './confirm/orderBody';
import { ConfirmScreen } from './confirm/ConfirmScreen';
import type { CustomTrip } from './custom/CustomContactModel';
import { CustomContactScreen } from './custom/CustomContactScreen';
import { CustomOrderScreen } from './custom/CustomOrderScreen';
import { CustomOrdersScreen } from './custom/CustomOrdersScreen';
import { CustomProductScreen } from './custom/CustomProductScreen';
import { CustomTripScreen } from './custom/CustomTripScreen';
import { TripDateScreen } from './date/TripDateScreen';
import { TripFormScreen } from './form/TripFormScreen';
import { TourOrderScreen } from './orders/TourOrderScreen';
import { TourOrdersScreen } from './orders/TourOrdersScreen';
import { TourPayScreen } from './pay/TourPayScreen';
import type { Tourist } from './shared/tourist';
import type { Trip } from './shared/trip';
import { TravellerEditorScreen } from './travellers/TravellerEditorScreen';
import type { SetOutMan } from './travellers/TravellerPickerModel';
import { TravellerPickerScreen } from './travellers/TravellerPickerScreen';
import { VoucherScreen } from './voucher/VoucherScreen';

/**
 * Merges into the existing interface, so the module path and the name RouteParams must both match
 * the original. It holds types only and leaves nothing at run time.
 */
declare module '../core/navigation/routeParams' {
  interface RouteParams {
    choiceOutDate: LineBookingContext;
    fillTravelInfo: Trip & { duration: number; departInfo: Json; productId: Id };
    confirmTravelOrder: Booking;
    /**
     * A `type` of 1 means opened from the booking and makes the cashier leave to the shell; others
     * go back one page. Openers may omit isUseCoin and info, but TourPayModel takes all fields as
     * required, so the screen's param readers stand in between.
     */
    travelOrderPay: {
      type: number;
      outDate: string;
      title: string;
      dayNum: number;
      orderSn: string;
      isUseCoin?: boolean;
      info?: Json;
    };
    /**
     * With type 10 the list leads back to the main page; openers that need no such way leave it
     * out.
     */
    travelOrderList: { type?: number };
    travelOrderDetail: { orderSn: string };

    /**
     * A link cannot carry a function, so the page has to cope without setOutMan; the same goes for
     * `refresh` below.
     */
    choiceOutMen: { adultCount: number; childrenCount: number; setOutMan?: SetOutMan };
    addOutManInfo: { type: number; refresh?: () => void; item?: Tourist };
    /** As links call the two pages above. */
    travelInfomation: ParamsOf<'choiceOutMen'>;
    addTravelInfomation: ParamsOf<'addOutManInfo'>;

    LineExchangePage: { lineId: Id };
    customTourFirst: NoParams;
    customTourSecond: CustomTrip;
    customTourDetail: { id: Id };
    customOrder: NoParams;
    customOrderDetail: { orderSn: string };
  }
}

/**
 * Each entry is a function, so a screen is read when its route is looked up and not while the
 * table is built. `satisfies` checks the table against ScreenTable yet keeps the exact type of
 * each entry.
 */
export const travelBookingRoutes = {
  choiceOutDate: () => TripDateScreen,
  fillTravelInfo: () => TripFormScreen,
  confirmTravelOrder: () => ConfirmScreen,
  travelOrderPay: () => TourPayScreen,
  // One letter apart: TourOrdersScreen is the list, TourOrderScreen a single order. The custom
  // tours below follow the same pattern.
  travelOrderList: () => TourOrdersScreen,
  travelOrderDetail: () => TourOrderScreen,
  choiceOutMen: () => TravellerPickerScreen,
  addOutManInfo: () => TravellerEditorScreen,
  // This name and the next open the same screens as choiceOutMen and addOutManInfo, so a change to
  // either screen shows under both names.
  travelInfomation: () => TravellerPickerScreen,
  addTravelInfomation: () => TravellerEditorScreen,
  LineExchangePage: () => VoucherScreen,
  customTourFirst: () => CustomTripScreen,
  customTourSecond: () => CustomContactScreen,
  customTourDetail: () => CustomProductScreen,
  customOrder: () => CustomOrdersScreen,
  customOrderDetail: () => CustomOrderScreen,
} satisfies ScreenTable;
