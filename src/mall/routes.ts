import type { NoParams } from '../core/navigation/routeParams';
import type { ScreenTable } from '../core/navigation/routeTable';
import { ShoppingCartScreen } from './cart/ShoppingCartScreen';
import { FeaturedScreen } from './categories/FeaturedScreen';
import { TemporaryShopScreen } from './home/TemporaryShopScreen';
import { ShopSearchResultScreen } from './search/ShopSearchResultScreen';
import { SharePageScreen } from './sharing/SharePageScreen';
import type { SharePageParams } from './sharing/SharePageModel';

declare module '../core/navigation/routeParams' {
  interface RouteParams {
    tempVeskShop: NoParams;
    featured: NoParams;
    shoppingCart: { hideBack?: boolean; refreshData?: () => void };
    ShopSearchResultList: { channelId?: string };
    sharePage: Partial<Omit<SharePageParams, 'showImages'>> & { showImages?: { url: string }[] };
  }
}

export const mallRoutes = {
  tempVeskShop: () => TemporaryShopScreen,
  featured: () => FeaturedScreen,
  shoppingCart: () => ShoppingCartScreen,
  ShopSearchResultList: () => ShopSearchResultScreen,
  sharePage: () => SharePageScreen,
} satisfies ScreenTable;
