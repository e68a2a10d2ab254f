import { allBargains, isRunning } from '../operator/activities/bargains';
import { pointsGoods, pointsOrder, type PointsGoods } from '../operator/activities/pointsGoods';
import { cardOrdersOf } from '../operator/member/cardOrders';
import { fuelOrdersOf } from '../operator/fuel/fuelOrders';
import { stations } from '../operator/fuel/stations';
import { hotelOrdersOf } from '../operator/hotel/seedOrders';
import { openGroups } from '../operator/mall/groups';
import { giftsOf } from '../operator/member/gifts';
import { homeAddress } from '../operator/orders/addresses';
import type { MallOrder } from '../operator/orders/mallOrder';
import { orderRecord } from '../operator/orders/orderRecord';
import { ordersOf } from '../operator/orders/seeds';
import { customOrdersOf } from '../operator/travel-booking/customOrder';
import { seedOrders } from '../operator/travel-booking/seedOrders';
import { tourOrder } from '../operator/travel-booking/tourOrder';
import { BaseUrl, ShopBaseUrl } from '../src/core/api/hosts';
import { NineShopListUrl } from '../src/core/api/shopPaths';
import type { ParamsOf, RouteId, RouteParams } from '../src/core/navigation/routeParams';
import { addDays, dayParts, today } from '../src/core/util/days';
import { noChildren } from '../src/hotel-special/overseas/party';
import { Application } from '../src/member/creditCard/Application';
import { creditCardForm } from './creditCardForm';
import { fuelSelection } from './fuelSelection';
import { onSale } from './onSale';
import type { TestApp } from './testApp';
import { tourBooking } from './tourBooking';

type Known = keyof RouteParams & RouteId;
/** Screens that are opened with something. A new one does not compile before it has its line below. */
type Taking = { [Id in Known]: keyof ParamsOf<Id> extends never ? never : Id }[Known];
export type Openings = { [Id in Taking]: ParamsOf<Id> };

const nothing = () => undefined;

