import type { NoParams } from '../core/navigation/routeParams';
import type { ScreenTable } from '../core/navigation/routeTable';
import type { Day } from '../core/util/days';
import type { Id } from '../core/util/read';
import { CityPickerScreen } from './cities/CityPickerScreen';
import { HotelCollectionsScreen } from './collections/HotelCollectionsScreen';
import { HotelDetailScreen } from './detail/HotelDetailScreen';
import { FreeHotelListScreen } from './exchange/FreeHotelListScreen';
import { FreeHotelOrderScreen } from './exchange/FreeHotelOrderScreen';
import { HotelHomeScreen } from './home/HotelHomeScreen';
import { KeywordPickerScreen } from './keywords/KeywordPickerScreen';
import { KeywordWordsScreen } from './keywords/KeywordWordsScreen';
import { HotelListScreen } from './list/HotelListScreen';
import { HotelOrderScreen } from './booking/HotelOrderScreen';
import { HotelOrderDetailScreen } from './orders/HotelOrderDetailScreen';
import { HotelOrderListScreen } from './orders/HotelOrderListScreen';
import { HotelPayScreen } from './pay/HotelPayScreen';
import { HotelIntroScreen } from './detail/HotelIntroScreen';
import { HotelMapScreen } from './detail/HotelMapScreen';
import type { HotelCity } from './shared/search/hotelCity';
import { SupplierHotelsScreen } from './supplier/SupplierHotelsScreen';

type StayDays = { startDate?: Day; endDate?: Day };
type BookedStay = { hotelId?: Id; arrivalDate?: Day; departureDate?: Day };
type SetTradingArea = (area: { title: string }) => void;

declare module '../core/navigation/routeParams' {
  interface RouteParams {
    newHotel: NoParams;
    hotelList: StayDays & {
      address?: HotelCity;
      keyword?: string;
      lat?: number | '';
      lang?: number | '';
      lowRate?: number;
      highRate?: number;
      starRate?: string;
      hotelBrandId?: Id;
      street?: string;
      /** 4 turns to the map once hotels have come. */
      openType?: number;
      currentCity?: HotelCity;
      tradingArea?: { title: string };
    };
    /** `openType` 0 mainland, 1 Hong Kong, Macao and Taiwan, 2 abroad, 3 cities with high-class hotels. */
    hotelCityList: StayDays & {
      openType?: number;
      currentCity?: HotelCity;
      setAddress?: (city: HotelCity) => void;
      /** Called right after `setAddress`, unless a hotel was chosen. */
      setTradingArea?: SetTradingArea;
      street?: string;
    };
    hotelKeyWord: StayDays & { openType?: number; address?: HotelCity; setTradingArea?: SetTradingArea };
    /** All words of a category: `type` 0 a flat list, anything else groups. It closes together with the picker below. */
    hotelKeyWordSubPage: { data: unknown[]; title?: string; type?: number; setTradingArea?: SetTradingArea };
    /** `openType` 1 came from a hotel found in a picker, which closes with the page; 2 is a three-star hotel. */
    hotelDetail: StayDays & { hotelId?: Id; theme?: Id; openType?: number };
    hotelMap: { name?: string; lat?: Id; lon?: Id };
    hotelDetailIntro: { data?: object };
    /** `isSam` books the room that the hotel recommends, without naming it. */
    hotelOrder: BookedStay & {
      isSam?: boolean;
      roomId?: Id;
      roomTypeId?: Id;
      ratePlanId?: Id;
      isFree?: number;
      sourceType?: Id;
      rpType?: Id;
      theme?: Id;
    };
    /** An ordinary room has `type` 1 and its days; a room by the hour has none, but month, day and hours. */
    hotelOrderPay: {
      orderSn: string;
      type?: number;
      hotelName: string;
      startDate?: Day;
      endDate?: Day;
      roomName?: string;
      planName?: string;
      roomCount: number;
      /** To pay, after everything that is taken off. */
      price: Id;
      currentCoupon?: object;
      totalDiscountPrice?: Id;
      discount?: Id;
      rules?: string;
      dailyRates?: readonly object[];
      month?: Id;
      day?: Id;
      stayTime?: Id;
      stayHour?: Id;
      bedName?: string;
      bedType?: string;
    };
    hotelOrderDetail: { orderSn?: Id };
    /** Back leads to the hotel: `type` 1 after an exchange, 2 after a discount room was paid. */
    hotelOrderList: { type?: number };
    freeHotelList: NoParams;
    newHotelList: NoParams;
    jieLv: StayDays & { address?: HotelCity };
    freeHotelOrder: BookedStay & { hotelName?: string; roomName?: string };
  }
}

export const hotelRoutes = {
  newHotel: () => HotelHomeScreen,
  hotelList: () => HotelListScreen,
  hotelDetail: () => HotelDetailScreen,
  hotelOrder: () => HotelOrderScreen,
  hotelOrderPay: () => HotelPayScreen,
  hotelOrderList: () => HotelOrderListScreen,
  hotelOrderDetail: () => HotelOrderDetailScreen,
  hotelMap: () => HotelMapScreen,
  hotelDetailIntro: () => HotelIntroScreen,
  freeHotelList: () => FreeHotelListScreen,
  freeHotelOrder: () => FreeHotelOrderScreen,
  newHotelList: () => HotelCollectionsScreen,
  jieLv: () => SupplierHotelsScreen,
  hotelCityList: () => CityPickerScreen,
  hotelKeyWord: () => KeywordPickerScreen,
  hotelKeyWordSubPage: () => KeywordWordsScreen,
} satisfies ScreenTable;
