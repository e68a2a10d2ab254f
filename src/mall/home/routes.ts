import type { NoParams } from '../../core/navigation/routeParams';
import type { ScreenTable } from '../../core/navigation/routeTable';
import { ShopHomeScreen } from './ShopHomeScreen';

declare module '../../core/navigation/routeParams' {
  interface RouteParams {
    ShopHomePage: NoParams;
  }
}

/** Apart from the mall's other screens, as the start goes on with this one. */
export const homeRoutes = {
  ShopHomePage: () => ShopHomeScreen,
} satisfies ScreenTable;