/** Each screen with what others open it with, from what the card holder finds at the stand-in server. */
export function openings(app: TestApp): Openings {
  const { state } = app.operator;
  const memberId = 10_001;

  const goods = { id: 1096, skuId: 109601 };
  const flash = onSale(app, 'flash');
  const half = onSale(app, 'half');
  const group = onSale(app, 'group');
  const bargain = onSale(app, 'bargain');
  const saleGoods = ({ goodsId: id, skuId, activityId }: typeof flash) => ({ id, skuId, activityId });
  const mallOrders = ordersOf(state, memberId);
  const mallOrderOf = (type: MallOrder['type']) => mallOrders.find(({ detail }) => detail.type === type)!;
  const ownBargain = allBargains(state).find((one) => one.memberId === memberId && isRunning(state, one))!;
  const [{ goods: pointsThing, coins }] = pointsGoods(state) as [PointsGoods];
  const points = { goodId: pointsThing.id };
  const exchanged = state.orders.create(pointsOrder, {
    title: pointsThing.name,
    amount: 0,
    memberId,
    paidAt: Date.now(),
    detail: { goodsId: pointsThing.id, picture: '', spec: '', number: 1, coins, address: homeAddress },
  });
  const address = { ...homeAddress };
  const [bought] = mallOrders.filter(({ detail }) => detail.received);
  const comment = { image: bought!.detail.lines[0]!.picture, recodeId: 1, productId: 1152, skuId: 115201, type: 1 };

  const stay = { startDate: today(), endDate: addDays(today(), 1) };
  const city = { id: 1, title: '北京', isGat: 0 } as const;
  const hotel = { hotelId: 2001, arrivalDate: addDays(today(), 3), departureDate: addDays(today(), 4) };
  const abroad = { ...hotel, hotelId: 2062 };
  const { year, month, date: day } = dayParts(hotel.arrivalDate);
  const dayAhead = { year, month, day };
  const discounted = { typeId: 33, ratePlan: { hotelName: '灯市口知宿酒店', name: '高级大床房', orgTotalRate: 796 }, coupon: {} };
  const hotelOrderSn = hotelOrdersOf(state, memberId)[0]!.number;
  const room = { hotelName: '云舍酒店', roomName: '高级大床房', roomCount: 1 };

  const tour = tourBooking(app);
  const { outDate, title, dayNum } = tour;
  seedOrders(state);
  const tourOrderSn = state.orders.of(tourOrder, memberId)[0]!.number;
  const trip = { leavecity: '北京', aimcity: '大理', starttime: addDays(today(), 7), endtime: addDays(today(), 12) };

  const man = new Application();
  man.fill(creditCardForm);
  const [gas] = stations;
  const [fuel] = fuelOrdersOf(state, memberId);

  return {
    mainPage: { personalCenterNum: 1 },
    WebPage: { url: 'http://localhost:8090/web/credit', name: '京东金条' },
    AddressSelector: { onAddressSelected: nothing, maxLevel: 3 },

    helpDetail: { id: '1' },
    login: { type: 1 },
    codeLogin: { type: 0, mapId: 0 },
    invitationCodeLoginPage: { ql_mid: 1 },
    choiceContry: { setContry: nothing },
    newRegister: { type: 1, mapId: '1', popNumber: 2 },
    weChatBindPhone: { type: 0, mapId: 1 },
    forgotPassword: { type: 1 },
    changePwd: { type: 0 },
    settingPassword: { type: 0 },
    BindPhoneNumber: { mapId: 1 },
    BindSteward: { mobile: '13800000003', areaCode: '86', mapId: 1 },
    memberInfoDetermine: { type: 'nickname', refreshData: nothing },
    changePhone: { refreshData: nothing },
    IdentificationConfirmPage: { userName: '林小满', idNumber: '110101199003077758', type: 1 },

    membershipCard: { hideBack: true },
    newMemberCard: {},
    memberCardDetails: { type: 1, imageUrl: '/pictures/memberRight/hotel.svg', text: '酒店特权', width: 750, height: 1500 },
    buyCard: { cardType: 1 },
    orderList: { type: 1 },
    orderDetail: { orderId: cardOrdersOf(state, memberId)[0]!.number },
    InstructionPage: { type: 0 },
    MemberGoodsOrderDetail: { orderSn: giftsOf(state, memberId)[0]!.number },
    memberRights: { type: 1 },
    exchange: { vipLevel: 1 },
    newRightDetails: { id: '1', title: '合作年卡' },
    memberDetails: { cardId: 1 },
    daRenCard: { id: 1 },
    travelCardDetail: { type: 2 },
    rudOvuVadTravelCard: { isCard: 1 },
    rudOvuVadCardDetail: { isCard: 1 },
    DUVAThird: { man },
    DUVAFourth: { man },
    DUVAFifth: { man },
    DUVASixth: { man, type: 1 },
    sign: { refreshData: nothing },
    memberFreePage: { vipLevel: 1 },

    shoppingCart: { refreshData: nothing },
    ShopSearchResultList: { channelId: '3' },
    ShopListPage: { goodTypeId: 2148, goodTypeName: '开卡有礼' },
    RageGoodsPage: { id: 1, goodTypeName: '热销爆款' },
    SikuPage: { goodTypeId: '101', goodTypeName: '彩妆', redirectType: 0 },
    SikuTypesPage: { redirectType: 0 },
    WangyiTypesPage: { redirectType: 6 },
    JingDongPage: { goodsTypeId: '401', goodsTypeName: '耳机', goodsSubId: '40101' },
    NineYuanShopPage: { title: '九块九包邮', url: ShopBaseUrl + NineShopListUrl },
    FightGroupAndBargainPage: { type: '拼团', status: 2 },
    ActivityGoodsListPage: { id: 1, name: '半价专区' },
    VipShopPage: { name: '会员专享', title: '会员专享' },
    PromotionPage: { onBackPress: nothing },
    sharePage: { showImages: [{ url: '/pictures/goods/mug-1.svg' }], shareUseImage: '/pictures/goods/mug-1.svg' },

    NewGoodsDetail: goods,
    CardGoodsDetail: { id: 1176, skuId: 117601 },
    FreelyGoodsDetail: goods,
    FlashSaleGoodsDetail: saleGoods(flash),
    ActivityGoodsDetail: saleGoods(half),
    PartnerGoodsDetail: saleGoods(group),
    BargainGoodsDetail: saleGoods(bargain),
    NowGroup: { id: group.activityId, address },
    GroupDetails: { id: openGroups(state, group.activity)[0]!.id, address },

    settleAccounts: { type: 1, goodId: goods.id, skuId: goods.skuId, productNum: 1, channelId: 0 },
    PartnerSettleAccounts: { ...group, goodId: group.goodsId, teamId: group.activityId, isTeamLeader: true, productNum: 1 },
    BargainSettleAccount: { bargainId: ownBargain.activityId, foundId: ownBargain.id, productNum: 1 },
    FlashSaleSettleAccount: { ...half, shopType: 7, productNum: 1 },
    InitiateGroup: { ordersn: mallOrderOf(2).number, type: 1 },
    BargainDetailPage: { id: ownBargain.id },
    BargainRecodeList: { id: ownBargain.id, type: 2 },
    ShopOrderConfirm: { orderNo: mallOrders.find(({ paid }) => !paid)!.number },
    integralMallDetail: points,
    integralMallOrderConfirm: { ...points, inventory: 9, limt: 3, reduceCoin: nothing },
    integralMallOrderDetail: { orderId: exchanged.number },
    payStatusCallback: { orderSn: mallOrders[0]!.number, openType: 1 },

    addressAdmin: { isPersonal: true },
    addAddress: { type: 2, item: address, refresh: nothing },
    cardVoucher: { indexType: 1 },
    ShopOrderListPage: { index: 1 },
    shopOrderDetail: { orderSn: mallOrders[0]!.number, orderState: 0, orderType: 1, isNew: true },
    logisticsDetail: { data: orderRecord(bought!, state) },
    redeemCodePage: { codeDatas: ['881160374457'] },
    ActivityOrderListPage: { orderType: 4 },
    PartnerOrderDetail: { ordersn: mallOrderOf(5).number },
    ActivityOrderDetail: { orderSn: mallOrderOf(3).number, isNew: true },
    InvoiceReceiverPage: { done: nothing, isUseInvoice: false },
    InvoiceListPage: { didSelectedInvoice: nothing },
    InvoiceEditPage: { fetchData: nothing },
    InputTextPage: { title: '备注', placeholder: '请输入', onSave: nothing },
    CommentEditor: comment,
    CommentListPage: { id: goods.id },
    CouponsDetailPage: { id: 1 },

    MirelBiRules: { vipLevel: 1 },
    recharge: { coin: 100 },
    myIndirect: { memberId: 20001 },
    ChangeSteward: { done: nothing },
    reduction50Rules: { total: 5, use: 1, unUse: 4, userName: '林小满' },

    hotelList: { ...stay, address: city, currentCity: city, keyword: '', lowRate: 0, highRate: 10_000_000, starRate: '' },
    hotelCityList: { ...stay, openType: 0, currentCity: city, setAddress: nothing },
    hotelKeyWord: { ...stay, openType: 0, address: city, setTradingArea: nothing },
    hotelKeyWordSubPage: { title: '商圈', data: [{ title: '王府井、东单' }], type: 0, setTradingArea: nothing },
    hotelDetail: { ...stay, hotelId: 2001, theme: 0, openType: 0 },
    hotelMap: { name: '云舍酒店', lat: 39.9, lon: 116.4 },
    hotelDetailIntro: { data: {} },
    hotelOrder: { ...hotel, roomId: 20011, roomTypeId: 20011, ratePlanId: '20011-2', rpType: 0, theme: 0 },
    hotelOrderPay: { ...stay, ...room, orderSn: hotelOrderSn, type: 1, price: 468 },
    hotelOrderDetail: { orderSn: hotelOrderSn },
    hotelOrderList: { type: 1 },
    jieLv: { ...stay, address: city },
    freeHotelOrder: { ...hotel, ...room },
    samsungList: { ...stay, address: city },
    samsungArea: { cityCode: 1, setDistrict: nothing, setZone: nothing, setBranch: nothing, setKeyWord: nothing },
    samsungDetail: hotel,
    hotelHourList: { address: city },
    hourHotelDetail: { hotelId: 2013, ...dayAhead },
    hourHotelOrder: {
      ...dayAhead,
      hotelId: 2013,
      roomTypeId: 20131,
      ratePlanId: '20131-h4',
      roomId: 20131,
      arrivalDate: hotel.arrivalDate,
    },
    discountHotelList: { typeId: 33 },
    discountHotelDetail: { hotelId: 2004, typeId: 33 },
    discountHotelOrder: { ...discounted, ...dayAhead, hotelId: 2004, arrivalDate: hotel.arrivalDate, member: {} },
    discountHotelOrderPay: { ...discounted, ...dayAhead, orderSn: hotelOrderSn, price: 239, totalPrice: 796 },
    overSeaHotelList: { ...stay, address: { id: 1, title: '曼谷', isGat: 2 } },
    overSeaHotelDetail: { ...abroad, cityCode: 1 },
    overSeaHotelCustomerType: { adultCount: 2, childCount: 0, childList: noChildren, roomNum: 1 },
    overSeaHotelIntro: {
      introEditor: '步行可到商圈中心。',
      facility: [],
      hotelPlicy: '',
      arrivalTime: '',
      departureTime: '',
      renovationDate: '',
    },
    overSeaHotelFillOrder: {
      ...abroad,
      productId: '20621-1',
      rpType: 1,
      hotelName: '暹罗广场知宿酒店',
      cityId: 1,
      adults: 2,
      childAges: '',
    },
    overSeaHotelPay: { ...abroad, ...room, ordersn: hotelOrderSn, nights: 1 },

    travelCityList: { city: '北京', refreshData: nothing },
    travelDestination: { location: '北京' },
    advancedFilter: { openType: 1, city: '北京', refreshData: nothing },
    searchResoultList: { keyword: '三亚', leaveCity: '北京' },
    traveClassifyList: { name: '周边短途', id: 1, city: '北京', type: 1 },
    lineList: { type: 3, city: '北京', keyword: '三亚', kw: '三亚' },
    destinationLines: { name: '三亚', url: `${BaseUrl}lines-of/1//none` },
    LineVisa: { icon: '/pictures/tour/sea-1.svg' },
    lineDetail: { id: 1010 },
    lineDetailOld: { id: 1010 },
    LeaderLineDetail: { id: 1010 },
    daRens: { url: `${BaseUrl}line/master/list` },
    daRenDetail: { id: 11 },
    choiceOutDate: { productId: 1010, productName: title, selectedItem: outDate, journeyId: outDate.journeyId, isLeader: 0 },
    fillTravelInfo: { ...tour, duration: dayNum, departInfo: {}, productId: 1010 },
    confirmTravelOrder: tour,
    travelOrderPay: { type: 1, outDate: outDate.departDate, title, dayNum, orderSn: tourOrderSn },
    travelOrderList: { type: 1 },
    travelOrderDetail: { orderSn: tourOrderSn },
    choiceOutMen: { adultCount: 1, childrenCount: 1, setOutMan: nothing },
    addOutManInfo: { type: 1, refresh: nothing, item: tour.adultOutManArray[0] },
    travelInfomation: { adultCount: 0, childrenCount: 0 },
    addTravelInfomation: { type: 1 },
    LineExchangePage: { lineId: 1010 },
    customTourSecond: { ...trip, type: 1, adultnum: '2', childnum: 0, budget: '5000', adjusttime: 0, adjustbudget: 0 },
    customTourDetail: { id: 1 },
    customOrderDetail: { orderSn: customOrdersOf(state, memberId)[0]!.number },

    veskNotice: { attrId: 14 },
    webView: { id: '501' },
    HelperMessagDetail: { id: 1 },
    ActiveMessagePage: { id: '2001' },
    ChatRoomPage: { targetId: 10_009, managerName: '安安' },
    GroupChatRoomPage: { targetIds: 'g10001-1' },
    DaRenHomePage: { leaderId: 11, userName: '阿朵', mid: 30_011 },
    daRenRaidersDetails: { id: 701, renderRefresh: nothing, indexList: 0, leaderId: 11 },
    trainingList: { classifyID: 1, name: '新手入门' },
    trainingDetail: { aid: 9001 },
    materialCircle: { typeId: 10_004 },
    lotteryLaugh: { type: 1 },
    ParticipatePage: { type: 1 },
    ParticipateListPage: { type: 1 },

    cheZhuBang: { mobile: '13800000001' },
    gasStationPage: { lng: 0, lat: 0 },
    oilDetailsPage: { id: gas!.gasId, itemId: gas!.id, oilNameId: 1, oilNumberName: '92#' },
    oilInputMoneyPage: fuelSelection,
    oilPayResultPage: { orderNo: fuel!.number, paySource: 1 },
    oilOrderListPage: { type: 1 },
    oilRefundPage: { item: { orderNo: fuel!.number } as never, refresh: nothing },
  };
}
