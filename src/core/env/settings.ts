import { Platform } from 'react-native';

/**
 * Build settings. Each is read from its EXPO_PUBLIC_ variable when the bundle is made; the
 * values beside them serve development. Metro replaces only literal `process.env.NAME`.
 */
const apiRoot =
  process.env.EXPO_PUBLIC_API_ROOT ??
  (Platform.OS === 'web' && typeof window !== 'undefined' ? window.location.origin : 'http://localhost:8090');

const ownHost = (name: string) => `${apiRoot}/${name}/`;

export const settings = {
  mainRoot: process.env.EXPO_PUBLIC_MAIN_ROOT ?? ownHost('main'),
  shopRoot: process.env.EXPO_PUBLIC_SHOP_ROOT ?? ownHost('shop'),
  hotelRoot: process.env.EXPO_PUBLIC_HOTEL_ROOT ?? ownHost('hotel'),
  tourRoot: process.env.EXPO_PUBLIC_TOUR_ROOT ?? ownHost('tour'),
  leaderRoot: process.env.EXPO_PUBLIC_LEADER_ROOT ?? ownHost('leader'),
  uploadRoot: process.env.EXPO_PUBLIC_UPLOAD_ROOT ?? ownHost('upload'),
  testRoot: process.env.EXPO_PUBLIC_TEST_ROOT ?? ownHost('test'),
  webRoot: process.env.EXPO_PUBLIC_WEB_ROOT ?? ownHost('web'),
  signingKey: process.env.EXPO_PUBLIC_SIGNING_KEY ?? '5f0c2d7e9b1a48638c4dd2e07f6a91b3',
  sisterMiniProgramId: process.env.EXPO_PUBLIC_SISTER_MINI_PROGRAM_ID ?? 'wx-mini-sisters',
  quiloMiniProgramId: process.env.EXPO_PUBLIC_QUILO_MINI_PROGRAM_ID ?? 'wx-mini-quilo',
  leaderMiniProgramId: process.env.EXPO_PUBLIC_LEADER_MINI_PROGRAM_ID ?? 'wx-mini-leaders',
  nokraMiniProgramId: process.env.EXPO_PUBLIC_NOKRA_MINI_PROGRAM_ID ?? 'wx-mini-nokra',
  wechatOpenId: process.env.EXPO_PUBLIC_WECHAT_OPEN_ID ?? 'wx-open-quilo',
  tencentMapKey: process.env.EXPO_PUBLIC_TENCENT_MAP_KEY ?? 'AAAAA-AAAAA-AAAAA-AAAAA-AAAAA-AAAAA',
  /** Map pictures by the usual zoom, column and row. */
  mapTiles: process.env.EXPO_PUBLIC_MAP_TILES ?? ownHost('web') + 'tiles/{z}/{x}/{y}.svg',
  /** The operator's own site, shown as "about us". */
  website: process.env.EXPO_PUBLIC_WEBSITE ?? ownHost('web') + 'about',
  /** The partner's guide to its consumer credit, with the app's source codes. */
  creditGuide: process.env.EXPO_PUBLIC_CREDIT_GUIDE ?? ownHost('web') + 'credit',
  /** Where members exchange their coins. */
  coinExchange: process.env.EXPO_PUBLIC_COIN_EXCHANGE ?? ownHost('web') + 'exchange',
  /** The operating company's legal name, as the service agreement gives it. */
  companyName: process.env.EXPO_PUBLIC_COMPANY_NAME ?? '示例网络科技有限公司',
  /** The partner behind the members' annual travel card. */
  partnerCardSite: process.env.EXPO_PUBLIC_PARTNER_CARD_SITE ?? ownHost('web') + 'travelCard',
  partnerCardHotline: process.env.EXPO_PUBLIC_PARTNER_CARD_HOTLINE ?? '400-000-0001',
  /** Of the bank behind the co-branded credit card. */
  bankHotline: process.env.EXPO_PUBLIC_BANK_HOTLINE ?? '400-000-0002',
  /** Where applicants for the expert card send their material. */
  expertMailbox: process.env.EXPO_PUBLIC_EXPERT_MAILBOX ?? 'expert@example.com',
  serviceHotline: process.env.EXPO_PUBLIC_SERVICE_HOTLINE ?? '400-000-0000',
  storeLinkIos: process.env.EXPO_PUBLIC_STORE_LINK_IOS ?? ownHost('web') + 'download/ios',
  storeLinkAndroid: process.env.EXPO_PUBLIC_STORE_LINK_ANDROID ?? ownHost('web') + 'download/android',
} as const;
