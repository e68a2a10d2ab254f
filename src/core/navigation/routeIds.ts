/**
 * Every screen of the app, under the folder that holds it. Servers, links and push messages name screens
 * by these texts, letter for letter.
 */
// prettier-ignore
export const routeIds = {
  start: ['splash', 'mainPage'],
  shell: ['map', 'test', 'WebPage'],
  components: ['AddressSelector'],
  account: [
    'myHelp', 'helpDetail', 'login', 'codeLogin', 'accountLogin', 'invitationCodeLoginPage',
    'choiceContry', 'checkPhone', 'agreement', 'register', 'newRegister', 'weChatBindPhone',
    'forgotPassword', 'changePwd', 'settingPassword', 'BindPhoneNumber', 'BindSteward', 'personalCenter',
    'memberInfo', 'memberInfoDetermine', 'changePhone', 'IdentificationPage', 'IdentificationConfirmPage',
    'PersonalCenterSetting', 'PersonalProblemFeedback', 'setting', 'aboutUs',
  ],
  member: [
    'membershipCard', 'newMemberCard', 'memberCardDetails', 'buyCard', 'buyCardPayPal',
    'buyCardPayPalReview', 'orderList', 'orderDetail', 'memberFreePage', 'FreelyGoodsPage', 'sign',
    'rank', 'exchange', 'bindCard', 'memberRights', 'memberCardDetail', 'mangerCard', 'rudOvuVadCard',
    'DUVAFirst', 'DUVASecond', 'DUVAThird', 'DUVAFourth', 'DUVAFifth', 'DUVASixth', 'rudOvuVadNew',
    'rudOvuVad19', 'travelCardDetail', 'daRenRights', 'daRenCardDetail', 'memberDetails',
    'newRightDetails', 'daRenCard', 'buyCardResultPage', 'rudOvuVadTravelCard', 'rudOvuVadCardDetail',
    'InstructionPage', 'FetchGiftSuccess', 'MemberGoodsOrderList', 'MemberGoodsOrderDetail',
  ],
  home: ['ShopHomePage'],
  mall: [
    'tempVeskShop', 'featured', 'shoppingCart', 'ShopSearchResultList', 'sharePage',
    'NineYuanShopPage', 'JDSearchPage', 'JingDongPage', 'WangyiTypesPage', 'SikuTypesPage', 'SikuPage',
    'flashSalePage', 'FightGroupAndBargainPage', 'ActivityGoodsListPage', 'RageGoodsPage',
    'JingDongGoldPage', 'ShopListPage', 'MyCollect', 'ShopCollectPage', 'NokraPage', 'VipShopPage',
    'ShopTopHundredPage', 'PromotionPage', 'UploadeImagePage',
  ],
  goods: [
    'NewGoodsDetail', 'CardGoodsDetail', 'FlashSaleGoodsDetail', 'PartnerGoodsDetail',
    'BargainGoodsDetail', 'ActivityGoodsDetail', 'FreelyGoodsDetail', 'NowGroup', 'GroupDetails',
  ],
  checkout: [
    'settleAccounts', 'payStatusCallback', 'integralMall', 'integralMallDetail',
    'integralMallOrderConfirm', 'integralMallOrderDetail', 'integralMallOrderList',
    'PartnerSettleAccounts', 'InitiateGroup', 'BargainRecodeList', 'BargainSettleAccount',
    'BargainDetailPage', 'FlashSaleSettleAccount', 'ShopOrderConfirm',
  ],
  orders: [
    'addressAdmin', 'addAddress', 'cardVoucher', 'refund', 'ShopOrderListPage', 'shopOrderDetail',
    'logisticsDetail', 'redeemCodePage', 'ActivityOrderListPage', 'ActivityOrderDetail', 'order',
    'PartnerOrderListPage', 'BargainOrderListPage', 'PartnerOrderDetail', 'addressOrderList',
    'InvoiceReceiverPage', 'InvoiceListPage', 'InvoiceEditPage', 'InputTextPage', 'CommentEditor',
    'CommentListPage', 'CommentSuccessPage', 'ReceiveCouponsPage', 'CouponsDetailPage',
  ],
  wallet: [
    'commission', 'GetMoney', 'selectBank', 'addBank', 'myQrCode', 'myWeShop', 'myCommission',
    'withdrawCash', 'bindRelation', 'cashRecords', 'invitationCode', 'myInvitation', 'recharge',
    'myMirelBi', 'chargeOrder', 'balance', 'balanceList', 'bankCard', 'myIndirect', 'mirelbiUseRule',
    'MirelBiRules', 'MyBalance', 'Placeholder', 'CommissionDetails', 'InviteMember', 'MyBalanceShare',
    'MyBanlanceRule', 'friendsHelpWithCash', 'reduction50Rules', 'ChangeSteward',
  ],
  hotel: [
    'newHotel', 'hotelList', 'hotelOrder', 'hotelOrderPay', 'hotelOrderList', 'hotelOrderDetail',
    'hotelDetail', 'freeHotelList', 'freeHotelOrder', 'hotelCityList', 'hotelMap', 'newHotelList',
    'hotelKeyWord', 'hotelKeyWordSubPage', 'hotelDetailIntro', 'jieLv',
  ],
  hotelSpecial: [
    'samsungList', 'samsungArea', 'samsungDetail', 'hotelHourList', 'hourHotelDetail', 'hourHotelOrder',
    'discountHotelList', 'discountHotelDetail', 'discountHotelOrder', 'discountHotelOrderPay',
    'overSeaHotelList', 'overSeaHotelDetail', 'overSeaHotelFillOrder', 'overSeaHotelPay',
    'overSeaHotelCustomerType', 'overSeaHotelIntro',
  ],
  travel: [
    'daRens', 'lineDetail', 'moreDestination', 'destinationLines', 'lineList', 'daRenTravel',
    'daRenDetail', 'travelCityList', 'advancedFilter', 'travelDestination', 'lineHome',
    'traveClassifyList', 'searchResoultList', 'lineDetailOld', 'LineVisa', 'LeaderLineDetail',
    'PeopleNumber', 'LineTravelCollect',
  ],
  travelBooking: [
    'travelInfomation', 'addTravelInfomation', 'fillTravelInfo', 'choiceOutMen', 'addOutManInfo',
    'confirmTravelOrder', 'travelOrderDetail', 'choiceOutDate', 'travelOrderList', 'travelOrderPay',
    'customTourFirst', 'customTourSecond', 'customOrder', 'customOrderDetail', 'customTourDetail',
    'LineExchangePage',
  ],
  community: [
    'webView', 'homePage', 'veskNotice', 'MyGift', 'ChatRoomPage', 'TeamListPage', 'ChatListPage',
    'GroupChatRoomPage', 'leaderPage', 'DaRenHomePage', 'daRenRaidersDetails', 'VeskNoticePage',
    'LotteryPage', 'LotteryCode', 'lotteryLaugh', 'ParticipatePage', 'ParticipateListPage',
    'TradeRecordPage', 'HelperRoomPage', 'ProductMessagePage', 'HelperMessagDetail', 'ActiveMessagePage',
    'trainingCourse', 'trainingList', 'trainingDetail', 'materialCircle', 'bigShot',
  ],
  fuel: [
    'cheZhuBang', 'gasStationPage', 'oilDetailsPage', 'oilOrderListPage', 'oilPayResultPage',
    'oilRefundPage', 'oilInputMoneyPage',
  ],
} as const;

