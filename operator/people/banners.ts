/*
 * Chooses the banners for a member's page from what the member has. Each entry of `orderLists`
 * pairs a test on the state with the banner that leads to that list; those that pass come first,
 * in table order, followed by general banners picked by rank. The result is cut to a fixed length,
 * so the order of the entries decides what is dropped.
 */
import { pointsOrder } from '../activities/pointsGoods';
import { hotelOrdersOf } from '../hotel/seedOrders';
import type { State } from '../kernel/state';
import { cardOrdersOf } from '../member/cardOrders';
import { parcelsOf } from '../member/gifts';
import { ordersOf } from '../orders/seeds';
import type { Member } from './member';

/**
 * As many as there are entries in `orderLists`, so own lists are never cut, only the general
 * banners after them.
 */
const most = 5;

const buyCard = {
  name: '开通会员卡',
  url: '/pictures/memberBanner/buy.svg?text=开通会员卡|一年可省12,800元',
  path: 'router://buyCard?cardType=1',
};
const signIn = {
  name: '每日签到',
  url: '/pictures/memberBanner/sign.svg?text=每日签到|连续签到，Dovi币越领越多',
  path: 'router://sign',
};
const levels = {
  name: '会员等级',
  url: '/pictures/memberBanner/exchange.svg?text=会员等级|看看离下一级还有多远',
  path: 'router://exchange',
};

/** Lists that nothing else leads to. */
const orderLists: { has(state: State, id: number): boolean; banner: object }[] = [
  {
    // Types 2 to 5: the ordinary mall lists show just 1 and 6.
    has: (state, id) => ordersOf(state, id).some(({ detail }) => detail.type > 1 && detail.type < 6),
    banner: {
      name: '拼团、砍价与秒杀订单',
      url: '/pictures/banner/bear-saleOrders.svg?text=拼团、砍价与秒杀订单|进度、付款、物流&size=750x200',
      path: 'router://order',
    },
  },
  {
    has: (state, id) => hotelOrdersOf(state, id).length > 0,
    banner: {
      name: '我的酒店订单',
      url: '/pictures/banner/suitcase-hotelOrders.svg?text=我的酒店订单|查看、退订、开发票&size=750x200',
      path: 'router://hotelOrderList',
    },
  },
  {
    has: (state, id) => cardOrdersOf(state, id).length > 0,
    banner: {
      name: '我的会员卡',
      url: '/pictures/memberBanner/orders.svg?text=我的会员卡|查看购卡订单',
      path: 'router://orderList',
    },
  },
  {
    has: (state, id) => parcelsOf(state, id).length > 0,
    banner: {
      name: '店主大礼包',
      url: '/pictures/memberBanner/MemberGoodsOrderList.svg?text=店主大礼包|礼包物流与收货',
      path: 'router://MemberGoodsOrderList',
    },
  },
  {
    has: (state, id) => state.orders.of(pointsOrder, id).length > 0,
    banner: {
      name: '我的兑换',
      url: '/pictures/banner/headphones-14.svg?text=我的兑换|用Dovi币换的好礼&size=750x200',
      path: 'router://integralMallOrderList',
    },
  },
];

/** What turns at the foot of the member's page: few enough to wait for, the own orders first. */
export function bannersOf({ id, rank }: Member, state: State): object[] {
  const own = orderLists.filter(({ has }) => has(state, id)).map(({ banner }) => banner);
  // With four own lists and a rank above 0, `signIn` is the fifth and `levels` falls away; with
  // none, both general banners are shown.
  return [...own, ...(rank > 0 ? [signIn, levels] : [buyCard, signIn])].slice(0, most);
}
