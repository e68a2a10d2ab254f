import { hasScreen, routeIds, screenFor } from './routes';

/** Servers, links and push messages name screens by these texts, letter for letter. */
const known = `
  mainPage splash test WebPage map AddressSelector login codeLogin checkPhone weChatBindPhone register
  newRegister forgotPassword settingPassword changePwd personalCenter setting aboutUs myHelp helpDetail
  memberInfo IdentificationConfirmPage changePhone choiceContry accountLogin memberInfoDetermine agreement
  PersonalCenterSetting PersonalProblemFeedback IdentificationPage BindSteward BindPhoneNumber
  invitationCodeLoginPage membershipCard newMemberCard memberFreePage FreelyGoodsPage sign rank orderList
  exchange bindCard orderDetail buyCard memberRights memberCardDetail mangerCard rudOvuVadCard DUVAFirst
  DUVASecond DUVAThird DUVAFourth DUVAFifth DUVASixth rudOvuVadNew rudOvuVad19 travelCardDetail daRenRights
  daRenCardDetail memberDetails newRightDetails buyCardPayPal buyCardPayPalReview daRenCard buyCardResultPage
  rudOvuVadTravelCard rudOvuVadCardDetail InstructionPage FetchGiftSuccess memberCardDetails
  MemberGoodsOrderList MemberGoodsOrderDetail ShopHomePage ShopSearchResultList shoppingCart featured
  NineYuanShopPage JDSearchPage JingDongPage WangyiTypesPage SikuTypesPage SikuPage flashSalePage
  FightGroupAndBargainPage ActivityGoodsListPage RageGoodsPage JingDongGoldPage ShopListPage tempVeskShop
  MyCollect ShopCollectPage NokraPage VipShopPage ShopTopHundredPage PromotionPage UploadeImagePage sharePage
  NewGoodsDetail CardGoodsDetail FlashSaleGoodsDetail PartnerGoodsDetail BargainGoodsDetail ActivityGoodsDetail
  FreelyGoodsDetail NowGroup GroupDetails integralMall integralMallDetail integralMallOrderConfirm
  integralMallOrderDetail integralMallOrderList settleAccounts PartnerSettleAccounts InitiateGroup
  payStatusCallback BargainRecodeList BargainSettleAccount BargainDetailPage FlashSaleSettleAccount
  ShopOrderConfirm refund order addressAdmin addAddress cardVoucher PartnerOrderListPage BargainOrderListPage
  PartnerOrderDetail addressOrderList shopOrderDetail logisticsDetail ShopOrderListPage InvoiceReceiverPage
  InvoiceListPage InvoiceEditPage InputTextPage CommentEditor CommentListPage CommentSuccessPage
  ReceiveCouponsPage CouponsDetailPage ActivityOrderListPage ActivityOrderDetail redeemCodePage commission
  GetMoney selectBank addBank myQrCode myWeShop myCommission withdrawCash bindRelation cashRecords
  invitationCode myInvitation recharge myMirelBi chargeOrder balance balanceList bankCard myIndirect
  mirelbiUseRule MirelBiRules MyBalance Placeholder CommissionDetails InviteMember MyBalanceShare MyBanlanceRule
  friendsHelpWithCash reduction50Rules ChangeSteward newHotel hotelList hotelOrder hotelOrderPay hotelOrderList
  hotelOrderDetail hotelDetail freeHotelList freeHotelOrder hotelCityList hotelMap newHotelList hotelKeyWord
  hotelKeyWordSubPage hotelDetailIntro jieLv samsungList samsungArea samsungDetail hotelHourList hourHotelDetail
  hourHotelOrder discountHotelList discountHotelDetail discountHotelOrder discountHotelOrderPay overSeaHotelList
  overSeaHotelDetail overSeaHotelFillOrder overSeaHotelPay overSeaHotelCustomerType overSeaHotelIntro daRens
  lineDetail moreDestination destinationLines veskTravel lineList daRenTravel daRenDetail travelCityList
  advancedFilter travelDestination lineHome traveClassifyList searchResoultList lineDetailOld LineVisa
  LeaderLineDetail PeopleNumber LineTravelCollect travelInfomation addTravelInfomation fillTravelInfo
  choiceOutMen addOutManInfo confirmTravelOrder travelOrderDetail choiceOutDate travelOrderList travelOrderPay
  customTourFirst customTourSecond customOrder customOrderDetail customTourDetail LineExchangePage webView
  homePage veskNotice MyGift ChatRoomPage TeamListPage ChatListPage GroupChatRoomPage leaderPage DaRenHomePage
  daRenRaidersDetails VeskNoticePage LotteryPage LotteryCode lotteryLaugh ParticipatePage ParticipateListPage
  TradeRecordPage HelperRoomPage ProductMessagePage HelperMessagDetail ActiveMessagePage trainingCourse
  trainingList trainingDetail materialCircle bigShot cheZhuBang gasStationPage oilDetailsPage oilOrderListPage
  oilPayResultPage oilRefundPage oilInputMoneyPage
`
  .trim()
  .split(/\s+/);

test('every known route has a screen, but for the one that never had any', () => {
  expect(known).toHaveLength(275);
  const missing = known.filter((id) => !hasScreen(id) || typeof screenFor(id) !== 'function');
  expect(missing).toEqual(['veskTravel']);
  expect(routeIds().filter((id) => !known.includes(id))).toEqual([]);
});

test('two ids open the membership card', () => {
  expect(screenFor('membershipCard')).toBe(screenFor('newMemberCard'));
});

test.each(['', 'BuyCardResultPage', 'constructor', '__proto__', 'toString'])('%j is no screen', (id) => {
  expect(hasScreen(id)).toBe(false);
  expect(screenFor(id)).toBeUndefined();
});
