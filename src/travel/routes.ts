import type { NoParams } from '../core/navigation/routeParams';
import type { ScreenTable } from '../core/navigation/routeTable';
import type { Id } from '../core/util/read';
import { TourDetailScreen } from './detail/current/TourDetailScreen';
import { ExpertLineScreen } from './detail/expert/ExpertLineScreen';
import { OlderLineScreen } from './detail/older/OlderLineScreen';
import { TourHomeScreen } from './home/TourHomeScreen';
import { CategoryScreen } from './lists/CategoryScreen';
import { TourSearchScreen } from './search/TourSearchScreen';

declare module '../core/navigation/routeParams' {
  interface RouteParams {
    searchResoultList: {
      leaveCity?: string;
      keyword?: string;
      areaId?: Id;
      level?: Id;
      attributeId?: Id;
      attriubteName?: string;
    };
    travelCityList: { city?: string; refreshData?: (city: string) => void };
    travelDestination: { location?: string };
    lineHome: NoParams;
    traveClassifyList: { name?: string; type?: number; id?: Id; city?: string; propsUrl?: string };
    lineDetailOld: { id?: Id };
    LeaderLineDetail: { id?: Id };
    lineDetail: { id?: Id; selfOperated?: Id };
  }
}

export const travelRoutes = {
  lineDetail: () => TourDetailScreen,
  lineDetailOld: () => OlderLineScreen,
  LeaderLineDetail: () => ExpertLineScreen,
  lineHome: () => TourHomeScreen,
  searchResoultList: () => TourSearchScreen,
  traveClassifyList: () => CategoryScreen,
} satisfies ScreenTable;
