/*
 * Ties the names of the goods routes to their screens and tells the type checker what each may be
 * opened with. The parameters are merged into RouteParams, while goodsRoutes gives the screen for
 * a name, so a new route needs an entry in both.
 */
import type { ScreenTable } from '../core/navigation/routeTable';
import type { Id } from '../core/util/read';
import type { DeliveryAddress } from '../orders/shared/deliveryAddress';
import { BargainGoodsScreen } from './activity/bargain/BargainGoodsScreen';
import { FreeGoodsScreen } from './activity/claim/FreeGoodsScreen';
import { ActivityGoodsDetailScreen, FlashSaleGoodsDetailScreen } from './activity/flash/FlashGoodsScreen';
import { GiftPackageScreen } from './activity/gift/GiftPackageScreen';
import { GroupDetailsScreen } from './activity/group/GroupDetailsScreen';
import { GroupGoodsScreen } from './activity/group/GroupGoodsScreen';
import { NowGroupScreen } from './activity/group/NowGroupScreen';
import { NewGoodsDetailScreen } from './detail/NewGoodsDetailScreen';

/**
 * Declaration merging: the path has to be that of the module which declares RouteParams, and
 * nothing of this is left at run time.
 */
declare module '../core/navigation/routeParams' {
  interface RouteParams {
    NewGoodsDetail: {
      id?: Id;
      skuId?: Id;
      activityId?: Id;
      /** What the opener knows of a flash sale, until the goods says it itself. */
      goodsIsFlash?: boolean;
      isBuy?: number;
      comeFromFree?: boolean;
    };
    FlashSaleGoodsDetail: SaleParams;
    ActivityGoodsDetail: SaleParams;
    PartnerGoodsDetail: SaleParams;
    BargainGoodsDetail: SaleParams;
    /**
     * Only id has to be given; the sku and the activity may be named or left out.
     */
    FreelyGoodsDetail: Pick<SaleParams, 'id'> & Partial<SaleParams>;
    /** `id` is the group buy whose open groups are shown. */
    NowGroup: { id: Id; address?: DeliveryAddress };
    /** `id` is one group. */
    GroupDetails: { id: Id; address?: DeliveryAddress };
    /**
     * Only activityId may be left out. Partial brings it back as optional after Omit, while id and
     * skuId stay required because an intersection keeps the stricter side.
     */
    CardGoodsDetail: Omit<SaleParams, 'activityId'> & Partial<SaleParams>;
  }
}

/** One goods in one sale. */
type SaleParams = { id: Id; skuId: Id; activityId: Id };

/**
 * The entries are functions, so a screen is looked up when it is asked for and not while this
 * table is made, which also bears modules that import each other. satisfies checks the table
 * against ScreenTable but keeps the exact route names in its type.
 */
export const goodsRoutes = {
  NewGoodsDetail: () => NewGoodsDetailScreen,
  FlashSaleGoodsDetail: () => FlashSaleGoodsDetailScreen,
  ActivityGoodsDetail: () => ActivityGoodsDetailScreen,
  // The route's name and the screen's differ here and in some other entries. Callers push the
  // route's name, so a screen can be renamed without touching them.
  PartnerGoodsDetail: () => GroupGoodsScreen,
  BargainGoodsDetail: () => BargainGoodsScreen,
  FreelyGoodsDetail: () => FreeGoodsScreen,
  NowGroup: () => NowGroupScreen,
  GroupDetails: () => GroupDetailsScreen,
  CardGoodsDetail: () => GiftPackageScreen,
} satisfies ScreenTable;
