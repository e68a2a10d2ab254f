import type { NoParams } from '../core/navigation/routeParams';
import type { ScreenTable } from '../core/navigation/routeTable';
import type { Id } from '../core/util/read';
import { CityPickerScreen } from './city/CityPickerScreen';
import { AreasScreen } from './destination/AreasScreen';
import { AreaToursScreen } from './destination/AreaToursScreen';
import { DestinationScreen } from './destination/DestinationScreen';
import { TourDetailScreen } from './detail/current/TourDetailScreen';
import { ExpertTourScreen } from './detail/expert/ExpertTourScreen';
import { OlderTourScreen } from './detail/older/OlderTourScreen';
import { ExpertHomeScreen } from './experts/ExpertHomeScreen';
import { ExpertsScreen, LinkedExpertsScreen } from './experts/ExpertListScreens';
import type { TakeQuery } from './filter/TourFilterModel';
import { TourFilterScreen } from './filter/TourFilterScreen';
import { TourHomeScreen } from './home/TourHomeScreen';
import { CategoryScreen } from './lists/CategoryScreen';
import { CollectedToursScreen } from './lists/CollectedToursScreen';
import { SignUpsScreen } from './lists/SignUpsScreen';
import { TourListScreen } from './lists/TourListScreen';
import { VisaScreen } from './visa/VisaScreen';
import { TourSearchScreen } from './search/TourSearchScreen';

declare module '../core/navigation/routeParams' {
  interface RouteParams {
    lineHome: NoParams;
    travelCityList: { city?: string; refreshData?: (city: string) => void };
    travelDestination: { location?: string };
    advancedFilter: { openType?: number; city?: string; refreshData?: TakeQuery };
    searchResoultList: {
      leaveCity?: string;
      keyword?: string;
      areaId?: Id;
      level?: Id;
      attributeId?: Id;
      attriubteName?: string;
    };

    traveClassifyList: { name?: string; type?: number; id?: Id; city?: string; propsUrl?: string };
    lineList: {
      type?: number;
      url?: string;
      searchType?: number;
      city?: string;
      keyword?: string;
      isLeaveCity?: boolean;
      kw?: string;
    };
    moreDestination: NoParams;
    destinationLines: { url?: string; name?: string };
    LineTravelCollect: NoParams;
    PeopleNumber: NoParams;
    LineVisa: { icon?: string };

    lineDetail: { id?: Id; selfOperated?: Id };
    lineDetailOld: { id?: Id };
    LeaderLineDetail: { id?: Id };
    daRens: { url?: string };
    daRenTravel: NoParams;
    daRenDetail: { id?: Id };
  }
}

export const travelRoutes = {
  lineHome: () => TourHomeScreen,
  travelCityList: () => CityPickerScreen,
  travelDestination: () => DestinationScreen,
  advancedFilter: () => TourFilterScreen,
  searchResoultList: () => TourSearchScreen,
  traveClassifyList: () => CategoryScreen,
  lineList: () => TourListScreen,
  moreDestination: () => AreasScreen,
  destinationLines: () => AreaToursScreen,
  LineTravelCollect: () => CollectedToursScreen,
  PeopleNumber: () => SignUpsScreen,
  LineVisa: () => VisaScreen,
  lineDetail: () => TourDetailScreen,
  lineDetailOld: () => OlderTourScreen,
  LeaderLineDetail: () => ExpertTourScreen,
  daRens: () => LinkedExpertsScreen,
  daRenTravel: () => ExpertsScreen,
  daRenDetail: () => ExpertHomeScreen,
} satisfies ScreenTable;
