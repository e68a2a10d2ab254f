import type { NoParams } from '../core/navigation/routeParams';
import type { ScreenTable } from '../core/navigation/routeTable';
import type { Id } from '../core/util/read';
import { BuyCardScreen } from './buy/BuyCardScreen';
import { BindCardScreen } from './card/BindCardScreen';
import { BoughtCardScreen } from './card/BoughtCardScreen';
import { ManageCardScreen } from './card/ManageCardScreen';
import { MemberCentreScreen } from './centre/MemberCentreScreen';
import type { Application } from './creditCard/Application';
import { ConfirmScreen } from './creditCard/ConfirmScreen';
import { IdentityScreen } from './creditCard/IdentityScreen';
import { PersonalScreen } from './creditCard/PersonalScreen';
import { StatusScreen } from './creditCard/StatusScreen';
import { TermsScreen } from './creditCard/TermsScreen';
import { WorkScreen } from './creditCard/WorkScreen';
import { ExpertCardScreen } from './expert/ExpertCardScreen';
import { ExpertOfferScreen } from './expert/ExpertOfferScreen';
import { FreeGoodsScreen } from './freeGoods/FreeGoodsScreen';
import { FreeTravelScreen } from './freeTravel/FreeTravelScreen';
import { GiftClaimedScreen } from './gifts/GiftClaimedScreen';
import { GiftOrderListScreen } from './gifts/GiftOrderListScreen';
import { GiftOrderScreen } from './gifts/GiftOrderScreen';
import { GuideScreen } from './guide/GuideScreen';
import { LevelsScreen } from './levels/LevelsScreen';
import { CardOrderListScreen } from './orders/CardOrderListScreen';
import { CardOrderScreen } from './orders/CardOrderScreen';
import { CardNotesScreen } from './rights/CardNotesScreen';
import { RightDetailScreen } from './rights/RightDetailScreen';
import { SingleRightScreen } from './rights/SingleRightScreen';
import { ExpertRightsScreen } from './rights/ExpertRightsScreen';
import { MemberRightsScreen } from './rights/MemberRightsScreen';
import { RankingScreen } from './sign/RankingScreen';
import { SignScreen } from './sign/SignScreen';
import { OverseasTransferScreen } from './transfer/OverseasTransferScreen';
import { TransferReviewScreen } from './transfer/TransferReviewScreen';
import { AnnualCardScreen } from './travelCard/AnnualCardScreen';
import { CardListScreen } from './travelCard/CardListScreen';
import { PartnerCardScreen } from './travelCard/PartnerCardScreen';
import { PartnerDetailScreen } from './travelCard/PartnerDetailScreen';
import { PartnerLandingScreen } from './travelCard/PartnerLandingScreen';
import { WaitScreen } from './travelCard/WaitScreen';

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
    InstructionPage: { type?: number };
    MemberGoodsOrderList: NoParams;
    MemberGoodsOrderDetail: { orderSn: string };
    FetchGiftSuccess: NoParams;
    bindCard: NoParams;
    mangerCard: NoParams;
    buyCardResultPage: NoParams;
    memberRights: { type?: number };
    exchange: { vipLevel?: unknown };
    memberCardDetail: NoParams;
    newRightDetails: { id: Id; title?: string };
    memberDetails: { cardId: Id };
    daRenCard: { id?: Id };
    daRenCardDetail: NoParams;
    daRenRights: NoParams;
    rudOvuVadNew: NoParams;
    rudOvuVadCard: NoParams;
    rudOvuVad19: NoParams;
    travelCardDetail: { type: number };
    rudOvuVadTravelCard: { isCard?: number };
    rudOvuVadCardDetail: { isCard?: number };
    DUVAFirst: NoParams;
    DUVASecond: NoParams;
    DUVAThird: { man: Application };
    DUVAFourth: { man: Application };
    DUVAFifth: { man: Application };
    DUVASixth: { man?: Application; type?: number };
    sign: { refreshData?: () => unknown };
    rank: NoParams;
    memberFreePage: { vipLevel?: unknown };
    FreelyGoodsPage: NoParams;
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
  InstructionPage: () => GuideScreen,
  MemberGoodsOrderList: () => GiftOrderListScreen,
  MemberGoodsOrderDetail: () => GiftOrderScreen,
  FetchGiftSuccess: () => GiftClaimedScreen,
  bindCard: () => BindCardScreen,
  mangerCard: () => ManageCardScreen,
  buyCardResultPage: () => BoughtCardScreen,
  memberRights: () => MemberRightsScreen,
  exchange: () => LevelsScreen,
  memberCardDetail: () => LevelsScreen,
  newRightDetails: () => SingleRightScreen,
  memberDetails: () => CardNotesScreen,
  daRenCard: () => ExpertOfferScreen,
  daRenCardDetail: () => ExpertCardScreen,
  daRenRights: () => ExpertRightsScreen,
  rudOvuVadNew: () => CardListScreen,
  rudOvuVadCard: () => PartnerCardScreen,
  rudOvuVad19: () => WaitScreen,
  travelCardDetail: () => AnnualCardScreen,
  rudOvuVadTravelCard: () => PartnerLandingScreen,
  rudOvuVadCardDetail: () => PartnerDetailScreen,
  DUVAFirst: () => TermsScreen,
  DUVASecond: () => IdentityScreen,
  DUVAThird: () => WorkScreen,
  DUVAFourth: () => PersonalScreen,
  DUVAFifth: () => ConfirmScreen,
  DUVASixth: () => StatusScreen,
  sign: () => SignScreen,
  rank: () => RankingScreen,
  memberFreePage: () => FreeTravelScreen,
  FreelyGoodsPage: () => FreeGoodsScreen,
} satisfies ScreenTable;
