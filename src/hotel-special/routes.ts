import type { ScreenTable } from '../core/navigation/routeTable';
import type { Day } from '../core/util/days';
import type { Id } from '../core/util/read';
import { AreaPickerScreen } from './three-star/AreaPickerScreen';
import { ThreeStarDetailScreen } from './three-star/ThreeStarDetailScreen';
import { ThreeStarListScreen } from './three-star/ThreeStarListScreen';

type HotelStay = { hotelId: Id; arrivalDate?: Day; departureDate?: Day };
type Pick<Value> = (value: Value) => void;

declare module '../core/navigation/routeParams' {
  interface RouteParams {
    /** Begins with its own city and days, whatever it is given. */
    samsungList: Record<string, unknown>;
    /** Calls one of them at most, and closes. */
    samsungArea: { cityCode: Id; setDistrict: Pick<Id>; setZone: Pick<Id>; setBranch: Pick<Id>; setKeyWord: Pick<string> };
    samsungDetail: HotelStay;
  }
}

export const specialHotelRoutes = {
  samsungList: () => ThreeStarListScreen,
  samsungArea: () => AreaPickerScreen,
  samsungDetail: () => ThreeStarDetailScreen,
} satisfies ScreenTable;
