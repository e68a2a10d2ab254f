/*
 * Follows records and links from a `rank` screen that lies on the tab shell, and compares the
 * screen on top, its params, the events sent and the routes left. The clock is held still, because
 * some targets carry dates, and the device module is mocked, so that one case can play an iPhone.
 * Nearly everything goes through the `open` helper, which builds a new app for each record.
 */
import { createTestApp } from '../../../test/testApp';
import { ShopBaseUrl } from '../api/hosts';
import { NineShopListUrl } from '../api/shopPaths';
import type { JumpRecord } from './jumpTable';

/**
 * Months count from 0, so this is 28 February 2024, half an hour before midnight. The leap day
 * shows in the results: one day on is 2024-02-29, three days on 2024-03-02.
 */
const now = new Date(2024, 1, 28, 23, 30);
const fields = { id: 5, name: '名称', skuId: 6, orderSn: 'S1', mobile: '138', redirectUrl: 'https://a.cn', subid: 8 };

/**
 * Jest hoists the `jest.mock` call below above this line, so this is the mocked module itself, and
 * setting its field changes what jump.ts reads.
 */
const device = jest.requireMock<{ __IOS__: boolean }>('../env/device');
jest.mock('../env/device', () => ({ ...jest.requireActual<object>('../env/device'), __IOS__: false }));

beforeEach(() => {
  // Undoes what the iPhone case sets, so the order of the tests does not matter.
  device.__IOS__ = false;
  jest.useFakeTimers({ now });
});
afterEach(() => jest.useRealTimers());

/**
 * Opens the record as a paying member unless told otherwise. `hasScreen` refuses two ids, to stand
 * for links to screens that the app lacks.
 */
function open(record: JumpRecord | undefined, { member = true, rank = 1 } = {}) {
  const app = createTestApp({ hasScreen: (id) => id !== 'veskTravel' && id !== 'nowhere' });
  if (member) {
    app.appStore.isLogin = true;
    app.appStore.memberState = rank;
  }
  const events: unknown[] = [];
  // The listeners must be there before the record is opened, as handlers run before `emit`
  // returns.
  app.events.on('lookPrePage', (tab) => events.push(['lookPrePage', tab]));
  app.events.on('switchHotel', () => events.push(['switchHotel']));
  const { navigator } = app.openScreen('rank');
  navigator.open(record);
  const { id, params, scene } = app.stack.top;
  return { id, params, scene, events, toast: app.HUD.text, routes: app.routeIds() };
}

const goodsType = { goodTypeId: 5, goodTypeName: '名称' };

// Type, expected screen, expected params and, where needed, fields that replace the common ones.
// The text '17' shows that types may come as text. The rows of 25 show that '01' and the number 1
// lead to one page, but the text '1' to another.
test.each<[number | string, string, object, JumpRecord?]>([
  [0, 'SikuTypesPage', { redirectType: 0 }],
  [1, 'ShopListPage', goodsType],
  [2, 'SikuPage', { ...goodsType, redirectType: 0 }],
  [3, 'NewGoodsDetail', { id: 5, skuId: 6 }],
  [4, 'webView', { id: 5 }],
  [5, 'membershipCard', {}],
  [6, 'WangyiTypesPage', { redirectType: 6 }],
  [9, 'LotteryPage', {}],
  [10, 'RageGoodsPage', { id: 5, goodTypeName: '名称' }],
  [11, 'memberFreePage', {}],
  [12, 'lineDetail', { id: 5 }],
  [13, 'JDSearchPage', {}],
  [14, 'hotelDetail', { hotelId: 5, startDate: '2024-02-28', endDate: '2024-02-29', theme: 0 }],
  [15, 'samsungDetail', { hotelId: 5, arrivalDate: '2024-03-02', departureDate: '2024-03-03' }],
  [16, 'overSeaHotelDetail', { hotelId: 5, arrivalDate: '2024-02-28', departureDate: '2024-02-29' }],
  ['17', 'orderDetail', { orderId: 'S1' }],
  [18, 'hotelOrderDetail', { orderSn: 'S1' }],
  [19, 'travelOrderDetail', { orderSn: 'S1' }],
  [20, 'customOrderDetail', { orderSn: 'S1' }],
  [21, 'shopOrderDetail', { orderSn: 'S1' }],
  [22, 'LotteryCode', {}],
  [23, 'HelperMessagDetail', { id: 5 }],
  [24, 'SikuPage', { ...goodsType, redirectType: 24 }],
  [25, 'NineYuanShopPage', { title: '名称', url: ShopBaseUrl + NineShopListUrl }, { parentTypeId: '01' }],
  [25, 'NineYuanShopPage', { title: '名称', url: ShopBaseUrl + NineShopListUrl }, { parentTypeId: 1 }],
  [25, 'SikuPage', { goodTypeId: '1', goodTypeName: '名称', redirectType: 6 }, { parentTypeId: '1' }],
  [26, 'VipShopPage', { name: '名称', title: '名称' }],
  [27, 'ShopTopHundredPage', {}],
  [28, 'PromotionPage', {}],
  [29, 'WebPage', { name: '名称', url: 'https://a.cn' }],
  [30, 'JingDongGoldPage', {}],
  [31, 'flashSalePage', {}],
  [32, 'FightGroupAndBargainPage', { type: '砍价', status: 1 }],
  [33, 'ActivityGoodsListPage', { id: 5, name: '名称' }],
  [34, 'FightGroupAndBargainPage', { type: '拼团', status: 2 }],
  [35, 'cheZhuBang', { mobile: '138' }],
  [36, 'integralMallDetail', { goodId: 5 }],
  [37, 'integralMall', {}],
  [38, 'ReceiveCouponsPage', {}],
  [100, 'JingDongPage', { goodsTypeId: 5, goodsTypeName: '名称', goodsSubId: 8 }],
  [888, 'friendsHelpWithCash', {}],
  [1000, 'ActiveMessagePage', { id: 5 }],
  [1234, 'buyCardResultPage', {}],
])('type %s opens %s', (redirectType, id, params, ...[more]) => {
  const opened = open({ ...fields, ...more, redirectType });
  expect(opened).toMatchObject({ id, scene: 'right' });
  // `toEqual` also fails on a param too many, which `toMatchObject` would let pass.
  expect(opened.params).toEqual(params);
});

