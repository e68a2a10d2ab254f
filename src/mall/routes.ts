import type { NoParams } from '../core/navigation/routeParams';
import type { ScreenTable } from '../core/navigation/routeTable';
import { ShopHomeScreen } from './home/ShopHomeScreen';
import { TemporaryShopScreen } from './home/TemporaryShopScreen';

declare module '../core/navigation/routeParams' {
  interface RouteParams {
    ShopHomePage: NoParams;
    tempVeskShop: NoParams;
  }
}

export const mallRoutes = {
  ShopHomePage: () => ShopHomeScreen,
  tempVeskShop: () => TemporaryShopScreen,
} satisfies ScreenTable;
