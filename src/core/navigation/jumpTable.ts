/*
 * Maps the numeric type of a server record to a screen id and its params. Small builders make the
 * entries that differ only in id, and the rest are written out, because each screen has its own
 * names for the same fields. jump.ts looks a type up here after its own checks and pushes the
 * result. It answers 7, 8 and 666 before the lookup, so an entry for them would not be reached.
 */
import { ShopBaseUrl } from '../api/hosts';
import { NineShopListUrl } from '../api/shopPaths';
import { addDays, today } from '../util/days';
import type { Id } from '../util/read';

/** Content of the servers that leads somewhere: banners, icons, messages, cards. */
export type JumpRecord = {
  redirectType?: number | string | null;
  id?: Id;
  name?: string;
  skuId?: Id;
  orderSn?: string;
  mobile?: string;
  parentTypeId?: Id;
  redirectUrl?: string;
  subid?: Id;
  path?: string;
  [field: string]: unknown;
};

type Target = { id: string; params?: Record<string, unknown> };

const inDays = (days: number) => addDays(today(), days);

const order = (id: string) => (record: JumpRecord) => ({ id, params: { orderSn: record.orderSn } });
/**
 * Without a second argument the key is left out altogether. The test is for undefined, so the 0 of
 * type 2 is still passed on.
 */
const goodsType = (id: string, redirectType?: number) => (record: JumpRecord) => ({
  id,
  params: { goodTypeId: record.id, goodTypeName: record.name, ...(redirectType === undefined ? {} : { redirectType }) },
});
const only = (id: string) => () => ({ id });
const withId = (id: string) => (record: JumpRecord) => ({ id, params: { id: record.id } });

/** Built when the record is followed, so that dates start from that moment. */
export const redirectTypes: Record<number, (record: JumpRecord) => Target> = {
  // Passes the type on as it came, so text stays text here.
  0: (record) => ({ id: 'SikuTypesPage', params: { redirectType: record.redirectType } }),
  1: goodsType('ShopListPage'),
  2: goodsType('SikuPage', 0),
  3: (record) => ({ id: 'NewGoodsDetail', params: { id: record.id, skuId: record.skuId } }),
  4: withId('webView'),
  5: only('membershipCard'),
  6: (record) => ({ id: 'WangyiTypesPage', params: { redirectType: record.redirectType } }),
  9: only('LotteryPage'),
  10: (record) => ({ id: 'RageGoodsPage', params: { id: record.id, goodTypeName: record.name } }),
  11: only('memberFreePage'),
  12: withId('lineDetail'),
  13: only('JDSearchPage'),
  14: (record) => ({
    id: 'hotelDetail',
    params: { hotelId: record.id, startDate: today(), endDate: inDays(1), theme: 0 },
  }),
  // This stay begins three days ahead: followed on 28 February 2024, it runs from 2 to 3 March.
  15: (record) => ({
    id: 'samsungDetail',
    params: { hotelId: record.id, arrivalDate: inDays(3), departureDate: inDays(4) },
  }),
  16: (record) => ({
    id: 'overSeaHotelDetail',
    params: { hotelId: record.id, arrivalDate: today(), departureDate: inDays(1) },
  }),
  // This screen takes the order number as `orderId`, unlike those built by `order`.
  17: (record) => ({ id: 'orderDetail', params: { orderId: record.orderSn } }),
  18: order('hotelOrderDetail'),
  19: order('travelOrderDetail'),
  20: order('customOrderDetail'),
  21: order('shopOrderDetail'),
  22: only('LotteryCode'),
  23: withId('HelperMessagDetail'),
  24: goodsType('SikuPage', 24),
  // The comparison is strict: '01' and 1 open the nine-yuan list, while '1' falls through to
  // `SikuPage`. There the parent's id, not the record's own, becomes `goodTypeId`, and the type
  // passed is 6 rather than 25.
  25: (record) =>
    record.parentTypeId === '01' || record.parentTypeId === 1
      ? { id: 'NineYuanShopPage', params: { title: record.name, url: ShopBaseUrl + NineShopListUrl } }
      : { id: 'SikuPage', params: { goodTypeId: record.parentTypeId, goodTypeName: record.name, redirectType: 6 } },
  26: (record) => ({ id: 'VipShopPage', params: { name: record.name, title: record.name } }),
  27: only('ShopTopHundredPage'),
  28: only('PromotionPage'),
  29: (record) => ({ id: 'WebPage', params: { name: record.name, url: record.redirectUrl } }),
  30: only('JingDongGoldPage'),
  31: only('flashSalePage'),
  32: () => ({ id: 'FightGroupAndBargainPage', params: { type: '砍价', status: 1 } }),
  33: (record) => ({ id: 'ActivityGoodsListPage', params: { id: record.id, name: record.name } }),
  34: () => ({ id: 'FightGroupAndBargainPage', params: { type: '拼团', status: 2 } }),
  35: (record) => ({ id: 'cheZhuBang', params: { mobile: record.mobile } }),
  36: (record) => ({ id: 'integralMallDetail', params: { goodId: record.id } }),
  37: only('integralMall'),
  38: only('ReceiveCouponsPage'),
  100: (record) => ({
    id: 'JingDongPage',
    params: { goodsTypeId: record.id, goodsTypeName: record.name, goodsSubId: record.subid },
  }),
  888: only('friendsHelpWithCash'),
  1000: withId('ActiveMessagePage'),
  1234: only('buyCardResultPage'),
};

/**
 * Types that a visitor must log in for. They are compared as numbers, after text has been
 * converted. Each also has an entry above; one without it would ask for a login and then lead
 * nowhere.
 */
export const memberOnly: readonly number[] = [9, 888, 17, 18, 19, 20, 21, 22, 23, 35, 36];
