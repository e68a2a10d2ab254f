import type { NoParams } from '../core/navigation/routeParams';
import type { ScreenTable } from '../core/navigation/routeTable';
import type { Id } from '../core/util/read';
import { BuyCardScreen } from './buy/BuyCardScreen';
import { MemberCentreScreen } from './centre/MemberCentreScreen';
import { CardOrderListScreen } from './orders/CardOrderListScreen';
import { CardOrderScreen } from './orders/CardOrderScreen';
import { RightDetailScreen } from './right/RightDetailScreen';
import { OverseasTransferScreen } from './transfer/OverseasTransferScreen';
import { TransferReviewScreen } from './transfer/TransferReviewScreen';

/** Openers all over the app say more than the page needs. */
type MemberCentreParams = { hideBack?: boolean; cardType?: number; image?: string; id?: Id };

declare module '../core/navigation/routeParams' {
  interface RouteParams {
    membershipCard: MemberCentreParams;
    newMemberCard: MemberCentreParams;
    memberCardDetails: {
      type?: number;
      imageUrl?: string;
      text?: string;
      color?: string;
      width?: number;
      height?: number;
    };
    buyCard: { cardType?: number; cardId?: Id; type?: number; image?: string };
    buyCardPayPal: NoParams;
    buyCardPayPalReview: NoParams;
    orderList: { type?: number };
    orderDetail: { orderId: string };
  }
}

export const memberRoutes = {
  membershipCard: () => MemberCentreScreen,
  newMemberCard: () => MemberCentreScreen,
  memberCardDetails: () => RightDetailScreen,
  buyCard: () => BuyCardScreen,
  buyCardPayPal: () => OverseasTransferScreen,
  buyCardPayPalReview: () => TransferReviewScreen,
  orderList: () => CardOrderListScreen,
  orderDetail: () => CardOrderScreen,
} satisfies ScreenTable;