// 'constructor' becomes NaN and finds no entry. In the last row the unknown path still wins, so
// type 12 is not tried.
test.each<[JumpRecord | undefined]>([
  [undefined],
  [{}],
  [{ redirectType: '' }],
  [{ redirectType: null }],
  [{ redirectType: 666 }],
  [{ redirectType: 39 }],
  [{ redirectType: 'constructor' }],
  [{ path: 'router://veskTravel' }],
  [{ path: 'router://nowhere', redirectType: 12 }],
])('%j leads nowhere', (record) => {
  expect(open(record).routes).toEqual(['mainPage', 'rank']);
});

// 35 is here as well: a visitor meets the login before the question of paid membership.
test.each([9, 888, 17, 18, 19, 20, 21, 22, 23, 35, 36])('type %s asks a visitor to log in', (redirectType) => {
  expect(open({ ...fields, redirectType }, { member: false })).toMatchObject({
    id: 'login',
    scene: 'bottom',
    toast: '请先登录',
  });
});

test('a path wins over the type, and asks for a login when it says so', () => {
  const path = 'router://memberInfo?needLogin=1';
  expect(open({ path, redirectType: 12 })).toMatchObject({ id: 'memberInfo', params: { needLogin: '1' } });
  expect(open({ path }, { member: false }).id).toBe('login');
  expect(open({ path: 'lineDetail', redirectType: 37 }).id).toBe('integralMall');
});

test('fuel is for paying members', () => {
  expect(open({ redirectType: 35 }, { rank: 0 }).id).toBe('membershipCard');
});

test('iPhones know no lottery, not even its login', () => {
  device.__IOS__ = true;
  // Had the login been checked first, `login` would lie on top here.
  expect(open({ redirectType: 9 }, { member: false }).routes).toEqual(['mainPage', 'rank']);
});

test.each(['mainPage', 'splash', 'mainPage?personalCenterNum=1'])('%s lays no second tab shell over the first', (link) => {
  expect(open({ path: `router://${link}` }).routes).toEqual(['mainPage']);
});

// Type 8 leaves `rank` open, while the others close it first. The index of a link stays text, '2',
// where type 7 sends the number 1.
test.each<[JumpRecord, unknown[], string[]]>([
  [{ redirectType: 7 }, ['lookPrePage', 1], ['mainPage']],
  [{ redirectType: 8 }, ['switchHotel'], ['mainPage', 'rank']],
  [{ path: 'router://HomePage?index=2' }, ['lookPrePage', '2'], ['mainPage']],
  [{ path: 'router://HomePage' }, ['lookPrePage', undefined], ['mainPage']],
])('%j selects a tab', (record, event, routes) => {
  expect(open(record)).toMatchObject({ events: [event], routes });
});