/**
 * The name of a group in `routeIds`, not of a screen: 'hotel' is a Part, 'hotelDetail' is an id
 * inside it. It is derived from the keys, so a group that is added, renamed or removed changes
 * this type at once, and the type checker then points to code that still uses an old name. Moving
 * an id to another group changes no type here, but it does change what `partOf` answers for that
 * id.
 */
export type Part = keyof typeof routeIds;

/** Ids come from outside as well, so they are looked for among these only. */
export function partOf(id: string): Part | undefined {
  // `Object.keys` is typed as plain strings, hence the cast; it holds because the object is a
  // literal with just these keys. They come in the order in which they are written, from `start`
  // to `fuel`, and the search below follows that order. If an id were listed in two groups, the
  // earlier one would win without any warning, so an id belongs in one group.
  const parts = Object.keys(routeIds) as Part[];
  // Goes through the groups until one lists the id: 'hotelDetail' passes `start`, `shell` and the
  // others before it and gives 'hotel'. The match is exact, with upper and lower case: 'webView'
  // gives 'community', 'webview' gives undefined, and so does 'lineDetail?id=5', so a query must
  // be cut off beforehand. Since the lists are searched, and not the object's properties, a group
  // name such as 'mall' or a word such as 'constructor' finds nothing. The cast widens the lists,
  // because `includes` on literal types would not accept any string.
  return parts.find((part) => (routeIds[part] as readonly string[]).includes(id));
}
