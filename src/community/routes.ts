import type { NoParams } from '../core/navigation/routeParams';
import type { ScreenTable } from '../core/navigation/routeTable';
import type { Id } from '../core/util/read';
import { MessageDetailScreen } from './articles/MessageDetailScreen';
import { ActivityMessageScreen, HelperMessageScreen } from './articles/MessageScreens';
import { CategoryScreen } from './messages/CategoryScreen';
import { MessageCentreScreen } from './messages/MessageCentreScreen';
import { NewGoodsScreen } from './messages/NewGoodsScreen';
import { TradeScreen } from './messages/TradeScreen';

declare module '../core/navigation/routeParams' {
  interface RouteParams {
    VeskNoticePage: NoParams;
    /** 14 announcements, 30 commission, 999 activities. */
    veskNotice: { attrId: Id };
    TradeRecordPage: NoParams;
    ProductMessagePage: NoParams;
    webView: { id: Id };
    HelperMessagDetail: { id: Id };
    ActiveMessagePage: { id: Id };
  }
}

export const communityRoutes = {
  VeskNoticePage: () => MessageCentreScreen,
  veskNotice: () => CategoryScreen,
  TradeRecordPage: () => TradeScreen,
  ProductMessagePage: () => NewGoodsScreen,
  webView: () => MessageDetailScreen,
  HelperMessagDetail: () => HelperMessageScreen,
  ActiveMessagePage: () => ActivityMessageScreen,
} satisfies ScreenTable;
