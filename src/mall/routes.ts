/*
 * Ties the route names of the mall to the parameters they take and to the screens that draw them.
 * The first half exists for the compiler alone and merges into the shared RouteParams; the second
 * is the table used at run time. A new route needs an entry in both, under exactly the same name.
 */
import type { NoParams } from '../core/navigation/routeParams';
import type { ScreenTable } from '../core/navigation/routeTable';
import type { Id } from '../core/util/read';
import { FlashSaleScreen } from './activities/FlashSaleScreen';
import { GroupBargainScreen } from './activities/GroupBargainScreen';
import { HalfPriceScreen } from './activities/HalfPriceScreen';
import { ShoppingCartScreen } from './cart/ShoppingCartScreen';
import { CategoriesScreen } from './categories/CategoriesScreen';
import { ChannelGoodsScreen, JingDongScreen } from './channels/ChannelScreens';
import { SikuTypesScreen, WangyiTypesScreen } from './channels/ChannelTypesScreen';
import { JdCatalogueScreen } from './channels/JdCatalogueScreen';
import { NineYuanScreen } from './channels/NineYuanScreen';
import { TemporaryShopScreen } from './home/TemporaryShopScreen';
import { CollectedGoodsScreen } from './lists/CollectedGoodsScreen';
import { HotGoodsScreen } from './lists/HotGoodsScreen';
import { MyCollectScreen } from './lists/MyCollectScreen';
import { SavingsRankingScreen } from './lists/SavingsRankingScreen';
import { ShopListScreen } from './lists/ShopListScreen';
import { CreditScreen } from './promotions/CreditScreen';
import { MemberGoodsScreen } from './promotions/MemberGoodsScreen';
import { OpenShopScreen } from './promotions/OpenShopScreen';
import { PromotionScreen } from './promotions/PromotionScreen';
import { ScreenshotReviewScreen } from './promotions/ScreenshotReviewScreen';
import { ShopSearchResultScreen } from './search/ShopSearchResultScreen';
import { SharePageScreen } from './sharing/SharePageScreen';
import type { SharePageParams } from './sharing/SharePageModel';

/**
 * Declaration merging works only while this path leads to the very module that declares
 * RouteParams, so it must follow if that module moves.
 */
declare module '../core/navigation/routeParams' {
  interface RouteParams {
    tempVeskShop: NoParams;
    featured: NoParams;
    shoppingCart: { hideBack?: boolean; refreshData?: () => void };
    ShopSearchResultList: { channelId?: string };
    MyCollect: NoParams;
    ShopCollectPage: NoParams;
    /**
     * Callbacks travel as parameters too, so parameters are not always plain data that could be
     * written out as text.
     */
    ShopListPage: { goodTypeId: Id; goodTypeName?: string; onBackPress?: () => void };
    RageGoodsPage: { id: Id; goodTypeName?: string };
    ShopTopHundredPage: NoParams;
    /** 0 and 6 are partner shops, 24 is the global buy. */
    SikuPage: { goodTypeId: Id; goodTypeName?: string; redirectType: number; goodsSubId?: Id };
    SikuTypesPage: { redirectType: number };
    WangyiTypesPage: { redirectType: number };
    JDSearchPage: NoParams;
    /**
     * Spelled `goodsTypeId` and `goodsTypeName` here, but `goodTypeId` and `goodTypeName` for
     * SikuPage. Parameters can't be copied from one to the other unchanged.
     */
    JingDongPage: { goodsTypeId: Id; goodsTypeName?: string; goodsSubId?: Id };
    NineYuanShopPage: { url?: string; title?: string };
    flashSalePage: NoParams;
    /** `status` 1 lists bargains, any other group buys; `type` is the title. */
    FightGroupAndBargainPage: { type?: string; status?: number };
    ActivityGoodsListPage: { id?: Id; name?: string };
    VipShopPage: { title?: string; name?: string };
    /**
     * Optional: PromotionScreen hands it straight to the back button of its bar.
     */
    PromotionPage: { onBackPress?: () => void };
    NokraPage: NoParams;
    JingDongGoldPage: NoParams;
    UploadeImagePage: NoParams;
    /**
     * All of it is optional. `showImages` is taken out before being added again, because
     * intersecting the two would demand a value that fits both types at once; callers pass objects
     * with a `url`.
     */
    sharePage: Partial<Omit<SharePageParams, 'showImages'>> & { showImages?: { url: string }[] };
  }
}

/**
 * Each entry is a function, so a screen is looked up when its route is asked for and not while
 * this table is built. That matters if modules import each other in a circle. `satisfies` checks
 * the table against ScreenTable yet keeps the exact keys in its type.
 */
export const mallRoutes = {
  tempVeskShop: () => TemporaryShopScreen,
  featured: () => CategoriesScreen,
  shoppingCart: () => ShoppingCartScreen,
  ShopSearchResultList: () => ShopSearchResultScreen,
  MyCollect: () => MyCollectScreen,
  ShopCollectPage: () => CollectedGoodsScreen,
  ShopListPage: () => ShopListScreen,
  RageGoodsPage: () => HotGoodsScreen,
  ShopTopHundredPage: () => SavingsRankingScreen,
  // SikuPage and JingDongPage have separate screens from the same module, as their parameters
  // differ.
  SikuPage: () => ChannelGoodsScreen,
  SikuTypesPage: () => SikuTypesScreen,
  WangyiTypesPage: () => WangyiTypesScreen,
  JDSearchPage: () => JdCatalogueScreen,
  JingDongPage: () => JingDongScreen,
  NineYuanShopPage: () => NineYuanScreen,
  flashSalePage: () => FlashSaleScreen,
  FightGroupAndBargainPage: () => GroupBargainScreen,
  ActivityGoodsListPage: () => HalfPriceScreen,
  VipShopPage: () => MemberGoodsScreen,
  PromotionPage: () => PromotionScreen,
  NokraPage: () => OpenShopScreen,
  JingDongGoldPage: () => CreditScreen,
  // The key is the name by which the page is opened, so its spelling has to match RouteParams and
  // the callers, whatever the component is called.
  UploadeImagePage: () => ScreenshotReviewScreen,
  sharePage: () => SharePageScreen,
} satisfies ScreenTable;
