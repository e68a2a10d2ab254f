import type { ScreenTable } from '../core/navigation/routeTable';
import type { Id } from '../core/util/read';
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
  }
}

export const goodsRoutes = {
  NewGoodsDetail: () => NewGoodsDetailScreen,
} satisfies ScreenTable;
