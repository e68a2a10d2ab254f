import type { ScreenTable } from '../core/navigation/routeTable';
import type { Id } from '../core/util/read';
import { ActivityGoodsDetailScreen, FlashSaleGoodsDetailScreen } from './activity/flash/FlashGoodsScreen';
import { GiftPackageScreen } from './activity/gift/GiftPackageScreen';
import { GroupGoodsScreen } from './activity/group/GroupGoodsScreen';
import { NewGoodsDetailScreen } from './detail/NewGoodsDetailScreen';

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
    CardGoodsDetail: Omit<SaleParams, 'activityId'> & Partial<SaleParams>;
  }
}

/** One goods in one sale. */
type SaleParams = { id: Id; skuId: Id; activityId: Id };

export const goodsRoutes = {
  NewGoodsDetail: () => NewGoodsDetailScreen,
  FlashSaleGoodsDetail: () => FlashSaleGoodsDetailScreen,
  ActivityGoodsDetail: () => ActivityGoodsDetailScreen,
  PartnerGoodsDetail: () => GroupGoodsScreen,
  CardGoodsDetail: () => GiftPackageScreen,
} satisfies ScreenTable;
