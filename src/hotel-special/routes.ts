/*
 * Declares what each special hotel screen may be opened with, and ties each route name to its
 * screen. The params are merged into the app-wide `RouteParams`, so navigation to these names is
 * checked by type wherever it happens. The table at the end holds the same names at run time. A
 * new screen needs an entry in both places under the same key.
 */
import type { ParamsOf } from '../core/navigation/routeParams';
import type { ScreenTable } from '../core/navigation/routeTable';
import type { Day } from '../core/util/days';
import type { Id } from '../core/util/read';
import type { HotelCity } from '../hotel/shared/search/hotelCity';
import { DiscountDetailScreen } from './discount/DiscountDetailScreen';
import { DiscountListScreen } from './discount/DiscountListScreen';
import { DiscountOrderScreen } from './discount/DiscountOrderScreen';
import { DiscountPayScreen } from './discount/DiscountPayScreen';
import { HourlyDetailScreen } from './hourly/HourlyDetailScreen';
import { HourlyListScreen } from './hourly/HourlyListScreen';
import { HourlyOrderScreen } from './hourly/HourlyOrderScreen';
import { OverseasDetailScreen } from './overseas/OverseasDetailScreen';
import { OverseasIntroScreen } from './overseas/OverseasIntroScreen';
import { OverseasListScreen } from './overseas/OverseasListScreen';
import { OverseasOrderScreen } from './overseas/OverseasOrderScreen';
import { OverseasPayScreen } from './overseas/OverseasPayScreen';
import type { ChildSlot } from './overseas/party';
import { PartyScreen } from './overseas/PartyScreen';
import { AreaPickerScreen } from './three-star/AreaPickerScreen';
import { ThreeStarDetailScreen } from './three-star/ThreeStarDetailScreen';
import { ThreeStarListScreen } from './three-star/ThreeStarListScreen';

/**
 * The days may be missing, so a screen opened with this alone must find its own stay.
 */
type HotelStay = { hotelId: Id; arrivalDate?: Day; departureDate?: Day };
/**
 * Has no year; an order that needs one takes it from `arrivalDate`.
 */
type DayOfMonth = { month: number; day: number };
type Take<Value> = (value: Value) => void;

/**
 * Interfaces of the same name merge, so this adds to the routes declared elsewhere and replaces
 * none. The path must lead to the very module that declares `RouteParams`.
 */
declare module '../core/navigation/routeParams' {
  interface RouteParams {
    /** Opened like the list of all hotels. */
    samsungList: ParamsOf<'hotelList'>;
    /** Calls one of them at most, and closes. */
    samsungArea: { cityCode: Id; setDistrict: Take<Id>; setZone: Take<Id>; setBranch: Take<Id>; setKeyWord: Take<string> };
    /**
     * The days are of type `Day` here, while several order routes below carry `arrivalDate` as
     * plain text.
     */
    samsungDetail: HotelStay;
    /**
     * A position may be missing or an empty text instead of a number. Compare with those, as a
     * plain truth test would also turn away the coordinate 0.
     */
    hotelHourList: { address?: HotelCity; lat?: number | ''; lang?: number | '' };
    hourHotelDetail: { hotelId?: Id; year?: number; month?: number; day?: number };
    /** The day is written without zeros: "2027-1-5". */
    hourHotelOrder: Record<'hotelId' | 'roomTypeId' | 'ratePlanId' | 'roomId', Id> & DayOfMonth & { arrivalDate: string };
    /** `typeId` 33 takes a coupon off, 34 has a price for members; so in all four. */
    discountHotelList: { typeId?: Id };
    discountHotelDetail: { hotelId?: Id; typeId?: Id };
    /**
     * `member`, `ratePlan` and `coupon` travel as whole objects of no known shape, so the order
     * screen has to read their fields with care.
     */
    discountHotelOrder: DayOfMonth & {
      hotelId: Id;
      typeId: Id;
      arrivalDate: string;
      member: object;
      ratePlan: object;
      coupon: object;
    };
    discountHotelOrderPay: DayOfMonth & {
      orderSn: string;
      typeId: Id;
      ratePlan: object;
      coupon: object;
      /**
       * An `Id` may be text as well as a number, so both amounts need converting before any sum.
       */
      price: Id;
      totalPrice: Id;
    };
    /** Opened like the list of hotels at home. */
    overSeaHotelList: ParamsOf<'hotelList'>;
    overSeaHotelDetail: HotelStay & { cityCode?: Id };
    /** `setChildCount` is called once it is confirmed, `keepChildren` with every age. */
    overSeaHotelCustomerType: {
      adultCount: number;
      childCount: number;
      childList: readonly ChildSlot[];
      roomNum: number;
      /**
       * Three of the four arguments are numbers, so a swapped order would pass the type check
       * unseen: adults, children, ages, rooms.
       */
      setChildCount?: (adults: number, childCount: number, childAges: string, roomNum: number) => void;
      keepChildren?: (childList: readonly ChildSlot[]) => void;
    };
    /**
     * The values are `unknown` because they are handed on unread from the hotel's answer; the
     * introduction page has to read them itself.
     */
    overSeaHotelIntro: Record<
      'introEditor' | 'facility' | 'hotelPlicy' | 'arrivalTime' | 'departureTime' | 'renovationDate',
      unknown
    >;
    overSeaHotelFillOrder: HotelStay & {
      adults: number;
      /**
       * Ages joined by commas without the empty slots, such as "5,8".
       */
      childAges: string;
      productId: Id;
      rpType: Id;
      hotelName: string;
      cityId: Id;
    };
    overSeaHotelPay: {
      /**
       * Written `ordersn` here but `orderSn` in the discount route; the two are not
       * interchangeable.
       */
      ordersn: string;
      hotelName: string;
      roomName: string;
      arrivalDate: string;
      departureDate: string;
      nights: number;
    };
  }
}

/**
 * Each entry is a function, so a screen is looked up when its route is asked for and not while
 * this table is built. `satisfies` checks the shape but keeps the exact keys in the type.
 */
export const specialHotelRoutes = {
  samsungList: () => ThreeStarListScreen,
  samsungArea: () => AreaPickerScreen,
  samsungDetail: () => ThreeStarDetailScreen,
  hotelHourList: () => HourlyListScreen,
  hourHotelDetail: () => HourlyDetailScreen,
  hourHotelOrder: () => HourlyOrderScreen,
  discountHotelList: () => DiscountListScreen,
  discountHotelDetail: () => DiscountDetailScreen,
  discountHotelOrder: () => DiscountOrderScreen,
  discountHotelOrderPay: () => DiscountPayScreen,
  overSeaHotelList: () => OverseasListScreen,
  overSeaHotelDetail: () => OverseasDetailScreen,
  overSeaHotelCustomerType: () => PartyScreen,
  overSeaHotelIntro: () => OverseasIntroScreen,
  overSeaHotelFillOrder: () => OverseasOrderScreen,
  overSeaHotelPay: () => OverseasPayScreen,
} satisfies ScreenTable;
