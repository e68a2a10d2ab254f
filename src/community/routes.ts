import type { NoParams } from '../core/navigation/routeParams';
import type { ScreenTable } from '../core/navigation/routeTable';
import type { Id } from '../core/util/read';
import { MessageDetailScreen } from './messages/detail/MessageDetailScreen';
import { ActivityMessageScreen, HelperMessageScreen } from './messages/detail/PlainMessageScreens';
import { ChatListScreen } from './chat/ChatListScreen';
import { ChatRoomScreen, GroupChatRoomScreen, HelperRoomScreen } from './chat/roomScreens';
import type { Peer } from './chat/StewardRoom';
import { TeamListScreen } from './chat/TeamListScreen';
import { MessageHomeScreen } from './home/MessageHomeScreen';
import { FeedScreen } from './experts/FeedScreen';
import { ExpertPageScreen } from './experts/ExpertPageScreen';
import type { HandBack } from './experts/PostDetailModel';
import { PostDetailScreen } from './experts/PostDetailScreen';
import { DrawCodesScreen } from './lottery/DrawCodesScreen';
import { DrawHubScreen } from './lottery/DrawHubScreen';
import { DrawResultsScreen } from './lottery/DrawResultsScreen';
import { DrawRulesScreen } from './lottery/DrawRulesScreen';
import { LotteryScreen } from './lottery/LotteryScreen';
import { PrizesScreen } from './lottery/PrizesScreen';
import { ChannelScreen } from './messages/ChannelScreen';
import { MessageCentreScreen } from './messages/MessageCentreScreen';
import { NewGoodsScreen } from './messages/NewGoodsScreen';
import { TradeScreen } from './messages/TradeScreen';
import { MaterialScreen } from './training/MaterialScreen';
import { TrainingHomeScreen } from './training/TrainingHomeScreen';
import { BigShotScreen, TrainingDetailScreen, TrainingListScreen } from './training/trainingScreens';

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

    ChatListPage: NoParams;
    TeamListPage: NoParams;
    /** The steward by `targetId`, 1 somebody of the team, 2 several of them. */
    ChatRoomPage: { type?: 0 | 1 | 2; targetId?: Id | Id[]; managerName?: string; singleTarget?: Peer; targets?: Peer[] };
    GroupChatRoomPage: { targetIds: string };
    HelperRoomPage: NoParams;

    leaderPage: NoParams;
    DaRenHomePage: { leaderId?: Id; userName?: string; mid?: Id };
    daRenRaidersDetails: { id: Id; renderRefresh?: HandBack; indexList?: number; leaderId?: Id };

    trainingCourse: NoParams;
    trainingList: { classifyID: Id; name: string };
    trainingDetail: { aid: Id };
    materialCircle: { typeId: Id };
    bigShot: NoParams;

    homePage: NoParams;
    LotteryPage: NoParams;
    MyGift: NoParams;
    LotteryCode: NoParams;
    /** 1 the daily draw, 2 the weekly one. */
    lotteryLaugh: { type: Id };
    ParticipatePage: { type?: Id };
    ParticipateListPage: { type: Id };
  }
}

export const communityRoutes = {
  VeskNoticePage: () => MessageCentreScreen,
  veskNotice: () => ChannelScreen,
  TradeRecordPage: () => TradeScreen,
  ProductMessagePage: () => NewGoodsScreen,
  webView: () => MessageDetailScreen,
  HelperMessagDetail: () => HelperMessageScreen,
  ActiveMessagePage: () => ActivityMessageScreen,
  ChatListPage: () => ChatListScreen,
  TeamListPage: () => TeamListScreen,
  ChatRoomPage: () => ChatRoomScreen,
  GroupChatRoomPage: () => GroupChatRoomScreen,
  HelperRoomPage: () => HelperRoomScreen,
  leaderPage: () => FeedScreen,
  DaRenHomePage: () => ExpertPageScreen,
  daRenRaidersDetails: () => PostDetailScreen,
  trainingCourse: () => TrainingHomeScreen,
  trainingList: () => TrainingListScreen,
  trainingDetail: () => TrainingDetailScreen,
  materialCircle: () => MaterialScreen,
  bigShot: () => BigShotScreen,
  homePage: () => MessageHomeScreen,
  LotteryPage: () => LotteryScreen,
  MyGift: () => PrizesScreen,
  LotteryCode: () => DrawHubScreen,
  lotteryLaugh: () => DrawResultsScreen,
  ParticipatePage: () => DrawRulesScreen,
  ParticipateListPage: () => DrawCodesScreen,
} satisfies ScreenTable;
